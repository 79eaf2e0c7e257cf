import { enums, model, text } from '@framework/models/model';
import { operation, operationChoices } from '@domains/common/models/operation';

export class AbsherActivationTransaction extends model('AbsherActivationTransaction', {
  ...operation,
  email: text,
  idNumber: text,
  idType: text,
  type: text,
}) {}
export const AbsherActivationTransactionEnums = enums({
  ...operationChoices,
});
