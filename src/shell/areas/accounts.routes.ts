import { type Routes } from '@angular/router';
import { AccountsFlowNames as Accounts } from '../navigation/flow-names';
import { feature } from './feature-route';

export const AccountsModule: Routes = [
  feature(Accounts.home, () => import('@features/private/accounts/homeAccounts/accounts-home.routes').then((m) => m.AccountsHomeModule)),
  feature(Accounts.open_new_account, () =>
    import('@features/private/accounts/openNewAccount/open-new-account.routes').then((m) => m.AccountsOpenNewAccountModule),
  ),
  feature(Accounts.new_account_transaction_history, () =>
    import('@features/private/accounts/newAccountTransactionHistory/new-account-transaction-history.routes').then(
      (m) => m.AccountsNewAccountTransactionHistoryModule,
    ),
  ),
  feature(Accounts.incidents_complaints, () =>
    import('@features/private/accounts/incidentsComplaints/incidents-complaints.routes').then((m) => m.AccountsIncidentsComplaintsModule),
  ),
  feature(Accounts.debit_card, () =>
    import('@features/private/accounts/debitCard/debit-card.routes').then((m) => m.AccountsDebitCardModule),
  ),
  feature(Accounts.debit_card_issuance_master_card, () =>
    import('@features/private/accounts/debitCardIssuanceMasterCard/debit-card-issuance.routes').then(
      (m) => m.AccountsDebitCardIssuanceMasterCardModule,
    ),
  ),
  feature(Accounts.account_transaction_history, () =>
    import('@features/private/accounts/accountTransactionHistory/account-transaction-history.routes').then(
      (m) => m.AccountsAccountTransactionHistoryModule,
    ),
  ),
  feature(Accounts.debit_card_stop_reissue, () =>
    import('@features/private/accounts/debitCardStopReissue/debit-card-stop-reissue.routes').then(
      (m) => m.AccountsDebitCardStopReissueModule,
    ),
  ),
  {
    path: Accounts.iban_letter_certificate.flowName,
    loadChildren: () => import('./iban-letter-certificate.routes').then((m) => m.AccountsIbanLetterCertificateModule),
  },
];
