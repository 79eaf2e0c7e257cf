import { Account } from '@domains/accounts/models/account';
import { SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { AddBdoTostringsPipe } from './add-bdo-to-strings';
import { DateFormatPipe } from './date-format';
import { AccountFilterPipe, BeneficiaryFilterPipe } from './filter-pipes';

const accounts = ['Salary', 'Savings', 'شقة ٢', 'Car 2', undefined].map((nickName) => new Account({ nickName }));
const local = [new Beneficiary({ nickName: 'Mum', name: 'Huda Al Harbi' }), new Beneficiary({ name: 'Omar' })];
const abroad = [new SendoraBeneficiary({ firstName: 'Ravi', lastName: 'Omar' }), new SendoraBeneficiary({ middleName: 'Hu' })];

it.each([
  ['sa', accounts, accounts.slice(0, 2)],
  ['lar', accounts, accounts.slice(0, 1)],
  ['٢', accounts, accounts.slice(2, 4)],
  ['شقة ٢ ', accounts, accounts.slice(2, 3)],
  [' ', accounts, accounts],
])('filters accounts by "%s"', (text, all, found) => expect(new AccountFilterPipe().transform(all, text)).toEqual(found));

it.each<[string, (Beneficiary | SendoraBeneficiary)[], object[]]>([
  ['HU', local, [local[0]]],
  ['omar', local, [local[1]]],
  ['hu', abroad, [abroad[1]]],
  ['Ravi omar ', abroad, [abroad[0]]],
])('filters beneficiaries by "%s"', (text, all, found) => expect(new BeneficiaryFilterPipe().transform(all, text)).toEqual(found));

it.each([
  ['2024-03-05', '05/03/2024'],
  ['05/03/2024', '05/03/2024'],
  [new Date(2024, 2, 5).getTime(), '05/03/2024'],
  ['soon', 'soon'],
  ['', null],
  [undefined, null],
])('shows %s as %s', (date, text) => expect(new DateFormatPipe().transform(date)).toBe(text));

it.each([
  ['Call to 96650****567.', ['96650****567'], 'Call to <bdo dir="ltr">96650****567</bdo>.'],
  ['Call SA12 or sa123', ['sa123', null, 'sa1'], 'Call <bdo dir="ltr">SA1</bdo>2 or <bdo dir="ltr">sa123</bdo>'],
  ['Call +966 55 1', ['+966 55 1'], 'Call <bdo dir="ltr">+966\u00A055\u00A01</bdo>'],
  ['Call', ['966'], 'Call'],
  ['Call <b>now</b> <img src=//x>', ['<img src=//x>'], 'Call <b>now</b> <bdo dir="ltr">&lt;img src=//x&gt;</bdo>'],
  ['Call', [''], 'Call'],
  ['', ['966'], ''],
])('keeps the numbers in "%s" in order', (text, parts, markup) => expect(new AddBdoTostringsPipe().transform(text, ...parts)).toBe(markup));
