/*
 * Draws one page of a calendar from a plain object that holds both the texts and the callbacks.
 * The arrows call `turn` and a title calls `widen`; the component keeps no state, so a press shows
 * nothing new until its parent hands in another `CalendarPage`. The same markup thus serves days,
 * months and years, and the presence of `weekdays` tells days from the others.
 */
import { Component, input, ViewEncapsulation } from '@angular/core';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiCalendarGridComponent } from './calendar-grid';
import { type CalendarCell } from './cells';

/** What a calendar shows at a time: a month or two, the months of a year, or some years. */
export interface CalendarPage {
  /**
   * `grids[i]` belongs to `titles[i]`. A title after the first appears twice, in the header and
   * above its own grid.
   */
  readonly titles: readonly string[];
  /** A press on a title leads to a wider page. */
  readonly widen?: () => void;
  /**
   * With it each grid gets 7 columns, without it 3, so cells under weekdays must already contain
   * the empty places before the first day.
   */
  readonly weekdays?: readonly string[];
  /** One for each title. */
  readonly grids: readonly (readonly (CalendarCell | null)[])[];
  /** The titles of the pages before and after it. */
  readonly neighbours: readonly [string, string];
  /**
   * -1 goes to `neighbours[0]`, 1 to `neighbours[1]`.
   */
  readonly turn: (step: 1 | -1) => void;
}

/**
 * Without `widen` the titles stay visible but are disabled.
 */
@Component({
  selector: 'zui-calendar-page',
  imports: [ZuiCalendarGridComponent, ZuiIconComponent],
  template: `
    @let view = page();
    <div class="zui-calendar__header">
      <button
        type="button"
        class="zui-calendar__header__item zui-calendar__header__item--icon-left"
        [attr.aria-label]="view.neighbours[0]"
        (click)="view.turn(-1)"
      >
        <zui-icon icon="chevronLeft" />
      </button>
      @for (title of view.titles; track $index) {
        <button
          type="button"
          class="zui-calendar__header__item"
          [class.zui-calendar__header__item--second]="!$first"
          [disabled]="!view.widen"
          (click)="view.widen?.()"
        >
          {{ title }}
        </button>
      }
      <button
        type="button"
        class="zui-calendar__header__item zui-calendar__header__item--icon-right"
        [attr.aria-label]="view.neighbours[1]"
        (click)="view.turn(1)"
      >
        <zui-icon icon="chevronRight" />
      </button>
    </div>
    <div class="zui-calendar__content">
      @for (cells of view.grids; track $index) {
        <div class="zui-calendar__content__part">
          @if (!$first) {
            <div class="zui-calendar__content__title">{{ view.titles[$index] }}</div>
          }
          @if (view.weekdays; as weekdays) {
            <div class="zui-calendar__sub-header" aria-hidden="true">
              @for (weekday of weekdays; track $index) {
                <div class="zui-calendar__sub-header__item">{{ weekday }}</div>
              }
            </div>
          }
          <zui-calendar-grid [cells]="cells" [columns]="view.weekdays ? 7 : 3" />
        </div>
      }
    </div>
  `,
  styleUrl: './calendar-page.css',
  encapsulation: ViewEncapsulation.None,
})
export class ZuiCalendarPageComponent {
  readonly page = input.required<CalendarPage>();
}
