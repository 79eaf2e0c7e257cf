/*
 * Sets out the steps of the complaints flow: from the list either to the details of one complaint
 * or through subject, fields and confirmation to a summary. The pages send event names, each table
 * maps those of its step to the next step or to the end, and `flowRoutes` pairs the steps with
 * their pages.
 */
import { inject } from '@angular/core';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step, stepNamed } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { AccountsIncidentsComplaintsConfirmViewComponent } from './confirm/confirm-view';
import { AccountsIncidentsComplaintsDetailViewComponent } from './details/details-view';
import { AccountsIncidentsComplaintsMainViewComponent } from './main/main-view';
import { AccountsIncidentsComplaintsNewComplaintViewComponent } from './newComplaint/new-complaint-view';
import { AccountsIncidentsComplaintsNewComplaintDetailsViewComponent } from './newComplaintDetails/fields-view';
import { AccountsIncidentsComplaintsSummaryViewComponent } from './summary/summary-view';

/** The customer's complaints, and a new one. */
class AccountsIncidentsComplaintsFlow extends flow(AccountsFlowNames.incidents_complaints) {
  resets = [inject(ComplaintsFacade)];

  mainProcess = on({ back: finish(), details: step('details', Forward), newComplaint: step('newComplaint', Forward) });
  detailsProcess = on({ back: step('main', Back) });
  newComplaintProcess = on({ back: step('main', Back), newComplaintDetails: step('newComplaintDetails', Forward) });
  /**
   * Going back from the fields doesn't skip a step: the subject page opens again and fills itself
   * from the values kept in the facade.
   */
  newComplaintDetailsProcess = on({ back: step('newComplaint', Back), confirm: step('confirm', Forward) });
  /**
   * The confirmation page can also send `newComplaint`, from the subject box. It isn't in the
   * table, so it falls to the second argument, `stepNamed(Back)`, which takes the event's name for
   * the step.
   */
  confirmProcess = on(
    { back: step('newComplaintDetails', Back), cancel: step('main', Back), confirm: step('summary', Forward) },
    stepNamed(Back),
  );
  /**
   * Neither event returns to the confirmation, as the complaint has been dealt with by now.
   */
  summaryProcess = on({ back: finish(), finish: finish() });
}

/**
 * The keys must match the steps named in the tables above.
 */
export const AccountsIncidentsComplaintsModule = flowRoutes([
  AccountsIncidentsComplaintsFlow,
  {
    main: AccountsIncidentsComplaintsMainViewComponent,
    details: AccountsIncidentsComplaintsDetailViewComponent,
    newComplaint: AccountsIncidentsComplaintsNewComplaintViewComponent,
    newComplaintDetails: AccountsIncidentsComplaintsNewComplaintDetailsViewComponent,
    confirm: AccountsIncidentsComplaintsConfirmViewComponent,
    summary: AccountsIncidentsComplaintsSummaryViewComponent,
  },
]);
