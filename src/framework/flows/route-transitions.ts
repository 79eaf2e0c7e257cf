import { Directive, inject, Injectable, signal } from '@angular/core';
import { Router, type RouterOutlet } from '@angular/router';
import { CodeLanguageService } from '@framework/i18n/language';
import { FlowManager } from './flow-manager';
import { Back, type FlowTransition, Forward, None } from './flow-transition';

interface Move {
  readonly keyframes: Keyframe[];
  readonly timing: KeyframeAnimationOptions;
}
const slide = (from: string, to: string): Move => ({
  keyframes: [{ transform: from }, { transform: to }],
  timing: { duration: 350, delay: 100, easing: 'cubic-bezier(0.36, 0.66, 0.04, 1)', fill: 'backwards' },
});
const slides = (start: string, end: string) => ({ entering: slide(start, 'none'), leaving: slide('none', end) });
const left = 'translateX(-100%)';
const right = 'translateX(100%)';
/** A page may be longer than the screen. */
const above = 'translateY(calc(-1 * var(--flow-frame-height)))';
const below = 'translateY(var(--flow-frame-height))';
/** How the entering and the leaving page move. */
export const routeAnimations: { readonly [K in FlowTransition]?: { readonly entering: Move; readonly leaving: Move } } = {
  Forward: slides(right, left),
  Back: slides(left, right),
  BottomToTop: slides(below, above),
  TopToBottom: slides(above, below),
  Fade: {
    entering: { keyframes: [{ opacity: 0 }, { opacity: 1 }], timing: { duration: 250, easing: 'ease-in-out' } },
    leaving: { keyframes: [{ opacity: 1 }, { opacity: 0 }], timing: { duration: 250, easing: 'ease-in' } },
  },
};

@Injectable({ providedIn: 'root' })
export class FlowTransitionStateService {
  readonly #router = inject(Router);
  /** Headers also stand on pages without flows. */
  readonly #flowManager = inject(FlowManager, { optional: true });
  readonly #language = inject(CodeLanguageService);
  /** A page is on its way. */
  readonly moving = signal(false);

  /** The address on show and the transition that brings it, joined by a dot. */
  getFlowState(outlet: Pick<RouterOutlet, 'isActivated'>): string {
    return `${outlet.isActivated ? this.#router.url : ''}.${this.transition}`;
  }

  /** Forward and Back swap in right-to-left languages. */
  get transition(): FlowTransition {
    const { transition, forceTransition } = this.#flowManager?.getCurrentFlow()?.navigationData ?? {};
    const kind = forceTransition || transition || None;
    if (!this.#language.currentLanguage.isRtl) return kind;
    return kind === Back ? Forward : kind === Forward ? Back : kind;
  }
}

/** Hides an element while a page is on its way. */
@Directive({
  selector: '[zuiDisableSlideInAnimation]',
  host: { class: 'zui-disable-slideIn-animation', '[style.visibility]': 'moving() ? "hidden" : null' },
})
export class ZuiDisableSlideInAnimation {
  protected readonly moving = inject(FlowTransitionStateService).moving;
}
