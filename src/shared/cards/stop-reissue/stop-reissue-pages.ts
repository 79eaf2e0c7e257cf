import { StopReissueMainViewComponent } from './main-view';
import { ReissueConfirmViewComponent, ReissueDetailsViewComponent, ReissueSummaryViewComponent } from './reissue-views';
import { StopConfirmViewComponent, StopDetailsViewComponent, StopSummaryViewComponent } from './stop-views';

/** The page of each step, for credit and for debit cards. */
export const STOP_REISSUE_PAGES = {
  main: StopReissueMainViewComponent,
  stopDetails: StopDetailsViewComponent,
  stopConfirm: StopConfirmViewComponent,
  stopSummary: StopSummaryViewComponent,
  reissueDetails: ReissueDetailsViewComponent,
  reissueConfirm: ReissueConfirmViewComponent,
  reissueSummary: ReissueSummaryViewComponent,
};
