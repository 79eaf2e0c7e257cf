/*
 * Gathers what registers a user on a device; `flow` and `nameDevice` are the fields that aren't
 * encrypted.
 */
import { encrypted, model, number, text } from '@framework/models/model';

export class RegisterUserRequest extends model('RegisterUserRequest', {
  email: encrypted(text),
  flow: number,
  nameDevice: text,
  password: encrypted(text),
  uniqueId: encrypted(text),
  userId: encrypted(text),
  uuid: encrypted(text),
}) {}
