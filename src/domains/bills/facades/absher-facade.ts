/*
 * Runs the Absher activation through a single `TransactionRoad`, whose holder keeps the
 * transaction between the calls. The details are fetched first, then an activation is created from
 * them, and the same road loads it again or changes its state.
 */
import { inject, Injectable } from '@angular/core';
import { transactionSteps } from '@domains/common/api/transaction-endpoints';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { AbsherPrivateApi } from '../api/absher-private';
import type { AbsherActivationTransaction } from '../models/absher';
import { type ById, changeBy, type WithBody } from './bill-roads';

class AbsherState {
  absherActivationTransactionResponse = new CodeGetResponse<AbsherActivationTransaction>();
}

/** Activates Absher with the details that the bank holds of the customer. */
@Injectable({ providedIn: 'root' })
export class AbsherFacade extends facade('AbsherFacade', AbsherState) {
  readonly #activation = new TransactionRoad<AbsherActivationTransaction>({
    ...transactionSteps(inject(AbsherPrivateApi), 'Activate'),
    // An arrow function, so the holder is looked up when the road needs it and not while the
    // facade is being built.
    holder: () => this.absherActivationTransactionResponse,
  });

  readonly loadAbsherDetails = this.passes(AbsherPrivateApi, (api) => api.getActivateDetails);

  activateAbsher({ body }: WithBody<AbsherActivationTransaction>) {
    return this.#activation.create(body);
  }

  /** Without an id the one that is held. */
  loadAbsherActivationById(call?: ById): void {
    // Without a call, `?.` skips the rest of the chain and `undefined` reaches the road.
    this.#activation.load(call?.params.id);
  }

  /** Confirms or cancels, as its state says. */
  updateAbsherActivation(activation: AbsherActivationTransaction) {
    // An activation without a state sends nothing: `changeBy` then completes without a value.
    return changeBy(this.#activation, activation);
  }
}
