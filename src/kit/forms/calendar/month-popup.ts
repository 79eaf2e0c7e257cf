/*
 * Lets a month be picked from a page of twelve, with a second page for other years. The year on
 * show is local state: turning pages and choosing a year change only that, and the model gets year
 * and month together when a month is pressed, after which the overlay closes. `monthsPage` and
 * `yearsPage` build the pages from one set of callbacks.
 */
import { Component, computed, inject, input, linkedSignal, signal, ViewEncapsulation } from '@angular/core';
import { ZuiOverlay } from '@kit/foundation/overlay/overlay';
import { ZuiRadioToggleFieldComponent } from '../choice/radio-toggle-field';
import { ZuiDateTexts } from '../dates/date-texts';
import { ZuiDateService } from '../dates/date.service';
import { type ZuiMonthpickerModel } from '../dates/month-model';
import { calendarSwitch } from '../pickers/calendar-switch';
import { ZuiCalendarPageComponent } from './calendar-page';
import { monthsPage, type YearPagesOptions, yearsPage } from './year-pages';

/** The months of a year, and other years, at the field of a month. */
@Component({
  selector: 'zui-monthpicker-modal',
  imports: [ZuiCalendarPageComponent, ZuiRadioToggleFieldComponent],
  template: `
    <div hidden [id]="overlay.titleId">{{ model().label }}</div>
    <zui-calendar-page [page]="page()" />
    @if (calendars(); as calendars) {
      <div class="zui-calendar__actions"><zui-radio-toggle-field type="compact" [model]="calendars" /></div>
    }
  `,
  styleUrl: './calendar.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-component zui-monthpicker-modal' },
})
export class ZuiMonthpickerModalComponent {
  readonly #dates = inject(ZuiDateService);
  protected readonly overlay = inject(ZuiOverlay);

  readonly model = input.required<ZuiMonthpickerModel>();

  readonly #isChoosingYear = signal(false);
  /**
   * An empty field opens at the current year of its calendar type. A new value or type resets the
   * year, even after the customer has turned pages.
   */
  readonly #year = linkedSignal(() => this.model().value?.year ?? this.#dates.create(this.model().calendarType).year);
  /**
   * Built once from functions, so that each page reads the model and year of the moment; `#dates`
   * must be initialised above it.
   */
  readonly #pages: YearPagesOptions = {
    dates: this.#dates,
    texts: inject(ZuiDateTexts),
    type: () => this.model().calendarType,
    limits: this.model,
    year: this.#year,
    selected: () => this.model().value,
    showYears: () => this.#isChoosingYear.set(true),
    // The field gets no year without a month.
    chooseYear: (year) => {
      this.#year.set(year);
      this.#isChoosingYear.set(false);
    },
    chooseMonth: (month) => {
      this.model().value = { year: this.#year(), month };
      this.overlay.close();
    },
  };
  protected readonly page = computed(() => (this.#isChoosingYear() ? yearsPage(this.#pages) : monthsPage(this.#pages)));
  protected readonly calendars = calendarSwitch(
    () => (this.model().allowCalendarTypes ? ['gregorian', 'ummalqura'] : []),
    () => this.model().calendarType,
    (type) => (this.model().calendarType = type),
  );
}
