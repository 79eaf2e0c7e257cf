import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { AccountsFlowNames } from '@shell/navigation/flow-names';
import { ACCOUNTS_MENU_ITEMS } from '@shell/navigation/menus';

export const AccountsHomeModule = homeMenu(AccountsFlowNames.home, { title: 'private.accounts.home.accounts', items: ACCOUNTS_MENU_ITEMS });
