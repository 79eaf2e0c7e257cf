import { Component, input, ViewEncapsulation } from '@angular/core';

/** A currency right behind the digits of the input that follows it: an invisible copy of them pushes it there. */
@Component({
  selector: 'zui-number-currency-floating',
  template: `
    @if (value() && currency()) {
      <div class="zui-form-field__data zui-number-currency-floating__amount" aria-hidden="true">{{ value() }}</div>
      <div class="zui-form-field__data zui-number-currency-floating__currency">{{ currency()?.toUpperCase() }}</div>
    }
  `,
  styleUrl: './number-currency-floating.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-number-currency-floating' },
})
export class ZuiNumberCurrencyFloatingComponent {
  readonly value = input<string>();
  readonly currency = input<string | null>();
}
