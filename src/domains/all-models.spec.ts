import { registry } from '@framework/models/model';
import { ApiModels } from './all-models';

const { MODELS_RELATIONS, MODELS_TO_ENCRYPT_DECRYPT, ...entries } = ApiModels;
const groups = Object.entries(entries).filter(([name]) => name.endsWith('Enums'));

it('holds every record of the bank, by its name on the wire', () => {
  const models = Object.entries(entries).filter(([name]) => !name.endsWith('Enums'));
  expect([models.length, groups.length]).toEqual([616, 211]);
  expect(models.filter(([name, Type]) => (Type as { modelName?: string }).modelName !== name)).toEqual([]);
  expect(registry.size).toBe(616);
});

it('knows every field, relation, encrypted field and choice', () => {
  const fields = [...registry.values()].flatMap((table) => Object.values(table));
  const choices = groups.flatMap(([, group]) => Object.values(group));
  expect({
    fields: fields.length,
    relations: Object.keys(MODELS_RELATIONS).length,
    encrypted: new Set(MODELS_TO_ENCRYPT_DECRYPT).size,
    choices: choices.length,
    values: choices.flatMap((values) => Object.keys(values)).length,
  }).toEqual({ fields: 7675, relations: 900, encrypted: 88, choices: 540, values: 4050 });
});

it('has the odd ones as the bank spells them', () => {
  expect(MODELS_RELATIONS).toMatchObject({
    'OptionDTO.parameters': 'PaymentParameterBills',
    'File.parentFile': 'File',
    'LoanAccount.cashAccounts': 'NewPortfolioCashAccRest',
  });
  expect(new ApiModels.InputStream({}).json()).toEqual({});
  expect(new ApiModels.BeneficiaryListOperationRequest({ result: [['a']] }).json()['result']).toEqual([['a']]);
  expect(Object.keys(ApiModels.ResponseEntityEnums.StatusCode)).toContain('100 CONTINUE');
});
