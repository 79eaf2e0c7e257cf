import { type Routes } from '@angular/router';
import { AccountsFlowNames as Accounts } from '../navigation/flow-names';
import { feature, home } from './feature-route';

export const AccountsIbanLetterCertificateModule: Routes = [
  feature(Accounts.iban_letter_certificate.iban_letter),
  feature(Accounts.iban_letter_certificate.iban_certificate),
  home(() => import('@features/private/accounts/ibanLetterCertificate/iban-home.routes').then((m) => m.IbanHomeModule)),
];
