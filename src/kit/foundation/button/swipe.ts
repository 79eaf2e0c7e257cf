import { Injectable } from '@angular/core';

/** Tells whether a swipe is under way, whose end must not count as a tap. */
@Injectable({ providedIn: 'root' })
export class ZuiHammerService {
  isSwipeActive = false;
  #quiet?: ReturnType<typeof setTimeout>;

  /** Holds for 400 ms after the last call. */
  setSwipeActive(): void {
    this.isSwipeActive = true;
    clearTimeout(this.#quiet);
    this.#quiet = setTimeout(() => (this.isSwipeActive = false), 400);
  }
}
