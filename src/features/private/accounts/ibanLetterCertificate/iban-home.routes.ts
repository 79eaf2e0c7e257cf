/*
 * Builds the menu page for IBAN letters and balance certificates from the shared home flow,
 * passing the unfiltered option that the accounts home menu doesn't set.
 */
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { IBAN_LETTER_MENU_ITEMS } from '@shell/navigation/menus';

class IbanLetterCertificateHomeFlow extends homeFlow(AccountsFlowNames.iban_letter_certificate) {}

export const IbanHomeModule = homeMenu(IbanLetterCertificateHomeFlow, {
  title: 'private.accounts.home.iban_letter_balance_certificate',
  items: IBAN_LETTER_MENU_ITEMS,
  unfiltered: true,
});
