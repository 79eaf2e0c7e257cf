/*
 * Describes a bill with its amounts and payment options, and the requests that rename or delete
 * it. DeleteBill carries the whole BillDetail beside the shared operation fields.
 */
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { enums, list, model, number, record, text } from '@framework/models/model';
import { OptionDTO } from './option-dto';

export class BillDetail extends model('BillDetail', {
  additionalBillNumber: text,
  amount: record(() => Amount),
  amountBill: record(() => Amount),
  beneficiaryId: text,
  beneficiaryIdType: text,
  billRefInfo: text,
  biller: text,
  billerDescription: text,
  cycle: text,
  description: text,
  displayLabel: text,
  dueDate: text,
  errorDescription: text,
  executionStatus: text,
  feeWithoutVAT: record(() => Amount),
  fullname: text,
  id: number,
  journalId: text,
  nickname: text,
  paymentReference: text,
  paymentType: text,
  paymentTypeList: list(record(() => OptionDTO)),
  rechargeAmount: record(() => Amount),
  referenceId: number,
  sadadPaymentError: text,
  sadadReference: number,
  serviceType: text,
  status: text,
  statusDescription: text,
  subscription: text,
  summary: text,
  toAccountId: text,
  totalAmount: record(() => Amount),
  vatAmount: record(() => Amount),
}) {}

/**
 * BillDetail declares status and statusDescription as plain text, so these lists do not narrow
 * what those fields accept.
 */
export const BillDetailEnums = enums({
  Status: ['UNPAID', 'PARTIALPAID', 'PAID', 'OVERPAID'],
  StatusDescription: ['APPROVED', 'ACTIVE', 'INACTIVE', 'PENDING'],
});

export class BillUpdateNickNameOrFullNameDto extends model('BillUpdateNickNameOrFullNameDto', {
  beneficiaryIndex: number,
  newFullName: text,
  newNickName: text,
  type: text,
}) {}

export const BillUpdateNickNameOrFullNameDtoEnums = enums({
  Type: ['SAWA', 'MOBILY', 'ZAIN', 'VIRGIN', 'LEBARA'],
});

/**
 * The spread comes first, so a field written below it would replace an operation field of the same
 * name.
 */
export class DeleteBill extends model('DeleteBill', {
  ...operation,
  bill: record(() => BillDetail),
  type: text,
}) {}

/**
 * This is the same object as operationChoices, not a copy, so a change to either shows in both.
 */
export const DeleteBillEnums = operationChoices;
