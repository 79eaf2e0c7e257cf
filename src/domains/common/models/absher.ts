/*
 * Describes the details of an Absher activation as plain text fields.
 */
import { model, text } from '@framework/models/model';

export class AbsherActivationDetails extends model('AbsherActivationDetails', {
  email: text,
  idNumber: text,
  idType: text,
  mobileNumber: text,
}) {}
