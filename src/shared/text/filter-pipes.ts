import { Pipe, type PipeTransform } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { found } from './found';

type List<T> = readonly T[] | null | undefined;

/** Those with the text in one of these fields, in any case of letters. Without a text the very list. */
function filter<T extends object>(items: List<T>, text: string | null | undefined, fields: (first: T) => readonly string[]): List<T> {
  if (!items?.length) return items;
  const names = fields(items[0]);
  return found(items, text, (item) => ({ words: names.map((name) => (item as Record<string, string | undefined>)[name]) }));
}

@Pipe({ name: 'accountFilter' })
export class AccountFilterPipe implements PipeTransform {
  transform<T extends Account>(this: void, accounts: List<T>, text: string | null | undefined): List<T> {
    return filter(accounts, text, () => ['nickName']);
  }
}

/** The first of a list says of which kind all are. */
@Pipe({ name: 'beneficiaryFilter' })
export class BeneficiaryFilterPipe implements PipeTransform {
  transform<T extends Beneficiary | SendoraBeneficiary>(this: void, beneficiaries: List<T>, text: string | null | undefined): List<T> {
    return filter(beneficiaries, text, ({ modelName }) =>
      modelName === 'SendoraBeneficiary' ? ['firstName', 'middleName', 'lastName'] : ['nickName', 'name'],
    );
  }
}
