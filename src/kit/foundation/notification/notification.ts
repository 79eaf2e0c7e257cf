/*
 * Draws one toast and decides when it leaves: when its time is over, when it is dragged or swiped
 * away, or when it is closed. After the first render it has its text read out, starts its time and
 * listens to drags, as far as its data ask for it. These ways out lead to one slide to the side,
 * after which it emits its data; it does not remove itself, the parent does that on hearing the
 * event. The reading direction decides which side it leaves by and which pull counts.
 */
import { LiveAnnouncer } from '@angular/cdk/a11y';
import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  input,
  output,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { CodeLanguageService } from '@framework/i18n/language';
import { classFor } from '../core/class-names';
import { motionEnd } from '../core/motion';
import { kitText } from '../core/texts';
import { isSwipe, listenToDrags, type ZuiDrag } from '../gesture/drag';
import { ZuiIconComponent } from '../icon/icon';
import { type ZuiNotificationData, ZuiNotificationType } from './notification-config';

const typeClasses: Record<ZuiNotificationType, string> = {
  [ZuiNotificationType.Success]: 'hasSuccess',
  [ZuiNotificationType.Disclaimer]: 'hasDisclaimer',
  [ZuiNotificationType.Info]: 'hasInfo',
  [ZuiNotificationType.Danger]: 'hasError',
};

/** Milliseconds for which a screen reader finds the words at the end of the page. */
const ANNOUNCED = 5000;
/** Per cent of the window's width that a toast must be pulled to go. */
const panThreshold = 15;

@Component({
  selector: 'zui-notification',
  imports: [NgTemplateOutlet, ZuiIconComponent],
  templateUrl: './notification.html',
  encapsulation: ViewEncapsulation.None,
  host: {
    style: 'display: block',
    '[style.--zui-notification-in.ms]': 'data().animations.fadeIn',
    '[style.--zui-notification-out.ms]': 'data().animations.fadeOut',
  },
})
export class ZuiNotificationComponent {
  readonly data = input.required<ZuiNotificationData>();
  /** It is part of a page: closing only emits, and the parent removes it. */
  readonly stays = input(false);
  readonly closed = output<ZuiNotificationData>();

  readonly #labelClose = kitText('zui-component.label-close');
  /** Tells it from the Close of the page around it, and of other notices. */
  protected readonly closeName = computed(() => {
    const { title, description, isHTML } = this.data();
    // With a label "Close" and a title "Saved" this gives "Close: Saved". An HTML description is
    // left out, as its tags would be read aloud; then the label stands alone.
    return [this.#labelClose(), title || (!isHTML && description)].filter(Boolean).join(': ');
  });
  protected readonly isOpen = signal(false);
  /**
   * An absent custom class joins as an empty string, not as the word undefined.
   */
  protected readonly classes = computed(() => [classFor(typeClasses, this.data().type), this.data().customNotificationClass].join(' '));

  readonly #host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly box = viewChild.required<ElementRef<HTMLElement>>('box');
  private readonly text = viewChild.required<ElementRef<HTMLElement>>('text');
  readonly #language = inject(CodeLanguageService);
  /**
   * Set once the slide begins, so that a second call or a late drag cannot disturb it or emit
   * twice.
   */
  #isLeaving = false;

  constructor() {
    const destroyRef = inject(DestroyRef);
    const announcer = inject(LiveAnnouncer);
    // Waits for the render because the input and the view's elements cannot be read in the
    // constructor. The data are read once here: a later change of them starts no new time.
    afterNextRender(() => {
      const { type, fadeDuration, swipeToClose, panToClose } = this.data();
      const text = this.text().nativeElement.innerText;
      // Danger interrupts what the screen reader is saying, the others wait for a pause.
      void announcer.announce(text, type === ZuiNotificationType.Danger ? 'assertive' : 'polite', ANNOUNCED);

      // Both calls return their own clean-up, so no timer or listener outlives the toast.
      if (fadeDuration) destroyRef.onDestroy(this.#startTime(fadeDuration));
      if (swipeToClose || panToClose) destroyRef.onDestroy(this.#listenToDrags());
    });
  }

  /** Slides out to the side and is gone then. */
  protected async slideOut(): Promise<void> {
    // Leaves before the flag is set: a toast that stays on the page can emit again at its next
    // closing.
    if (this.stays()) return this.closed.emit(this.data());
    if (this.#isLeaving) return;
    this.#isLeaving = true;
    const box = this.box().nativeElement;
    // The whole width of the box, to the right, or to the left when the language reads that way.
    box.style.translate = `${100 * this.#towardsEnd}%`;
    box.style.opacity = '0';
    // Emitting earlier would let the parent remove the toast in the middle of its motion.
    await motionEnd(box);
    this.#host.style.display = 'none';
    this.closed.emit(this.data());
  }

  /** Runs only while the page is in sight, and begins anew when the customer returns to it. */
  #startTime(duration: number): () => void {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const start = () => {
      // Runs on hiding as well as on return, so hiding stops the timer here. Of 4000 ms with 3000
      // gone, the full 4000 count again afterwards.
      clearTimeout(timer);
      if (document.visibilityState === 'hidden') return;
      timer = setTimeout(() => {
        // Takes the listener off first; otherwise a return to the page during the slide would
        // start the time again.
        stop();
        this.#timeIsOver();
      }, duration);
    };
    const stop = () => {
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', start);
    };
    document.addEventListener('visibilitychange', start);
    start();
    return stop;
  }

  #timeIsOver(): void {
    // A box without layout measures 0 at both edges. There is nothing to see slide then, so it
    // closes at once.
    const { top, bottom } = this.box().nativeElement.getBoundingClientRect();
    if (top && bottom) void this.slideOut();
    else this.closed.emit(this.data());
  }

  /** To the right 1, to the left -1. */
  get #towardsEnd(): number {
    return this.#language.currentLanguage.isRtl ? -1 : 1;
  }

  #listenToDrags(): () => void {
    const { style } = this.box().nativeElement;
    // Pull towards the end side in per cent of the window; the other way counts as 0. In a window
    // 400 wide, 60 to the right gives 15, just enough to close. In a right-to-left language -60
    // does.
    const pulled = ({ x }: ZuiDrag) => Math.max((100 * x * this.#towardsEnd) / window.innerWidth, 0);
    const { swipeToClose, panToClose } = this.data();
    return listenToDrags(this.box().nativeElement, {
      axis: 'x',
      move: (drag) => {
        if (!panToClose || this.#isLeaving) return;
        // Without this the toast would trail behind the finger by its transition.
        style.transition = 'none';
        style.transform = `translateX(${pulled(drag) * this.#towardsEnd}%)`;
      },
      release: (drag) => {
        if (!drag || this.#isLeaving) return;
        // Gives the transition back to the stylesheet before the pull is undone, so the toast
        // either returns to its place or slides out from there.
        style.transition = '';
        style.transform = '';
        if ((panToClose && pulled(drag) >= panThreshold) || (swipeToClose && isSwipe(drag))) void this.slideOut();
      },
    });
  }
}
