/*
 * Joins the progress of a verification call with the registered user and phone.
 */
import { boolean, model, number, text } from '@framework/models/model';

/**
 * The five ivr fields are written out by hand, so a change in operation.ts does not reach them.
 */
export class RegisterUserResponse extends model('RegisterUserResponse', {
  ivrService: text,
  ivrStatus: text,
  ivrTimer: number,
  ivrTimerInquire: number,
  ivrUniqueId: text,
  mobileNumber: text,
  registeredOtpPhone: text,
  registeredUserId: text,
  validUserId: boolean,
}) {}
