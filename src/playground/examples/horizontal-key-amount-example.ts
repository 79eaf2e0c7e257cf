/*
 * Draws an account number beside an amount, once for each text colour. Both rows share the same
 * amount. The number takes its colour through an input, while the amount item gets an extra class,
 * and only in the 'secondary' row.
 */
import { Component } from '@angular/core';
import { ZuiFormLayoutComponent } from '@kit/foundation/form-layout/form-layout';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { sar } from './samples';

@Component({
  selector: 'ravo-app-horizontal-key-amount-example',
  imports: [AmountItemComponent, ZuiFormLayoutComponent, ZuiTextComponent],
  template: `
    @for (row of rows; track row.color) {
      <h2 class="p-title">{{ row.title }}</h2>
      <zui-form-layout class="horizontal-key-value" columns="2" layoutStyle="noPadding">
        <zui-text type="line" fontSize="m" fontType="primary-regular" weight="bold" [color]="row.color">
          <span class="ltr">SA00 1234 1234 1234 1234</span>
        </zui-text>
        <ravo-amount-item class="right" weight="bold" [class.amount-item--secondary-color]="row.color === 'secondary'" [amount]="amount" />
      </zui-form-layout>
    }
  `,
})
export class HorizontalKeyAmountExampleComponent {
  protected readonly amount = sar(35.93);
  /**
   * `as const` keeps the colours as literal types, so the template is checked against 'secondary'
   * and 'quaternary' and not any string.
   */
  protected readonly rows = [
    { title: 'Color Secondary', color: 'secondary' },
    { title: 'Color Quaternary', color: 'quaternary' },
  ] as const;
}
