/*
 * Lays out cells as buttons in the given number of columns; a null cell becomes an empty block
 * that holds its place. The marks of a cell serve both as its classes and as the source of the
 * disabled, pressed and current states, and a click only calls the cell's own `choose`.
 */
import { Component, input, ViewEncapsulation } from '@angular/core';
import { type CalendarCell } from './cells';

/** Days, months or years to press. */
@Component({
  selector: 'zui-calendar-grid',
  template: `
    @for (cell of cells(); track $index) {
      @if (cell) {
        <button
          type="button"
          class="zui-calendar__content__item"
          [class]="cell.marks"
          [class.zui-calendar__content__item--no-day]="columns() < 7"
          [disabled]="cell.marks.includes('isDisabled')"
          [attr.aria-label]="cell.label"
          [attr.aria-pressed]="cell.marks.includes('isSelected')"
          [attr.aria-current]="cell.marks.includes('isToday') ? 'date' : null"
          (click)="cell.choose()"
        >
          {{ cell.text }}
        </button>
      } @else {
        <div class="zui-calendar__content__item isEmpty"></div>
      }
    }
  `,
  styleUrl: './calendar-grid.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-calendar__content__container', '[style.--columns]': 'columns()' },
})
export class ZuiCalendarGridComponent {
  readonly cells = input.required<readonly (CalendarCell | null)[]>();
  /**
   * Below 7 the buttons get the class `--no-day`.
   */
  readonly columns = input(7);
}
