import { Component } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import { HomeMenuComponent } from '@shared/home-menu/home-menu';
import { homeFlow } from '@shared/home-menu/home-flow';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { IBAN_LETTER_MENU_ITEMS } from '@shell/navigation/menus';

@Component({
  selector: 'ravo-iban-home-main-view',
  imports: [HomeMenuComponent],
  template: '<ravo-home-menu title="private.accounts.home.iban_letter_balance_certificate" [items]="items" unfiltered />',
})
export class IbanHomeMainViewComponent {
  protected readonly items = IBAN_LETTER_MENU_ITEMS;
}

class IbanLetterCertificateHomeFlow extends homeFlow(AccountsFlowNames.iban_letter_certificate) {}

export const IbanHomeModule = flowRoutes([IbanLetterCertificateHomeFlow, { main: IbanHomeMainViewComponent }]);
