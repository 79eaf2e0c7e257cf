/*
 * Describes two flows as tables and ties their steps to components. A field such as
 * editBillProcess says what the events of the step editBill lead to: another step, another flow,
 * or the end. The main flow goes from its list to editing or deleting and back, and adding a
 * beneficiary runs as a flow of its own that the list starts. The keys in flowRoutes are the step
 * names, so a step renamed in a table has to be renamed there too.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { SadadAddBeneficiaryConfirmViewComponent } from './addBeneficiary/confirm-view';
import { SadadAddBeneficiaryReceiptViewComponent } from './addBeneficiary/receipt-view';
import { SadadAddBeneficiaryTransactionViewComponent } from './addBeneficiary/transaction-view';
import { SadadDeleteBeneficiaryConfirmationViewComponent, SadadDeleteBillConfirmationViewComponent } from './delete/confirmation-views';
import { SadadDeleteBeneficiaryReceiptViewComponent, SadadDeleteBillReceiptViewComponent } from './delete/receipt-views';
import { SadadEditBeneficiaryViewComponent, SadadEditBillViewComponent } from './edit/edit-views';
import { SadadBeneficiaryManagementMainViewComponent } from './main/main-view';

const names = SadadFlowNames.sadad_beneficiary_management;
const toMain = step('main', Back);

/** Registered bills and government beneficiaries are renamed and deleted. Adding either is a flow of its own. */
class SadadBeneficiaryManagementFlow extends flow(names) {
  /**
   * The table names three events, and stepNamed takes the others as names of steps. When the list
   * sends editBill or deleteBeneficiary, the step of that name opens. The events sent by the two
   * tabs therefore have to be spelled like the steps.
   */
  mainProcess = on(
    {
      back: finish(),
      goToAddBeneficiary: start(names.add_beneficiary, Forward),
      addBill: start(SadadFlowNames.sadad_payments.add_bill, Forward),
    },
    stepNamed(Forward),
  );
  /**
   * Confirming leads to the list just as going back does, since a rename has no receipt step.
   */
  editBillProcess = on({ back: toMain, confirm: toMain, finish: toMain });
  /**
   * Shares the table above, which has to be declared first because fields are set in order.
   */
  editBeneficiaryProcess = this.editBillProcess;
  /**
   * Here confirming goes on to a receipt, while the other events return to the list.
   */
  deleteBillProcess = on({ back: toMain, cancel: toMain, finish: toMain, confirm: step('deleteBillSuccess', Forward) });
  deleteBeneficiaryProcess = on({ back: toMain, cancel: toMain, confirm: step('deleteBeneficiarySuccess', Forward) });
  /**
   * Once something is deleted, back ends the flow and doesn't reopen the confirmation.
   */
  deleteBillSuccessProcess = on({ back: finish(), finish: toDashboard });
  deleteBeneficiarySuccessProcess = this.deleteBillSuccessProcess;
}

class SadadBeneficiaryManagementAddBeneficiaryFlow extends flow(names.add_beneficiary) {
  transactionProcess = on({ back: finish(), confirm: step('confirm', Forward) });
  /**
   * Going back returns to the entry step, while cancelling ends this flow.
   */
  confirmProcess = on({ back: step('transaction', Back), cancel: finish(), confirmAddBeneficiary: step('receipt', Forward) });
  receiptProcess = on({ back: finish(), finish: toDashboard });
}

export const SadadBeneficiaryManagementModule = flowRoutes(
  [
    SadadBeneficiaryManagementFlow,
    {
      main: SadadBeneficiaryManagementMainViewComponent,
      editBill: SadadEditBillViewComponent,
      editBeneficiary: SadadEditBeneficiaryViewComponent,
      deleteBill: SadadDeleteBillConfirmationViewComponent,
      deleteBeneficiary: SadadDeleteBeneficiaryConfirmationViewComponent,
      deleteBillSuccess: SadadDeleteBillReceiptViewComponent,
      deleteBeneficiarySuccess: SadadDeleteBeneficiaryReceiptViewComponent,
    },
  ],
  [
    SadadBeneficiaryManagementAddBeneficiaryFlow,
    {
      transaction: SadadAddBeneficiaryTransactionViewComponent,
      confirm: SadadAddBeneficiaryConfirmViewComponent,
      receipt: SadadAddBeneficiaryReceiptViewComponent,
    },
  ],
);
