/*
 * Declares an answer that carries one boolean and nothing else.
 */
import { boolean, model } from '@framework/models/model';

export class CheckNewAccountOpeningResponse extends model('CheckNewAccountOpeningResponse', {
  showCopySignature: boolean,
}) {}
