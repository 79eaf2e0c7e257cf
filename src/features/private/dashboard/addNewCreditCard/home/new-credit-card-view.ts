/*
 * Shows a titled home menu whose entries are the shared credit card application items; the page
 * adds no logic of its own.
 */
import { Component } from '@angular/core';
import { HomeMenuComponent } from '@shared/page/home-menu/home-menu';
import { CREDIT_CARD_APPLY_MENU_ITEMS } from '@shell/navigation/menus';

/** The cards that the customer may apply for. */
@Component({
  selector: 'ravo-add-new-credit-card-view',
  imports: [HomeMenuComponent],
  template: '<ravo-home-menu title="private.dashboard.new_credit_card" [items]="items" />',
})
export class AddNewCreditCardViewComponent {
  protected readonly items = CREDIT_CARD_APPLY_MENU_ITEMS;
}
