/*
 * Pairs a message with a link, both as text.
 */
import { model, text } from '@framework/models/model';

export class UnregisteredAccount extends model('UnregisteredAccount', {
  link: text,
  message: text,
}) {}
