/*
 * Declares the calls to the biometric plug-in. The three that open a prompt share one set of
 * options and so log the same words, while the availability check has its own words and answers
 * with a kind of biometrics.
 */
import { Injectable } from '@angular/core';
import { fixed, recordOf } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';

/**
 * The constant and the type share a name, so callers import both at once. Without `as const` the
 * values would widen to `string`, and the type below would accept any text.
 */
export const BiometricType = { FACE: 'face', FINGER: 'finger', BIOMETRIC: 'biometric' } as const;
export type BiometricType = (typeof BiometricType)[keyof typeof BiometricType];

export interface PromptOptions {
  readonly description?: string;
  /** The phone's PIN or pattern isn't offered as a fallback. */
  readonly disableBackup?: boolean;
}

/**
 * Whichever method is called, the operation is given as "show", so a record doesn't tell which
 * prompt it came from.
 */
const prompt = <const M extends string>(method: M) =>
  call(method, first<PromptOptions>, {
    operation: 'show',
    answer: fixed({}),
    log: {
      started: 'calling to show biometrics',
      done: 'Fingerprint Authentication successful',
      failed: 'ERROR: Fingerprint AIO show:',
    },
  });

/** Asks for a finger or a face. */
@Injectable({ providedIn: 'root' })
export class FingerprintAioService extends nativeFeature('Fingerprint', '[FINGERPRINT AIO FEATURE]', {
  requestBiometrics: prompt('show'),
  registerBiometricSecret: prompt('registerBiometricSecret'),
  loadBiometricSecret: prompt('loadBiometricSecret'),
  isAvailable: call('isAvailable', undefined, {
    answer: recordOf<BiometricType>(),
    log: {
      started: 'checking if biometrics are available',
      done: 'Fingerprint Authentication supported',
      failed: 'ERROR: Fingerprint AIO NOT SUPPORTED:',
    },
  }),
}) {}
