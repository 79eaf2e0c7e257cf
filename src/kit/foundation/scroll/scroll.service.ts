import { DOCUMENT, inject, Injectable } from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';

/** How a web view counts the horizontal scroll position in a right-to-left layout. */
export type ZuiRtlScrollType =
  /** From the left edge. */
  | 'default'
  /** 0 at the right edge, negative towards the left. */
  | 'negative'
  /** 0 at the right edge, positive towards the left. */
  | 'reverse';

const defaultOptions: ScrollIntoViewOptions = { behavior: 'smooth', block: 'start', inline: 'nearest' };

@Injectable({ providedIn: 'root' })
export class ZuiScrollService {
  readonly #document = inject(DOCUMENT);
  readonly #language = inject(CodeLanguageService);

  scrollToElement(id: string, options = defaultOptions): void {
    const element = this.#document.getElementById(id);
    if (element) element.scrollIntoView(options);
    else console.error('No element found to scroll to');
  }

  scrollElementToTop(element: Element, top: number, behavior: ScrollBehavior = 'smooth'): void {
    element.scrollTo({ top, behavior });
  }

  getRtlScrollType(element: Element): ZuiRtlScrollType {
    if (!this.#language.currentLanguage.isRtl) return 'default';
    const position = Math.round(element.scrollLeft);
    if (position) return position > 0 ? 'default' : 'negative';
    // At 0 only a try shows whether the web view takes positive positions.
    element.scrollLeft = 1;
    return Math.round(element.scrollLeft) ? 'reverse' : 'negative';
  }

  /** An offset from the left edge as the element's own horizontal position. */
  calculateRtlScrollLeft(element: Element, offset = 0): number {
    const type = this.getRtlScrollType(element);
    if (type === 'default') return offset;
    const { scrollWidth, clientWidth, scrollLeft } = element;
    return offset + scrollWidth - clientWidth + (type === 'negative' ? scrollLeft : -scrollLeft);
  }
}
