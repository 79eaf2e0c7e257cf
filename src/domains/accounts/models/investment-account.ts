/*
 * Extends the shared account fields with a currency description and a status code, reusing the
 * account Status choices.
 */
import { enums, model, text } from '@framework/models/model';
import { Account, AccountEnums } from './account';

export class InvestmentAccount extends model('InvestmentAccount', {
  ...Account.fields,
  currencyDescription: text,
  statusCode: text,
}) {}
export const InvestmentAccountEnums = enums({
  Status: AccountEnums.Status,
});
