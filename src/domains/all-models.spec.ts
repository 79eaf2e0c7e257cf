import { ApiModels } from '@domains/all-models';
import { registry } from '@framework/models/model';

const { MODELS_RELATIONS, MODELS_TO_ENCRYPT_DECRYPT, ...entries } = ApiModels;
const groups = Object.entries(entries).filter(([name]) => name.endsWith('Enums'));
const models = Object.entries(entries).filter(([name]) => !name.endsWith('Enums'));
/** Other tests declare records too. */
const ofBank = (paths: string[]) => paths.filter((path) => path.split('.')[0] in entries);

it('holds every record of the bank, by its name on the wire', () => {
  expect([models.length, groups.length, Object.keys(ApiModels).length]).toEqual([616, 211, 829]);
  expect(models.filter(([name, Type]) => (Type as { modelName?: string }).modelName !== name)).toEqual([]);
});

it('knows every field, relation, encrypted field and choice', () => {
  const fields = models.flatMap(([name]) => Object.keys(registry.get(name) ?? {}));
  const choices = groups.flatMap(([, group]) => Object.values(group));
  expect({
    fields: fields.length,
    relations: ofBank(Object.keys(MODELS_RELATIONS)).length,
    encrypted: ofBank(MODELS_TO_ENCRYPT_DECRYPT).length,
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
