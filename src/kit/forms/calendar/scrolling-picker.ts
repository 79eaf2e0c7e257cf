/*
 * Lists months one below the other and lets the list grow by a year when it is scrolled near
 * either end. `#years` holds the span, `months` derives its cells from that and the model, and
 * `scrolled` widens it. After opening or a change of calendar, `#showStart` scrolls to the month
 * where `startOf` points. A pressed day goes through `takeDay`, and a finished choice may close
 * the picker.
 */
import {
  afterNextRender,
  Component,
  computed,
  type ElementRef,
  inject,
  Injector,
  input,
  linkedSignal,
  untracked,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { CodePlatformService } from '@framework/core/device/platform';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { kitText } from '@kit/foundation/core/texts';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiRadioToggleFieldComponent } from '../choice/radio-toggle-field';
import { ZuiDatepickerRangeModel } from '../dates/date-models';
import { ZuiDateTexts } from '../dates/date-texts';
import { ZuiDateService } from '../dates/date.service';
import { isAvailableMonth, isAvailableYear } from '../dates/limits';
import { calendarSwitch } from '../pickers/calendar-switch';
import { numbers } from '../pickers/month-wheels';
import { ZuiSlidingPicker } from '../pickers/sliding-picker';
import { ZuiCalendarGridComponent } from './calendar-grid';
import { type DateModel, dayCells, endsOf, startOf, takeDay } from './cells';

/** So near to an end, in pixels, the list grows by another year. */
const threshold = 200;

/** A list of months over the whole screen. */
@Component({
  selector: 'zui-datepicker-modal',
  imports: [ZuiButtonComponent, ZuiCalendarGridComponent, ZuiIconComponent, ZuiRadioToggleFieldComponent],
  templateUrl: './scrolling-picker.html',
  styleUrl: './scrolling-picker.css',
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zui-datepicker-modal' },
})
export class ZuiDatepickerModalComponent extends ZuiSlidingPicker {
  protected readonly texts = inject(ZuiDateTexts);
  readonly #tools = { dates: inject(ZuiDateService), texts: this.texts };
  readonly #platform = inject(CodePlatformService);
  readonly #injector = inject(Injector);
  private readonly list = viewChild.required<ElementRef<HTMLElement>>('list');

  readonly model = input.required<DateModel>();

  protected readonly labelClose = kitText('zui-component.label-close');
  protected readonly isRange = computed(() => this.model() instanceof ZuiDatepickerRangeModel);
  protected readonly ends = computed(() => endsOf(this.model()));
  readonly #type = computed(() => this.model().calendarType);
  /** The first and last year in the list. Reset by a switch of calendar, not by a picked day. */
  readonly #years = linkedSignal(() => {
    const type = this.#type();
    // `startOf` reads the value, and following it here would undo the growth of the list with a
    // picked day.
    return untracked(() => {
      const { year, month } = startOf(this.#tools, this.model());
      // Near the turn of a year its neighbour comes along: April 2024 (3) gives 2023 and 2024,
      // July (6) gives 2024 twice, October (9) gives 2024 and 2025. At least one year has to pass
      // the filter, since `months` reads the first and the last.
      return [month < 5 ? year - 1 : year, month > 7 ? year + 1 : year].filter((each) => isAvailableYear(this.model(), type, each));
    });
  });
  protected readonly months = computed(() => {
    const [type, years] = [this.#type(), this.#years()];
    return numbers(years[0], years.at(-1)!)
      .flatMap((year) => numbers(0, 11).map((month) => ({ year, month })))
      .filter(({ year, month }) => isAvailableMonth(this.model(), type, year, month))
      .map((month) => ({
        key: `${type} ${month.year} ${month.month}`,
        title: `${this.texts.month(type, month.month)} ${month.year}`,
        cells: dayCells(this.#tools, this.model(), month, (day) => {
          const isComplete = takeDay(this.model(), day);
          // Without desktop behaviour a finished range leaves the picker open.
          if (isComplete && (!this.isRange() || this.#platform.isComponentsBehaviourDesktop())) void this.close();
        }),
      }));
  });
  protected readonly calendars = calendarSwitch(
    () => (this.model().allowControls ? this.model().calendarsToShow : []),
    this.#type,
    (type) => {
      this.model().calendarType = type;
      this.#showStart();
    },
  );

  constructor() {
    super();
    this.#showStart();
  }

  #showStart(): void {
    // Waits for the render, because the constructor runs before the model and the list element are
    // there. The injector is handed over as the switch of calendar calls this outside an injection
    // context.
    const show = () => {
      const { year, month } = startOf(this.#tools, this.model());
      const index = this.months().findIndex(({ key }) => key === `${this.#type()} ${year} ${month}`);
      // The children must match `months` one for one. A month that isn't in the list gives index
      // -1, and nothing scrolls.
      this.list().nativeElement.children[index]?.scrollIntoView({ block: 'start' });
    };
    afterNextRender(show, { injector: this.#injector });
  }

  protected scrolled(): void {
    const list = this.list().nativeElement;
    const { scrollTop, scrollHeight, clientHeight } = list;
    const [first, last] = [this.#years()[0], this.#years().at(-1)!];
    const isAvailable = (year: number) => isAvailableYear(this.model(), this.#type(), year);
    // The end goes first, and one call adds one year at most. With a height of 5000, 800 in sight
    // and 4050 scrolled, 150 are left, which is below 200.
    if (scrollHeight - clientHeight - scrollTop < threshold && isAvailable(last + 1)) this.#years.set([first, last + 1]);
    else if (scrollTop < threshold && isAvailable(first - 1)) {
      // `scrollHeight` was measured before the growth: at 100 of 5000, a list grown to 7000 goes
      // to 2100.
      this.#years.set([first - 1, last]);
      // The months in sight stay where they are.
      afterNextRender(() => (list.scrollTop += list.scrollHeight - scrollHeight), { injector: this.#injector });
    }
  }
}
