/*
 * Describes a standing order between two accounts, with its fee and VAT, and the tracking data of
 * a SWIFT GPI payment. Nested records are given as functions, so the class is looked up only when
 * it is needed.
 */
import { enums, list, model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';
import { TrackSwiftGPIDetails } from '@domains/common/models/track-swift-gpi-details';

/**
 * Both accounts are plain numbers here, where OwnTransfer nests whole Account records.
 */
export class SimpleStandingOrder extends model('SimpleStandingOrder', {
  accountFromId: number,
  accountTo: number,
  amount: record(() => Amount),
  endDate: text,
  feeAmount: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  frequencyTransfer: text,
  purposeReason: text,
  startDate: text,
  vat: record(() => Amount),
}) {}
/**
 * Choices for frequencyTransfer, which is itself declared as plain text.
 */
export const SimpleStandingOrderEnums = enums({
  FrequencyTransfer: ['D', 'W', 'M'],
});

/**
 * Amounts, rates and dates are text, so convert them before calculating or comparing; only
 * associatedCharges is a number.
 */
export class TrackSwiftGPIPaymentResponseDTO extends model('TrackSwiftGPIPaymentResponseDTO', {
  accountId: text,
  associatedCharges: number,
  beneficiaryAccountId: text,
  beneficiaryAddress: text,
  beneficiaryBankBIC: text,
  beneficiaryBankName: text,
  beneficiaryName: text,
  channel: text,
  channelDesc: text,
  chargeAmount: text,
  clearingType: text,
  correspondBankBIC: text,
  correspondBankName: text,
  creditValueDate: text,
  duration: text,
  exchangeRate: text,
  exchangeRateDesc: text,
  gpiStatus: text,
  hCreditvalueDate: text,
  hLastActionDate: text,
  hOrderDate: text,
  lastActionDate: text,
  lastActionTime: text,
  orderDate: text,
  paymentPendBankBIC: text,
  paymentStatus: text,
  paymentStatusDesc: text,
  swiftGPIDetails: list(record(() => TrackSwiftGPIDetails)),
  transUTIReference: text,
  transactionAmount: text,
  transactionCurrency: text,
}) {}
