/*
 * Describes an account identifier and lists type codes. The type field itself is plain text, so
 * its declaration doesn't restrict it to that list.
 */
import { boolean, enums, model, text } from '@framework/models/model';

export class AccountId extends model('AccountId', {
  number: text,
  secured: text,
  securedAccountType: boolean,
  type: text,
}) {}
export const AccountIdEnums = enums({
  // prettier-ignore
  Type: [
    'CAA', 'AKA', 'ALA', 'CCR', 'IAC', 'LAA', 'LOA', 'MFA', 'ODA', 'POA', 'SBA', 'TDA', 'TKA', 'ATM', 'CCA', 'EWL', 'OLP', 'CAL', 'GGM',
  ],
});
