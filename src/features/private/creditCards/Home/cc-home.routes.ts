/*
 * Builds the credit card home menu from CREDIT_CARDS_MENU_ITEMS and resets the cards facade
 * through its left hook.
 */
import { inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { CREDIT_CARDS_MENU_ITEMS } from '@shell/navigation/menus';

class CreditCardsHomeFlow extends homeFlow(CreditCardFlowNames.home) {}

export const CcHomeModule = homeMenu(CreditCardsHomeFlow, {
  title: 'private.credit_cards.home.credit_cards',
  items: CREDIT_CARDS_MENU_ITEMS,
  // The facade is injected on the call, so left has to be run in an injection context.
  left: () => inject(CreditCardsFacade).reset(),
});
