import { type Routes } from '@angular/router';
import { TransfersFlowNames as Transfers } from '../navigation/flow-names';
import { feature, home } from './feature-route';

export const TransfersIpsModule: Routes = [
  feature(Transfers.ips.ipsTransfer),
  feature(Transfers.ips.ipsProxyManagement),
  home(() => import('@features/private/transfers/ips/ips-home.routes').then((m) => m.IpsHomeModule)),
];
