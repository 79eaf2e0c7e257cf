/*
 * Compares the window's width with thresholds that the style sheet sets as custom properties. They
 * are read anew on each call and nothing is observed, so callers must ask again after a resize.
 */
import { DOCUMENT, inject, Injectable } from '@angular/core';

export type ZuiBreakpoint = 'xs' | 'sm' | 'md' | 'lg' | 'xl';

/** Tells how wide the window is, in the steps of the style sheet. */
@Injectable({ providedIn: 'root' })
export class ZuiBreakpointService {
  readonly #document = inject(DOCUMENT);

  get sm(): number {
    return this.#threshold('sm');
  }

  get md(): number {
    return this.#threshold('md');
  }

  get lg(): number {
    return this.#threshold('lg');
  }

  get xl(): number {
    return this.#threshold('xl');
  }

  /** Null on a page without the kit's style sheet. */
  getCurrentBreakpoint(): ZuiBreakpoint | null {
    const { defaultView, documentElement, body } = this.#document;
    const width = defaultView?.innerWidth || documentElement.clientWidth || body.clientWidth;
    // Each name is paired with the start of the next step, an exclusive upper limit: if md were
    // 768, a width of 767 would give sm and 768 no longer.
    const steps = { xs: this.sm, sm: this.md, md: this.lg, lg: this.xl };
    // Comparisons with NaN are false, so without this check missing thresholds would end in 'xl'.
    if (Object.values(steps).some(Number.isNaN)) return null;
    const names = Object.keys(steps) as (keyof typeof steps)[];
    return names.find((name) => width < steps[name]) ?? 'xl';
  }

  #threshold(name: string): number {
    return parseInt(getComputedStyle(this.#document.body).getPropertyValue(`--zui-grid-${name}`), 10);
  }
}
