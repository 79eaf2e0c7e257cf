import {
  afterNextRender,
  booleanAttribute,
  Component,
  computed,
  DestroyRef,
  effect,
  type ElementRef,
  inject,
  input,
  linkedSignal,
  model,
  output,
  signal,
  untracked,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { prefersReducedMotion } from '@kit/foundation/core/motion';
import { listenToDrags } from '@kit/foundation/gesture/drag';
import { easeOutQuart, runOut, turnTime, wrap } from './wheel-motion';

export interface ZuiIosSelectorItem<T = unknown> {
  readonly value: T;
  readonly description: string;
}

/** What is drawn on each side of the entry in the middle; more lies behind the drum. */
const visibleEntries = 4;
/** The middle and two entries on each side fill the height. */
const entriesInHeight = 5;
const keySteps: Readonly<Record<string, number>> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

/** A drum of entries, turned by finger, mouse or arrow keys. It always comes to rest on one of them, which is the value. */
@Component({
  selector: 'zui-ios-selector',
  templateUrl: './wheel.html',
  styleUrl: './wheel.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-ios-selector', '[class.zui-ios-selector--shrink]': 'shrinkWheel()' },
})
export class ZuiIosSelectorComponent {
  readonly items = input<readonly ZuiIosSelectorItem[] | null>();
  /** The value of the entry in the middle. One that no entry has selects the first. */
  readonly selectedValue = model<unknown>();
  /** The selected value is the whole entry, not its `value`. */
  readonly rawValue = input(false, { transform: booleanAttribute });
  /** A flat list that stops at both ends, in place of a drum without end. */
  readonly shrinkWheel = input(false, { transform: booleanAttribute });
  /** The wheel's name for screen readers. */
  readonly label = input<string>();

  /** The wheel leaves its entry, or rests on one again. */
  readonly animationStart = output();
  readonly animationEnd = output();

  /** An empty list leaves the former entries. */
  readonly #entries = linkedSignal<readonly ZuiIosSelectorItem[] | null | undefined, readonly ZuiIosSelectorItem[]>({
    source: this.items,
    computation: (items, before) => (items?.length ? items : (before?.value ?? [])),
  });
  /** In entries: 2.5 stands between the third and the fourth. A drum may turn beyond its ends. */
  protected readonly position = signal(0);
  readonly #middle = computed(() => Math.round(this.position()));
  protected readonly rows = computed(() => {
    const entries = this.#entries();
    const first = this.#middle() - visibleEntries;
    return Array.from({ length: entries.length && 2 * visibleEntries + 1 }, (_, i) => first + i)
      .filter((index) => !this.shrinkWheel() || index in entries)
      .map((index) => ({ index, entry: entries[wrap(index, entries.length)] }));
  });
  protected readonly selected = signal<ZuiIosSelectorItem | undefined>(undefined);

  private readonly wheel = viewChild.required<ElementRef<HTMLElement>>('wheel');
  #turnedBy?: 'hand' | 'program';
  #target = 0;
  #frame = 0;
  #known?: readonly ZuiIosSelectorItem[];

  constructor() {
    effect(() => {
      const entries = this.#entries();
      const selected = this.selectedValue();
      const value = this.rawValue() ? (selected as ZuiIosSelectorItem | undefined)?.value : selected;
      untracked(() => entries.length && this.#follow(entries, value));
    });
    const destroyRef = inject(DestroyRef);
    destroyRef.onDestroy(() => cancelAnimationFrame(this.#frame));
    afterNextRender(() => destroyRef.onDestroy(this.#listenToDrags(this.wheel().nativeElement)));
  }

  protected press(event: KeyboardEvent): void {
    const step = keySteps[event.key];
    if (!step || !this.#entries().length) return;
    event.preventDefault();
    // A key that is held down doesn't wait for the wheel.
    const target = this.#withinEnds((this.#turnedBy === 'program' ? this.#target : this.#middle()) + step);
    this.#select(target);
    this.#turn(target, turnTime(target - this.position()), 'program');
  }

  /** Other entries or another value have come from outside. */
  #follow(entries: readonly ZuiIosSelectorItem[], value: unknown): void {
    const selected = this.selected();
    const isNewValue = !selected || value !== selected.value;
    const isNewList = entries !== this.#known;
    this.#known = entries;
    if (!isNewValue && (!isNewList || this.#turnedBy === 'hand')) return;

    const index = entries.findIndex((entry) => entry.value === value);
    // Without the value a new list stays where it is, as far as it goes.
    const target = index >= 0 ? index : isNewValue ? 0 : Math.min(Math.max(this.#middle(), 0), entries.length - 1);
    if (isNewList) return this.#rest(target);
    this.#select(target);
    this.position.update((position) => wrap(position, entries.length));
    this.#turn(target, turnTime(target - this.position()), 'program');
  }

  #listenToDrags(wheel: HTMLElement): () => void {
    let from = 0;
    const entriesIn = (pixels: number) => (-pixels * entriesInHeight) / wheel.clientHeight;
    return listenToDrags(wheel, {
      axis: 'y',
      accepts: () => this.#entries().length > 0,
      press: () => {
        cancelAnimationFrame(this.#frame);
        from = this.position();
      },
      move: ({ y }) => {
        this.#start('hand');
        this.position.set(this.#withinEnds(from + entriesIn(y)));
      },
      release: (drag) => {
        if (!this.#entries().length) return;
        const { distance, seconds } = runOut(drag ? entriesIn(drag.velocity) * 1000 : 0);
        this.#turn(Math.round(this.position() + distance), seconds, 'hand');
      },
    });
  }

  /** Moves to a whole position and rests there. */
  #turn(target: number, seconds: number, by: 'hand' | 'program'): void {
    cancelAnimationFrame(this.#frame);
    this.#target = target;
    const from = this.position();
    if (target === from || !seconds || prefersReducedMotion()) return this.#rest(target);
    this.#start(by);
    const start = performance.now();
    const step = () => {
      const progress = Math.min((performance.now() - start) / 1000 / seconds, 1);
      const position = from + easeOutQuart(progress) * (target - from);
      const reached = this.#withinEnds(position);
      this.position.set(reached);
      if (progress === 1 || reached !== position) this.#rest(target);
      else this.#frame = requestAnimationFrame(step);
    };
    this.#frame = requestAnimationFrame(step);
  }

  #start(by: 'hand' | 'program'): void {
    if (!this.#turnedBy) this.animationStart.emit();
    this.#turnedBy = by;
  }

  #rest(position: number): void {
    cancelAnimationFrame(this.#frame);
    const index = wrap(this.#withinEnds(position), this.#entries().length);
    this.position.set(index);
    this.#select(index);
    if (this.#turnedBy) this.animationEnd.emit();
    this.#turnedBy = undefined;
  }

  #select(position: number): void {
    const entries = this.#entries();
    const entry = entries[wrap(position, entries.length)];
    this.selected.set(entry);
    this.selectedValue.set(this.rawValue() ? entry : entry.value);
  }

  #withinEnds(position: number): number {
    return this.shrinkWheel() ? Math.min(Math.max(position, 0), this.#entries().length - 1) : position;
  }
}
