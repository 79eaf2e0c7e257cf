import { Component, DOCUMENT, inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AppService } from '@framework/core/application/app-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiLoaderFullComponent } from '@kit/foundation/loader/loader-full';
import { type ZuiOverlay, ZuiOverlayService } from '@kit/foundation/overlay/overlay';
import { distinctUntilChanged, map, timer } from 'rxjs';

@Component({
  imports: [TranslatePipe, ZuiLoaderFullComponent],
  template: `
    <zui-loader-full isLoading />
    <span role="status" class="cdk-visually-hidden">{{ isLong() ? ('common.please_wait' | translate) : '' }}</span>
  `,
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
class Shield {
  /** Said only then, so that a screen reader isn't cut short by each request. */
  protected readonly isLong = toSignal(timer(1000).pipe(map(() => true)));
}

/** Keeps taps from the page, and from sheets and dialogs on it, while something loads. Typing goes on. */
@Injectable({ providedIn: 'root' })
export class LoaderShield {
  readonly #overlays = inject(ZuiOverlayService);
  readonly #document = inject(DOCUMENT);
  readonly #isLoading$ = inject(AppService).loaderSubject$;
  #overlay?: ZuiOverlay;

  follow(): void {
    this.#document.addEventListener('keydown', (event) => this.#stopKey(event), { capture: true });
    // A screen reader presses what it reads, whatever lies over it.
    this.#document.addEventListener('click', (event) => event.isTrusted && this.#stopPress(event), { capture: true });
    this.#isLoading$.pipe(distinctUntilChanged()).subscribe((isLoading) => {
      this.#overlay?.close();
      this.#overlay = isLoading ? this.#overlays.create({ level: 'loader', width: '100%', height: '100%' }) : undefined;
      this.#overlay?.attach(Shield);
    });
  }

  /** Enter on a button or in a form, and Space on a button, are taps too. */
  #stopKey(event: KeyboardEvent): void {
    const target = event.target as HTMLElement;
    const writes = event.key === 'Enter' ? target.matches('textarea') : target.matches('input, textarea');
    if (['Enter', ' '].includes(event.key) && !writes) this.#stopPress(event);
  }

  /** What lies above the loader may be pressed. */
  #stopPress(event: Event): void {
    if (!this.#overlay) return;
    const above = (event.target as HTMLElement).closest<HTMLElement>('.cdk-overlay-container > *');
    if (Number(above?.style.zIndex ?? 0) > this.#overlay.rank) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }
}
