import { booleanAttribute, Component, computed, inject, input, linkedSignal, output, ViewEncapsulation } from '@angular/core';
import { UNDER_WAY } from '@framework/flows/under-way';
import { randomId } from '../core/crypto-random';
import { stopHastyPresses } from '../core/hasty-press';
import { stopTapsWhile } from '../core/press';
import { ZuiIconComponent } from '../icon/icon';
import { ZuiLoaderContainerComponent } from '../loader/loader-container';

export interface ZuiButtonPress {
  readonly id: string;
  readonly event: MouseEvent;
}

@Component({
  selector: 'zui-button',
  imports: [ZuiIconComponent, ZuiLoaderContainerComponent],
  templateUrl: './button.html',
  styleUrl: './button.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-button' },
})
export class ZuiButtonComponent {
  readonly text = input<string | null>();
  /** After the caption. */
  readonly icon = input<string | null>();
  readonly leftIcon = input<string | null>();
  readonly type = input<'full' | 'login' | 'done' | 'flat' | 'outline' | 'compact' | (string & {}) | null>();
  readonly typeStyle = input<'primary' | 'secondary' | 'tertiary' | (string & {}) | null>();
  readonly disabled = input(false, { transform: (value: boolean | 'true' | 'false' | '' | null | undefined) => booleanAttribute(value) });
  /** Waits for an answer. What its own press has started shows by itself. */
  readonly busy = input(false, { transform: booleanAttribute });
  /** Shows a spinner in place of `icon` while the provided loader service waits. */
  readonly withLoader = input(false, { transform: booleanAttribute });
  /** Executes, cancels or leaves for good: takes no tap that was meant for what stood here before. */
  readonly deliberate = input(false, { transform: booleanAttribute });
  /** Asked before each press; the press counts only if it answers true. */
  readonly validate = input<(() => boolean) | null>();
  readonly buttonId = input(randomId('zuiButton_'));

  readonly execute = output<ZuiButtonPress>();

  protected readonly classes = computed(() =>
    [this.type() && `zui-button--type-${this.type()}`, this.typeStyle() && `zui-button--${this.typeStyle()}`].filter(Boolean).join(' '),
  );

  readonly #underWay = inject(UNDER_WAY);
  /** Forgotten when what the press has started ends. */
  readonly #hasStarted = linkedSignal({ source: this.#underWay, computation: () => false });
  protected readonly isBusy = computed(() => this.busy() || this.#hasStarted());
  /** While it is busy it keeps the focus, which a disabled button loses. */
  protected readonly isOff = computed(() => this.disabled() && !this.isBusy());

  constructor() {
    // Screens listen to taps on the element itself too.
    stopTapsWhile(() => this.disabled() || this.isBusy());
    stopHastyPresses(this.deliberate);
  }

  protected press(event: MouseEvent): void {
    const validate = this.validate();
    if (typeof validate !== 'function' || validate()) this.execute.emit({ id: this.buttonId(), event });
    this.showStarted();
  }

  /** Enter in a field starts what the main button of its form does. */
  showStarted(): void {
    if (this.#underWay()) this.#hasStarted.set(true);
  }
}
