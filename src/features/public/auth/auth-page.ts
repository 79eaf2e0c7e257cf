import { afterNextRender, Component, DestroyRef, ElementRef, inject, Injector } from '@angular/core';
import { showFirstErrorOf } from '@shared/page/first-error';

/**
 * A page of the sign-in, below the logo. It has no header with a way back: the phone's back key sends it the event `back`,
 * which the screen hears if there is a way.
 */
@Component({
  selector: 'ravo-auth-page',
  // Enter in a field is a press on the main button.
  host: { '(click)': "pressed($event, 'zui-button')", '(keydown.enter)': "pressed($event, 'input')" },
  template: '<h1><img src="assets/images/logo/snd-logo.svg" alt="Sendora" /></h1><ng-content />',
  styles: `
    :host {
      display: block;
    }

    img {
      margin: 0 auto var(--zui-space-5);
    }
  `,
})
export class AuthPageComponent {
  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  readonly #destroyed = inject(DestroyRef);
  readonly #injector = inject(Injector);

  protected pressed({ target }: Event, control: string): void {
    if (this.#destroyed.destroyed || !(target as Element).closest(control)) return;
    afterNextRender(() => showFirstErrorOf(this.#host), { injector: this.#injector });
  }
}
