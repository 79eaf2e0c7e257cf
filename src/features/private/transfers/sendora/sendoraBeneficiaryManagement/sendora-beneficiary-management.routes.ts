/*
 * Defines three flows, for viewing, adding or changing, and deleting a beneficiary, and ties their
 * steps to views. Each `...Process` table says where an event of that step leads: to another step,
 * into another flow or to the end. The flows pass the beneficiary and the edit mode along in the
 * facade, not in the events.
 */
import { inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, Row, start, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { hasMoneygramOption } from '@shared/sendora/moneygram-option';
import { SendoraFlowNames } from '@shell/navigation/flow-names';
import { SendoraAddBeneficiaryConfirmViewComponent } from './addSendoraBeneficiary/confirm/confirm-view';
import { SendoraAddBeneficiaryReceiptViewComponent } from './addSendoraBeneficiary/receipt/receipt-view';
import { SendoraDeleteBeneficiaryConfirmViewComponent } from './deleteSendoraBeneficiary/confirm/confirm-view';
import { SendoraDeleteBeneficiaryReceiptViewComponent } from './deleteSendoraBeneficiary/receipt/receipt-view';
import { SendoraBeneficiaryDetailViewComponent } from './details/details-view';

const names = SendoraFlowNames.sendora_beneficiary_management;

/** Shows `selectedBeneficiary`. */
class SendoraBeneficiaryManagementFlow extends flow(names) {
  detailsProcess = on({ back: finish(), addSendoraBeneficiary: start(names.add_beneficiary, Forward) });
}

/** After an edit the detail view below would show the beneficiary as they were, so its flow ends too. */
const finishWithDetails = new Row(async (adding) => {
  // The order matters: the add flow has to end first, so that the current flow is then the one
  // below it. That one is ended only if it is the detail flow; if the form was opened from
  // elsewhere, the flow there stays.
  const { flowManager } = adding;
  await flowManager.finishFlow(adding, {}, { transition: Back });
  const below = flowManager.getCurrentFlow();
  if (below?.name === names.flowName) await flowManager.finishFlow(below, {}, { transition: Back });
});

/** Adds a beneficiary, or in `beneficiaryEditMode` changes `selectedBeneficiary`. */
class SendoraBeneficiaryManagementAddBeneficiaryFlow extends flow(names.add_beneficiary) {
  readonly #sendora = inject(SendoraFacade);
  readonly #user = inject(UserFacade);

  /**
   * A function, as it serves twice: for the start and for the way back from the confirm page,
   * which must lead to the same form.
   */
  first = () => (hasMoneygramOption(this.#user) ? 'transactionMoneygram' : 'transaction');
  resets = [{ reset: () => this.#sendora.endBeneficiaryForm() }];

  transactionProcess = on({ confirm: step('confirm', Forward), back: finish(), cancel: finish() });
  /**
   * Both forms send the same events. The table above must be declared first, since fields are
   * initialised in order.
   */
  transactionMoneygramProcess = this.transactionProcess;
  confirmProcess = on({
    confirm: step('receipt', Forward),
    cancel: finish(),
    back: () => {
      // Set before the step back, because the new form reads it in its constructor to load the
      // entered beneficiary again. An edit does not need it: edit mode alone makes the form load
      // the stored one.
      this.#sendora.beneficiaryEditFromConfirmInAddMode = !this.#sendora.beneficiaryEditMode;
      return step(this.first(), Back);
    },
  });
  /**
   * Every way out of the receipt does the same, as the beneficiary has been posted by then and
   * there is no step to return to.
   */
  receiptProcess = on({ finish: finishWithDetails, confirm: finishWithDetails, back: finishWithDetails, cancel: finishWithDetails });
}

/** Confirms the deletion that `postSendoraBeneficiaryV2` has created. */
class SendoraBeneficiaryManagementDeleteBeneficiaryFlow extends flow(names.delete_beneficiary) {
  confirmProcess = on({ confirm: step('receipt', Forward), back: finish(), cancel: finish() });
  /**
   * Ends this flow alone, unlike the receipt of an addition or edit, which may also close the
   * details.
   */
  receiptProcess = on({ finish: finish(), confirm: finish(), back: finish(), cancel: finish() });
}

/**
 * Loaded on demand, unlike the other views here. Both forms live in one module, so whichever is
 * needed, the same import serves.
 */
const form = () => import('./addSendoraBeneficiary/transaction/transaction-view');

export const SendoraBeneficiaryManagementModule = flowRoutes(
  [SendoraBeneficiaryManagementFlow, { details: SendoraBeneficiaryDetailViewComponent }],
  [
    SendoraBeneficiaryManagementAddBeneficiaryFlow,
    {
      transaction: { loadComponent: () => form().then((m) => m.SendoraAddBeneficiaryView) },
      transactionMoneygram: { loadComponent: () => form().then((m) => m.SendoraAddBeneficiaryMgView) },
      confirm: SendoraAddBeneficiaryConfirmViewComponent,
      receipt: SendoraAddBeneficiaryReceiptViewComponent,
    },
  ],
  [
    SendoraBeneficiaryManagementDeleteBeneficiaryFlow,
    { confirm: SendoraDeleteBeneficiaryConfirmViewComponent, receipt: SendoraDeleteBeneficiaryReceiptViewComponent },
  ],
);
