/*
 * Carries the redirection target in two text fields, `redirectURL` and `redirectURLString`.
 */
import { model, text } from '@framework/models/model';

export class NafathRedirectionResponse extends model('NafathRedirectionResponse', {
  redirectURL: text,
  redirectURLString: text,
}) {}
