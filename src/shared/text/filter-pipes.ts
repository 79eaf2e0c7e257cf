import { Pipe, type PipeTransform } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { found } from './found';
import { fullName } from './joined';

type List<T> = readonly T[] | null | undefined;

@Pipe({ name: 'accountFilter' })
export class AccountFilterPipe implements PipeTransform {
  transform<T extends Account>(this: void, accounts: List<T>, text: string | null | undefined): List<T> {
    return accounts && found(accounts, text, ({ nickName }) => ({ words: [nickName] }));
  }
}

/** The fields that a card shows as the name. */
const namesOf = (one: Beneficiary | SendoraBeneficiary) =>
  one.modelName === 'SendoraBeneficiary' ? [fullName(one.firstName, one.middleName, one.lastName)] : [one.nickName, one.name];

@Pipe({ name: 'beneficiaryFilter' })
export class BeneficiaryFilterPipe implements PipeTransform {
  transform<T extends Beneficiary | SendoraBeneficiary>(this: void, beneficiaries: List<T>, text: string | null | undefined): List<T> {
    return beneficiaries && found(beneficiaries, text, (one) => ({ words: namesOf(one) }));
  }
}
