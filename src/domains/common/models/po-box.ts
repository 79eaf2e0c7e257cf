/*
 * Wraps one text so that another record can nest it, as WorkAddress does.
 */
import { model, text } from '@framework/models/model';

export class POBox extends model('POBox', {
  poBox: text,
}) {}
