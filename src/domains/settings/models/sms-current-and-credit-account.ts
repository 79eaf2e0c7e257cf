/*
 * Declares the notification settings record of one account or card.
 */
import { boolean, model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';

/**
 * `user-settings.ts` has its own class of this name, which its lists use instead of this one.
 */
export class SMSCurrentAndCreditAccount extends model('SMSCurrentAndCreditAccount', {
  accountNumber: text,
  accountType: number,
  description: text,
  hidden: boolean,
  languageDescription: text,
  locked: boolean,
  minimumLimit: record(() => Amount),
  notificationRegistrationStatusCode: text,
  showBalance: boolean,
  status: text,
}) {}
