import { type Routes } from '@angular/router';
import { TransfersFlowNames as Transfers } from '../navigation/flow-names';
import { feature } from './feature-route';
import { sampleTransfers } from './samples.routes';

export const TransfersModule: Routes = [
  feature(Transfers.home, () =>
    import('@features/private/transfers/transfersHome/transfers-home.routes').then((m) => m.TransfersHomeModule),
  ),
  feature(Transfers.self, () => import('@features/private/transfers/self/self.routes').then((m) => m.TransfersSelfModule)),
  feature(Transfers.kvb, () => import('@features/private/transfers/kvb/kvb.routes').then((m) => m.TransfersKvbModule)),
  feature(Transfers.local, () => import('@features/private/transfers/local/local.routes').then((m) => m.TransfersLocalModule)),
  { path: 'sendora', loadChildren: () => import('./sendora.routes').then((m) => m.SendoraModule) },
  feature(Transfers.international, () =>
    import('@features/private/transfers/international/international.routes').then((m) => m.TransfersInternationalModule),
  ),
  ...sampleTransfers,
  feature(Transfers.beneficiary_management, () =>
    import('@features/private/transfers/beneficiary-management/beneficiary-management.routes').then(
      (m) => m.TransfersBeneficiaryManagementModule,
    ),
  ),
  { path: 'standingOrders', loadChildren: () => import('./standing-orders.routes').then((m) => m.StandingOrdersModule) },
  { path: 'ips', loadChildren: () => import('./transfers-ips.routes').then((m) => m.TransfersIpsModule) },
];
