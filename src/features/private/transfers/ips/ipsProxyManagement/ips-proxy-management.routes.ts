/*
 * Defines the alias management flow as a table: for each step, which event leads where, and which
 * component is displayed. The views send plain event names, and the tables here give them their
 * meaning, so the same name can lead to different places. Three branches start from the account
 * list or the entry page: registration or modification, deactivation, and the limit change. The
 * branches share their data through the facades, which the flow lists for resetting.
 */
import { inject } from '@angular/core';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { TransfersFlowNames } from '@shell/navigation/flow-names';
import { IpsProxyManagementDetailsViewComponent } from './accounts/details-view';
import { IpsProxyManagementMainViewComponent } from './accounts/main-view';
import { IpsProxyManagementManagementViewComponent } from './accounts/management-view';
import { IpsProxyManagementDeactivationConfirmViewComponent } from './deactivation/confirm-view';
import { IpsProxyManagementDeactivationViewComponent } from './deactivation/reason-view';
import { IpsProxyManagementDeactivationReceiptViewComponent } from './deactivation/receipt-view';
import { IpsProxyManagementChangeLimitViewComponent } from './limit/limit-view';
import { IpsProxyManagementChangeLimitReceiptViewComponent } from './limit/receipt-view';
import { IpsProxyManagementRegisterAccountMainViewComponent } from './registration/account-view';
import { IpsProxyManagementRegisterAccountDetailsViewComponent } from './registration/aliases-view';
import { IpsProxyManagementRegisterAccountConfirmViewComponent } from './registration/confirm-view';
import { IpsProxyManagementRegisterAccountReceiptViewComponent } from './registration/receipt-view';

/**
 * Shared by the steps whose back event returns to the account list.
 */
const toList = step('management', Back);
/**
 * On a receipt the work is done, so both back and finish leave the flow rather than reopen a
 * completed step.
 */
const ends = on({ back: finish(), finish: finish() });

/** Under which aliases instant payments reach the customer's accounts, and how much the customer may send that way. */
class IpsProxyManagementFlow extends flow(TransfersFlowNames.ips.ipsProxyManagement) {
  /** `IpsTransferFacade` holds the riyal accounts: the next instant transfer would show their old balances. */
  resets = [inject(IpsProxyManagementFacade), inject(IpsTransferFacade)];

  /**
   * The entry view sends `management` by itself when the customer already has accounts; the other
   * events come from its buttons.
   */
  mainProcess = on({
    back: finish(),
    management: step('management', Forward),
    registerAccount: step('registerAccount', Forward),
    changeLimit: step('changeLimit', Forward),
  });
  /**
   * `details` and `deactivation` rely on the current account, which the list view sets before it
   * sends either event.
   */
  managementProcess = on({
    back: finish(),
    registerAccount: step('registerAccount', Forward),
    details: step('details', Forward),
    deactivation: step('deactivation', Forward),
    changeLimit: step('changeLimit', Forward),
  });
  /**
   * Modification enters the registration branch at its second step, since the account is already
   * known.
   */
  detailsProcess = on({
    back: toList,
    modifyAccount: step('registerAccountDetails', Forward),
    deactivation: step('deactivation', Forward),
  });

  /**
   * Registration starts with the account and goes on to its aliases. Going back returns to the
   * list, even for a customer who came from the entry page.
   */
  registerAccountProcess = on({ back: toList, registerAccountDetails: step('registerAccountDetails', Forward) });
  /**
   * Two ways forward: `registerAccountConfirm` continues to the confirmation, while `details`
   * opens the account's details page.
   */
  registerAccountDetailsProcess = on({
    back: step('registerAccount', Back),
    details: step('details', Forward),
    registerAccountConfirm: step('registerAccountConfirm', Forward),
  });
  registerAccountConfirmProcess = on({
    back: step('registerAccountDetails', Forward),
    registerAccountDetails: step('registerAccountDetails', Back),
    registerAccount: step('registerAccount', Forward),
    registerAccountReceipt: step('registerAccountReceipt', Forward),
    finish: finish(),
  });
  /**
   * Both ways out of the registration receipt finish the flow.
   */
  registerAccountReceiptProcess = ends;

  /**
   * The reason page sends `deactivationConfirm` together with its request, so this transition
   * depends on that request.
   */
  deactivationProcess = on({ back: toList, deactivationConfirm: step('deactivationConfirm', Forward) });
  /**
   * Back leads to the list and not to the reason page, as the transaction posted there has been
   * left behind.
   */
  deactivationConfirmProcess = on({ back: toList, deactivationReceipt: step('deactivationReceipt', Forward) });
  deactivationReceiptProcess = ends;

  /**
   * No confirmation step in between: the limit page leads directly to its receipt.
   */
  changeLimitProcess = on({ back: toList, changeLimitReceipt: step('changeLimitReceipt', Forward) });
  changeLimitReceiptProcess = ends;
}

/**
 * The keys have to match the step names used in the flow above. A step also has a table named
 * after it, so `details` goes with `detailsProcess`; a new step needs its entry in both places.
 */
export const IpsProxyManagementModule = flowRoutes([
  IpsProxyManagementFlow,
  {
    main: IpsProxyManagementMainViewComponent,
    management: IpsProxyManagementManagementViewComponent,
    details: IpsProxyManagementDetailsViewComponent,
    registerAccount: IpsProxyManagementRegisterAccountMainViewComponent,
    registerAccountDetails: IpsProxyManagementRegisterAccountDetailsViewComponent,
    registerAccountConfirm: IpsProxyManagementRegisterAccountConfirmViewComponent,
    registerAccountReceipt: IpsProxyManagementRegisterAccountReceiptViewComponent,
    deactivation: IpsProxyManagementDeactivationViewComponent,
    deactivationConfirm: IpsProxyManagementDeactivationConfirmViewComponent,
    deactivationReceipt: IpsProxyManagementDeactivationReceiptViewComponent,
    changeLimit: IpsProxyManagementChangeLimitViewComponent,
    changeLimitReceipt: IpsProxyManagementChangeLimitReceiptViewComponent,
  },
]);
