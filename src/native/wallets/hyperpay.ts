import { Injectable } from '@angular/core';
import { says } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';

/** Starts a checkout of the payment gateway. */
@Injectable({ providedIn: 'root' })
export class HyperpayService extends nativeFeature('window.plugins.hyperpay', '[HYPERPAY FEATURE]:', {
  start: call('start', first<unknown>, {
    answer: says('Success Hyperpay'),
    log: { started: 'start', done: 'start HyperPay success', failed: 'start error' },
  }),
}) {}
