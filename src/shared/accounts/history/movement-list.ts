import { Component, input, output } from '@angular/core';
import { type Asked } from '@framework/core/state/holder';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { NextPageComponent } from '@shared/page/next-page';
import { type Movement, MovementComponent, type MovementDate } from './movement';

/** Movements in one card. The page scrolls, not the list. */
@Component({
  selector: 'ravo-movement-list',
  imports: [MovementComponent, NextPageComponent, ZuiListComponent, ZuiPressDirective],
  template: `
    <zui-list infiniteScrollContainer=".zui-shell__content" [data]="movements()">
      <ng-template #zuiListItemTemplate let-movement let-index="index">
        <ravo-movement zuiPress [class.next]="index > 0" [movement]="movement" [date]="date()" (click)="chosen.emit(movement)" />
      </ng-template>
    </zui-list>
    <ravo-next-page [of]="of()" />
  `,
  styleUrl: './movement-list.css',
})
export class MovementListComponent<T extends Movement> {
  readonly movements = input.required<T[] | null | undefined>();
  /** Where they come from. */
  readonly of = input.required<Asked>();
  readonly date = input<MovementDate>('postingDate');
  readonly chosen = output<T>();
}
