/*
 * Declares the request to change a daily limit, the callback data nested in it, and a record that
 * sets a customer's chosen limit beside the global maximum.
 */
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { boolean, enums, model, number, record, text } from '@framework/models/model';

export class CreateActivationProductCallbackRequest extends model('CreateActivationProductCallbackRequest', {
  appNumber: text,
  appType: text,
  attribute1: text,
  attribute2: text,
  attribute3: text,
  branch: text,
  callCode: text,
  cif: text,
  mobileNumber: text,
  productType: text,
  registrationCode: text,
  reloadCallTime: number,
  result: boolean,
}) {}

/**
 * Two things are called operation here: the imported set of shared fields that is spread in, and a
 * text field of this model that takes UP or DOWN.
 */
export class DailyLimitTransfer extends model('DailyLimitTransfer', {
  ...operation,
  callBack: record(() => CreateActivationProductCallbackRequest),
  journalId: text,
  limitAmount: record(() => Amount),
  limitType: text,
  oldAmount: record(() => Amount),
  operation: text,
  termsId: record(() => TermsConditionsVersionId),
  type: text,
}) {}
export const DailyLimitTransferEnums = enums({
  ...operationChoices,
  LimitType: ['KVB', 'BENEFICIARY', 'IPS'],
  Operation: ['UP', 'DOWN'],
});

/**
 * Covers one kind of transfer, named by transType.
 */
export class DailyLimitsForWithinTransfersIPSAndToBeneficiary extends model('DailyLimitsForWithinTransfersIPSAndToBeneficiary', {
  globalMaxLimit: record(() => Amount),
  transType: text,
  userSelectedLimit: record(() => Amount),
}) {}
/**
 * Repeats the values of LimitType above, so a new kind has to be added in both places.
 */
export const DailyLimitsForWithinTransfersIPSAndToBeneficiaryEnums = enums({
  TransType: ['KVB', 'BENEFICIARY', 'IPS'],
});
