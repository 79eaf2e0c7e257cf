import { signal } from '@angular/core';
import { type BehaviorSubject, Subject } from 'rxjs';
import { type ZuiOverlay } from '../overlay/overlay';

/** The handle of an open modal. */
export class ZuiModalRef {
  /** Delivers on each `userClick`, until the modal is closed. */
  readonly buttonClick$ = new Subject<true>();
  /** Delivers when a closing with animation begins, and when the modal is gone. */
  readonly closeModal$ = new Subject<true>();

  readonly #isClosing = signal(false);
  readonly isClosing = this.#isClosing.asReadonly();

  constructor(
    readonly overlay: ZuiOverlay,
    opened$: BehaviorSubject<readonly ZuiModalRef[]>,
  ) {
    opened$.next([...opened$.value, this]);
    overlay.closed$.subscribe(() => {
      opened$.next(opened$.value.filter((ref) => ref !== this));
      this.closeModal$.next(true);
      this.buttonClick$.complete();
    });
  }

  /** Removes the modal at once. */
  close(): void {
    if (this.isVisible()) this.overlay.close();
    else this.closeModal$.next(true);
  }

  closeModalWithAnimation(): void {
    if (this.#isClosing() || !this.isVisible()) return;
    this.#isClosing.set(true);
    this.closeModal$.next(true);
  }

  userClick(): void {
    this.buttonClick$.next(true);
  }

  isVisible(): boolean {
    return this.overlay.isVisible();
  }
}
