import { boolean, enums, model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';
import { Currency } from '@domains/common/models/currency';
import { Account, AccountEnums } from './account';

export class AccountDetail extends model('AccountDetail', {
  ...Account.fields,
  accountCreatedDate: text,
  balanceSAR: record(() => Amount),
  creditReturnDate: text,
  heldFunds: record(() => Amount),
  maxBalance: record(() => Amount),
  minBalance: record(() => Amount),
  overdraftLimits: record(() => Amount),
  profitRate: number,
  returnsAccrued: record(() => Amount),
}) {}
export const AccountDetailEnums = enums({
  Status: AccountEnums.Status,
});

export class AccountTransaction extends model('AccountTransaction', {
  accountHolder: text,
  accountHolderName: text,
  additionalInfo: text,
  alreadyCancelledOrNotCancellable: boolean,
  amount: record(() => Amount),
  atmMachineId: text,
  balance: record(() => Amount),
  branch: text,
  cancellationDate: text,
  cancellationFeeAmount: text,
  category: number,
  channelId: text,
  currency: record(() => Currency),
  formattedProcessingDate: text,
  hasComplaints: boolean,
  hideExtraDescription: boolean,
  id: number,
  journalId: text,
  orderDate: text,
  paymenentStatus: text,
  paymentCancellationFlag: text,
  postingDate: text,
  processingDate: text,
  promoCode: text,
  sariecanellableCandidate: boolean,
  swiftcanellableCandidate: boolean,
  transactionAccount: text,
  transactionCode: text,
  transactionCodeDescription: text,
  transactionDescription: text,
  transactionDescription4: text,
  transactionExtraDescription: text,
  transactionType: text,
  uti: text,
  valueDate: text,
}) {}

export class OrderChequeBookStatus extends model('OrderChequeBookStatus', {
  autoReorder: text,
  branch: text,
  cacheId: number,
  chequeCount: text,
  formattedOrderDate: text,
  from: text,
  orderDate: text,
  pickUp: text,
  status: text,
  to: text,
  type: text,
}) {}
