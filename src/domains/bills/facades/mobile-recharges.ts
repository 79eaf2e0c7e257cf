/*
 * Holds the prepaid mobile part of the bills facade, on the same state class as the rest, so
 * `BillsFacade` inherits its holders along with its methods. Recharging, adding and removing a
 * number each have a `TransactionRoad` with its own holder, and each is used in two steps: a
 * `post` method creates the transaction, the matching `patch` method confirms or cancels it.
 */
import { inject } from '@angular/core';
import { transactionSteps } from '@domains/common/api/transaction-endpoints';
import { displayDates } from '@domains/common/models/display-dates';
import { facade } from '@framework/core/state/facade';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { BillsPrivateApi } from '../api/bills-private';
import type { AddMobileToRecharge, DeleteMobileToRecharge, MultiBillMobilityPayment } from '../models/bill-payments';
import { changeBy, type WithBody } from './bill-roads';
import { BillsFacadeState } from './bills-state';

/** The part of `BillsFacade` for prepaid mobiles: an operator's numbers, adding and removing them, and the recharge. */
export abstract class MobileRecharges extends facade('BillsFacade', BillsFacadeState) {
  /**
   * Must stay above the roads: fields are set in the order they are written, and
   * `transactionSteps` is handed this one at once. It is `protected` because `BillsFacade` builds
   * its own roads on it.
   */
  protected readonly billsApi = inject(BillsPrivateApi);

  /**
   * Alone among the three roads it has a `parse`, which prepares the recharge's `timestamp` for
   * display.
   */
  readonly #recharge = new TransactionRoad<MultiBillMobilityPayment>({
    ...transactionSteps(this.billsApi, 'MobilityRecharge', { timestamp: '' }),
    holder: () => this.multiBillMobilityPaymentResponse,
    parse: displayDates('timestamp'),
    failedIsAnswer: true,
    hasHistory: true,
  });
  readonly #addition = new TransactionRoad<AddMobileToRecharge>({
    ...transactionSteps(this.billsApi, 'MobilityAdd'),
    holder: () => this.mobilityAddResponse,
  });
  readonly #removal = new TransactionRoad<DeleteMobileToRecharge>({
    ...transactionSteps(this.billsApi, 'MobilityDelete', { alreadyExecuted: false }),
    holder: () => this.mobilityDeleteResponse,
  });

  readonly loadMobilityList = this.loads('mobilityListResponse', BillsPrivateApi, (api) => api.getMobilityList);
  readonly loadMobilityInfo = this.loads('mobilityListInfoResponse', BillsPrivateApi, (api) => api.getMobilityInfo);
  /**
   * SAWA and Lebara amounts have separate endpoints and holders, so loading one leaves the other's
   * amounts in place.
   */
  readonly loadMobilityAmounts = this.loads('mobilityAmountsResponse', BillsPrivateApi, (api) => api.getMobilityAmounts);
  readonly loadMobilityLebaraAmounts = this.loads('mobilityLebaraAmountsResponse', BillsPrivateApi, (api) => api.getMobilityLebaraAmounts);

  /**
   * Built with `passes`, which names no holder, whereas the documents in `BillsFacade` are
   * requested into `pdfData`.
   */
  readonly getMobilityRechargePdfById = this.passes(BillsPrivateApi, (api) => api.getMobilityRechargePdfById);
  readonly getMobilityAddPdfById = this.passes(BillsPrivateApi, (api) => api.getMobilityAddPdfById);
  readonly getMobilityDeletePdfById = this.passes(BillsPrivateApi, (api) => api.getMobilityDeletePdfById);

  postMobilityRecharge({ body }: WithBody<MultiBillMobilityPayment>) {
    return this.#recharge.create(body);
  }
  patchMobilityRechargeById({ body }: WithBody<MultiBillMobilityPayment>) {
    // Despite the method's name no id is passed: `changeBy` takes the state from the body and
    // sends nothing if there is none. The two `patch` methods below work the same way.
    return changeBy(this.#recharge, body);
  }

  postMobilityAdd({ body }: WithBody<AddMobileToRecharge>) {
    return this.#addition.create(body);
  }
  patchMobilityAddById({ body }: WithBody<AddMobileToRecharge>) {
    return changeBy(this.#addition, body);
  }

  postMobilityDelete({ body }: WithBody<DeleteMobileToRecharge>) {
    return this.#removal.create(body);
  }
  patchMobilityDeleteById({ body }: WithBody<DeleteMobileToRecharge>) {
    return changeBy(this.#removal, body);
  }
}
