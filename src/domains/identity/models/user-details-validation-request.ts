/*
 * Describes the proof of identity by card or lease number; `type` names the kind, and nothing in
 * the declaration ties it to a number field.
 */
import { encrypted, enums, model, text } from '@framework/models/model';

export class UserDetailsValidationRequest extends model('UserDetailsValidationRequest', {
  atmCardNumber: encrypted(text),
  autoLeaseNumber: encrypted(text),
  creditCardNumber: encrypted(text),
  id: text,
  password: encrypted(text),
  type: text,
}) {}
export const UserDetailsValidationRequestEnums = enums({
  Type: ['CCARD', 'ATM', 'AUTOLEASE', 'IVR'],
});
