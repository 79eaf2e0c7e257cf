import { Component, inject, InjectionToken, Injector, runInInjectionContext } from '@angular/core';
import { type Routes } from '@angular/router';
import { type MenuItem } from '@domains/identity/models/menu-item';
import { type FlowClass } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { type TextKey } from '@framework/i18n/text-key';
import { HomeMenuComponent } from './home-menu';

export interface HomeMenu {
  readonly title: TextKey;
  readonly items: readonly MenuItem[];
  /** Shows every entry, whatever the customer's roles. */
  readonly unfiltered?: true;
  /** Each time the page is shown, also when a feature leads back to it. It may inject what it needs. */
  readonly opened?: () => void;
  /** Before the customer goes back. It may inject too. */
  readonly left?: () => void;
}
const HOME_MENU = new InjectionToken<HomeMenu>('home menu');

@Component({
  selector: 'ravo-home-menu-page',
  imports: [HomeMenuComponent],
  template: ` <ravo-home-menu [title]="menu.title" [items]="menu.items" [unfiltered]="menu.unfiltered ?? false" (back)="leave()" /> `,
})
class HomeMenuPage {
  readonly #injector = inject(Injector);
  protected readonly menu = inject(HOME_MENU);

  constructor() {
    this.menu.opened?.();
  }

  protected leave(): void {
    if (this.menu.left) runInInjectionContext(this.#injector, this.menu.left);
  }
}

/** The routes of an area's home, whose flow extends `homeFlow(…)`. */
export function homeMenu(homeFlow: FlowClass<'main'>, menu: HomeMenu): Routes {
  return [{ path: '', providers: [{ provide: HOME_MENU, useValue: menu }], children: flowRoutes([homeFlow, { main: HomeMenuPage }]) }];
}
