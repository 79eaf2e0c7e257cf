import { Component } from '@angular/core';
import { flowRoutes } from '@framework/flows/flow-routes';
import { HomeMenuComponent } from '@shared/home-menu/home-menu';
import { homeFlow } from '@shared/home-menu/home-flow';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { ACCOUNTS_MENU_ITEMS } from '@shell/navigation/menus';

@Component({
  selector: 'ravo-accounts-home-main-view',
  imports: [HomeMenuComponent],
  template: '<ravo-home-menu title="private.accounts.home.accounts" [items]="items" />',
})
export class AccountsHomeMainViewComponent {
  protected readonly items = ACCOUNTS_MENU_ITEMS;
}

class AccountsHomeFlow extends homeFlow(AccountsFlowNames.home) {}

export const AccountsHomeModule = flowRoutes([AccountsHomeFlow, { main: AccountsHomeMainViewComponent }]);
