/*
 * Sets out two flows as tables and binds their steps to views. In each `…Process` table, the keys
 * are the events that a view sends and the values say where they lead, with `Back` or `Forward` as
 * the transition. Views therefore don't know each other: they send a name, and the table of the
 * current step decides. The payment flow can start the flow that adds a bill.
 */
import { inject } from '@angular/core';
import { type Routes } from '@angular/router';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { flow } from '@framework/flows/flow';
import { type FlowAnswer, type FlowData } from '@framework/flows/flow-records';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { SadadAddBillConfirmViewComponent } from './addBill/confirm/add-bill-confirm-view';
import { SadadAddBillReceiptViewComponent } from './addBill/receipt/add-bill-receipt-view';
import { SadadAddBillViewComponent } from './addBill/transaction/add-bill-view';
import { SadadPaymentsConfirmViewComponent } from './confirm/confirm-view';
import { SadadPaymentsEditBillViewComponent } from './editBill/edit-bill-view';
import { SadadPaymentsMainViewComponent } from './main/main-view';
import { SadadPaymentsPaymentsFromViewComponent } from './paymentsFrom/payments-from-view';
import { SadadPaymentsReceiptViewComponent } from './receipt/receipt-view';
import { SadadPaymentsUpdateBeneficiaryViewComponent } from './updateBeneficiary/update-beneficiary-view';

const names = SadadFlowNames.sadad_payments;

/** Several registered bills are paid at once. */
class SadadPaymentsFlow extends flow(names) {
  readonly #sadad = inject(SadadFacade);
  resets = [this.#sadad];

  /**
   * A new start begins with an empty facade and always at 'main', with the given data passed on.
   * Coming back to 'main' from a later step doesn't pass through here, so the selection survives
   * that.
   */
  override start(data: FlowData): FlowAnswer {
    this.#sadad.reset();
    return { name: 'main', data, transition: Forward };
  }

  /**
   * `addBill` starts another flow, while the other events, apart from `back`, move to a step of
   * this one.
   */
  mainProcess = on({
    back: finish(),
    addBill: start(names.add_bill, Forward),
    editBill: step('editBill', Forward),
    updateBeneficiary: step('updateBeneficiary', Forward),
    paymentsFrom: step('paymentsFrom', Forward),
  });
  /**
   * However the renaming ends, the customer is back at the list.
   */
  editBillProcess = on({ back: step('main', Back), cancel: step('main', Back), confirm: step('main', Back) });
  /**
   * 'confirm' means here that the customer wants to pay all the same, so the choice of the account
   * comes next.
   */
  updateBeneficiaryProcess = on({ back: step('main', Back), confirm: step('paymentsFrom', Forward) });
  /**
   * The same step is entered with `Forward` from the list but with `Back` from here, as it lies
   * before the choice of the account.
   */
  paymentsFromProcess = on({
    back: step('main', Back),
    updateBeneficiary: step('updateBeneficiary', Back),
    confirm: step('confirm', Forward),
  });
  /**
   * `paymentsFrom` and `main` come from the edit actions on the page. `cancel` leads to the list
   * as `main` does, but by then the view has asked for the facade to be cleared.
   */
  confirmProcess = on({
    back: step('paymentsFrom', Back),
    paymentsFrom: step('paymentsFrom', Back),
    cancel: step('main', Back),
    main: step('main', Back),
    receipt: step('receipt', Forward),
  });
  /**
   * Back ends the flow and doesn't return to the confirmation of a payment that was already sent.
   * Another payment goes to 'main' as a step forward.
   */
  receiptProcess = on({ back: finish(), main: step('main', Forward), finish: toDashboard });
}

/** A bill is registered. The beneficiary management starts this flow too. */
class SadadAddBillFlow extends flow(names.add_bill) {
  readonly #bills = inject(BillsFacade);
  /**
   * Wrapped in an object of its own so that only the bill response is reset, not the whole facade.
   */
  resets = [{ reset: () => this.#bills.resetBillResponse() }];

  transactionProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Three events lead to the same step, so each way of leaving the confirmation but `receipt` and
   * `finish` ends at the form.
   */
  confirmProcess = on({
    back: step('transaction', Back),
    cancel: step('transaction', Back),
    transaction: step('transaction', Back),
    receipt: step('receipt', Forward),
    finish: finish(),
  });
  receiptProcess = on({ back: finish(), finish: toDashboard });
}

/**
 * The keys beside each flow have to be the step names used in its tables. The provider sits on the
 * parent route, so both flows share it.
 */
export const SadadPaymentsModule: Routes = [
  {
    path: '',
    providers: [provideIvrVerification()],
    children: flowRoutes(
      [
        SadadPaymentsFlow,
        {
          main: SadadPaymentsMainViewComponent,
          editBill: SadadPaymentsEditBillViewComponent,
          updateBeneficiary: SadadPaymentsUpdateBeneficiaryViewComponent,
          paymentsFrom: SadadPaymentsPaymentsFromViewComponent,
          confirm: SadadPaymentsConfirmViewComponent,
          receipt: SadadPaymentsReceiptViewComponent,
        },
      ],
      [
        SadadAddBillFlow,
        { transaction: SadadAddBillViewComponent, confirm: SadadAddBillConfirmViewComponent, receipt: SadadAddBillReceiptViewComponent },
      ],
    ),
  },
];
