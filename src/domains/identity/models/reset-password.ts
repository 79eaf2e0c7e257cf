/*
 * Carries just the new password, encrypted, without naming the user.
 */
import { encrypted, model, text } from '@framework/models/model';

export class ResetPasswordRequest extends model('ResetPasswordRequest', {
  password: encrypted(text),
}) {}
