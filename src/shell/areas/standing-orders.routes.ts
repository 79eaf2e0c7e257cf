import { type Routes } from '@angular/router';
import { TransfersFlowNames as Transfers } from '../navigation/flow-names';
import { feature, home } from './feature-route';

export const StandingOrdersModule: Routes = [
  feature(Transfers.standing_orders.self, () =>
    import('@features/private/transfers/standingOrders/self/self.routes').then((m) => m.StandingOrdersSelfModule),
  ),
  feature(Transfers.standing_orders.management, () =>
    import('@features/private/transfers/standingOrders/management/management.routes').then((m) => m.StandingOrdersManagementModule),
  ),
  feature(Transfers.standing_orders.kvb, () =>
    import('@features/private/transfers/standingOrders/kvb/kvb.routes').then((m) => m.StandingOrdersKvbModule),
  ),
  feature(Transfers.standing_orders.local, () =>
    import('@features/private/transfers/standingOrders/local/local.routes').then((m) => m.StandingOrdersLocalModule),
  ),
  feature(Transfers.standing_orders.international, () =>
    import('@features/private/transfers/standingOrders/international/international.routes').then(
      (m) => m.StandingOrdersInternationalModule,
    ),
  ),
  home(() => import('@features/private/transfers/standingOrders/standing-orders-home.routes').then((m) => m.StandingOrdersHomeModule)),
];
