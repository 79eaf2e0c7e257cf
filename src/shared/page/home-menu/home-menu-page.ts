import { Component, inject, InjectionToken } from '@angular/core';
import { type Routes } from '@angular/router';
import { type MenuItem } from '@domains/identity/models/menu-item';
import { type FlowNames } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { type TextKey } from '@framework/i18n/text-key';
import { homeFlow } from './home-flow';
import { HomeMenuComponent } from './home-menu';

export interface HomeMenu {
  readonly title: TextKey;
  readonly items: readonly MenuItem[];
  /** Shows every entry, whatever the customer's roles. */
  readonly unfiltered?: true;
  /** Each time the page is shown, also when a feature leads back to it. It may inject what it needs. */
  readonly opened?: () => void;
  /** Before the customer goes back. */
  readonly left?: () => void;
}
const HOME_MENU = new InjectionToken<HomeMenu>('home menu');

@Component({
  selector: 'ravo-home-menu-page',
  imports: [HomeMenuComponent],
  template: ` <ravo-home-menu [title]="menu.title" [items]="menu.items" [unfiltered]="menu.unfiltered ?? false" (back)="menu.left?.()" /> `,
})
class HomeMenuPage {
  protected readonly menu = inject(HOME_MENU);

  constructor() {
    this.menu.opened?.();
  }
}

/** The routes of an area's home. */
export function homeMenu(names: FlowNames<'main'>, menu: HomeMenu): Routes {
  class HomeFlow extends homeFlow(names) {}
  return [{ path: '', providers: [{ provide: HOME_MENU, useValue: menu }], children: flowRoutes([HomeFlow, { main: HomeMenuPage }]) }];
}
