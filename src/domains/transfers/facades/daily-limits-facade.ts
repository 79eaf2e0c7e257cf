/*
 * Loads the customer's daily transfer limits and carries out a change of them, keeping each kind
 * of answer in a holder of its own. A change is created by one call and then confirmed or
 * cancelled on a TransactionRoad. Before the road judges an answer, the answer is marked if the
 * bank is going to phone the customer.
 */
import { inject, Injectable } from '@angular/core';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { isTransaction, TransactionRoad } from '@framework/core/transactions/transaction-road';
import { map, type Observable } from 'rxjs';
import { DailyLimitTransferPrivateApi } from '../api/daily-limit-transfer-private';
import {
  type CreateActivationProductCallbackRequest,
  type DailyLimitsForWithinTransfersIPSAndToBeneficiary,
  type DailyLimitTransfer,
} from '../models/daily-limit-transfer';

class DailyLimitsState {
  dailyLimitsResponse = new CodeGetResponse<DailyLimitsForWithinTransfersIPSAndToBeneficiary[]>();
  postDailyLimitResponse = new CodeGetResponse<DailyLimitTransfer>();
  patchDailyLimitResponse = new CodeGetResponse<DailyLimitTransfer>();
  dailyLimitsAliveResponse = new CodeGetResponse<DailyLimitTransfer[]>();
  activationCallbackDailyLimitByIdResponse = new CodeGetResponse<CreateActivationProductCallbackRequest>();
  /**
   * A choice of the customer and not an answer, so `resetResponses` leaves it in place.
   */
  dailyLimitSelected: DailyLimitsForWithinTransfersIPSAndToBeneficiary | undefined = undefined;
}

/** That a raised limit waits for the bank's call is perhaps said by the number alone. */
function withCall(change: DailyLimitTransfer): DailyLimitTransfer {
  const { state, callBack } = change;
  // A record with a number and no state, or with PENDING, gets 'IVR'. One with a number and
  // SUCCESS stays as it is, and so does a pending one without a number. The mark is set on the
  // record itself.
  if (callBack?.mobileNumber && (!state || state === 'PENDING')) change.validationType = 'IVR';
  return change;
}

/** How much the customer may transfer in a day, and the change of it. */
@Injectable({ providedIn: 'root' })
export class DailyLimitsFacade extends facade('DailyLimitsFacade', DailyLimitsState) {
  readonly #api = inject(DailyLimitTransferPrivateApi);
  /**
   * Read and change both pass through `withCall`, so a record that is looked up after a lost
   * answer is judged like a direct one. There is no create step, as `postDailyLimit` does that and
   * fills another holder.
   */
  readonly #change = new TransactionRoad<DailyLimitTransfer>({
    holder: () => this.state.patchDailyLimitResponse,
    read: (id) => this.#api.getDailyLimitTransferPrivateById({ params: { id } }).pipe(map(withCall)),
    change: (id, body) => this.#api.patchDailyLimitTransferPrivateById({ params: { id }, body }).pipe(map(withCall)),
  });

  readonly getDailyLimits = this.requests('dailyLimitsResponse', DailyLimitTransferPrivateApi, (api) => api.getGetDailyLimits);
  readonly getAlive = this.requests('dailyLimitsAliveResponse', DailyLimitTransferPrivateApi, (api) => api.getAlive);
  readonly postDailyLimit = this.requests(
    'postDailyLimitResponse',
    DailyLimitTransferPrivateApi,
    (api) => api.postDailyLimitTransferPrivate,
    { needs: isTransaction },
  );
  readonly getActivationCallbackDailyLimitById = this.requests(
    'activationCallbackDailyLimitByIdResponse',
    DailyLimitTransferPrivateApi,
    (api) => api.getActivationCallbackDailyLimitById,
  );

  /** Confirms or cancels, as the body's `state` says. */
  patchDailyLimit({ body }: { readonly body: DailyLimitTransfer }): Observable<DailyLimitTransfer> {
    return this.#change.change(body.state ?? '', body);
  }

  resetResponses(): void {
    // Goes through the state's members, so a holder added to the state class is cleared without a
    // change here.
    for (const member of Object.values(this.state)) if (member instanceof CodeGetResponse) member.clear();
  }
}
