import { Component, effect, input, output } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { type Limit } from '@domains/transfers/models/limits';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { type ZuiNumberModel } from '@kit/forms/model/number-models';
import { type ZuiSelectModel } from '@kit/forms/model/select-model';
import { DailyLimitComponent } from './daily-limit';
import { amountValidators } from './transfer-fields';

/** How much is sent and in which currency, below what is left of the day's limit. With a balance both of them bind the amount. */
@Component({
  selector: 'ravo-transfer-amount',
  imports: [DailyLimitComponent, ZuiNumberFieldComponent, ZuiRadioToggleFieldComponent],
  template: `
    @if (limit(); as limit) {
      <ravo-daily-limit [current]="limit.availableLimit" [limit]="limit.effectiveLimit" />
    }
    <zui-number-field labelType="default" thousandSeparator [model]="amount()" (blurEvent)="blurEvent.emit()">
      <ng-template #afterInside
        ><zui-radio-toggle-field class="zui-radio-toggle-field--amount-currency" type="compact" [model]="currency()"
      /></ng-template>
    </zui-number-field>
  `,
  styles: ':host { display: grid; gap: var(--zui-space-4); }',
})
export class TransferAmountComponent {
  readonly amount = input.required<ZuiNumberModel>();
  readonly currency = input.required<ZuiSelectModel>();
  readonly limit = input<Limit | null>();
  readonly balance = input<Amount>();
  /** For what depends on the amount. */
  readonly blurEvent = output();

  constructor() {
    effect(() => (this.amount().validators = amountValidators(this.currency().value, this.balance(), this.limit()?.effectiveLimit)));
  }
}
