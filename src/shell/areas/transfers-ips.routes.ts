import { type Routes } from '@angular/router';
import { TransfersFlowNames as Transfers } from '../navigation/flow-names';
import { feature, home } from './feature-route';

export const TransfersIpsModule: Routes = [
  feature(Transfers.ips.ipsTransfer, () =>
    import('@features/private/transfers/ips/ipsTransfer/ips-transfer.routes').then((m) => m.IpsTransferModule),
  ),
  feature(Transfers.ips.ipsProxyManagement, () =>
    import('@features/private/transfers/ips/ipsProxyManagement/ips-proxy-management.routes').then((m) => m.IpsProxyManagementModule),
  ),
  home(() => import('@features/private/transfers/ips/ips-home.routes').then((m) => m.IpsHomeModule)),
];
