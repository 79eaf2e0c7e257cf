/*
 * Shows a template in a sheet that slides over the page, and keeps its position while it is
 * dragged, moved by the program or resized. After the first render the sheet is measured, slid in
 * and made draggable; later changes go through the same measuring and sliding. The margin and the
 * current place together give the target of a slide, so they have to be up to date before it
 * starts. Requests arrive through the streams of the hub's ref, and closing ends either in
 * disposing that ref or in an output.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  DOCUMENT,
  type ElementRef,
  inject,
  input,
  output,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { delay, type Observable } from 'rxjs';
import { motionEnd } from '../core/motion';
import { kitText } from '../core/texts';
import { listenToDrags } from '../gesture/drag';
import { type ZuiHubData } from './hub-config';
import { afterDrag, afterMove, hubMargin, type HubPlace, isTopToBottom } from './hub-position';
import { ZuiHubRef } from './hub-ref';

/**
 * Milliseconds for a slide if the configuration gives no time. It is applied with `??`, so a
 * configured 0 is respected.
 */
const slideTime = 300;

/** The sheet itself. `ZuiHubService` opens it. */
@Component({
  selector: 'zui-hub',
  imports: [NgTemplateOutlet],
  templateUrl: './hub.html',
  styleUrl: './hub.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-hub', '[class]': 'classes()', '(window:resize)': 'resized()' },
})
export class ZuiHubComponent {
  readonly id = input(0);
  readonly data = input.required<ZuiHubData>();
  readonly closed = output<number>();

  /**
   * Absent when the component is placed directly in a template. Closing then emits `closed` with
   * the `id`, and the parent has to remove the hub.
   */
  protected readonly ref = inject(ZuiHubRef, { optional: true });
  protected readonly titleId = this.ref?.overlay.titleId;
  protected readonly labelClose = kitText('zui-component.label-close');
  protected readonly config = computed(() => this.data().config ?? {});
  protected readonly closeOnBackdropClick = computed(() => {
    const { disableClose, disableBackdrop, interactiveBackdrop } = this.config();
    return !disableClose && !disableBackdrop && !interactiveBackdrop;
  });
  readonly #scrollClasses = signal('');
  protected readonly classes = computed(() =>
    [
      isTopToBottom(this.config()) ? 'zui-hub--top-to-bottom' : 'zui-hub--bottom-to-top',
      this.config().customHubClass,
      this.#scrollClasses(),
    ].join(' '),
  );

  readonly #body = inject(DOCUMENT).body;
  private readonly container = viewChild.required<ElementRef<HTMLElement>>('container');
  private readonly box = viewChild.required<ElementRef<HTMLElement>>('box');
  private readonly header = viewChild.required<ElementRef<HTMLElement>>('header');
  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');

  /**
   * Runs forward only, from 'new' to 'opened' to 'closed'. The guards in the methods below rely on
   * a closed hub never opening again.
   */
  #state: 'new' | 'opened' | 'closed' = 'new';
  #margin = 0;
  /** Page and hub as they were before a keyboard took a part of the page. */
  #full = { width: 0, height: 0, hubHeight: 0 };
  /**
   * `y` is the offset from the opened position. An `anchorPoint` of 0 means that no anchor point
   * is in use, which `afterDrag` tests as well.
   */
  #place: HubPlace = { y: 0, anchorPoint: 0, pageHeight: 0, hubHeight: 0 };

  constructor() {
    const destroyRef = inject(DestroyRef);
    // Without a ref the stream is undefined and nothing is subscribed. Otherwise the subscription
    // ends with the component.
    const on = <T>(stream: Observable<T> | undefined, action: (value: T) => void) =>
      stream?.pipe(takeUntilDestroyed(destroyRef)).subscribe(action);
    on(this.ref?.closeHubWithAnimation$, () => void this.close());
    on(this.ref?.movePosition$, ({ y }) => this.#moveTo(y));
    // The delay puts the measuring into a later task, so that content changed in the same turn can
    // be rendered before its height is read.
    on(this.ref?.refreshPosition$.pipe(delay(0)), () => this.#refresh());

    afterNextRender(() => {
      // A hub can be told to close before its first render; it must not slide in after that.
      if (this.#state === 'closed') return;
      this.#measure();
      this.#state = 'opened';
      void this.#slide(this.#openedAt, this.config().transitionTimeStart ?? slideTime);
      this.#updateScroll(false);
      if (this.config().type === 'iOS') this.#turnPageIntoCard(destroyRef);
      if (!this.config().disableClose) destroyRef.onDestroy(this.#listenToDrags());
    });
  }

  /** Slides out and is gone then. */
  protected async close(): Promise<void> {
    if (this.#state === 'closed') return;
    // Has to be read before the state changes. A hub that was never shown has nothing to slide
    // out, so it goes without waiting.
    const isShown = this.#state === 'opened';
    this.#state = 'closed';
    this.ref?.overlay.overlayRef.detachBackdrop();
    if (isShown) {
      await this.#slide(isTopToBottom(this.config()) ? '-100%' : '100%', this.config().transitionTimeClose ?? slideTime);
    }
    if (this.ref) this.ref.dispose();
    else this.closed.emit(this.id());
  }

  /** A closing hub stays closed: the window also grows when the keyboard of its search field goes. */
  protected resized(): void {
    if (this.#state !== 'opened') return;
    this.#measure();
    void this.#slide(this.#openedAt, this.config().transitionTimeStart ?? slideTime);
  }

  protected scrolled(event: Event): void {
    // Scrolling lists inside the content report here as well.
    if (event.target === this.content().nativeElement) this.#updateScroll(true);
  }

  get #openedAt(): string {
    // With a margin of 240 and `y` at 20, a hub from the bottom is shifted by 260px and one from
    // the top by -220px. The margin changes its sign with the direction; `y` counts downwards in
    // both.
    return `${(isTopToBottom(this.config()) ? -this.#margin : this.#margin) + this.#place.y}px`;
  }

  #measure(): void {
    const config = this.config();
    const { style } = this.box().nativeElement;
    const { clientHeight: pageHeight, clientWidth: width } = this.#body;
    // The height set by the last measuring must go first. `hubMargin` may read `offsetHeight` for
    // the height "auto", and would otherwise get the old fixed height instead of that of the
    // content.
    style.blockSize = '';
    this.#margin = hubMargin(config, pageHeight, () => this.box().nativeElement.offsetHeight);
    // The same width with less height is taken for a keyboard, and the hub keeps its height as
    // long as it fits. If a hub of 500 on a page of 800 is left with 600, the margin becomes 100;
    // with 400 it becomes 0 and the hub shrinks to 400. Any other change of size sets a new full
    // size.
    if (width === this.#full.width && pageHeight < this.#full.height) this.#margin = Math.max(0, pageHeight - this.#full.hubHeight);
    else this.#full = { width, height: pageHeight, hubHeight: pageHeight - this.#margin };
    const hubHeight = pageHeight - this.#margin;
    style.blockSize = `${hubHeight}px`;

    // The anchor point in use is kept; at the first measuring the smallest one is taken, which
    // shows the most of a hub from the bottom. Without anchor points the result is `Infinity`, and
    // the spread below preserves the `y` of an earlier move.
    const anchorPoint = this.#place.anchorPoint || Math.min(...(config.anchorPoints ?? []), Infinity);
    this.#place = Number.isFinite(anchorPoint)
      ? { y: anchorPoint, anchorPoint, pageHeight, hubHeight }
      : { ...this.#place, pageHeight, hubHeight };
  }

  #refresh(): void {
    if (this.#state !== 'opened') return;
    this.#measure();
    void this.#slide(this.#openedAt, slideTime);
  }

  /** Without `time` it moves at once; "drag" uses the spring-back transition, a number is a duration in milliseconds. */
  #slide(to: string, time?: number | 'drag'): Promise<void> {
    const { classList, style } = this.container().nativeElement;
    classList.toggle('zui-hub--drag-animation', time === 'drag');
    // An empty duration removes the inline value, so that the style sheet decides again.
    style.transitionDuration = typeof time === 'number' ? `${time}ms` : '';
    style.translate = `0 ${to}`;
    return motionEnd(this.container().nativeElement);
  }

  #listenToDrags(): () => void {
    return listenToDrags(this.header().nativeElement, {
      axis: 'y',
      // The drag shifts the container but leaves `#place` alone, because `afterDrag` adds the
      // whole distance to the `y` from before the drag.
      move: ({ y }) => void this.#slide(`calc(${this.#openedAt} + ${y}px)`),
      release: (drag) => {
        // A hub that began to close during the drag must not be pulled back by its release.
        if (drag && this.#state === 'opened') this.#rest(afterDrag(this.config(), this.#place, drag.y));
      },
    });
  }

  #moveTo(y: number): void {
    if (this.#state !== 'opened') return;
    if (this.config().anchorPoints) {
      console.warn('Note that the anchor points are not respected when the hub is moved programmatically');
    }
    // Here `y` is a distance from the opened position, not from the current one: moving to 40
    // twice leaves the hub at 40.
    this.#rest(afterMove(this.config(), this.#place, y));
  }

  #rest(y: number | 'closed'): void {
    if (y === 'closed') {
      void this.close();
      return;
    }
    // `&&` keeps an anchor point of 0 at 0, so a hub without anchor points does not gain one. With
    // 300 in use and a drop at 100, both values become 100, and the next measuring starts from
    // there.
    this.#place = { ...this.#place, y, anchorPoint: this.#place.anchorPoint && y };
    void this.#slide(this.#openedAt, 'drag');
  }

  #updateScroll(isScrolled: boolean): void {
    const { scrollTop, scrollHeight, clientHeight } = this.content().nativeElement;
    const isScrollable = scrollHeight > clientHeight;
    // Before the first scroll event, the top class depends on whether there is anything to scroll,
    // and the bottom class stays off. The tolerance of one pixel absorbs fractions: at a height of
    // 1000, a view of 400 and a `scrollTop` of 599.5, the rest of 0.5 counts as the end.
    const states = {
      'zui-hub--scrolleable': isScrollable,
      'zui-hub--scrolled': isScrolled,
      'zui-hub--is-scroll-top': isScrolled ? scrollTop <= 0 : isScrollable,
      'zui-hub--is-scroll-bottom': isScrolled && scrollHeight - clientHeight - scrollTop <= 1,
    };
    this.#scrollClasses.set(
      Object.keys(states)
        .filter((name) => states[name as keyof typeof states])
        .join(' '),
    );
  }

  #turnPageIntoCard(destroyRef: DestroyRef): void {
    const { classList } = this.#body;
    const [opened, closed] = ['zui-hub__body--ios-opened', 'zui-hub__body--ios-closed'];
    // The closing class of a hub that has just gone may still be on the body, since a timer
    // removes it.
    classList.remove(closed);
    classList.add(opened);
    destroyRef.onDestroy(() => {
      // Over another hub of this kind the page stays a card.
      if (this.ref?.id) return;
      classList.replace(opened, closed);
      setTimeout(() => classList.remove(closed), this.config().transitionTimeClose ?? slideTime);
    });
  }
}
