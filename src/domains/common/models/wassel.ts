/*
 * Holds three address numbers as text, which keeps any leading zeros.
 */
import { model, text } from '@framework/models/model';

export class Wassel extends model('Wassel', {
  additionalNo: text,
  basicNo: text,
  unitNo: text,
}) {}
