import { ZuiDescribedFieldModel, type ZuiFieldModel, type ZuiFieldModelOptions, ZuiRangeFieldModel } from '../model/field-model';
import { flag, given, text, withOptions, type ZuiOptionParams, type ZuiOptionValues } from '../model/options';
import { normalizeValidators, type ZuiValidator, type ZuiValidatorRecord } from '../model/validator-record';
import { ZuiValidators } from '../model/validators';
import { type ZuiCalendarType } from './calendars';
import { type ZuiDate, type ZuiDateRange } from './date';

type DayCheck = (date: ZuiDate) => boolean;

export const calendarType = (given?: unknown) => (given || 'gregorian') as ZuiCalendarType;

const dateOptions = {
  placeholder: text,
  /** The calendar of the value and of the picker. */
  calendarType,
  /** Those that the customer may switch between. */
  calendarsToShow: given<readonly ZuiCalendarType[]>(['gregorian', 'ummalqura']),
  minDate: given<ZuiDate | null>(null),
  maxDate: given<ZuiDate | null>(null),
  /** Shows the switch between calendars. */
  allowControls: flag(true),
  allowClearValue: flag(false),
  /** Which days may be picked, by the calendar of the day. */
  allowGregorianDate: given<DayCheck>(() => true),
  allowUmmalquraDate: given<DayCheck>(() => true),
  allowHijriDate: given<DayCheck>(() => true),
  /** Flat wheels that end, in place of drums. */
  shrinkDaySelectorWheel: flag(false),
  shrinkMonthSelectorWheel: flag(false),
  shrinkYearSelectorWheel: flag(false),
};
type DateOptions = typeof dateOptions;

/** A day or a range of days. */
interface OnCalendar<V> {
  readonly calendarType?: ZuiCalendarType;
  on(type: ZuiCalendarType): V;
}
/** The value on each calendar. */
type CalendarForms<V> = Record<'gregorianDate' | 'ummalquraDate' | 'hijriDate', V | null>;

/** A field whose value always stands on the field's own calendar. */
function withCalendars<V extends OnCalendar<V>, Model extends ZuiFieldModel<V | null>, Params>(
  base: abstract new (params?: Params) => Model & ZuiFieldModel<V | null>,
) {
  abstract class OnOwnCalendar extends (withOptions(base, dateOptions) as unknown as abstract new (
    // eslint-disable-next-line @typescript-eslint/no-explicit-any
    ...params: any[]
  ) => ZuiFieldModel<V | null> & ZuiOptionValues<DateOptions>) {
    override get value(): V | null {
      return super.value;
    }
    /** Whatever is empty means no date: a server's preset may be the empty text. */
    override set value(value: V | null | undefined) {
      super.value = value ? value.on(this.calendarType) : null;
    }

    override setValueNoEmit(value: V | null | undefined): void {
      super.setValueNoEmit(value ? value.on(this.calendarType) : null);
    }

    override clear(): void {
      this.value = null;
    }

    protected override optionChanged(name: string): void {
      const before = this.value?.calendarType;
      // A switch between the two Islamic calendars leaves the value as it is.
      const isCarriedOver = before && before !== this.calendarType && [before, this.calendarType].includes('gregorian');
      if (name === 'calendarType') {
        if (isCarriedOver) this.value = this.value;
        this.minDate &&= this.minDate.on(this.calendarType);
        this.maxDate &&= this.maxDate.on(this.calendarType);
      }
      super.optionChanged(name);
    }
  }
  for (const type of ['gregorian', 'ummalqura', 'hijri'] as const) {
    Object.defineProperty(OnOwnCalendar.prototype, `${type}Date`, {
      get(this: OnOwnCalendar) {
        return this.value?.on(type) ?? null;
      },
      set(this: OnOwnCalendar, value: V | null) {
        this.value = value;
      },
    });
  }
  return OnOwnCalendar as unknown as abstract new (
    params?: Params & ZuiOptionParams<DateOptions>,
  ) => Model & ZuiOptionValues<DateOptions> & CalendarForms<V>;
}

export class ZuiDatepickerModel extends withCalendars(ZuiDescribedFieldModel<ZuiDate | null>) {}

/** A first and a last day. */
export class ZuiDatepickerRangeModel extends withCalendars(
  withOptions(ZuiRangeFieldModel<ZuiDateRange | null>, {
    placeholderTo: text,
    /** Titles of the picker while it asks for the one or the other day. */
    popupFromLabel: text,
    popupToLabel: text,
  }),
) {
  /** Set once a screen writes `validators`: a search form relies on that to switch off the check of the order too. */
  declare private ignoresOrder?: boolean;

  override getIsEmpty(): boolean {
    return !this.value?.from && !this.value?.to;
  }

  override get validators(): readonly ZuiValidatorRecord[] {
    return super.validators;
  }
  override set validators(validators: readonly ZuiValidator[] | null | undefined) {
    this.ignoresOrder = true;
    super.validators = validators;
  }

  override refreshParams(params: ZuiFieldModelOptions<ZuiDateRange | null>): void {
    super.refreshParams(params);
    this.ignoresOrder = false;
    this.installValidators();
  }

  protected override ownValidators(): readonly ZuiValidatorRecord[] {
    return this.ignoresOrder ? [] : normalizeValidators([ZuiValidators.toGreaterThanFromDates()]);
  }
}
