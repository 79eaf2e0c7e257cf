import { enums, list, model, number, record, text } from '@framework/models/model';
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { FeeDetailResponse } from '@domains/common/models/fee-detail-response';
import { FeeInquiryApi } from '@domains/common/models/fee-inquiry-api';
import { FineDetailsResponse } from '@domains/common/models/fine-details-response';
import { MOIRefundResult } from '@domains/common/models/moi-refund-result';
import { MOIRequestAPI } from '@domains/common/models/moi-request-api';
import { operation, operationChoices } from '@domains/common/models/operation';
import { PaymentParameter } from '@domains/common/models/payment-parameter';
import { PaymentParameterApi } from '@domains/common/models/payment-parameter-api';
import { SentenceResponse } from '@domains/common/models/sentence-response';
import { BillerEnums } from './biller';

export class AddMOIBeneficiary extends model('AddMOIBeneficiary', {
  ...operation,
  nickname: text,
  subscription: text,
  type: text,
}) {}
export const AddMOIBeneficiaryEnums = enums({
  ...operationChoices,
});

export class FeeInquiryResponse extends model('FeeInquiryResponse', {
  beneficiaryName: text,
  billerID: text,
  dueAmount: record(() => Amount),
  feeDetails: list(record(() => FeeDetailResponse)),
  feeReferenceId: text,
  fineDetails: list(record(() => FineDetailsResponse)),
  previousFeeAmount: record(() => Amount),
  sadadReferenceId: text,
  sentenceDetails: list(record(() => SentenceResponse)),
  statusCode: text,
  statusDesc: text,
}) {}

export class MOIRefund extends model('MOIRefund', {
  ...operation,
  account: record(() => Account),
  beneficiaryId: text,
  biller: text,
  params: list(record(() => PaymentParameterApi)),
  result: record(() => MOIRefundResult),
  service: text,
  type: text,
}) {}
export const MOIRefundEnums = enums({
  ...operationChoices,
});

export class MOIRefundStatusCmdAPI extends model('MOIRefundStatusCmdAPI', {
  biller: text,
  dateFrom: text,
  dateTo: text,
  ownerBankId: text,
  radioSel: text,
  refundId: text,
  required: text,
  service: text,
  statusId: text,
}) {}
export const MOIRefundStatusCmdAPIEnums = enums({
  Biller: BillerEnums.Id,
  RadioSel: ['BYID', 'BYBILLER'],
});

export class MoiPayment extends model('MoiPayment', {
  ...operation,
  account: record(() => Account),
  amount: record(() => Amount),
  fee: record(() => FeeInquiryApi),
  feeData: record(() => MOIRequestAPI),
  type: text,
}) {}
export const MoiPaymentEnums = enums({
  ...operationChoices,
});

export class RefundRecordAPI extends model('RefundRecordAPI', {
  accountId: text,
  beneficiaryID: record(() => PaymentParameter),
  billerID: text,
  channelId: number,
  correlationId: text,
  customerId: record(() => PaymentParameter),
  displayStatus: record(() => PaymentParameter),
  expiryDate: text,
  journalId: text,
  ownerBankId: text,
  refundAmount: record(() => Amount),
  refundId: text,
  refundProcessDate: text,
  refundRequestDate: text,
  refundStatus: text,
  refundTransactionId: number,
  refundType: text,
  sadadRefundTransactionId: number,
  serviceCode: text,
  shortCIF: text,
}) {}
