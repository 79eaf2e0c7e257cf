import { type Routes } from '@angular/router';
import { SendoraFlowNames as Sendora } from '../navigation/flow-names';
import { feature } from './feature-route';

export const SendoraModule: Routes = [
  feature(Sendora.sendora_transfer, () =>
    import('@features/private/transfers/sendora/sendoraTransfer/sendora-transfer.routes').then((m) => m.SendoraTransferModule),
  ),
  feature(Sendora.sendora_transfer_amend, () =>
    import('@features/private/transfers/sendora/sendoraTransferAmend/sendora-transfer-amend.routes').then(
      (m) => m.SendoraTransferAmendModule,
    ),
  ),
  feature(Sendora.sendora_beneficiary_management, () =>
    import('@features/private/transfers/sendora/sendoraBeneficiaryManagement/sendora-beneficiary-management.routes').then(
      (m) => m.SendoraBeneficiaryManagementModule,
    ),
  ),
  feature(Sendora.sendora_transaction_history, () =>
    import('@features/private/transfers/sendora/sendoraTransactionHistory/sendora-transaction-history.routes').then(
      (m) => m.SendoraTransactionHistoryModule,
    ),
  ),
];
