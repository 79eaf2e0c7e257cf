import { Directive, inject, Injectable, signal } from '@angular/core';
import { Router, type RouterOutlet } from '@angular/router';
import { CodeLanguageService } from '@framework/core/language';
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
const slides = (axis: string, from: number) => ({
  entering: slide(`translate${axis}(${from}%)`, `translate${axis}(0%)`),
  leaving: slide(`translate${axis}(0%)`, `translate${axis}(${-from}%)`),
});
/** How the entering and the leaving page move. */
export const routeAnimations: { readonly [K in FlowTransition]?: { readonly entering: Move; readonly leaving: Move } } = {
  Forward: slides('X', 100),
  Back: slides('X', -100),
  BottomToTop: slides('Y', 100),
  TopToBottom: slides('Y', -100),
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

  /** Pages come from the other side where people read from the right. */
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
