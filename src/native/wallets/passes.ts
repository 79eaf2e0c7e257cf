import { Injectable } from '@angular/core';
import { bare } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';

/** Passes for the wallet that aren't cards. */
@Injectable({ providedIn: 'root' })
export class PassesService extends nativeFeature('window.Passes', '', {
  isAvailable: call('isAvailable', undefined, { answer: bare<boolean>(), log: { done: 'isAvailable PASSES FEATURE_LOG' } }),
  addPassToWallet: call('addPassToWallet', first<unknown>, {
    answer: bare<unknown>(),
    log: { done: 'addPassToWallet PASSES FEATURE_LOG added the card in wallet' },
  }),
}) {}
