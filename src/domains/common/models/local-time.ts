import { boolean, list, model, number, record, text } from '@framework/models/model';

export class Chronology extends model('Chronology', {
  zone: record(() => DateTimeZone),
}) {}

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
