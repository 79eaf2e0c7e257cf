/*
 * Describes one sentence with its amount, dates and decision.
 */
import { model, number, record, text } from '@framework/models/model';
import { Amount } from './amount';

/**
 * The underscore is part of the key _case, so code that reads the field must keep it.
 */
export class SentenceResponse extends model('SentenceResponse', {
  _case: text,
  amount: record(() => Amount),
  decision: text,
  dueDate: text,
  installmentId: number,
  registrationDate: text,
  sentenceId: text,
}) {}
