import { booleanAttribute, Component, input } from '@angular/core';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { worded } from './field-texts';

export const searchField = () =>
  new ZuiTextFieldModel({ ...worded({ placeholder: 'common.search' }), validators: [ZuiValidators.noEmojis] });

/** The field above a list that narrows it down. */
@Component({
  selector: 'ravo-search-field',
  imports: [ZuiIconComponent, ZuiTextFieldComponent],
  template: `
    <zui-text-field [model]="model()" [replaceArabicNumbers]="replaceArabicNumbers()">
      <ng-template #afterInside><zui-icon icon="search" /></ng-template>
    </zui-text-field>
  `,
  styles: ':host { display: block; }',
})
export class SearchFieldComponent {
  readonly model = input.required<ZuiTextFieldModel>();
  readonly replaceArabicNumbers = input(false, { transform: booleanAttribute });
}
