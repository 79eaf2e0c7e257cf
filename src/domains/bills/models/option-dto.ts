/*
 * Describes a bill payment option with its parameters held in a map; the thunk lets
 * PaymentParameterBills be declared below its user.
 */
import { boolean, map, model, number, record, text } from '@framework/models/model';

export class OptionDTO extends model('OptionDTO', {
  description: text,
  id: text,
  parameters: map(record(() => PaymentParameterBills)),
}) {}

export class PaymentParameterBills extends model('PaymentParameterBills', {
  description: text,
  maximumLength: number,
  minimumLength: number,
  name: text,
  required: boolean,
  type: text,
}) {}
