/*
 * Defines the steps of the mobile recharge flow and binds each to its view. Three paths start at
 * the main step: recharge through account and confirmation, addition through form and
 * confirmation, and removal through one confirming step, each ending in a summary. The views only
 * send event names, and the tables here decide where these lead. A step name plus `Process` gives
 * the field that holds its events.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SadadFlowNames } from '@shell/navigation/flow-names';
import { toDashboard } from '@shell/navigation/private-flow-service';
import { SadadMobileRechargeAddMobileViewComponent } from './addMobile/add-mobile-view';
import { SadadMobileRechargeAddMobileConfirmationViewComponent } from './addMobileConfirm/add-mobile-confirmation-view';
import { SadadMobileRechargeAddMobileSummaryViewComponent } from './addMobileSummary/add-mobile-summary-view';
import { SadadMobileRechargeConfirmViewComponent } from './confirm/confirm-view';
import { SadadMobileRechargeDeleteViewComponent } from './delete/delete-view';
import { SadadMobileRechargeDeleteSummaryViewComponent } from './deleteSummary/delete-summary-view';
import { SadadMobileRechargeFromViewComponent } from './from/from-view';
import { SadadMobileRechargeMainViewComponent } from './main/main-view';
import { SadadMobileRechargeSummaryViewComponent } from './summary/summary-view';

/** Prepaid numbers of one operator are recharged, added or removed. */
class SadadMobileRechargeFlow extends flow(SadadFlowNames.mobile_recharge) {
  /**
   * The main view sends these four names. Back leaves the flow, the others open one of the three
   * paths.
   */
  mainProcess = on({ back: finish(), from: step('from', Forward), addMobile: step('addMobile', Forward), delete: step('delete', Forward) });
  fromProcess = on({ back: step('main', Back), confirm: step('confirm', Forward) });
  /**
   * `from` and `cancel` are what the exits of the confirm view send, and `summary` is what its
   * `done` returns. A name changed there has to change here too.
   */
  confirmProcess = on({
    back: step('from', Back),
    from: step('from', Back),
    cancel: step('main', Back),
    main: step('main', Back),
    summary: step('summary', Forward),
  });
  /**
   * Also used by the two other summaries below. Field initialisers run from top to bottom, so it
   * must stay above them.
   */
  summaryProcess = on({ back: finish(), finish: toDashboard });

  addMobileProcess = on({ back: step('main', Back), addMobileConfirm: step('addMobileConfirm', Forward) });
  /**
   * Back returns to the form, cancel skips it and goes to the list of numbers.
   */
  addMobileConfirmProcess = on({
    back: step('addMobile', Back),
    cancel: step('main', Back),
    addMobileSummary: step('addMobileSummary', Forward),
  });
  addMobileSummaryProcess = this.summaryProcess;

  /**
   * Either way out of the removal ends at the list, as no form lies between them.
   */
  deleteProcess = on({ back: step('main', Back), cancel: step('main', Back), deleteSummary: step('deleteSummary', Forward) });
  deleteSummaryProcess = this.summaryProcess;
}

/**
 * The keys are the step names used in the tables above, so a new step needs an entry in both.
 */
export const SadadMobileRechargeModule = flowRoutes([
  SadadMobileRechargeFlow,
  {
    main: SadadMobileRechargeMainViewComponent,
    from: SadadMobileRechargeFromViewComponent,
    confirm: SadadMobileRechargeConfirmViewComponent,
    summary: SadadMobileRechargeSummaryViewComponent,
    addMobile: SadadMobileRechargeAddMobileViewComponent,
    addMobileConfirm: SadadMobileRechargeAddMobileConfirmationViewComponent,
    addMobileSummary: SadadMobileRechargeAddMobileSummaryViewComponent,
    delete: SadadMobileRechargeDeleteViewComponent,
    deleteSummary: SadadMobileRechargeDeleteSummaryViewComponent,
  },
]);
