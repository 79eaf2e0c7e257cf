import { Component, input, model } from '@angular/core';
import { randomId } from '@kit/foundation/core/crypto-random';

type Value = string | boolean;

/** One input of a component. It gets a select if it has choices, else a checkbox or a text input. */
export interface Option<V> {
  readonly name: keyof V;
  /** Defaults to the name. */
  readonly caption?: string;
  /** The texts of the select. Their values are the same in lower case. */
  readonly choices?: readonly string[];
}

/** Controls for the inputs of a component that stands below them. */
@Component({
  selector: 'playground-options',
  template: `
    <h2 class="p-title">Options</h2>
    @for (option of options(); track option.name) {
      @let value = values()[option.name];
      @let id = formId + option.name.toString();
      <div class="option">
        <label [attr.for]="id">{{ option.caption ?? option.name }}</label>
        @if (option.choices; as choices) {
          <select #choice [id]="id" (change)="set(option.name, choice.value)">
            @for (text of choices; track text) {
              <option [value]="text.toLowerCase()" [selected]="text.toLowerCase() === value">{{ text }}</option>
            }
          </select>
        } @else if (typeof value === 'boolean') {
          <input #tick type="checkbox" [id]="id" [checked]="value" (change)="set(option.name, tick.checked)" />
        } @else {
          <input #text type="text" autocapitalize="off" [id]="id" [value]="value" (input)="set(option.name, text.value)" />
        }
      </div>
    }
    <h2 class="p-title">Example</h2>
  `,
  styles: `
    .option {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: var(--zui-space-3);
      min-block-size: var(--zui-size-tap);
    }

    select,
    [type='text'] {
      inline-size: 50%;
      min-block-size: var(--zui-size-control-compact);
      padding-inline: var(--zui-space-2);
      border: 1px solid var(--zui-neutral-color-tertiary);
      border-radius: var(--zui-radius-primary);
      background: var(--zui-basic-color-primary);
      font-size: var(--zui-font-size-field);
    }

    [type='checkbox'] {
      inline-size: 22px;
      block-size: 22px;
      accent-color: var(--zui-brand-color-primary);
    }
  `,
})
export class OptionsFormComponent<V extends Readonly<Record<keyof V, Value>>> {
  readonly options = input.required<readonly Option<V>[]>();
  readonly values = model.required<V>();

  protected readonly formId = randomId('options_');

  protected set(name: keyof V, value: Value): void {
    this.values.update((values) => ({ ...values, [name]: value }));
  }
}
