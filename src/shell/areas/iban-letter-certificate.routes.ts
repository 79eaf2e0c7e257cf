import { type Routes } from '@angular/router';
import { AccountsFlowNames as Accounts } from '../navigation/flow-names';
import { feature, home } from './feature-route';

const letters = () => import('@features/private/accounts/ibanLetterCertificate/letters.routes');

export const AccountsIbanLetterCertificateModule: Routes = [
  feature(Accounts.iban_letter_certificate.iban_letter, () => letters().then((m) => m.IbanLetterModule)),
  feature(Accounts.iban_letter_certificate.iban_certificate, () => letters().then((m) => m.IbanCertificateModule)),
  home(() => import('@features/private/accounts/ibanLetterCertificate/iban-home.routes').then((m) => m.IbanHomeModule)),
];
