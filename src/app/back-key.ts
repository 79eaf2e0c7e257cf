import { DOCUMENT, inject, Injectable } from '@angular/core';
import { AppService } from '@framework/core/application/app-service';
import { ZuiOverlayService } from '@kit/foundation/overlay/overlay';
import { MenuService } from '@shell/navigation/menu-service';

/** The phone's back key. Screens tidy up in the header's back control, so the key presses that. Pages of the sign-in have none and get a `back` event. */
@Injectable({ providedIn: 'root' })
export class BackKey {
  readonly #document = inject(DOCUMENT);
  readonly #overlays = inject(ZuiOverlayService);
  readonly #menu = inject(MenuService);
  readonly #isLoading$ = inject(AppService).loaderSubject$;

  follow(): void {
    this.#document.addEventListener('backbutton', () => this.#press());
  }

  #press(): void {
    if (this.#isLoading$.value || this.#overlays.closeTopmost()) return;
    if (this.#menu.isOpened$.value) return this.#menu.close();
    this.#document.querySelector<HTMLElement>('zui-mobile-header #left-action .zui-icon-chevronLeft')?.click();
    this.#document.querySelector('ravo-auth-page')?.dispatchEvent(new Event('back', { bubbles: true }));
  }
}
