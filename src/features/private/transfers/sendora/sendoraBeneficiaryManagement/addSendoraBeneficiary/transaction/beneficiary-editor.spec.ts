/*
 * Drives BeneficiaryEditor and its form without a page. A test opens an editor over a scripted
 * bank, enters values one by one while the answers arrive, and then compares the fields that are
 * shown, the record that would be posted and the requests that were made. The groups cover the
 * ways of delivery, what holds a record back, what a changed choice empties, the rules that a
 * configuration sets, stored beneficiaries, and fields that the bank defines for an agent.
 */
import { TestBed } from '@angular/core/testing';
import { SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { type ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { filled, Refusal, ScriptedBank } from '../../../sendora-testing';
import { key } from '../../beneficiary-texts';
import { BeneficiaryEditor } from './beneficiary-editor';
import { type FieldName, SendoraBeneficiaryFormModel, SendoraBeneficiaryMgFormModel } from './form-models';

/**
 * Builds a look-up list: list('TX') gives one entry with the key TX and the description "the TX".
 * Records that carry a description are expected to have exactly this text.
 */
const list = (...keys: (string | number)[]) => keys.map((key) => ({ key, description: `the ${key}` }));
/**
 * A field with two options, whose values 1 and 2 differ from their labels One and Two, so a test
 * can tell which of them is sent.
 */
const listed = (fieldName: string, addBeneficiaryTag: string) => ({
  ...{ fieldName, addBeneficiaryTag, enumerated: true },
  enumeratedValues: [
    { value: '1', label: 'One' },
    { value: '2', label: 'Two' },
  ],
});
/**
 * The bank offers PIGEON like the others, but the form does not know it.
 */
const TYPES = ['DDEPOSIT', 'XMDDEPOSIT', 'PICKUP', 'COURIER', 'DIRCOUR', 'MONEYGRAM PICKUP', 'MONEYGRAM DDEPOSIT', 'PIGEON'];
/**
 * Beginnings of request lines, used as keys of the answers. Parameters in a key have to be in
 * alphabetical order, as the bank sorts them. A longer key has to stand before a shorter one that
 * begins alike, or the shorter one takes its requests.
 */
const CONFIG = 'GET addben/fields/config';
const DYNAMIC = 'GET addben/fields/dynamic_fields';

/** Bank 1 and agent A have branches and locations; 2 and B have none. */
const USUAL = {
  'GET countries/states': list('TX', 'MI'),
  'GET countries': list('EGY', 'IND', 'PAK', 'MEX', 'AFG'),
  'GET nationalities': list('EGY'),
  'GET occupations': list('10', '64'),
  'GET delivery_types': list(...TYPES),
  [CONFIG]: { firstName: { required: true } },
  [DYNAMIC]: [],
  'GET banks/info_id country=EGY deliveryDetail1=1': { branchTypeCheck: 'Y' },
  'GET banks/info_id': { branchTypeCheck: 'N' },
  'GET banks': list(1, 2),
  'GET branches/country_agent': list('11', '12'),
  'GET branches/info': { branchCity: 'Cairo' },
  'GET currencies/country_branch country=EGY deliveryDetail1=1 deliveryDetail2=11': list('EGP', 'USD'),
  'GET currencies/country_agent country=EGY deliveryType': [],
  'GET currencies': list('EGP'),
  'GET agents/pickup_ind country=EGY deliveryDetail1=B': { flagPickUpInd: true },
  'GET agents/pickup_ind': {},
  'GET agents/info': {},
  'GET agents': list('A', 'B'),
  'GET locations/country_agent': { '21': 'the 21' },
  'GET locations/id': { locationState: 'Giza' },
  'GET couriers2': list('12-7', '13-1', '13-2'),
  'GET cities': list('Cairo', 'Giza'),
};

/**
 * Values are entered in the order of the keys; null empties a field.
 */
type Values = Partial<Record<FieldName, string | null>>;

/**
 * The flag moneygram picks the form model, and stored makes the editor begin with an existing
 * beneficiary.
 */
async function open({ answers = {}, moneygram = false, stored }: { answers?: object; moneygram?: boolean; stored?: object } = {}) {
  // The test's own answers stand first, and replace usual ones of the same key.
  const bank = new ScriptedBank({ ...answers, ...USUAL, ...answers });
  TestBed.configureTestingModule({ providers: [provideObrTranslate(), bank.providers] });
  const editor = TestBed.runInInjectionContext(
    () =>
      new BeneficiaryEditor(
        moneygram ? new SendoraBeneficiaryMgFormModel() : new SendoraBeneficiaryFormModel(),
        stored && new SendoraBeneficiary(stored),
      ),
  );
  const { form } = editor;
  // The look-ups made at the start are answered here, so a test begins with a form at rest.
  await bank.answerAll();
  return {
    ...{ bank, editor, form },
    /** One after the other, each with all its answers. */
    async enter(values: Values) {
      // The order written in the test counts: country has to come before the fields that hang on
      // it.
      for (const [name, value] of Object.entries(values)) {
        const field = form.fields.get(name as FieldName)!;
        // A hidden field is a disabled one. Stopping here names the field that a test could not
        // have filled in on the page.
        expect(field.disabled, `${name} is hidden`).toBe(false);
        field.value = value;
        // An answer may enable the next field or change its list, so the next value has to wait
        // for it.
        await bank.answerAll();
      }
    },
    // Gives the names in the form's own order, whatever order they were entered in.
    shown: () => [...form.fields].flatMap(([name, field]) => (field.disabled ? [] : name)).join(' '),
    posted: () => {
      // The editor gives no beneficiary while something holds the record back, and the result is
      // then undefined.
      const beneficiary = editor.take();
      return beneficiary && filled(beneficiary.json());
    },
  };
}

// Keeps warnings out of the test output; no test looks at them.
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue());

/**
 * A complete set of choices at a bank with branches, from which several tests then change a single
 * one.
 */
const AT_BRANCH = { country: 'EGY', deliveryType: 'DDEPOSIT', bank: '1', branch: '11', currency: 'USD', firstName: 'Aya' };

describe('each way of delivery', () => {
  // Each row has the choices, the requests they cause in their order, and the part of the record
  // that depends on the way of delivery.
  it.each<[string, Values, asked: string[], record: object]>([
    [
      'a bank with branches',
      { deliveryType: 'DDEPOSIT', bank: '1', branch: '12' },
      [
        'banks',
        'addben/fields/config entityId=1',
        'banks/info_id deliveryDetail1=1',
        'branches/country_agent branchTypeCheck=Y deliveryDetail1=1',
        'branches/info deliveryDetail1=1 deliveryDetail2=12',
        'currencies/country_branch deliveryDetail1=1 deliveryDetail2=12',
      ],
      { deliveryDetail1: '1', deliveryDetail1Description: 'the 1', deliveryDetail2: '12', deliveryDetail2Description: 'the 12' },
    ],
    [
      'an express deposit at a bank without branches',
      { deliveryType: 'XMDDEPOSIT', bank: '2' },
      [
        'banks',
        'addben/fields/config entityId=2',
        'banks/info_id deliveryDetail1=2',
        'currencies/country_branch deliveryDetail1=2',
        'currencies/country_branch branchTypeCheck=N deliveryDetail1=2',
      ],
      { deliveryDetail1: '2', deliveryDetail1Description: 'the 2' },
    ],
    [
      'an agent with locations',
      { deliveryType: 'PICKUP', agent: 'A', location: '21' },
      [
        'agents/pickup',
        'addben/fields/config entityId=A',
        'agents/pickup_ind deliveryDetail1=A',
        'locations/country_agent deliveryDetail1=A',
        'locations/id deliveryDetail1=A deliveryDetail2=21',
        'currencies/country_location deliveryDetail1=A deliveryDetail2=21',
      ],
      { deliveryDetail1: 'A', deliveryDetail1Description: 'the A', deliveryDetail2: '21', deliveryDetail2Description: 'the 21' },
    ],
    [
      'a courier',
      { deliveryType: 'COURIER', courier: '12-7' },
      ['couriers2/dir/EGY', 'addben/fields/config branchId=7 entityId=12', 'currencies/couriers deliveryDetail1=12'],
      { deliveryDetail1: '12' },
    ],
    [
      'a MoneyGram pick-up',
      { deliveryType: 'MONEYGRAM PICKUP', city: 'Giza', agent: 'B' },
      [
        'addben/fields/config',
        'cities',
        'agents/info',
        'currencies/country_agent',
        'agents/country_state_city city=Giza',
        'addben/fields/config entityId=B',
        'agents/info city=Giza deliveryDetail0=B',
        'currencies/country_agent city=Giza deliveryDetail1=B',
      ],
      { deliveryDetail0: 'B', city: 'Giza' },
    ],
  ])('%s', async (_, choices, asked, record) => {
    const { bank, enter, posted } = await open();
    await enter({ country: 'EGY' });
    // What was asked up to the choice of the country is left out of the comparison.
    const before = bank.asked.length;
    await enter({ ...choices, firstName: 'Aya' });
    const type = choices.deliveryType!;
    // Removes what the rows have in common: "GET banks country=EGY deliveryType=DDEPOSIT" is cut
    // down to "banks".
    const brief = (line: string) =>
      line
        .slice('GET '.length)
        .replace(/ country(Code)?=EGY/, '')
        .replace(` deliveryType=${type}`, '');
    // The courier 12-7 shows how an option is split at its dash: the configuration is asked for
    // with entityId 12 and branchId 7, and the record gets the 12 alone.
    expect(bank.asked.slice(before).map(brief)).toEqual(asked);
    // No row enters a currency. The last list holds EGP alone, and a single offer is chosen by
    // itself. The name is put together from the first name.
    expect(posted()).toEqual({
      ...{ country: 'EGY', countryName: 'the EGY', deliveryType: type, deliveryTypeDescription: `the ${type}` },
      ...{ name: 'Aya', firstName: 'Aya', deliveryCurrencyCode: 'EGP', ...record },
    });
  });

  it('in North America a MoneyGram pick-up begins with the state; elsewhere there is none', async () => {
    const { enter, shown, form, posted } = await open();
    await enter({ country: 'EGY', deliveryType: 'MONEYGRAM PICKUP' });
    // In EGY the choice of a state is not shown, yet the form already holds a value for state.
    expect([shown(), !!form.state.value]).toEqual(['country deliveryType city firstName', true]);
    await enter({ country: 'MEX', deliveryType: 'MONEYGRAM PICKUP', firstName: 'Ana', stateSelection: 'TX', city: 'Giza', agent: 'A' });
    // Another agent in the same city leaves the chosen state and the first name as they are.
    await enter({ agent: 'B' });
    expect(posted()).toMatchObject({ state: 'TX', deliveryDetail0: 'B', firstName: 'Ana' });
  });
});

describe('nothing is posted', () => {
  // The third entry names the field that has to report itself as required. In the rows without it,
  // the check ends with nothing being posted.
  it.each<[string, Values, required?: FieldName]>([
    ['without a delivery type', { country: 'EGY' }, 'deliveryType'],
    ['without a bank', { country: 'EGY', deliveryType: 'DDEPOSIT' }, 'bank'],
    ['for a deposit in Pakistan', { country: 'PAK', deliveryType: 'DDEPOSIT' }],
    ['for a type that the form does not know', { country: 'EGY', deliveryType: 'PIGEON' }],
  ])('%s', async (_, values, required) => {
    const { enter, posted, form } = await open();
    await enter(values);
    expect(posted()).toBeUndefined();
    if (required) expect(form.fields.get(required)?.getErrorsToView()).toEqual({ required: true });
  });

  // Bank 1 and agent A have further offices, so the currency waits until one is chosen. An express
  // deposit at the same bank 1 does not wait, and neither does a deposit at bank 2, which has no
  // branches.
  it.each<[Values, waitsFor?: 'branch' | 'location']>([
    [{ deliveryType: 'DDEPOSIT', bank: '1' }, 'branch'],
    [{ deliveryType: 'PICKUP', agent: 'A' }, 'location'],
    [{ deliveryType: 'XMDDEPOSIT', bank: '1' }],
    [{ deliveryType: 'DDEPOSIT', bank: '2' }],
  ])('while the required currency of %o waits for a %s', async (values, office) => {
    const { enter, posted, form } = await open({ answers: { [CONFIG]: { currency: { required: true } } } });
    await enter({ country: 'EGY', ...values });
    // For a branch the expected pair is true and the text of currency_after.branch. With no office
    // to wait for, the record goes out although the currency is required, and the text is that of
    // currency_empty.
    expect([!posted(), form.currency.emptyText]).toEqual([!!office, key(office ? `currency_after.${office}` : 'currency_empty')]);
    if (office) expect(form.fields.get(office)?.getErrorsToView()).toEqual({ required: true });
  });

  it('without a field that is asked for, also before the page shows it', async () => {
    // occupationOther is required, but it counts only with the occupation 64. With 10 the record
    // goes out without it.
    const configuration = { firstName: {}, occupation: {}, occupationOther: { required: true } };
    const { enter, posted, form } = await open({ answers: { [CONFIG]: configuration } });
    await enter({ ...AT_BRANCH, occupation: '10' });
    expect(posted()).toMatchObject({ occupation: '10' });
    // Set on the field directly, with no answers awaited, so posted has to notice the newly
    // required field by itself.
    form.occupation.value = '64';
    expect(posted()).toBeUndefined();
  });

  it('after a failed look-up, which Proceed asks for again', async () => {
    const { bank, enter, posted } = await open({ answers: { 'GET banks/info_id': new Refusal() } });
    await enter({ country: 'EGY', deliveryType: 'DDEPOSIT', bank: '2', firstName: 'Aya' });
    expect(bank.told).toHaveLength(1);
    // The bank can answer again. The first posted finds the look-up still open, gives nothing and
    // asks once more; the second one has the answer and gives the record.
    bank.answers = USUAL;
    expect(posted()).toBeUndefined();
    await bank.answerAll();
    expect(posted()).toMatchObject({ firstName: 'Aya', deliveryCurrencyCode: 'EGP' });
  });

  it('but a failure before there is an agent blocks nothing and is not told', async () => {
    const { bank, enter, posted } = await open({ moneygram: true, answers: { 'GET agents/info': new Refusal() } });
    await enter({ country: 'EGY', deliveryType: 'MONEYGRAM DDEPOSIT', agent: 'A', firstName: 'Aya' });
    // Unlike the refused bank look-up above, a refused agents/info neither holds the record back
    // nor reaches the error handler.
    expect([posted()?.['agent'], bank.told]).toEqual(['A', []]);
  });
});

describe('a change of mind', () => {
  it('keeps a currency only while its list offers it', async () => {
    const { enter, posted, form } = await open();
    await enter(AT_BRANCH);
    // Branch 11 offers EGP and USD, branch 12 only EGP. The chosen USD is therefore dropped, and
    // the single offer takes its place.
    await enter({ branch: '12' });
    expect(posted()).toMatchObject({ deliveryDetail2: '12', deliveryCurrencyCode: 'EGP', firstName: 'Aya' });
    await enter({ branch: null });
    // The filter leaves whatever still has a value or is visible, so an empty list means that all
    // three are gone.
    expect([form.currency.value, form.branchCity.value, form.currencyVisible].filter(Boolean)).toEqual([]);
  });

  // The second entry lists the fields that are still shown. Bank 2 needs no branch, so the
  // currency and the first name are there at once; the other rows stop at the next choice to be
  // made.
  it.each<[Values, string]>([
    [{ bank: '2' }, 'country deliveryType bank currency firstName'],
    [{ bank: null }, 'country deliveryType bank'],
    [{ deliveryType: 'XMDDEPOSIT' }, 'country deliveryType bank'],
    [{ country: 'IND' }, 'country deliveryType'],
  ])('empties what hangs on %o', async (change, left) => {
    const { enter, shown, form } = await open();
    await enter(AT_BRANCH);
    await enter(change);
    expect(shown()).toBe(left);
    // The first name is emptied even where its field is still shown, as it is after the change to
    // bank 2.
    expect([form.firstName.value, form.branch.value, form.branchCity.value].filter(Boolean)).toEqual([]);
  });

  it('drops an answer that comes too late', async () => {
    const { bank, enter, shown, posted } = await open();
    // The branches of bank 1 stay unanswered, so the record cannot be posted yet.
    bank.holdBack = 'GET branches';
    await enter({ country: 'EGY', deliveryType: 'DDEPOSIT', bank: '1', firstName: 'Aya' });
    expect(posted()).toBeUndefined();
    // Bank 2 is chosen while that request is still open.
    await enter({ bank: '2', firstName: 'Aya' });
    // Now the branches of bank 1 are answered. No branch field may appear, and the record has to
    // keep bank 2.
    bank.holdBack = undefined;
    await bank.answerAll();
    expect([shown(), posted()?.['deliveryDetail1']]).toEqual(['country deliveryType bank currency firstName', '2']);
  });
});

describe('a configuration', () => {
  const NAMES = 'firstName middleName lastName';
  const REST = 'postalCode phone placeOfBirth dateOfBirth occupation nationality email address1 address2 remiterRelation';

  // An empty list counts as no configuration and shows the usual fields, while an empty object is
  // a configuration that asks for none. Text is read as JSON. Of its names only city has an effect
  // here, as cityTextField; accountType, constructor and shoeSize add nothing. fourthName is
  // expected for EGY but not for IND.
  it.each<[unknown, string, string]>([
    [[], 'EGY', `accountNumber iban cityTextField state ${NAMES} fourthName ${REST}`],
    ['', 'IND', `accountNumber iban cityTextField state ${NAMES} ${REST}`],
    [{}, 'EGY', ''],
    ['{"city":{},"accountType":{},"constructor":{},"shoeSize":{}}', 'EGY', 'cityTextField'],
  ])('%j in %s shows its fields', async (configuration, country, fields) => {
    const { enter, shown } = await open({ answers: { [CONFIG]: configuration } });
    await enter({ country, deliveryType: 'DDEPOSIT', bank: '2' });
    expect(shown()).toBe(`country deliveryType bank currency ${fields}`.trim());
  });

  // Each row has values that pass and values that fail. An expression has to fit the whole value,
  // alternatives included: 1\d|2 takes 12 and 2, but neither 123 nor 32. One that cannot be
  // compiled, like a lone bracket, is passed over, and the other rules of the field still hold. A
  // digit in a first name passes in the moneygram form and fails in the usual one.
  it.each<[FieldName, object, good: string[], bad: string[], moneygram?: true]>([
    ['accountNumber', { numberRegex: '1\\d|2' }, ['12', '2'], ['123', '32']],
    ['accountNumber', { numberRegex: '(', onlyAlphaNumeric: true }, ['A1'], ['A-1']],
    ['firstName', { minLength: 2 }, ['Al Noor'], ['A', 'A1']],
    ['firstName', {}, ['A1'], [], true],
    ['address1', {}, ['Nile St. #4'], ['4 Nile St', 'Nile  St', 'Nile--St', 'Nile St ', 'Nile'], true],
  ])('checks %s by %j', async (name, rule, good, bad, moneygram) => {
    const { enter, form } = await open({ moneygram, answers: { [CONFIG]: { [name]: rule } } });
    await enter({ country: 'EGY', deliveryType: 'DDEPOSIT', bank: '2' });
    const field = form.fields.get(name)!;
    // Sets the value and then gives its validity, as the comma operator returns its last operand.
    const passes = (value: string) => ((field.value = value), field.getValid());
    // The filter keeps the order, so the result equals the good values only if each of them passes
    // and no bad one does.
    expect([...good, ...bad].filter(passes)).toEqual(good);
  });

  // A configured maxLength of 4 does not shorten what is typed: "1234 5" loses its blank but keeps
  // five digits. For iban and address2 the result is the same whether the configuration names the
  // field or the usual fields are shown.
  it.each<[FieldName, typed: string, kept: string, configuration: unknown]>([
    ['accountNumber', '1'.repeat(33), '1'.repeat(33), []],
    ['accountNumber', '1234 5', '12345', { accountNumber: { maxLength: 4 } }],
    ['firstName', 'Abdul Rahman_!', 'Abdul Rahman', { firstName: { type: 'text' } }],
    ['postalCode', 'SW1A 1AA', 'SW1A1AA', []],
    ['iban', 'sa03 80a', 'SA0380A', []],
    ['iban', 'sa03 80a', 'SA0380A', { iban: {} }],
    ['address2', 'bnyn0000412', 'BNYN0000412', []],
    ['address2', 'bnyn0000412', 'BNYN0000412', { address2: {} }],
  ])('%s makes of "%s" "%s" by %j', async (name, typed, kept, configuration) => {
    const { enter, form } = await open({ answers: { [CONFIG]: configuration } });
    await enter({ country: 'IND', deliveryType: 'DDEPOSIT', bank: '2' });
    const field = form.fields.get(name) as ZuiTextFieldModel;
    // Does what typing does to a text: it is cleaned first and then cut to the field's own limit.
    expect(field.clean(typed).slice(0, field.maxLength)).toBe(kept);
  });

  it.each([
    ['IND', 'DDEPOSIT', 'beneficiary_address_INDIA'],
    ['IND', 'PICKUP', 'beneficiary_address_default'],
    ['EGY', 'PICKUP', 'beneficiary_address_PICKUPEGY'],
    ['EGY', 'DDEPOSIT', 'beneficiary_address_default'],
  ] as const)(
    'in %s for %s calls the second line of the address %s, and takes digits if it is none',
    async (country, deliveryType, label) => {
      const { enter, form } = await open({ answers: { [CONFIG]: [] } });
      // The address is shown only after an agent or a bank is chosen. B and 2 have no locations or
      // branches, so no further choice is needed.
      await enter({ country, deliveryType, ...(deliveryType === 'PICKUP' ? { agent: 'B' } : { bank: '2' }) });
      form.address2.value = 'BNYN0000412';
      // For IND the same text is valid with a deposit, under the label for India, and invalid with
      // a pick-up, where the label is the default one.
      expect([form.address2.label, form.address2.getValid()]).toEqual([key(label), label !== 'beneficiary_address_default']);
    },
  );

  it('asks for no city or state that a MoneyGram pick-up has chosen from a list', async () => {
    const { enter, shown } = await open({ answers: { [CONFIG]: { city: { required: true }, state: { required: true } } } });
    await enter({ country: 'MEX', deliveryType: 'MONEYGRAM PICKUP', stateSelection: 'TX', city: 'Giza', agent: 'A' });
    // The configuration requires both, yet city is there only as the choice from the list, and
    // neither cityTextField nor state is added.
    expect(shown()).toBe('country deliveryType stateSelection city agent currency');
  });

  it('adds zeros only to a number, and only while it asks for them', async () => {
    // Holds for bank 2 alone. This key has to stand before the plain one, which answers for the
    // other banks.
    const zeros = { [`${CONFIG} countryCode=EGY deliveryType=DDEPOSIT entityId=2`]: { accountNumber: { maxLength: 6, frontZeros: true } } };
    const { editor, enter, form } = await open({ answers: { ...zeros, [CONFIG]: [] } });
    const left = (typed: string) => ((form.accountNumber.value = typed), editor.addLeadingZeros(), form.accountNumber.value);
    await enter({ country: 'EGY', deliveryType: 'DDEPOSIT', bank: '2' });
    // With a maxLength of 6, 123 gets three zeros, an empty field stays empty, and seven digits
    // are left as they are.
    expect(['123', '', '1234567'].map(left)).toEqual(['000123', '', '1234567']);
    await enter({ bank: '1' });
    // The configuration of bank 1 asks for no zeros, and the rule of bank 2 must not outlive the
    // change.
    expect(left('123')).toBe('123');
  });
});

describe('a stored beneficiary', () => {
  const configuration = { iban: {}, firstName: {}, dateOfBirth: {}, occupation: {}, nationality: {}, email: {} };
  const stored = {
    ...{ recipientId: '7', indx: 7, remitPurpose: '1', country: 'EGY', deliveryType: 'DDEPOSIT', deliveryCurrencyCode: 'USD' },
    deliveryDetail1: '1',
    deliveryDetail2: '11',
    countryIBAN: 'EG',
    inputRestIBAN: '3800',
    firstName: 'Aya',
    dateOfBirth: '1990-03-05',
    ...{ occupation: '64', occupationOther: 'Potter', nationality: 'EGY' },
  };
  // Opens the stored beneficiary with single fields exchanged; a field set to undefined is taken
  // away.
  const edit = (change = {}) => open({ stored: { ...stored, ...change }, answers: { [CONFIG]: configuration } });

  it.each([{}, { deliveryType: 'XMDDEPOSIT' }])('is posted as it was, and nothing is asked twice: %o', async (change) => {
    const { bank, posted } = await edit(change);
    expect(posted()).toMatchObject({ ...stored, ...change });
    // A set drops repeated lines, so the two are equal only if no request was made twice.
    expect(bank.asked).toEqual([...new Set(bank.asked)]);
  });

  it('has the letters of its country only once, also if its IBAN was kept as a whole', async () => {
    // The stored rest "EG38 00" has to become 3800, without the letters that countryIBAN already
    // has and without the blank.
    const { posted } = await edit({ inputRestIBAN: 'EG38 00' });
    expect(posted()).toMatchObject(stored);
  });

  it('never comes back over what the customer has entered', async () => {
    const { enter, posted } = await edit();
    await enter({ firstName: 'Noor', iban: '', occupation: '10', currency: 'EGP', branch: '12' });
    // Going to branch 12 and back loads the currencies anew. Branch 11 offers the stored USD
    // again, but EGP, which both branches offer, has to stay.
    await enter({ branch: '11' });
    const now = posted();
    expect(now).toMatchObject({ firstName: 'Noor', occupation: '10', deliveryCurrencyCode: 'EGP', recipientId: '7' });
    // The emptied IBAN stays empty, and Potter goes because the occupation 10 has no text of its
    // own.
    expect([now?.['inputRestIBAN'], now?.['occupationOther']]).toEqual([undefined, undefined]);
  });

  it('gives its choices only below its own', async () => {
    const { enter, form } = await edit();
    await enter({ country: 'IND' });
    // IND offers DDEPOSIT as well, so the stored type would fit the list. It is not filled in,
    // because it belongs to EGY.
    expect(form.deliveryType.value).toBeFalsy();
  });

  // Three groups by what they hang on: the account on country, type and bank, the place on the
  // country, and the person on none of these.
  const ACCOUNT = { deliveryDetail3: '777', inputRestIBAN: '12345678901234567', address2: 'BNYN0000412', dnetType: 'N' };
  const PLACE = { city: 'Kochi', state: 'Kerala', postalCode: '682001' };
  const PERSON = { firstName: 'Aya', dateOfBirth: '1990-03-05', address1: 'Temple Road' };

  // Each row enters its changes one after the other; the second entry is what remains besides the
  // person. Bank 2 removes the account data, and going back to bank 1 brings them back. Another
  // country removes the place too. The last row begins with an agent and an ordinary second
  // address line, which outlives the change of agent.
  it.each<[Values[], object, stored?: object]>([
    [[], { ...ACCOUNT, ...PLACE }],
    [[{ currency: 'USD' }], { ...ACCOUNT, ...PLACE }],
    [[{ bank: '2' }], PLACE],
    [[{ bank: '2' }, { bank: '1' }], { ...ACCOUNT, ...PLACE }],
    [[{ deliveryType: 'XMDDEPOSIT', bank: '1' }], PLACE],
    [[{ deliveryType: 'PICKUP', agent: 'A', location: '21' }], PLACE],
    [[{ deliveryType: 'MONEYGRAM DDEPOSIT', agent: 'A', currency: 'USD' }], PLACE],
    [[{ country: 'EGY', deliveryType: 'DDEPOSIT', bank: '1' }], {}],
    [[{ country: 'EGY', deliveryType: 'PICKUP', agent: 'A', location: '21' }], {}],
    [
      [{ agent: 'B' }],
      { ...PLACE, address2: 'Old Town' },
      { deliveryType: 'MONEYGRAM DDEPOSIT', deliveryDetail1: 'A', address2: 'Old Town' },
    ],
  ])('after %o only what still fits its country and bank goes along with the person', async (changes, kept, change) => {
    // The configuration asks for all of these, so a value that is absent from the record was
    // dropped and not merely left unasked.
    const names = ['accountNumber', 'iban', 'address2', 'city', 'state', 'postalCode', 'firstName', 'dateOfBirth', 'address1'];
    const { enter, posted } = await open({
      moneygram: true,
      stored: {
        country: 'IND',
        deliveryType: 'DDEPOSIT',
        deliveryDetail1: '1',
        deliveryCurrencyCode: 'EGP',
        ...ACCOUNT,
        ...PLACE,
        ...PERSON,
        ...change,
      },
      answers: { [CONFIG]: Object.fromEntries(names.map((name) => [name, {}])), 'GET currencies/': list('EGP', 'USD') },
    });
    for (const values of changes) await enter(values);
    const sent = posted();
    // Reduces the record to the three groups, since it also holds the country, the delivery and
    // the currency.
    const personal = Object.entries(sent ?? {}).filter(([name]) => name in { ...ACCOUNT, ...PLACE, ...PERSON });
    expect(Object.fromEntries(personal)).toEqual({ ...kept, ...PERSON });
  });

  // The record has only the number before the dash. 12 fits one option; 13 fits both 13-1 and
  // 13-2, so none is chosen; 14 fits none.
  it.each([
    ['12', '12-7'],
    ['13', undefined],
    ['14', undefined],
  ])('finds the courier %s as %s', async (deliveryDetail1, option) => {
    const { form } = await edit({ deliveryType: 'DIRCOUR', deliveryDetail1, dateOfBirth: undefined });
    expect(form.courier.value || undefined).toBe(option);
  });
});

describe('MoneyGram’s own fields', () => {
  // Agent A gets four fields and agent B a single other one, so a change of agent shows what is
  // left behind.
  const answers = {
    [`${DYNAMIC} agent=A`]: [
      listed('ACCOUNTTYPE', 'deliveryDetail4'),
      listed('BANKCODE', 'deliveryDetail6'),
      { fieldName: 'RECEIVERSTATEPROVINCE', addBeneficiaryTag: 'state', dataType: 'string' },
      { fieldName: 'SHOESIZE', fieldLabel: 'Shoe size', addBeneficiaryTag: 'deliveryCurrency', dataType: 'number' },
    ],
    [`${DYNAMIC} agent=B`]: [listed('BRANCHCODE', 'deliveryDetail8')],
  };
  const WAY = { country: 'EGY', deliveryType: 'MONEYGRAM DDEPOSIT', agent: 'A', firstName: 'Aya' };

  it('are all required, and are sent under their tags, listed ones by their label', async () => {
    const { enter, form, posted } = await open({ moneygram: true, answers });
    await enter({ ...WAY, accountType: '2', locationState: 'Giza' });
    // Holds the fields for which the form has none of its own. The account type and the state go
    // to accountType and locationState, so the bank code and the shoe size come first here.
    const [bankCode, unknown] = form.generated.values();
    bankCode.value = '1';
    // The shoe size is still empty, and that alone holds the record back.
    expect([posted(), unknown.label]).toEqual([undefined, 'Shoe size']);
    unknown.value = '42';
    // The chosen 2 is sent as Two and the 1 as One, while the state goes out as it was typed.
    expect(posted()).toMatchObject({ agent: 'A', deliveryDetail1: 'A', deliveryDetail4: 'Two', deliveryDetail6: 'One', state: 'Giza' });
    // The field was tagged deliveryCurrency, but its 42 is not sent under that name.
    expect(posted()).not.toHaveProperty('deliveryCurrency');
  });

  it('go with their agent, even if the next list fails; a branch among them loads nothing', async () => {
    const { bank, enter, form, shown, posted } = await open({ moneygram: true, answers });
    await enter({ ...WAY, accountType: '2' });
    const usual = bank.answers;
    // Replaces the answer for agent B alone; the key keeps its place before the usual ones.
    bank.answers = { ...usual, [`${DYNAMIC} agent=B`]: new Refusal() };
    await enter({ agent: 'B' });
    // The account type of agent A is hidden and the generated fields are gone, although no new
    // list has come.
    expect([shown(), form.generated.size]).toEqual(['country deliveryType agent currency firstName', 0]);
    bank.answers = usual;
    // Gives nothing, but asks for the refused list again, which the bank now answers.
    expect(posted()).toBeUndefined();
    await bank.answerAll();
    const asked = bank.asked.length;
    // This branch is one of the agent's own fields with its own options, so choosing it needs
    // neither branch details nor new currencies.
    await enter({ branch: '1' });
    expect(bank.asked).toHaveLength(asked);
    expect(posted()).toMatchObject({ firstName: 'Aya', deliveryDetail8: 'One' });
    expect(posted()).not.toHaveProperty('deliveryDetail4');
  });

  it('leave no value in a field that the configuration shows too', async () => {
    // The agent's field and the configuration both use the form's iban field. What is entered
    // there is sent as deliveryDetail6.
    const bic = { [CONFIG]: { iban: {} }, [`${DYNAMIC} agent=A`]: [{ fieldName: 'WPBIC', addBeneficiaryTag: 'deliveryDetail6' }] };
    const { enter, shown, posted } = await open({ moneygram: true, answers: bic });
    await enter({ country: 'EGY', deliveryType: 'MONEYGRAM DDEPOSIT', agent: 'A', iban: 'NBEGEGCX' });
    expect(posted()).toMatchObject({ deliveryDetail6: 'NBEGEGCX' });
    // Agent B has no such field. The configuration keeps iban on the page, but the code entered
    // for agent A must not be sent as an IBAN.
    await enter({ agent: 'B' });
    expect(shown()).toContain('iban');
    expect(Object.values(posted()!)).not.toContain('NBEGEGCX');
  });

  // A stored value may be a label or an option's value: Two is found as 2, and 1 as itself. Three
  // is neither, so nothing is chosen.
  it.each([
    ['Two', '2'],
    ['1', '1'],
    ['Three', undefined],
  ])('find the stored value %s as %s', async (deliveryDetail4, option) => {
    const stored = { ...WAY, deliveryDetail1: 'A', deliveryCurrencyCode: 'EGP', deliveryDetail4 };
    const { form } = await open({ moneygram: true, answers, stored });
    expect(form.fields.get('accountType')?.value || undefined).toBe(option);
  });
});
