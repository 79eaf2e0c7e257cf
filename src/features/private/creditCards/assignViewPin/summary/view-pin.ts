import { Component, computed, input, output, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { interval } from 'rxjs';

const TICK = 1500;
const CYCLES = 3;

/** Shows a PIN one digit at a time, three times over. The page never holds it whole. */
@Component({
  selector: 'ravo-view-pin',
  template: `
    @for (character of pinToShow(); track $index) {
      <span>{{ character }}</span>
    }
  `,
  styles: `
    :host {
      display: flex;
      justify-content: center;
      gap: var(--zui-space-4);
      font-size: var(--zui-font-size-xxx-large);
      line-height: 1.4;
    }

    span {
      inline-size: 1ch;
      text-align: center;
    }
  `,
  host: { dir: 'ltr', role: 'status', 'aria-atomic': 'true' },
})
export class ViewPinComponent {
  readonly inputPin = input.required<string>();
  readonly finish = output();

  /** Each cycle ends with a tick on which all digits are hidden. */
  readonly #position = signal(-1);
  protected readonly pinToShow = computed(() => [...this.inputPin()].map((digit, at) => (at === this.#position() ? digit : '*')));

  constructor() {
    const ticks = interval(TICK)
      .pipe(takeUntilDestroyed())
      .subscribe((tick) => {
        const cycle = this.inputPin().length + 1;
        this.#position.set(tick % cycle);
        if (tick + 1 < cycle * CYCLES) return;
        ticks.unsubscribe();
        this.finish.emit();
      });
  }
}
