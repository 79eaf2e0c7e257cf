/*
 * Describes the steps of registering a customer. An enrollment reference comes with flags for what
 * to show, and the later checks send that reference back with the id.
 */
import { boolean, encrypted, model, number, text } from '@framework/models/model';
import { CheckIdResponse } from './forgot-id';

export class CardNumber extends model('CardNumber', {
  cardNumber: text,
  id: number,
}) {}

export class EnrollmentReferenceResponse extends model('EnrollmentReferenceResponse', {
  enrollmentReference: text,
  showOpenNewAccount: boolean,
  showOpenNewAccountAOL: boolean,
  showRegistration: boolean,
}) {}

export class RegisterCheckIdFromNinTypeRequest extends model('RegisterCheckIdFromNinTypeRequest', {
  enrollmentReference: text,
  id: text,
  ninTypeId: text,
}) {}

/**
 * Both fields are encrypted here, while `RegisterCheckIdFromNinTypeRequest` declares the same two
 * as plain text.
 */
export class RegisterCheckIdRequest extends model('RegisterCheckIdRequest', {
  enrollmentReference: encrypted(text),
  id: encrypted(text),
}) {}

/**
 * The spread runs at load time, so `CheckIdResponse` has to be defined first. `smeDisabled` is
 * what registration adds.
 */
export class RegisterCheckIdResponse extends model('RegisterCheckIdResponse', {
  ...CheckIdResponse.fields,
  smeDisabled: boolean,
}) {}

export class RegisterCheckIdResponseNew extends model('RegisterCheckIdResponseNew', {
  step: number,
  type: boolean,
}) {}
