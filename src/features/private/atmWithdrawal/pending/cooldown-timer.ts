import { Component, effect, input, signal } from '@angular/core';
import { countdown } from '@framework/core/state/countdown';
import { ZuiTextComponent } from '@kit/foundation/text/text';

const DEFAULT_SECONDS = 3 * 60 * 60;

/** As a time of day, so the hours wrap at 24. */
const clock = (seconds: number) => new Date(seconds * 1000).toISOString().slice(11, 19);

/** The time that is left, as HH:MM:SS. A screen reader reads a `timer` when asked, not at each change. */
@Component({
  selector: 'ravo-cooldown-timer',
  imports: [ZuiTextComponent],
  template: '<zui-text fontSize="xxl" align="center" weight="bold"><bdi dir="ltr" role="timer">{{ text() }}</bdi></zui-text>',
  styles: ':host { display: block; }',
})
export class CooldownTimerComponent {
  readonly milliseconds = input<number | null>();

  protected readonly text = signal('');

  constructor() {
    effect((onCleanup) => {
      const given = Math.floor((this.milliseconds() ?? NaN) / 1000);
      const seconds = Number.isFinite(given) ? given : DEFAULT_SECONDS;
      // The second that is running doesn't count.
      const ticks = countdown(Math.max(0, seconds - 1)).subscribe((left) => this.text.set(clock(left)));
      onCleanup(() => ticks.unsubscribe());
    });
  }
}
