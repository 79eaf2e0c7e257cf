import { computed, Directive, signal, type Signal, type WritableSignal } from '@angular/core';
import { ZuiRadioToggleFieldComponent } from '../choice/radio-toggle-field';
import { type ZuiSelectModel } from '../model/select-model';
import { ZuiIosSelectorComponent, type ZuiIosSelectorItem } from '../wheel/wheel';
import { ZuiSlidingPicker } from './sliding-picker';

export interface ZuiPickerWheel {
  /** What it chooses. */
  readonly label: string;
  readonly items: readonly ZuiIosSelectorItem[];
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  readonly value: WritableSignal<any>;
  readonly isFlat?: boolean;
}

export const pickerSheetParts = [ZuiIosSelectorComponent, ZuiRadioToggleFieldComponent];

/**
 * A sheet with wheels between Cancel and Done. A picker is a component with the template of this folder that describes
 * its wheels and what Done does.
 */
@Directive({ host: { class: 'zui-component zui-picker' } })
export abstract class ZuiPickerModalBase extends ZuiSlidingPicker {
  /** The prefix of its class names. */
  protected abstract readonly block: string;
  protected abstract readonly wheels: Signal<readonly ZuiPickerWheel[]>;
  /** Whether what the wheels show may be chosen. */
  protected abstract readonly isAllowed: Signal<boolean>;
  protected abstract readonly labels: { readonly done: string; readonly cancel: string };
  /** Empties a field that may stay empty: a phone has no keyboard for that. */
  protected readonly clearLabel?: string;
  /** Stands above the bar. */
  protected readonly title: Signal<string | undefined> = signal(undefined);
  /** Switches between calendars. */
  protected readonly calendars: Signal<ZuiSelectModel | undefined> = signal(undefined);

  readonly #turning = signal<ReadonlySet<string>>(new Set());
  protected readonly allowDone = computed(() => this.isAllowed() && this.isShown() && !this.#turning().size);

  protected readonly canClear = computed(() => {
    const { value, validators } = this.model();
    return !!value && !!this.clearLabel && !validators.some(({ function: { name } }) => name === 'required');
  });

  protected abstract done(): void | Promise<void>;

  protected clear(): Promise<void> {
    this.model().value = null;
    return this.close();
  }

  protected turns(wheel: string, isTurning: boolean): void {
    this.#turning.update((turning) => new Set([...turning].filter((other) => other !== wheel).concat(isTurning ? wheel : [])));
  }

  protected classes(element: string): string {
    return `zui-picker__${element} ${this.block}__${element}`;
  }
}
