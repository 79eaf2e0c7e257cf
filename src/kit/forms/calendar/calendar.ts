/*
 * Shows the days of one or two months, the months of a year or a page of years, and switches
 * between them through `#mode`. The year and month on show are local signals that begin at the
 * model's day; turning pages or choosing a year or month changes only these. The model's value
 * changes when a day is pressed, through `takeDay`, and `onClose` may follow.
 */
import { Component, computed, inject, input, linkedSignal, output, signal, ViewEncapsulation } from '@angular/core';
import { CodePlatformService } from '@framework/core/device/platform';
import { ZuiRadioToggleFieldComponent } from '../choice/radio-toggle-field';
import { ZuiDatepickerRangeModel } from '../dates/date-models';
import { ZuiDateTexts } from '../dates/date-texts';
import { ZuiDateService } from '../dates/date.service';
import { calendarSwitch } from '../pickers/calendar-switch';
import { type CalendarPage, ZuiCalendarPageComponent } from './calendar-page';
import { type DateModel, dayCells, endsOf, startOf, takeDay } from './cells';
import { monthsPage, type YearPagesOptions, yearsPage } from './year-pages';

/** The days of a month, from which its title leads to the months of the year and to other years. */
@Component({
  selector: 'zui-calendar',
  imports: [ZuiCalendarPageComponent, ZuiRadioToggleFieldComponent],
  template: `
    <zui-calendar-page [page]="page()" />
    @if (calendars(); as calendars) {
      <div class="zui-calendar__actions"><zui-radio-toggle-field type="compact" [model]="calendars" /></div>
    }
  `,
  styleUrl: './calendar.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-calendar' },
})
export class ZuiCalendarComponent {
  readonly #texts = inject(ZuiDateTexts);
  readonly #tools = { dates: inject(ZuiDateService), texts: this.#texts };
  readonly #platform = inject(CodePlatformService);

  readonly model = input.required<DateModel>();
  /** With 2 a range sees the following month beside the present one. */
  readonly viewMonths = input(2);

  /** The date, or both ends of the range, have been picked. */
  // eslint-disable-next-line @angular-eslint/no-output-on-prefix
  readonly onClose = output();

  readonly #type = computed(() => this.model().calendarType);
  /** Where the calendar opens, and goes when the field gets another day. */
  readonly #start = computed(() => startOf(this.#tools, this.model()), {
    // The type counts too, as the same day has another year and month in another calendar. Without
    // this comparison, picking the end of a range could throw the page back to the month of its
    // beginning.
    equal: (a, b) => a.calendarType === b.calendarType && a.compare(b) === 0,
  });
  readonly #year = linkedSignal(() => this.#start().year);
  readonly #month = linkedSignal(() => this.#start().month);
  readonly #mode = signal<'days' | 'months' | 'years'>('days');

  readonly #yearPages: YearPagesOptions = {
    ...this.#tools,
    type: this.#type,
    limits: this.model,
    year: this.#year,
    // The first end only: a range without a beginning marks no month or year.
    selected: () => endsOf(this.model())[0],
    showYears: () => this.#mode.set('years'),
    chooseYear: (year) => {
      this.#year.set(year);
      this.#mode.set('months');
    },
    chooseMonth: (month) => {
      this.#month.set(month);
      this.#mode.set('days');
    },
  };

  protected readonly page = computed(() => {
    // Functions, so that just the page of the present mode is built and its signals followed.
    const pages = { days: () => this.#daysPage(), months: () => monthsPage(this.#yearPages), years: () => yearsPage(this.#yearPages) };
    return pages[this.#mode()]();
  });
  protected readonly calendars = calendarSwitch(
    () => (this.model().allowControls ? this.model().calendarsToShow : []),
    this.#type,
    (type) => (this.model().calendarType = type),
  );

  #daysPage(): CalendarPage {
    // Turning moves by one month even with two on show, so the second month becomes the first.
    const isTwofold = this.model() instanceof ZuiDatepickerRangeModel && this.viewMonths() === 2;
    const months = isTwofold ? [this.#monthAfter(0), this.#monthAfter(1)] : [this.#monthAfter(0)];
    const title = ({ year, month }: { year: number; month: number }) => `${this.#texts.month(this.#type(), month)} ${year}`;
    return {
      titles: months.map(title),
      neighbours: [title(this.#monthAfter(-1)), title(this.#monthAfter(1))],
      widen: () => this.#mode.set('months'),
      weekdays: this.#texts.weekdays(),
      grids: months.map((month) =>
        dayCells(this.#tools, this.model(), month, (day) => {
          const isComplete = takeDay(this.model(), day);
          const isSimple = !(this.model() instanceof ZuiDatepickerRangeModel);
          // A range reports its completion only with desktop behaviour; elsewhere it is written to
          // the model and nothing is emitted.
          if (isComplete && (isSimple || this.#platform.isComponentsBehaviourDesktop())) this.onClose.emit();
        }),
      ),
      turn: (step) => {
        // Both numbers are taken before either is set, because `#monthAfter` reads the two signals
        // anew on each call.
        const { year, month } = this.#monthAfter(step);
        this.#year.set(year);
        this.#month.set(month);
      },
    };
  }

  #monthAfter(step: number): { year: number; month: number } {
    // Counts months from year 0, so that a step crosses the year: December 2024 is 12 * 2024 + 11
    // = 24299, one more gives 24300, which is year 2025, month 0.
    const months = 12 * this.#year() + this.#month() + step;
    return { year: Math.floor(months / 12), month: months % 12 };
  }
}
