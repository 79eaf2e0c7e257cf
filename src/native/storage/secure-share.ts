/*
 * Declares the calls to the phone's shared data plug-in. The two reads wrap what they get in a
 * record with code "200", and the two changes report through the shared `finished` option.
 */
import { Injectable } from '@angular/core';
import { done } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';

const got = { answer: (data: unknown, operation: string) => ({ code: '200', operation, data }) };
const finished = { answer: done() };

/** Data that several apps of the bank share. */
@Injectable({ providedIn: 'root' })
export class SecureShareService extends nativeFeature('window.SecureShare', '', {
  getRemoteSharedData: call('getRemoteSharedData', first<unknown>, got),
  getSharedData: call('getSharedData', first<unknown>, got),
  setSharedData: call('setSharedData', first<unknown>, finished),
  removeSharedData: call('removeSharedData', first<unknown>, finished),
}) {}
