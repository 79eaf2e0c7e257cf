/*
 * Declares the data of a new user, with every field encrypted, the email included.
 */
import { encrypted, model, text } from '@framework/models/model';

export class CreateUser extends model('CreateUser', {
  cif: encrypted(text),
  email: encrypted(text),
  password: encrypted(text),
  shortcif: encrypted(text),
  username: encrypted(text),
}) {}
