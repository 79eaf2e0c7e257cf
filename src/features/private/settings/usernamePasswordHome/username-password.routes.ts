import { type Routes } from '@angular/router';
import { homeFlow } from '@shared/page/home-menu/home-flow';
import { homeMenu } from '@shared/page/home-menu/home-menu-page';
import { feature } from '@shell/areas/feature-route';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { USERNAME_PASSWORD_MENU_ITEMS } from '@shell/navigation/menus';

const { username_password: names } = SettingsFlowNames;

class SettingsUsernamePasswordFlow extends homeFlow(names) {}

export const SettingsUsernamePasswordModule: Routes = [
  feature(names.change_password, () => import('./changePassword/change-password.routes').then((m) => m.SettingsChangePasswordModule)),
  feature(names.change_user_id, () => import('./changeUserId/change-user-id.routes').then((m) => m.SettingsChangeUserIdModule)),
  ...homeMenu(SettingsUsernamePasswordFlow, { title: 'private.settings.username_password.title', items: USERNAME_PASSWORD_MENU_ITEMS }),
];
