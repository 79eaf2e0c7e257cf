/*
 * Describes the identity check and the recovery of a forgotten user id. `CheckIdResponse` carries
 * `ninTypes` as a map of texts, and `CheckIdFromNinTypeRequest` sends the id together with one
 * `ninTypeId`.
 */
import { boolean, map, model, text } from '@framework/models/model';

export class CheckIdFromNinTypeRequest extends model('CheckIdFromNinTypeRequest', {
  id: text,
  ninTypeId: text,
}) {}

export class CheckIdRequest extends model('CheckIdRequest', {
  enrollmentReference: text,
  id: text,
}) {}

/**
 * The check during registration spreads these fields into its own response, so additions and
 * removals show up there as well.
 */
export class CheckIdResponse extends model('CheckIdResponse', {
  alreadyRegistered: boolean,
  csrf: text,
  hasAtm: boolean,
  hasAutolease: boolean,
  hasCCard: boolean,
  hasCardOrAutolease: boolean,
  hasDCard: boolean,
  hasIvr: boolean,
  hasPhoneNumber: boolean,
  ninTypes: map(text),
  openCif: boolean,
}) {}

export class ForgotIdResponse extends model('ForgotIdResponse', {
  userId: text,
}) {}
