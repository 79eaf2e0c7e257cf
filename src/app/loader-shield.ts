import { Component, DOCUMENT, inject, Injectable } from '@angular/core';
import { AppService } from '@framework/core/application/app-service';
import { ZuiLoaderFullComponent } from '@kit/foundation/loader/loader-full';
import { type ZuiOverlay, ZuiOverlayService } from '@kit/foundation/overlay/overlay';
import { distinctUntilChanged } from 'rxjs';

@Component({
  imports: [ZuiLoaderFullComponent],
  template: '<zui-loader-full isLoading />',
  styles: `
    /* Delayed, so that short requests don't flicker. */
    :host {
      animation: appear 150ms 200ms backwards;
    }
    @keyframes appear {
      from {
        opacity: 0;
      }
    }
  `,
})
class Shield {}

/** Keeps taps from the page, and from sheets and dialogs on it, while something loads. Typing goes on. */
@Injectable({ providedIn: 'root' })
export class LoaderShield {
  readonly #overlays = inject(ZuiOverlayService);
  readonly #document = inject(DOCUMENT);
  readonly #isLoading$ = inject(AppService).loaderSubject$;
  #overlay?: ZuiOverlay;

  follow(): void {
    this.#document.addEventListener('keydown', (event) => this.#stopPress(event), { capture: true });
    this.#isLoading$.pipe(distinctUntilChanged()).subscribe((isLoading) => {
      this.#overlay?.close();
      this.#overlay = isLoading ? this.#overlays.create({ level: 'loader', width: '100%', height: '100%' }) : undefined;
      this.#overlay?.attach(Shield);
    });
  }

  /** Enter on a button or in a form, and Space on a button, are taps too. What lies above the loader may be pressed. */
  #stopPress(event: KeyboardEvent): void {
    const target = event.target as HTMLElement;
    const writes = event.key === 'Enter' ? target.matches('textarea') : target.matches('input, textarea');
    if (!this.#overlay || !['Enter', ' '].includes(event.key) || writes) return;
    const above = target.closest<HTMLElement>('.cdk-overlay-container > *');
    if (Number(above?.style.zIndex ?? 0) > this.#overlay.rank) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }
}
