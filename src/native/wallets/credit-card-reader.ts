/*
 * Offers the card reader plug-in's `scanCard` as an Observable operation; its start and success
 * texts stand in the table, the prefix and the failure text in `form`.
 */
import { Injectable } from '@angular/core';
import { bare } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import type { LogForm } from '@native/engine/log';

/**
 * Ignores the operation's name, so further operations would share this failure text.
 */
const form: LogForm = () => ({
  prefix: '[CREDITCARD READER FEATURE]',
  failed: '[FCREDITCARD READERFEATURE] ERROR: CreditCard Reader Scan:',
});

/** Reads a card through the camera. */
@Injectable({ providedIn: 'root' })
export class CreditCardReaderService extends nativeFeature('CreditCardReader', form, {
  scanCard: call('scanCard', first<unknown>, {
    answer: bare<unknown>(),
    log: { started: 'calling to Scan Card', done: 'CreditCard Reader Scan successful' },
  }),
}) {}
