/*
 * Describes one input field whose rules arrive as data: its name, label, data type, length bounds
 * and pattern, plus label and value pairs for an enumerated one.
 */
import { boolean, list, model, number, record, text } from '@framework/models/model';

export class EnumeratedValueInfo extends model('EnumeratedValueInfo', {
  label: text,
  value: text,
}) {}

export class SendoraMGDynamicField extends model('SendoraMGDynamicField', {
  addBeneficiaryTag: text,
  dataType: text,
  enumerated: boolean,
  enumeratedValues: list(record(() => EnumeratedValueInfo)),
  fieldLabel: text,
  fieldMaxLength: number,
  fieldMinLength: number,
  fieldName: text,
  validationRegEx: text,
}) {}
