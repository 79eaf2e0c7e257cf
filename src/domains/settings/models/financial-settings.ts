/*
 * Declares the record of a customer's income, mostly as flags.
 */
import { boolean, model, text } from '@framework/models/model';

/**
 * `user-settings.ts` declares its own class with this name and the same fields.
 */
export class FinancialSettings extends model('FinancialSettings', {
  additionalIncomeSources: text,
  additionalWork: boolean,
  allowance: boolean,
  bonus: boolean,
  commission: boolean,
  investmentIncome: boolean,
  monthtlyIncomeInfo: text,
  monthtlyIncomePaymnetMethod: text,
  overtime: boolean,
  rentIncome: boolean,
  srcMonthlyIncome: text,
}) {}
