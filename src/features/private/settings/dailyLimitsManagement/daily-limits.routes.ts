/*
 * Wires four pages into one flow: main, details, confirm and summary. Pages send named events, and
 * the table of the current step says which page follows and in which direction. The names sent by
 * the pages, the keys in these tables and the keys of the component map have to agree.
 */
import { inject } from '@angular/core';
import { DailyLimitsFacade } from '@domains/transfers/facades/daily-limits-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { DailyLimitsManagementConfirmViewComponent } from './confirm/confirm-view';
import { DailyLimitsManagementDetailsViewComponent } from './details/details-view';
import { DailyLimitsManagementMainViewComponent } from './main/main-view';
import { DailyLimitsManagementSummaryViewComponent } from './summary/summary-view';

class DailyLimitsManagementFlow extends flow(SettingsFlowNames.daily_limits_management) {
  /**
   * The facade carries the chosen row and the responses from page to page, so it is what this flow
   * lists for resetting.
   */
  resets = [inject(DailyLimitsFacade)];

  mainProcess = on({ back: finish(), details: step('details', Forward) });
  detailsProcess = on({ back: step('main', Back), confirm: step('confirm', Forward) });
  /**
   * Back returns to the amount, while cancel drops the change and goes to the list.
   */
  confirmProcess = on({ back: step('details', Back), cancel: step('main', Back), summary: step('summary', Forward) });
  summaryProcess = on({ finish: step('main', Back) });
}

export const DailyLimitsManagementModule = flowRoutes([
  DailyLimitsManagementFlow,
  {
    main: DailyLimitsManagementMainViewComponent,
    details: DailyLimitsManagementDetailsViewComponent,
    confirm: DailyLimitsManagementConfirmViewComponent,
    summary: DailyLimitsManagementSummaryViewComponent,
  },
]);
