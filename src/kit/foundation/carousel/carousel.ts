/*
 * Shows projected slides in a row that is moved by drags, arrow keys, a timer or calls from
 * outside. These ways meet in `goToSlide`, which reports the direction, starts the transition and
 * passes the target to `#show`; that clamps it, stores it in `currentSlide` and has `#translate`
 * place the row. The row's style is written directly, so the first placement has to wait until the
 * row is rendered. While a finger drags, `#translate` alone runs, and `currentSlide` doesn't
 * change before the release.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  afterRenderEffect,
  Component,
  computed,
  contentChildren,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  output,
  signal,
  untracked,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { ZuiHammerService } from '../button/swipe';
import { randomId } from '../core/crypto-random';
import { motionEnd } from '../core/motion';
import { listenToDrags, type ZuiDrag } from '../gesture/drag';
import { ZuiIconComponent } from '../icon/icon';
import { type CarouselGeometry, lastSlide, rowOffset, slidesAfterDrag, slideSpacing, slideWidth } from './carousel-geometry';
import { ZuiCarouselItemDirective } from './carousel-item';

@Component({
  selector: 'zui-carousel',
  imports: [NgTemplateOutlet, ZuiIconComponent],
  templateUrl: './carousel.html',
  styleUrl: './carousel.css',
  encapsulation: ViewEncapsulation.None,
})
export class ZuiCarouselComponent {
  readonly carouselId = input(randomId('zuiCarousel_'));
  /** Milliseconds, used when `animationTransition` is empty. */
  readonly animationTiming = input(250);
  /**
   * A complete CSS transition. As long as it isn't empty, `animationTiming` has no effect.
   */
  readonly animationTransition = input('transform 250ms ease');
  readonly autoPlay = input(false);
  /**
   * Milliseconds that a slide stays; zero or less stops the automatic change.
   */
  readonly autoPlayTimer = input(5000);
  readonly showControls = input(true);
  /** "default" shows dots, "sideControls" arrows and a counter, "sideControlsAndPagination" arrows and dots. */
  readonly controlsType = input('default');
  readonly leftArrowIcon = input('arrowLeft');
  readonly rightArrowIcon = input('arrowRight');
  /** Per cent of the window's width that a drag must reach to change the slide. */
  readonly sensitivity = input(15);
  /** Milliseconds of quiet before the selected slide is reported. */
  readonly debounceTiming = input(500);
  /** Neighbouring slides peek in. */
  readonly preview = input(false);
  /** Per cent, with `preview` only. */
  readonly slideSizePercent = input(90);
  /** A length on the start side of every slide. */
  readonly gutterSlide = input<string>();
  /** A length by which the whole row is shifted. */
  readonly forceCustomSlideAlign = input<string>();
  readonly itemsToShow = input(1);
  /**
   * Counted from 0. Applied again whenever the slides or their sizing change, but not when this
   * input alone changes.
   */
  readonly startAt = input(0);
  /** With "pan" the slides follow the finger. */
  readonly gestureMode = input('pan');

  readonly selectedSlideEvent = output<number>();
  readonly clickedSlideEvent = output<number>();
  readonly swipePanDirectionEvent = output<'next' | 'previous'>();
  readonly animationStartEvent = output<void>();
  readonly animationEndEvent = output<void>();

  protected readonly slides = contentChildren(ZuiCarouselItemDirective);
  protected readonly currentSlide = signal(0);
  readonly #geometry = computed<CarouselGeometry>(() => ({
    slides: this.slides().length,
    itemsToShow: this.itemsToShow(),
    slideSize: this.preview() ? this.slideSizePercent() : 100,
  }));
  /**
   * Five slides, two at a time, make four pages, as the last one starts at index 3. Without slides
   * there is still one page.
   */
  protected readonly pages = computed(() => lastSlide(this.#geometry()) + 1);
  /**
   * Per cent of the carousel's width: six slides, two at a time, give 300.
   */
  protected readonly rowWidth = computed(() => (100 * this.slides().length) / this.itemsToShow());
  protected readonly slideWidth = computed(() => slideWidth(this.#geometry()));
  protected readonly spacing = computed(() => this.gutterSlide() || `${slideSpacing(this.#geometry())}%`);
  protected readonly hasSideControls = computed(() => this.controlsType().startsWith('sideControls'));

  private readonly row = viewChild.required<ElementRef<HTMLElement>>('row');
  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  readonly #language = inject(CodeLanguageService);
  readonly #swipe = inject(ZuiHammerService);
  /**
   * A signal, so that the autoplay effect stops its timer on a press and begins a full wait after
   * the release.
   */
  readonly #isPressed = signal(false);
  #report?: ReturnType<typeof setTimeout>;
  /**
   * Number of the latest animation, by which an older one sees that it has been overtaken.
   */
  #animation = 0;

  constructor() {
    const destroyRef = inject(DestroyRef);
    // Only the geometry is tracked. If `#show` were tracked too, its reading of `currentSlide`
    // would take the carousel back to the start after each move.
    afterRenderEffect(() => {
      const { slides } = this.#geometry();
      untracked(() => this.#show(this.startAt() < slides ? this.startAt() : 0));
    });
    // A change of language can reverse the reading direction, and with it the sign of the row's
    // shift.
    afterRenderEffect(() => {
      this.#language.current();
      untracked(() => this.#translate());
    });
    effect((onCleanup) => {
      // Each new slide begins the wait anew.
      this.currentSlide();
      // With two pages or more `goNext` always changes the slide, which runs this effect again and
      // so keeps the autoplay going.
      if (!this.autoPlay() || !(this.autoPlayTimer() > 0) || this.#isPressed() || this.pages() < 2) return;
      const wait = setTimeout(() => this.goNext(), this.autoPlayTimer());
      onCleanup(() => clearTimeout(wait));
    });
    afterNextRender(() => {
      const stop = this.#listenToDrags();
      // Before the slide's own click handler, which may lead to another page.
      this.row().nativeElement.addEventListener('click', (event) => this.#clicked(event), { capture: true });
      destroyRef.onDestroy(() => {
        stop();
        clearTimeout(this.#report);
      });
    });
  }

  protected pageLabel(page: number): string {
    return `${page} / ${this.pages()}`;
  }

  /** The dots are one Tab stop, within which the arrow keys move. */
  protected moveAlongDots(event: Event, toRight: 1 | -1): void {
    event.preventDefault();
    this.goToSlide(this.currentSlide() + (this.#language.currentLanguage.isRtl ? -toRight : toRight));
    // Read again after the move, since `#show` may have clamped the target: at the last dot the
    // focus stays there.
    (event.target as Element).parentElement?.querySelectorAll('button')[this.currentSlide()]?.focus();
  }

  goToSlide(target: number): void {
    const current = this.currentSlide();
    if (current < target && target < this.slides().length) this.swipePanDirectionEvent.emit('next');
    else if (current > target && target >= 0) this.swipePanDirectionEvent.emit('previous');
    // Sets the transition before its first await, so the change of place in the next line is
    // already animated.
    void this.#animate();
    this.#show(target);
  }

  /** From the last page on to the first. */
  goNext(): void {
    const current = this.currentSlide();
    this.goToSlide(current === lastSlide(this.#geometry()) ? 0 : current + 1);
  }

  goPrev(): void {
    const current = this.currentSlide();
    // One past the end is clamped by `#show` to the last page, whatever the number of slides shown
    // at once.
    this.goToSlide(current === 0 ? this.slides().length : current - 1);
  }

  #show(target: number): void {
    const slide = Math.min(Math.max(target, 0), lastSlide(this.#geometry()));
    if (slide !== this.currentSlide()) {
      this.currentSlide.set(slide);
      clearTimeout(this.#report);
      // Each change cancels the report before it, so quick swiping from 0 through 1 to 2 reports
      // just 2.
      this.#report = setTimeout(() => this.selectedSlideEvent.emit(slide), this.debounceTiming());
    }
    // Needed even if the slide stays the same: after a drag that was too short this puts the row
    // back.
    this.#translate();
  }

  /** Places the row, shifted by so many per cent of the window's width to the right. */
  #translate(shift = 0): void {
    const geometry = this.#geometry();
    // Without slides the percentages below would divide by zero.
    if (!geometry.slides) return;
    const sign = this.#language.currentLanguage.isRtl ? -1 : 1;
    // Percentages in translateX refer to the row itself, not the window. With four slides, one at
    // a time and no preview, slide 2 lies at -50; a drag by 10 per cent of the window adds 10 / 4,
    // giving -47.5, or 52.5 from right to left.
    const percent = -sign * rowOffset(geometry, this.currentSlide()) + shift / geometry.slides;
    const lengths = [this.gutterSlide(), this.forceCustomSlideAlign()].filter(Boolean).map((length) => ` + ${sign} * ${length}`);
    this.row().nativeElement.style.transform = `translateX(calc(${percent}%${lengths.join('')}))`;
  }

  async #animate(): Promise<void> {
    const row = this.row().nativeElement;
    const animation = ++this.#animation;
    this.animationStartEvent.emit();
    row.style.transition = this.animationTransition() || `transform ${this.animationTiming()}ms ease`;
    // The row moves right after this call.
    await Promise.resolve();
    await motionEnd(row);
    // A newer animation still needs its transition, so only the latest clears it. Left in place,
    // it would make the row lag behind the finger in the next drag.
    if (animation === this.#animation) row.style.transition = '';
    this.animationEndEvent.emit();
  }

  #listenToDrags(): () => void {
    // 60 pixels in a window 400 wide are 15 per cent, just enough for the default sensitivity.
    const share = ({ x }: ZuiDrag) => (100 * x) / window.innerWidth;
    return listenToDrags(this.row().nativeElement, {
      axis: 'x',
      accepts: (event) => this.#isOurs(event),
      press: () => this.#isPressed.set(true),
      move: (drag) => {
        this.#swipe.isSwipeActive = true;
        if (this.gestureMode() === 'pan') this.#translate(share(drag));
      },
      release: (drag) => {
        this.#isPressed.set(false);
        // Without a drag there is nothing to move, and the swipe flag is left as it is.
        if (!drag) return;
        const { isRtl } = this.#language.currentLanguage;
        this.goToSlide(this.currentSlide() + slidesAfterDrag(share(drag), drag.velocity, this.sensitivity(), isRtl));
        // Falls in a later task, so that a click fired directly after the release still finds the
        // swipe active.
        setTimeout(() => (this.#swipe.isSwipeActive = false));
      },
    });
  }

  /** Of carousels inside each other only the innermost moves. */
  #isOurs(event: Event): boolean {
    // An element with the blocking class also counts as nearest, so drags that begin inside it
    // leave this carousel alone.
    const nearest = (event.target as Element).closest('zui-carousel, .zui-carousel--block-swipe');
    return nearest === this.#host;
  }

  #clicked(event: Event): void {
    const slide = (event.target as Element).closest('.zui-carousel-slide');
    // A click beside the slides gives null, and one in a nested carousel a slide that isn't a
    // child of this row; both yield -1 and report nothing.
    const index = [...this.row().nativeElement.children].indexOf(slide!);
    if (index >= 0) this.clickedSlideEvent.emit(index);
  }
}
