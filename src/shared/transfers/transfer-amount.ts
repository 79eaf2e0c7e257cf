import { Component, effect, input, output } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { type Limit } from '@domains/transfers/models/limits';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { type ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { DailyLimitComponent } from './daily-limit';
import { amountValidators, type currencyField } from './transfer-fields';

/** How much is sent and in which currency, below the day's limit. With a balance both of them bind the amount. */
@Component({
  selector: 'ravo-transfer-amount',
  imports: [DailyLimitComponent, TranslatePipe, ZuiNumberFieldComponent, ZuiRadioToggleFieldComponent, ZuiTextComponent],
  template: `
    @if (limit()?.effectiveLimit; as effective) {
      <ravo-daily-limit [current]="limit()?.[current()]" [limit]="effective" />
    }
    <zui-number-field labelType="default" thousandSeparator [model]="amount()" (blurEvent)="blurEvent.emit()">
      @if (currency(); as currency) {
        <ng-template #afterInside>
          <zui-radio-toggle-field
            class="zui-radio-toggle-field--amount-currency"
            type="compact"
            [groupName]="'common.currency' | translate"
            [model]="currency"
          />
        </ng-template>
      } @else if (currencyText(); as text) {
        <ng-template #afterInside>
          <zui-text type="line" color="secondary" transform="uppercase">{{ text | translate }}</zui-text>
        </ng-template>
      }
    </zui-number-field>
  `,
  styles: ':host { display: grid; gap: var(--zui-space-4); }',
  // What follows keeps its distance as from any field.
  host: { class: 'zui-component' },
})
export class TransferAmountComponent {
  readonly amount = input.required<ZuiNumberModel>();
  /** The currencies to choose from. Without them the field shows `currencyText`, or nothing. */
  readonly currency = input<ReturnType<typeof currencyField> | null>();
  readonly currencyText = input<TextKey | null>();
  readonly limit = input<Limit | null>();
  /** Which figure stands before the limit: what is left of it, or what is used. */
  readonly current = input<'availableLimit' | 'utilizedLimit'>('availableLimit');
  readonly balance = input<Amount>();
  /** For what depends on the amount. */
  readonly blurEvent = output();

  constructor() {
    effect(() => {
      const [choice, balance] = [this.currency(), this.balance()];
      this.amount().validators = amountValidators(choice ? choice.value : balance?.currency, balance, this.limit()?.effectiveLimit);
    });
  }
}
