import { flowRoutes } from '@framework/flows/flow-routes';
import { TransfersKvbConfirmViewComponent } from './confirm/confirm-view';
import { TransfersKvbDetailsViewComponent } from './details/details-view';
import { TransfersKvbFromViewComponent } from './from/from-view';
import { TransfersKvbFlow } from './kvb-flow';
import { TransfersKvbMainViewComponent } from './main/main-view';
import { TransfersKvbSummaryViewComponent } from './summary/summary-view';

export const TransfersKvbModule = flowRoutes([
  TransfersKvbFlow,
  {
    main: TransfersKvbMainViewComponent,
    from: TransfersKvbFromViewComponent,
    details: TransfersKvbDetailsViewComponent,
    confirm: TransfersKvbConfirmViewComponent,
    summary: TransfersKvbSummaryViewComponent,
  },
]);
