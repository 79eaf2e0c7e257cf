/*
 * Talks to the Samsung wallet plug-in through a table of operations, each with the plug-in's
 * method and, where needed, a form for its arguments, answer and log. `getWalletInfo` and
 * `getPasses` build their own answers, with the plug-in's reply under `data` or `cards`. Where
 * `statusFailure` is given, a refusal is looked up among the wallet's statuses to find its code
 * and message.
 */
import { Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { done, fixed, type Result } from '@native/engine/answers';
import { later, nativeFeature, only } from '@native/engine/feature';
import type { LogForm } from '@native/engine/log';
import { SamsungPayStatus, SamsungPayStatusMessage } from './samsung-pay-status';

/**
 * The value of `PENDING_ENROLLED` is `ENROLLED`, so compare with the constant and not with its
 * name.
 */
export const SamsungCardStatus = {
  ACTIVE: 'ACTIVE',
  DISPOSED: 'DISPOSED',
  EXPIRED: 'EXPIRED',
  PENDING_ENROLLED: 'ENROLLED',
  PENDING_PROVISION: 'PENDING_PROVISION',
  SUSPENDED: 'SUSPENDED',
  PENDING_ACTIVATION: 'PENDING_ACTIVATION',
} as const;
/**
 * Numbered by position, from 0 for `AMERICANEXPRESS` to 8 for `PAGOBANCOMAT`: a new brand put in
 * between would shift those after it.
 */
export enum SamsungCardBrand {
  AMERICANEXPRESS,
  MASTERCARD,
  VISA,
  DISCOVER,
  CHINAUNIONPAY,
  UNKNOWN_CARD,
  OCTOPUS,
  ECI,
  PAGOBANCOMAT,
}

export type SamsungWalletInfoAnswer = Omit<Result, 'message'>;
export interface SamsungPassesAnswer extends Pick<NativeOperationResult, 'code' | 'operation'> {
  readonly cards: unknown;
}

const form: LogForm = (operation) => ({
  prefix: `SAMSUNG WALLET FEATURE ${operation} Operation SUCCESS;`,
  done: `SAMSUNG WALLET FEATURE ${operation} Operation SUCCESS`,
  failed: `SAMSUNG WALLET FEATURE ${operation} Operation ERROR:`,
});

/** The wallet refuses with the number of a status, or with its name. */
function statusFailure(data: unknown, operation: string) {
  // `Object.hasOwn` keeps an inherited name such as `toString` from passing as a status. Anything
  // unknown gets code 500 and no message.
  const known = Object.hasOwn(SamsungPayStatus, String(data)) ? SamsungPayStatus[data as keyof typeof SamsungPayStatus] : undefined;
  // Only a lookup that yields a status's name leads to a message, and that name becomes the code.
  // A number found by name becomes the code without a message.
  const message = typeof known === 'string' ? SamsungPayStatusMessage[known as keyof typeof SamsungPayStatus] : undefined;
  return { data, message, code: String(known ?? 500), operation };
}

@Injectable({ providedIn: 'root' })
export class SamsungWalletService extends nativeFeature('window.SamsungWallet', form, {
  initialize: later('initialize', only<unknown>, {
    answer: fixed('SamsungWallet is initialized'),
    log: { done: 'SamsungWallet is initialized' },
  }),
  available: later('available', only<unknown>, {
    answer: done(),
    failure: statusFailure,
    log: { done: 'SamsungWallet is available and ready' },
  }),
  getWalletInfo: later('getWalletInfo', only<unknown>, {
    answer: (data: unknown, operation): SamsungWalletInfoAnswer => ({ data, code: '200', operation }),
    failure: statusFailure,
    log: { done: 'WalletInfo' },
  }),
  getPasses: later('getPasses', (_ok, _fail, options: unknown, extra: unknown) => [options, extra], {
    answer: (cards: unknown, operation): SamsungPassesAnswer => ({ cards, code: '200', operation }),
    failure: statusFailure,
    log: { done: 'List of passes' },
  }),
  addPaymentPass: later('addPaymentPass', only<unknown>, { answer: done(), failure: statusFailure }),
  activateSamsungPayApp: later('activateSamsungPayApp', only<unknown>),
  updateSamsungPayApp: later('updateSamsungPayApp', only<unknown>),
}) {}
