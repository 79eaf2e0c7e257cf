import { enums, model, text } from '@framework/models/model';

export class AccountType extends model('AccountType', {
  category: text,
  id: text,
}) {}
export const AccountTypeEnums = enums({
  // prettier-ignore
  Category: [
    'CURRENT_ACCOUNT', 'SAVING_ACCOUNT', 'CREDIT_CARD', 'DEBIT_CARD', 'DEPOSIT', 'LOAN', 'INVESTMENT', 'INVESTIMENTS_KVB', 'AUTO_LEASING',
    'EWL', 'INVESTIMENTS_PORTIFOLIO', 'INVESTIMENTS_TAKAFUL', 'DUNSAL_ACCOUNT', 'LIGHT_ACCOUNT', 'CALL_ACCOUNT', 'GOLD_ACCOUNT', 'NONE',
  ],
});
