/*
 * Describes the signed-in user. `roles` is one text and not a list, unlike `authorizedMFAtypes`,
 * so code that wants single roles has to take it apart.
 */
import { boolean, enums, list, model, number, text } from '@framework/models/model';

export class User extends model('User', {
  authorizedMFAtypes: list(text),
  captcha: boolean,
  firstName: text,
  fullLogin: boolean,
  fullName: text,
  id: text,
  idNumber: text,
  idType: text,
  lastLogin: text,
  lastMFAtype: text,
  nationalIdNumber: text,
  numPendingNotifications: number,
  roles: text,
  showRMInformation: boolean,
  sid: text,
  status: text,
  termsAndConditions: boolean,
  timestamp: text,
  userName: text,
}) {}
/**
 * The values equal those of `AuthUserEnums` but are written out separately, so a change to one
 * doesn't reach the other.
 */
export const UserEnums = enums({
  AuthorizedMFAtypes: ['OTP', 'TOKEN', 'FINGERPRINT'],
  LastMFAtype: ['OTP', 'TOKEN', 'FINGERPRINT'],
  Status: ['ACTIVE', 'LOCKED', 'DISABLED', 'EXPIRED'],
});
