import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, inject, input, type TemplateRef } from '@angular/core';
import { type Asked } from '@framework/core/state/holder';
import { CommonUtil } from '@framework/core/util/common-util';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { searchField, SearchFieldComponent } from '@shared/fields/search-field';
import { NoResultsComponent } from '@shared/page/no-results';

/** What the pickers share: a search, the tiles, and a word where there are none. */
@Component({
  selector: 'ravo-picker-list',
  imports: [NgTemplateOutlet, NoResultsComponent, SearchFieldComponent, TranslatePipe],
  template: `
    @if (hasSearch()) {
      <ravo-search-field [model]="searchField" />
    }
    <ng-content />
    @for (item of found(); track track($index, item)) {
      <ng-container [ngTemplateOutlet]="tile()" [ngTemplateOutletContext]="{ $implicit: item }" />
    } @empty {
      <ravo-no-results [of]="of()" [message]="items()?.length ? null : (none() | translate)" />
    }
  `,
  styles: ':host { display: grid; grid-template-columns: minmax(0, 1fr); gap: var(--zui-space-4); }',
})
export class PickerListComponent<T> {
  readonly items = input.required<readonly T[] | null | undefined>();
  /** Where the items come from. */
  readonly of = input.required<Asked | readonly Asked[]>();
  readonly tile = input.required<TemplateRef<{ $implicit: T }>>();
  readonly hasSearch = input(false, { transform: booleanAttribute });
  /** Those that a text finds. */
  readonly filter = input.required<(items: readonly T[] | null | undefined, text: string | null) => readonly T[] | null | undefined>();
  /** Instead of "No Results Found" where there was nothing to search. */
  readonly none = input<TextKey | null>();

  protected readonly track = inject(CommonUtil).trackByIdFn;
  protected readonly searchField = searchField();
  protected readonly found = computed(() => this.filter()(this.items(), this.searchField.value));
}
