/*
 * Renders three translated texts below one another, the first in bold, from keys passed in by the
 * parent.
 */
import { Component, input } from '@angular/core';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';

/**
 * The order matters, as the template reads by position. The third text is set as innerHTML, so its
 * tags become elements; in the other two they would show as plain characters.
 */
export type BenefitTexts = readonly [heading: TextKey, paragraph: TextKey, listAsMarkup: TextKey];

/** What the bank says of a product. */
@Component({
  selector: 'ravo-onboarding-benefits',
  imports: [TranslatePipe, ZuiTextComponent],
  template: `
    <zui-text fontSize="s" weight="bold">{{ texts()[0] | translate }}</zui-text>
    <zui-text fontSize="s" color="quaternary">{{ texts()[1] | translate }}</zui-text>
    <zui-text fontSize="s" color="quaternary"><span [innerHTML]="texts()[2] | translate"></span></zui-text>
  `,
  styles: ':host { display: block; }',
})
export class BenefitsComponent {
  readonly texts = input.required<BenefitTexts>();
}
