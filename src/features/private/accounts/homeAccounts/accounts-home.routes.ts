/*
 * Builds the accounts home menu from the shared home flow and menu page, supplying only a flow
 * name, title and items.
 */
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { ACCOUNTS_MENU_ITEMS } from '@shell/navigation/menus';

class AccountsHomeFlow extends homeFlow(AccountsFlowNames.home) {}

export const AccountsHomeModule = homeMenu(AccountsHomeFlow, { title: 'private.accounts.home.accounts', items: ACCOUNTS_MENU_ITEMS });
