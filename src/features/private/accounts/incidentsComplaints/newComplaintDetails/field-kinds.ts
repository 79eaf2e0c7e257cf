/*
 * Turns a field described by the bank into input models and a function that gives the text to
 * send. `complaintField` picks the kind by the field's properties; each kind builds its models
 * from `common`, which adds the validators, and fills in the preset value. Most of the care goes
 * into presets, which come as free text and must be matched to an option or parsed as a moment.
 * The kinds call `inject`, so they must run in an injection context.
 */
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type ComplaintsFields, type ComplaintsFieldSelect } from '@domains/settings/models/complaints';
import { FieldDataType } from '@framework/core/codes/choices';
import { formatDate, ISO_DATE_FORMAT } from '@framework/core/util/dates';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { type ZuiDate, ZuiDateParts } from '@kit/forms/dates/date';
import { ZuiDatepickerModel } from '@kit/forms/dates/date-models';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiTime } from '@kit/forms/dates/time';
import { ZuiTimepickerModel } from '@kit/forms/dates/time-model';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiTextareaFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator, type ZuiValidatorRecord } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import {
  notIncludeSpecialCharactersDotUnderscore,
  notIncludeSpecialCharactersSpaces,
  notOnlyWhitespaces,
  onlyNumbers,
} from '@shared/fields/validators/app-validators';
import { startWith } from 'rxjs';

/** A text that may be longer gets a text area. */
const LONG_TEXT = 500;

/**
 * `type` tells which model an entry holds, so a check on it narrows `model` as well.
 */
export type FieldEntry =
  | { readonly type: 'select'; readonly model: ZuiAutocompleteModel<ComplaintsFieldSelect, ComplaintsFieldSelect | null> }
  | { readonly type: 'text-area' | 'number' | 'text'; readonly model: ZuiTextFieldModel }
  | { readonly type: 'date'; readonly model: ZuiDatepickerModel }
  | { readonly type: 'time'; readonly model: ZuiTimepickerModel };

/** One field of the bank: the inputs that show it, and the text that is sent for it. */
export interface ComplaintField {
  /**
   * One entry for most kinds, two for a date with a time.
   */
  readonly entries: readonly FieldEntry[];
  /**
   * Reads the models when called, so it gives the present values and not those at creation.
   */
  readonly sends: () => string | undefined;
}

/** Runs in an injection context. */
type Kind = (field: ComplaintsFields) => ComplaintField;

/**
 * A length of exactly 500 is still short, 501 is long, and a missing one counts as 0.
 */
const isLong = ({ maxLength = 0 }: ComplaintsFields) => maxLength > LONG_TEXT;

/**
 * Collects the validators by condition: those that don't apply become falsy and are filtered out
 * at the end. Selects and dates get at most `required`, since the checks on characters and length
 * are for typed text.
 */
export function getValidators(field: ComplaintsFields): ZuiValidator[] {
  const { required, selectable, maxLength, dataType = '', digitType } = field;
  // `includes` catches `DATETIME` along with `DATE`.
  const isText = !selectable && !dataType.includes(FieldDataType.DATE);
  // Wider than the choice of input: `VARCHAR` with the digit type `NUMERIC` is shown as a plain
  // text, yet accepts digits alone.
  const isNumber = isText && (dataType === FieldDataType.NUMBER || digitType === FieldDataType.NUMERIC);
  // A `maxLength` of 0 means no limit here, not that nothing may be typed.
  return [
    required && ZuiValidators.required,
    isText && required && notOnlyWhitespaces,
    isText && !!maxLength && ZuiValidators.maxLength(maxLength),
    isNumber && onlyNumbers,
    isText && ZuiValidators.noEmojis,
    isText && !isNumber && (isLong(field) ? notIncludeSpecialCharactersSpaces : notIncludeSpecialCharactersDotUnderscore),
  ].filter((validator) => !!validator);
}

/**
 * Accepts `9:07`, `09:07` and `23:59`, but neither `24:00` nor `9:7`.
 */
export const attachedTimerValidator: ZuiValidatorRecord = {
  type: 'error',
  customResourceKey: 'private.accounts.incidents_complaints.incorret_date_time' satisfies TextKey,
  function: ZuiValidators.pattern(/^([0-1]?[0-9]|2[0-3]):[0-5][0-9]$/),
};

const common = (field: ComplaintsFields) => ({
  id: field.attributeName,
  label: field.description,
  disabled: field.readOnly,
  validators: getValidators(field),
});

const select: Kind = (field) => {
  const { selectValues: data = [], fixedValue } = field;
  const pleaseSelect = inject(TranslateService).stream('common.please_select');
  // Tried by code first and by description second. If one option has the code `1` and another the
  // description `1`, the preset `1` picks the former. A preset that matches neither selects
  // nothing.
  const preset = (by: 'code' | 'description') => (fixedValue ? data.find((option) => option[by] === fixedValue) : undefined);
  const model = new ZuiAutocompleteModel<ComplaintsFieldSelect, ComplaintsFieldSelect | null>({
    ...common(field),
    data,
    defaultValue: preset('code') ?? preset('description'),
    placeholder: pleaseSelect,
    emptyText: pleaseSelect,
    // The value is the whole option, so `sends` has to take the code out of it.
    valueGetter: (option) => option,
    textGetter: (option) => option.description ?? '',
  });
  return { entries: [{ type: 'select', model }], sends: () => model.value?.code };
};

const typed =
  (type: 'text-area' | 'number' | 'text'): Kind =>
  (field) => {
    const hint = type === 'number' ? 'enter_amount' : 'input_text';
    const model = new (type === 'text-area' ? ZuiTextareaFieldModel : ZuiTextFieldModel)({
      ...common(field),
      defaultValue: field.fixedValue ?? '',
      placeholder: inject(TranslateService).stream(`private.accounts.incidents_complaints.${hint}`, { key: field.fieldName }),
    });
    // An untouched text sends `''`; just `null` becomes `undefined`.
    return { entries: [{ type, model }], sends: () => model.value ?? undefined };
  };

/** Day and time of a preset as they are written, without a change of time zone. Any other text presets nothing. */
function presetMoment({ fixedValue = '' }: ComplaintsFields): { readonly day?: ZuiDate; readonly time?: ZuiTime } {
  // `05/03/2024 9:07 PM` gives the date, `9`, `07` and `PM`. In `2024-03-05T09:07:00Z` the lazy
  // `.*?` passes over nothing, and the end of the text must follow `PM` or the minutes; a text
  // that doesn't match leaves all parts `undefined`.
  const [, written, hours, minutes, half] = /^([\d/-]+)(?:[T ](\d\d?):(\d\d).*?([AP]M)?)?$/.exec(fixedValue.trim()) ?? [];
  const [year, month, dayOfMonth] = formatDate(written, ISO_DATE_FORMAT).split('-').map(Number);
  // Catches both 0 and `NaN`, which is what a text that is no date ends in.
  if (!year) return {};
  // With a half of the day, 12 counts as 0 before the afternoon is added: `12 AM` is 0, `12 PM` is
  // 12 and `9 PM` is 21. Without one the hour is taken as written.
  const time = new ZuiTime({ hour: half ? (+hours % 12) + (half === 'PM' ? 12 : 0) : +hours, minutes: +minutes });
  // Months count from 0 here, so March is 2.
  const day = inject(ZuiDateService).createGregorianDate(new ZuiDateParts(year, month - 1, dayOfMonth));
  return { day, time: time.getValid() ? time : undefined };
}

const dateModel = (field: ComplaintsFields) => {
  const model = new ZuiDatepickerModel({
    ...common(field),
    calendarType: 'gregorian',
    allowControls: false,
    placeholder: inject(TranslateService).stream('common.date_format'),
  });
  // Not as a default, which would come back whenever a typed date is rejected.
  model.value = presetMoment(field).day;
  return model;
};

const date: Kind = (field) => {
  const model = dateModel(field);
  return { entries: [{ type: 'date', model }], sends: () => model.value?.toJSON() ?? undefined };
};

const dateAndTime: Kind = (field) => {
  const day = dateModel(field);
  const preset = presetMoment(field).time;
  // A read-only field locks its time just when the preset has one; otherwise the customer can
  // still fill it in.
  const time = new ZuiTimepickerModel({
    id: `${field.attributeName}attachedTimer`,
    label: inject(TranslateService).stream('private.accounts.incidents_complaints.time_picker'),
    description: 'HH:MM',
    defaultValue: preset,
    disabled: field.readOnly && !!preset,
  });
  // `startWith(null)` sets the validators once at the start, before any change. From then on a
  // time is required as long as a date is there, even in an optional field, and no longer once the
  // date is cleared. The handler reads `day.value`, so the `null` itself doesn't matter.
  day.valueChange$.pipe(startWith(null), takeUntilDestroyed()).subscribe(() => {
    time.validators = [attachedTimerValidator, ...(field.required || day.value ? [ZuiValidators.required] : [])];
  });
  // Half a moment is never sent: if either part is missing, the result is `undefined`.
  return {
    entries: [
      { type: 'date', model: day },
      { type: 'time', model: time },
    ],
    // The time's `toJSON` would drop the leading zero of the minutes.
    sends: () => (day.value && time.value ? `${day.value.toJSON()}T${time.value.toString()}` : undefined),
  };
};

/** The first that applies; a text where none does. */
const KINDS: readonly (readonly [applies: (field: ComplaintsFields) => boolean | undefined, kind: Kind])[] = [
  [({ selectable }) => selectable, select],
  [isLong, typed('text-area')],
  [({ dataType }) => dataType === FieldDataType.NUMBER, typed('number')],
  [({ dataType }) => dataType === FieldDataType.DATE, date],
  [({ dataType }) => dataType === FieldDataType.DATETIME, dateAndTime],
];

/**
 * The order of `KINDS` settles fields that fit several: a selectable one with a length of 1000 is
 * a select, and a `NUMBER` of 501 characters gets a text area. An unlisted type such as `BOOLEAN`
 * ends as a text.
 */
export const complaintField: Kind = (field) => (KINDS.find(([applies]) => applies(field))?.[1] ?? typed('text'))(field);
