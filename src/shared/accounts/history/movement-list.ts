import { Component, input, output } from '@angular/core';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { type Movement, MovementComponent, type MovementDate } from './movement';

/** Movements in one card. The page scrolls, not the list: more are wanted when its end has come into view. */
@Component({
  selector: 'ravo-movement-list',
  imports: [MovementComponent, ZuiListComponent, ZuiPressDirective],
  template: `
    <zui-list infiniteScrollContainer=".zui-shell__content" [data]="movements()" (scrollCompleted)="scrollCompleted.emit()">
      <ng-template #zuiListItemTemplate let-movement let-index="index">
        <ravo-movement zuiPress [class.next]="index > 0" [movement]="movement" [date]="date()" (click)="chosen.emit(movement)" />
      </ng-template>
    </zui-list>
  `,
  styleUrl: './movement-list.css',
})
export class MovementListComponent<T extends Movement> {
  readonly movements = input.required<T[] | null | undefined>();
  readonly date = input<MovementDate>('postingDate');
  readonly chosen = output<T>();
  readonly scrollCompleted = output();
}
