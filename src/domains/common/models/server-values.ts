/*
 * Describes money and time values as nested plain data. On the money side, MoneyView leads to
 * BigMoney, and both point to CurrencyUnit. On the time side, LocalTime leads to a Chronology with
 * its zone and to lists of fields and field types, which end in DurationField and
 * DurationFieldType. The references form no loop, so following them always comes to an end.
 */
import { boolean, list, model, number, record, text } from '@framework/models/model';

/**
 * The sign flags are separate fields that nothing here derives from amount, so a record built by
 * hand must set them to agree. Note that scale is a number while currencyScale is a boolean.
 */
export class BigMoney extends model('BigMoney', {
  amount: number,
  amountMajor: number,
  amountMajorInt: number,
  amountMajorLong: number,
  amountMinor: number,
  amountMinorInt: number,
  amountMinorLong: number,
  currencyScale: boolean,
  currencyUnit: record(() => CurrencyUnit),
  minorPart: number,
  negative: boolean,
  negativeOrZero: boolean,
  positive: boolean,
  positiveOrZero: boolean,
  scale: number,
  zero: boolean,
}) {}

export class Chronology extends model('Chronology', {
  zone: record(() => DateTimeZone),
}) {}

export class CurrencyUnit extends model('CurrencyUnit', {
  code: text,
  countryCodes: list(text),
  currencyCode: text,
  decimalPlaces: number,
  defaultFractionDigits: number,
  numeric3Code: text,
  numericCode: number,
  pseudoCurrency: boolean,
  symbol: text,
}) {}

/**
 * Three fields share the DurationField type, and name and supported occur at both levels, so check
 * which level is being read.
 */
export class DateTimeField extends model('DateTimeField', {
  durationField: record(() => DurationField),
  leapDurationField: record(() => DurationField),
  lenient: boolean,
  maximumValue: number,
  minimumValue: number,
  name: text,
  rangeDurationField: record(() => DurationField),
  supported: boolean,
  type: record(() => DateTimeFieldType),
}) {}

export class DateTimeFieldType extends model('DateTimeFieldType', {
  durationType: record(() => DurationFieldType),
  name: text,
  rangeDurationType: record(() => DurationFieldType),
}) {}

export class DateTimeZone extends model('DateTimeZone', {
  fixed: boolean,
  id: text,
}) {}

export class DurationField extends model('DurationField', {
  name: text,
  precise: boolean,
  supported: boolean,
  type: record(() => DurationFieldType),
  unitMillis: number,
}) {}

export class DurationFieldType extends model('DurationFieldType', {
  name: text,
}) {}

/**
 * values, fields and fieldTypes are separate lists; nothing in the declaration ties their lengths
 * together.
 */
export class LocalTime extends model('LocalTime', {
  chronology: record(() => Chronology),
  fieldTypes: list(record(() => DateTimeFieldType)),
  fields: list(record(() => DateTimeField)),
  hourOfDay: number,
  millisOfDay: number,
  millisOfSecond: number,
  minuteOfHour: number,
  secondOfMinute: number,
  values: list(number),
}) {}

/**
 * amount is text and value is a number, so use value for arithmetic: with text, '10' + '5' gives
 * '105'.
 */
export class MoneyView extends model('MoneyView', {
  amount: text,
  bigMoney: record(() => BigMoney),
  currency: record(() => CurrencyUnit),
  value: number,
}) {}
