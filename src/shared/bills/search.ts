import { Component, input } from '@angular/core';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { worded } from '@shared/fields/field-texts';

type Field = string | number | null | undefined;

/** Where a search looks: into words, in any case of letters, and into numbers as they stand. */
export type Searched<T> = (item: T) => { readonly words: readonly Field[]; readonly numbers?: readonly Field[] };

/** Without a text the very list. A missing field doesn't match. */
export function found<T>(items: T[], text: string | null | undefined, searched: Searched<T>): T[] {
  if (!text) return items;
  const sought = text.toLowerCase();
  return items.filter((item) => {
    const { words, numbers = [] } = searched(item);
    return (
      words.some((field) => field?.toString().toLowerCase().includes(sought)) || numbers.some((field) => field?.toString().includes(text))
    );
  });
}

export const searchField = () =>
  new ZuiTextFieldModel({ ...worded({ placeholder: 'common.search' }), validators: [ZuiValidators.noEmojis] });

@Component({
  selector: 'ravo-bills-search',
  imports: [ZuiIconComponent, ZuiTextFieldComponent],
  template: `
    <zui-text-field [model]="model()">
      <ng-template #afterInside><zui-icon icon="search" /></ng-template>
    </zui-text-field>
  `,
  styles: ':host { display: block; }',
})
export class BillsSearchComponent {
  readonly model = input.required<ZuiTextFieldModel>();
}
