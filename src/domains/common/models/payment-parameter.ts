/*
 * Declares the same two fields as PaymentParameterApi, in a class of its own.
 */
import { model, text } from '@framework/models/model';

export class PaymentParameter extends model('PaymentParameter', {
  name: text,
  value: text,
}) {}
