/*
 * Turns the app's models and the bank's records into flat lines of text, then compares the two
 * lists in both directions. Both builders must write a line in exactly the same form, since one
 * differing character is reported on each side. A second test pins a few unusual entries by value.
 */
import { ApiModels } from '@domains/all-models';
import { type Field, registry } from '@framework/models/model';
import { difference } from 'es-toolkit/array';
import { readFileSync } from 'node:fs';

interface BankRecord {
  readonly fields?: Record<string, string>;
  readonly encrypted?: readonly string[];
  /**
   * Prefix of the choice lines; the app writes such lines only for names ending in `Enums`.
   */
  readonly group?: string;
  readonly enums?: Record<string, readonly string[]>;
}

/** Types are written as the bank does: `Amount`, `string[]`, `string{}`. */
const typeOf = ({ type, held }: Field, owner: string) =>
  (typeof type === 'function' ? type().modelName : type === 'itself' ? owner : type) +
  held.map((each) => (each === 'list' ? '[]' : '{}')).join('');

it('holds every record, field and choice of the bank, and no other', () => {
  // The path is relative to the working directory, so run this from the folder that holds `bank`.
  const records = Object.entries(JSON.parse(readFileSync('bank/data/records.json', 'utf8')) as Record<string, BankRecord>);
  // A record `A` with field `b` of type `string[]`, listed in `encrypted`, gives `A` and `A.b:
  // string[], encrypted`.
  const ofBank = records.flatMap(([name, { fields = {}, encrypted = [], group, enums = {} }]) => [
    name,
    ...Object.entries(fields).map(([field, type]) => `${name}.${field}: ${type}${encrypted.includes(field) ? ', encrypted' : ''}`),
    ...(group ? [group] : []),
    ...Object.entries(enums).map(([choice, values]) => `${group}.${choice}: ${values.join()}`),
  ]);
  // Entries without a registered `modelName` add no field lines. Choice values are joined in key
  // order, so reordering them fails the comparison.
  const ofApp = Object.entries(ApiModels).flatMap(([name, entry]) => [
    name,
    ...Object.entries(('modelName' in entry && registry.get(entry.modelName)) || {}).map(
      ([field, line]: [string, Field]) => `${name}.${field}: ${typeOf(line, name)}${line.encrypted ? ', encrypted' : ''}`,
    ),
    ...(name.endsWith('Enums')
      ? Object.entries(entry).map(([choice, values]) => `${name}.${choice}: ${Object.keys(values as object).join()}`)
      : []),
  ]);
  // `bank/data/records.json` is the bank's side: a new field has a line there too.
  expect({ 'only in the app': difference(ofApp, ofBank), 'only in the bank': difference(ofBank, ofApp) }).toEqual({
    'only in the app': [],
    'only in the bank': [],
  });
});

it('has the odd ones as the bank spells them', () => {
  expect(ApiModels.MODELS_RELATIONS).toMatchObject({
    'OptionDTO.parameters': 'PaymentParameterBills',
    'File.parentFile': 'File',
    'LoanAccount.cashAccounts': 'NewPortfolioCashAccRest',
  });
  expect(new ApiModels.InputStream({}).json()).toEqual({});
  // Both levels of a nested list must survive the constructor and `json()`.
  expect(new ApiModels.BeneficiaryListOperationRequest({ result: [['a']] }).json()['result']).toEqual([['a']]);
  expect(Object.keys(ApiModels.ResponseEntityEnums.StatusCode)).toContain('100 CONTINUE');
});
