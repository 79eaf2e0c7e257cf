import { afterRenderEffect, Component, contentChildren, ElementRef, inject, input, untracked, ViewEncapsulation } from '@angular/core';
import { ZuiIconComponent } from '../icon/icon';
import { ZuiTabItemComponent } from './tab-item';

/** A strip of tabs and the content of the one that is active. */
@Component({
  selector: 'zui-tab-control',
  imports: [ZuiIconComponent],
  templateUrl: './tab-control.html',
  styleUrl: './tab-control.css',
  encapsulation: ViewEncapsulation.None,
  host: {
    class: 'zui-component zui-tab-control',
    '[class.zui-tab-control--public]': "type() === 'public'",
    '[class.zui-tab-control--private]': "type() === 'private'",
    '[class.zui-tab-control--fixed]': 'isFixed()',
  },
})
export class ZuiTabControlComponent {
  readonly type = input<string>();
  readonly content = input(true);
  /** The strip stays while the content scrolls by itself. */
  readonly isFixed = input(true);

  protected readonly items = contentChildren(ZuiTabItemComponent);

  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  #active?: ZuiTabItemComponent;

  constructor() {
    afterRenderEffect(() => {
      const next = this.#nextActive();
      untracked(() => this.activate(next));
    });
  }

  protected activate(next: ZuiTabItemComponent | undefined): void {
    if (next?.disabled()) return;
    // Screens hear first which tab is left, then which one is entered.
    this.items().forEach((item) => item === next || item.isActive.set(false));
    next?.isActive.set(true);
    if (this.#active === next) return;
    this.#active = next;
    this.#scrollToActive();
  }

  /** Arrow keys walk along the strip as it is read, and round its ends. */
  protected walk(event: KeyboardEvent): void {
    const isRtl = getComputedStyle(this.#host).direction === 'rtl';
    const enabled = this.items().filter((item) => !item.disabled());
    const current = enabled.findIndex((item) => item.isActive());
    const target = {
      ArrowLeft: current + (isRtl ? 1 : -1),
      ArrowRight: current + (isRtl ? -1 : 1),
      Home: 0,
      End: -1,
    }[event.key];
    if (target === undefined || !enabled.length) return;
    event.preventDefault();
    const next = enabled.at(target % enabled.length);
    this.activate(next);
    const headers = this.#host.querySelectorAll<HTMLElement>(':scope > .zui-tab-control__header [role=tab]');
    headers[this.items().indexOf(next!)].focus({ preventScroll: true });
  }

  /** Exactly one enabled tab is active: the one that has just become so, else the one that was, else the first. */
  #nextActive(): ZuiTabItemComponent | undefined {
    const enabled = this.items().filter((item) => !item.disabled());
    const active = enabled.filter((item) => item.isActive());
    return active.find((item) => item !== this.#active) ?? active[0] ?? enabled[0];
  }

  #scrollToActive(): void {
    const strip = this.#host.querySelector(':scope > .zui-tab-control__header');
    const header = strip?.querySelectorAll<HTMLElement>('[role=tab]')[this.items().indexOf(this.#active!)];
    if (!strip || !header) return;
    strip.scrollTo?.({ left: header.offsetLeft - (strip.clientWidth - header.offsetWidth) / 2, behavior: 'smooth' });
  }
}
