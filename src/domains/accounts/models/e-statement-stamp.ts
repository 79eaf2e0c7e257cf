import { operation, operationChoices } from '@domains/common/models/operation';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import { enums, model, number, record, text } from '@framework/models/model';
import { Account } from './account';

export class EStatementStamp extends model('EStatementStamp', {
  ...operation,
  accountFrom: record(() => Account),
  accountIndex: number,
  bban: text,
  iban: text,
  termsId: record(() => TermsConditionsVersionId),
  type: text,
  typeLetter: text,
}) {}
export const EStatementStampEnums = enums({
  ...operationChoices,
  TypeLetter: ['IBAN', 'BALANCE'],
});
