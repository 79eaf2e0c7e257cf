/*
 * Declares the answer that says whether to show the copy-signature option, and the request that
 * opens a new account linked to an existing one.
 */
import { AccountId } from '@domains/common/models/account-id';
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, model, number, record, text } from '@framework/models/model';

export class CheckNewAccountOpeningResponse extends model('CheckNewAccountOpeningResponse', {
  showCopySignature: boolean,
}) {}

/**
 * showCopySignature appears here as well as in CheckNewAccountOpeningResponse; copySignature is
 * the separate boolean choice, and copySignatureResult is text.
 */
export class NewAccountOpeningRequest extends model('NewAccountOpeningRequest', {
  ...operation,
  accountId: record(() => AccountId),
  copySignature: boolean,
  copySignatureResult: text,
  currency: text,
  currencyDescription: text,
  linkedAccountCurrency: text,
  linkedAccountId: number,
  linkedAccountNumber: text,
  linkedAccountPrimary: boolean,
  locale: text,
  newAccountIBAN: text,
  newAccountNumber: text,
  primaryAccountId: text,
  reason: text,
  reasonDescription: text,
  showCopySignature: boolean,
  type: text,
}) {}
export const NewAccountOpeningRequestEnums = operationChoices;
