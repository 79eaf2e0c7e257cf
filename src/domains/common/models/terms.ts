/*
 * Asks for terms by purpose and answers with a link to them, not their wording.
 */
import { model, text } from '@framework/models/model';

export class TermsAndConditionsRequest extends model('TermsAndConditionsRequest', {
  purpose: text,
}) {}

export class TermsAndConditionsResponse extends model('TermsAndConditionsResponse', {
  termsAndConditionsUrl: text,
}) {}
