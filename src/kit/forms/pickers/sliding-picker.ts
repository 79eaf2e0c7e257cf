import { afterNextRender, Directive, type ElementRef, inject, Injector, signal, type Signal, viewChild } from '@angular/core';
import { motionEnd } from '@kit/foundation/core/motion';
import { ZuiOverlay } from '@kit/foundation/overlay/overlay';
import { type ZuiFieldModel } from '../model/field-model';

/** Slides in over the page, and out again before it closes. Its view marks what slides as `#content`. */
@Directive()
export abstract class ZuiSlidingPicker {
  readonly #overlay = inject(ZuiOverlay);
  readonly #injector = inject(Injector);
  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');
  #isClosing = false;

  /** Of the field that asks. */
  abstract readonly model: Signal<ZuiFieldModel>;

  protected readonly titleId = this.#overlay.titleId;
  protected readonly isShown = signal(false);

  constructor() {
    this.#overlay.dismiss = () => void this.close();
    afterNextRender(() => {
      // Forces a layout, so that the transition starts from below the screen.
      this.content().nativeElement.getBoundingClientRect();
      this.slideIn();
    });
  }

  /** Closes without writing to the model. */
  protected async close(): Promise<void> {
    if (this.#isClosing) return;
    this.#isClosing = true;
    this.model().showErrorsInView();
    this.#overlay.overlayRef.detachBackdrop();
    await this.slideOut();
    this.#overlay.close();
  }

  protected slideIn(): void {
    if (!this.#isClosing) this.isShown.set(true);
  }

  protected async slideOut(): Promise<void> {
    this.isShown.set(false);
    await new Promise<void>((resolve) => afterNextRender(() => resolve(), { injector: this.#injector }));
    await motionEnd(this.content().nativeElement);
  }
}
