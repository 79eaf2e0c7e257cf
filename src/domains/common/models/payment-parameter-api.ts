/*
 * Declares a name and value pair, both plain text.
 */
import { model, text } from '@framework/models/model';

export class PaymentParameterApi extends model('PaymentParameterApi', {
  name: text,
  value: text,
}) {}
