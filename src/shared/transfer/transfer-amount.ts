import { Component, input } from '@angular/core';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { type ZuiNumberModel } from '@kit/forms/model/number-models';
import { type ZuiSelectModel } from '@kit/forms/model/select-model';

/** How much is sent, with its currencies to choose from inside the field. */
@Component({
  selector: 'ravo-transfer-amount',
  imports: [ZuiNumberFieldComponent, ZuiRadioToggleFieldComponent],
  template: `
    <zui-number-field labelType="default" thousandSeparator [model]="amount()">
      <ng-template #afterInside
        ><zui-radio-toggle-field class="zui-radio-toggle-field--amount-currency" type="compact" [model]="currency()"
      /></ng-template>
    </zui-number-field>
  `,
})
export class TransferAmountComponent {
  readonly amount = input.required<ZuiNumberModel>();
  readonly currency = input.required<ZuiSelectModel>();
}
