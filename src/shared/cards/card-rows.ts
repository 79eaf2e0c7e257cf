import { Component, input, output } from '@angular/core';
import { type Asked } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { NextPageComponent } from '@shared/page/next-page';
import { NoResultsComponent } from '@shared/page/no-results';
import { CardRowComponent, type RowFacts } from './card-row';

/** One kind of row. */
export interface RowKind<T> {
  readonly facts: (item: T) => RowFacts;
  /** Without it no row reacts to a tap. */
  readonly opens?: (item: T) => boolean;
  readonly hasArrow?: boolean;
  /** In place of "No Results Found". */
  readonly none?: TextKey;
}

/** Rows in one card, which scroll with the page. */
@Component({
  selector: 'ravo-card-rows',
  imports: [CardRowComponent, NextPageComponent, NoResultsComponent, TranslatePipe, ZuiListComponent, ZuiPressDirective],
  template: `
    @let it = kind();
    @if (items()?.length) {
      <zui-list infiniteScrollContainer=".zui-shell__content" [data]="items()">
        <ng-template #zuiListItemTemplate let-item let-index="index">
          @let opens = !!it.opens?.(item);
          <ravo-card-row
            [class.next]="index > 0"
            [item]="item"
            [factsOf]="it.facts"
            [hasArrow]="!!it.hasArrow"
            [zuiPress]="opens"
            (click)="opens && chosen.emit({ item, index })"
          />
        </ng-template>
      </zui-list>
    } @else {
      <ravo-no-results [of]="of()" [message]="it.none && (it.none | translate)" />
    }
    <ravo-next-page [of]="of()" />
  `,
  styles: `
    :host {
      display: block;
    }

    zui-list {
      border-radius: var(--zui-radius-secondary);
      background: var(--zui-basic-color-primary);
      box-shadow: var(--zui-shadow-card);
    }

    ravo-card-row {
      border-radius: 0;
    }

    .next {
      border-block-start: 1px solid var(--zui-neutral-color-secondary);
    }
  `,
})
export class CardRowsComponent<T> {
  readonly items = input.required<T[] | null | undefined>();
  /** Where the items come from. */
  readonly of = input.required<Asked>();
  readonly kind = input.required<RowKind<T>>();
  readonly chosen = output<{ readonly item: T; readonly index: number }>();
}
