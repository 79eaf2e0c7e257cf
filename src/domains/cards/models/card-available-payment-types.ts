/*
 * Pairs a default payment type with lists of available and possible ones, and offers the same four
 * choices for all three; nothing here checks that the default is among the available types.
 */
import { enums, list, model, text } from '@framework/models/model';

export class CardAvailablePaymentTypes extends model('CardAvailablePaymentTypes', {
  availablePaymentTypes: list(text),
  defaultPaymentType: text,
  possiblePaymentTypes: list(text),
}) {}
export const CardAvailablePaymentTypesEnums = enums({
  AvailablePaymentTypes: ['MINIMUM', 'BALANCE', 'AMOUNT', 'STATEMENT'],
  DefaultPaymentType: ['MINIMUM', 'BALANCE', 'AMOUNT', 'STATEMENT'],
  PossiblePaymentTypes: ['MINIMUM', 'BALANCE', 'AMOUNT', 'STATEMENT'],
});
