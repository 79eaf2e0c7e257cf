import { type Routes } from '@angular/router';
import { TransfersFlowNames as Transfers } from '../navigation/flow-names';
import { feature, home } from './feature-route';

export const StandingOrdersModule: Routes = [
  feature(Transfers.standing_orders.self),
  feature(Transfers.standing_orders.management),
  feature(Transfers.standing_orders.kvb),
  feature(Transfers.standing_orders.local),
  feature(Transfers.standing_orders.international),
  home(() => import('@features/private/transfers/standingOrders/standing-orders-home.routes').then((m) => m.StandingOrdersHomeModule)),
];
