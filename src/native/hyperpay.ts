import { Injectable } from '@angular/core';
import { says } from './engine/answers';
import { call, first, nativeFeature } from './engine/feature';

/** Pays at a shop. */
@Injectable({ providedIn: 'root' })
export class HyperpayService extends nativeFeature('window.plugins.hyperpay', '[HYPERPAY FEATURE]:', {
  start: call('start', first<unknown>, {
    answer: says('Success Hyperpay'),
    log: { started: 'start', done: 'start HyperPay success', failed: 'start error' },
  }),
}) {}
