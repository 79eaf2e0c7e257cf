/*
 * Shows a tree of entries one level at a time. The state is the stack of open groups in a service
 * that each menu provides for itself and shares with its nested groups: they push themselves onto
 * it, and from its length follow the classes of the host and the animation between levels. The
 * menu also provides itself as the outermost level, active while the stack is empty. A swipe is
 * only reported through an output.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  afterRenderEffect,
  Component,
  computed,
  contentChild,
  DestroyRef,
  ElementRef,
  forwardRef,
  inject,
  input,
  output,
  type TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { kitText } from '../core/texts';
import { isSwipe, listenToDrags } from '../gesture/drag';
import { ZuiIconComponent } from '../icon/icon';
import { ZuiSeparatorComponent } from '../separator/separator';
import { ZuiSideMenuGroupComponent } from './side-menu-group';
import { ZuiSideMenuItemComponent } from './side-menu-item';
import { SIDE_MENU_LEVEL } from './side-menu-level';
import { ZuiSideMenuLinkComponent } from './side-menu-link';
import { type ZuiSideMenuEntry, ZuiSideMenuService } from './side-menu.service';

/** The drawer of the private area. The parent opens and closes it. */
@Component({
  selector: 'zui-side-menu',
  imports: [
    NgTemplateOutlet,
    ZuiIconComponent,
    ZuiSeparatorComponent,
    ZuiSideMenuGroupComponent,
    ZuiSideMenuItemComponent,
    ZuiSideMenuLinkComponent,
  ],
  templateUrl: './side-menu.html',
  styleUrl: './side-menu.css',
  encapsulation: ViewEncapsulation.None,
  providers: [ZuiSideMenuService, { provide: SIDE_MENU_LEVEL, useExisting: forwardRef(() => ZuiSideMenuComponent) }],
  host: { class: 'zui-component zui-side-menu', '[class]': 'classes()' },
})
export class ZuiSideMenuComponent {
  readonly menuItems = input<readonly ZuiSideMenuEntry[]>();
  readonly groupIcon = input<string>('chevronRight');
  /** Keeps the footer while a group is open. */
  readonly fixedFooter = input(false);
  /** The customer swiped the menu away. */
  readonly swipeEvent = output<void>();

  protected readonly header = contentChild<TemplateRef<unknown>>('zuiSideMenuHeader');
  protected readonly auxiliar = contentChild<TemplateRef<unknown>>('zuiSideMenuAuxiliar');
  protected readonly footer = contentChild<TemplateRef<unknown>>('zuiSideMenuFooter');

  protected readonly menu = inject(ZuiSideMenuService);
  protected readonly labelBack = kitText('zui-component.side-menu.label-back');
  /** The root's entries are shown. */
  readonly isActive = computed(() => !this.menu.activeGroup());
  /**
   * The depth becomes part of the class name: with two groups open, `length` is 2 and the host
   * gets the general open class plus the one ending in `-n2`.
   */
  protected readonly classes = computed(() => {
    const { length } = this.menu.groupStack();
    return length ? `zui-side-menu--is-open-submenu zui-side-menu--is-open-submenu-n${length}` : 'zui-side-menu--is-close-submenu';
  });

  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly entries = viewChild.required<ElementRef<HTMLElement>>('entries');

  constructor() {
    const language = inject(CodeLanguageService);
    const destroyRef = inject(DestroyRef);
    // Listening starts after the first render, which also keeps it out of server rendering, and
    // `stop` ends it with the component.
    afterNextRender(() => {
      const stop = listenToDrags(this.#host, {
        axis: 'x',
        // The last condition compares two booleans. Left to right, `isRtl` is false, so a swipe
        // with an x of -80 gives false === false and emits, while +80 does not; right to left it
        // is the other way round.
        release: (drag) => {
          if (drag && isSwipe(drag) && drag.x > 0 === language.currentLanguage.isRtl) this.swipeEvent.emit();
        },
      });
      destroyRef.onDestroy(stop);
    });

    // The depth shown last. It is no signal, so writing it in the effect does not trigger the
    // effect again, and as it starts at 0 like the empty stack, the first render plays no
    // animation.
    let level = 0;
    // Runs after rendering, when the rows of the new level are in the DOM and one of them can take
    // the focus.
    afterRenderEffect(() => {
      const { length } = this.menu.groupStack();
      // `back` on an empty stack still sets a new array, which wakes this effect without a change
      // of level.
      if (length === level) return;
      this.#showLevel(level, length);
      level = length;
    });
  }

  /** Deeper entries come in from the end of the line, those further up from its start. */
  #showLevel(before: number, now: number): void {
    const entries = this.entries().nativeElement;
    const isForward = now > before;
    entries.classList.remove('zui-side-menu__menu-items-box--next', 'zui-side-menu__menu-items-box--back');
    // Reading a size lets the same animation run again.
    void entries.offsetWidth;
    entries.classList.add(`zui-side-menu__menu-items-box--${isForward ? 'next' : 'back'}`);
    // Only the step from the root into a group waits; any other move clears the delay that step
    // left behind.
    entries.style.animationDelay = isForward && before === 0 ? '200ms' : '';

    // The row that was pressed is gone, and the focus with it.
    const { activeElement, body } = this.#host.ownerDocument;
    // Browsers fall back to `body` when the focused element is removed. If something else has the
    // focus by now, it keeps it.
    if (activeElement && activeElement !== body) return;
    this.#host.querySelector<HTMLElement>('button.zui-side-menu__back-box, button.zui-side-menu__link')?.focus({ preventScroll: true });
  }
}
