/*
 * Describes an Absher activation and the operation around it; the transaction spreads the shared
 * operation fields and repeats the email and ID fields beside them.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { model, text } from '@framework/models/model';

export class AbsherActivationDetails extends model('AbsherActivationDetails', {
  email: text,
  idNumber: text,
  idType: text,
  mobileNumber: text,
}) {}

export class AbsherActivationTransaction extends model('AbsherActivationTransaction', {
  ...operation,
  email: text,
  idNumber: text,
  idType: text,
  type: text,
}) {}
export const AbsherActivationTransactionEnums = operationChoices;
