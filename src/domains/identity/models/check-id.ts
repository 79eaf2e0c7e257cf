/*
 * Pairs a request whose two texts are both declared encrypted with an answer that is just a step
 * number.
 */
import { encrypted, model, number, text } from '@framework/models/model';

export class CheckIdRequestNew extends model('CheckIdRequestNew', {
  enrollmentReference: encrypted(text),
  id: encrypted(text),
}) {}

export class CheckIdResponseNew extends model('CheckIdResponseNew', {
  step: number,
}) {}
