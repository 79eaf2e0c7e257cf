import { Component, inject, input } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextComponent } from '@kit/foundation/text/text';

export const POSITIVE_AMOUNT = [ZuiValidators.required, ZuiValidators.amount, ZuiValidators.greaterThan(0)];

/** Riyals and halalas. */
export function riyalField(label: TextKey, placeholder?: TextKey, validators = POSITIVE_AMOUNT, defaultValue?: number): ZuiNumberModel {
  const texts = inject(TranslateService);
  return new ZuiNumberModel({
    label: texts.stream(label),
    placeholder: placeholder && texts.stream(placeholder),
    decimals: 2,
    validators,
    defaultValue,
  });
}

/** An amount, with its currency inside the field. */
@Component({
  selector: 'ravo-riyal-field',
  imports: [TranslatePipe, ZuiNumberFieldComponent, ZuiTextComponent],
  template: `
    <zui-number-field labelType="default" thousandSeparator [model]="model()">
      <ng-template #afterInside>
        <zui-text type="line" color="secondary">{{ currency() | translate }}</zui-text>
      </ng-template>
    </zui-number-field>
  `,
  styles: ':host { display: block; }',
})
export class RiyalFieldComponent {
  readonly model = input.required<ZuiNumberModel>();
  readonly currency = input<TextKey>('common.currency_sar');
}
