/*
 * Wires the steps main, details, confirm and summary into one flow and pairs each with the page
 * that draws it. The pages send named events, and the table of the current step turns an event
 * into a move or an end. What the customer has entered lives in facades that the steps share.
 * Going back to main from details or confirm resets nothing here; only starting again from summary
 * does.
 */
import { inject } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { FeesFacade } from '@domains/transfers/facades/fees-facade';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { LimitsFacade } from '@domains/transfers/facades/limits-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { IpsTransferConfirmViewComponent } from './confirm/confirm-view';
import { IpsTransferDetailsViewComponent } from './details/details-view';
import { IpsTransferFromViewComponent } from './main/from-view';
import { IpsTransferSummaryViewComponent } from './summary/summary-view';

/** An instant payment to somebody who isn't saved as a beneficiary. */
class IpsTransferFlow extends flow(TransfersFlowNames.ips.ipsTransfer) {
  /**
   * Injected as a field because the handler in summaryProcess runs later, on an event, when inject
   * can't be relied on.
   */
  resets = [
    inject(IpsTransferFacade),
    inject(TransfersFacade),
    inject(FeesFacade),
    inject(BeneficiariesFacade),
    inject(CommonFacade),
    inject(LimitsFacade),
  ];

  mainProcess = on({ back: finish(), details: step('details', Forward) });
  detailsProcess = on({ back: step('main', Back), confirm: step('confirm', Forward) });
  confirmProcess = on({ back: step('details', Back), cancel: finish(), main: step('main', Back), summary: step('summary', Forward) });
  /**
   * The payment is made by now, so back ends the flow instead of returning to confirm.
   */
  summaryProcess = on({
    back: finish(),
    finish: finish(),
    // The reset has to come before the step is returned, since the main page starts loading its
    // accounts as soon as it is created.
    main: () => {
      for (const facade of this.resets) facade.reset();
      return step('main', Back);
    },
  });
}

export const IpsTransferModule = flowRoutes([
  IpsTransferFlow,
  {
    main: IpsTransferFromViewComponent,
    details: IpsTransferDetailsViewComponent,
    confirm: IpsTransferConfirmViewComponent,
    summary: IpsTransferSummaryViewComponent,
  },
]);
