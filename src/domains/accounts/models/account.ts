import { Amount } from '@domains/common/models/amount';
import { Currency } from '@domains/common/models/currency';
import { boolean, encrypted, enums, list, model, number, record, text } from '@framework/models/model';
import { AccountType } from './account-type';
import { NewPortfolioCashAccRest } from './new-portfolio-cash-acc-rest';
import { Operations } from './operations';

export class Account extends model('Account', {
  allowtransaction: boolean,
  balance: record(() => Amount),
  balanceShares: record(() => Amount),
  balanceUsd: record(() => Amount),
  branchLocation: text,
  branchName: text,
  cashAccounts: list(record(() => NewPortfolioCashAccRest)),
  currency: record(() => Currency),
  formatedIban: encrypted(text),
  hidden: boolean,
  iban: encrypted(text),
  id: number,
  linkedAccountId: number,
  linkedAccountNumber: text,
  locked: boolean,
  nickName: text,
  number: text,
  operations: record(() => Operations),
  overdraft: record(() => Amount),
  portfolioNumber: text,
  primary: boolean,
  status: text,
  statusDescription: text,
  type: record(() => AccountType),
}) {}
export const AccountEnums = enums({
  // prettier-ignore
  Status: [
    'ACTIVE', 'CLOSED', 'DORMANT', 'UNCLAIMED', 'SAMA_DORMANT', 'SAMA_STOPPED', 'SAMA_UNCLAIMED', 'HOLD', 'INACTIVE', 'FROZEN', 'OPEN',
    'DISABLED', 'PASSIVE', 'ID_EXPIRED', 'LURCA_INACTIVE',
  ],
});
