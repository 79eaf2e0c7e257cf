import { Component } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import { HomeMenuComponent } from '@shared/home-menu/home-menu';
import { homeFlow } from '@shared/home-menu/home-flow';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { CREDIT_CARDS_MENU_ITEMS } from '@shell/navigation/menus';

@Component({
  selector: 'ravo-cc-home-main-view',
  imports: [HomeMenuComponent],
  template: '<ravo-home-menu title="private.credit_cards.home.credit_cards" [items]="items" />',
})
export class CcHomeMainViewComponent {
  protected readonly items = CREDIT_CARDS_MENU_ITEMS;
}

class CreditCardsHomeFlow extends homeFlow(CreditCardFlowNames.home) {}

export const CcHomeModule = flowRoutes([CreditCardsHomeFlow, { main: CcHomeMainViewComponent }]);
