/*
 * Describes a user by name, status and captcha need, and a separate message that carries just an
 * encrypted username.
 */
import { boolean, encrypted, enums, model, text } from '@framework/models/model';

export class PublicUser extends model('PublicUser', {
  captcha: boolean,
  fullName: text,
  status: text,
  userName: text,
}) {}

export const PublicUserEnums = enums({
  Status: ['ACTIVE', 'LOCKED', 'DISABLED', 'EXPIRED'],
});

export class Username extends model('Username', {
  username: encrypted(text),
}) {}
