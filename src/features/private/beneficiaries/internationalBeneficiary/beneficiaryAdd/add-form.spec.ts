/*
 * Tests the international form against a fake facade whose bank look-ups are answered by hand.
 * `openForm` builds the form with a country and a currency, and returns helpers that type a code,
 * answer the latest look-up and name the open blocks. With these the tests follow a code from the
 * question to the request that is sent, and check what closes, what is kept and what is asked
 * again. Since each look-up has its own subject, a test can also answer late, out of order or with
 * an error.
 */
import { provideHttpClient } from '@angular/common/http';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { BeneficiariesInternationalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { BeneficiaryBankDetails, BeneficiaryCountryDto, CustomerAddressType } from '@domains/transfers/models/beneficiary-requests';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { type Observable, of, Subject, throwError } from 'rxjs';
import { TypeAccountSection } from './add-fields';
import { BeneficiariesInternationalAddForm } from './add-form';

/**
 * The two countries differ in `ibanCountry`: Britain is asked for an IBAN, India for a SWIFT or
 * route code.
 */
const BRITAIN = new BeneficiaryCountryDto({ countryCode: 'GB', ibanCountry: true });
const INDIA = new BeneficiaryCountryDto({ countryCode: 'IN', ibanCountry: false });
/**
 * The code ends in "XXX", so the short "LTSVINBB" has to find it and be replaced by it.
 */
const LOTUS = new BeneficiaryBankDetails({ bicCode: 'LTSVINBBXXX', institutionName: 'Lotus', city: 'Mumbai' });
const OTHER = new BeneficiaryBankDetails({ bicCode: 'OTHRINBBXXX', institutionName: 'Other', city: 'Pune' });
const REMITTER = new CustomerAddressType({ RemitterName1: 'Omar', remitterNationality: 'SA' });

function openForm(country = INDIA) {
  // One entry for each look-up, in the order they were asked. The query shows what was asked, and
  // the subject lets the test choose when the answer comes.
  const lookUps: { readonly query: object; readonly answer: Subject<BeneficiaryBankDetails[]> }[] = [];
  const facade = {
    beneficaryAddResponse: {},
    getBenefiaciaryContries: () => of([BRITAIN, INDIA]),
    getBeneficiaryCurrencies: () => of([]),
    loadBeneficiaryRemitterData: vi.fn((): Observable<CustomerAddressType> => of(REMITTER)),
    loadBeneficiaryMatchingbanks({ query }: { query: object }) {
      const answer = new Subject<BeneficiaryBankDetails[]>();
      lookUps.push({ query, answer });
      return answer;
    },
  };
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideObrTranslate(),
      { provide: BeneficiariesInternationalFacade, useValue: facade },
      { provide: ErrorHandler, useValue: { handleError: vi.fn() } },
    ],
  });
  // The form calls `inject` and `effect` while it is built, and both need an injection context.
  const form = TestBed.runInInjectionContext(() => new BeneficiariesInternationalAddForm());
  // The country goes first, because a change of country empties the currency.
  form.bankCountry.value = country;
  form.currency.value = 'USD';

  // Does what leaving the code field does: the value is set, then the form is told to ask for what
  // is missing.
  const leaveWith = (code: string | null) => {
    form.codeField().value = code;
    form.checkTypeBank();
  };
  // Answers the latest look-up. Called without banks it sends an empty list, which stands for a
  // bank that was not found. The tick then runs the effects that depend on the answer.
  const find = (code: string, ...banks: BeneficiaryBankDetails[]) => {
    leaveWith(code);
    lookUps.at(-1)?.answer.next(banks);
    TestBed.tick();
  };
  // Names the open blocks in a fixed order, such as "currency account", so one string shows both
  // what is open and what is closed.
  const blocks = () => {
    TestBed.tick();
    const { canShowCurrency: currency, canShowAccNumber: account, canShowBenDetails: bank, canShowRemitterDetails: remitter } = form;
    return Object.entries({ currency, account, bank, remitter })
      .flatMap(([name, isOpen]) => (isOpen() ? name : []))
      .join(' ');
  };
  return { form, facade, lookUps, leaveWith, find, blocks };
}

// One case for each way to name a bank. The route code is looked up as "ROUTE" but sent as "BANK",
// and only this look-up carries the country.
it.each([
  {
    by: 'IBAN',
    country: BRITAIN,
    code: 'GB29',
    query: { popupateBankDataType: 'IBAN', accountNumber: 'GB29' },
    number: 'GB29',
    iban: 'GB29',
  },
  { by: 'SWIFT', country: INDIA, code: 'LTSVINBB', query: { popupateBankDataType: 'SWIFT', swiftbic: 'LTSVINBB' }, number: '123' },
  {
    by: 'BANK',
    country: INDIA,
    code: '77',
    query: { popupateBankDataType: 'ROUTE', bankRouteCode: '77', beneficiaryCountry: 'IN' },
    number: '123',
  },
])('finds the bank by $by, and sends the first one with its full code', ({ by, country, code, query, number, iban }) => {
  const { form, lookUps, find, blocks } = openForm(country);
  if (by === 'BANK') form.typeAccountSections.value = TypeAccountSection.BANK_ROUTE;
  expect(blocks()).toBe('currency account');
  find(code, LOTUS, OTHER);
  // The SWIFT field now shows "LTSVINBBXXX" instead of the typed "LTSVINBB". The question must
  // still count as the same, so this second check may not add a look-up.
  form.checkTypeBank();
  expect(blocks()).toBe('currency account bank remitter');
  expect(lookUps.map((lookUp) => lookUp.query)).toEqual([query]);

  form.setValues({
    nickName: 'Ann',
    name: 'Ann Lee',
    beneficiaryAddress: 'Lane 1',
    beneficiaryCity: 'Goa',
    remitterAddress: 'Olaya',
    routeCode: '5',
  });
  // The account number is still empty. That passes only with an IBAN, where the field is disabled;
  // the other two cases need the number set below.
  expect(form.check()).toBe(by === 'IBAN');
  form.accNumber.value = '123';
  const request = form.createAddBeneficiaryModel();
  // These come from the first bank in the answer, whichever code found it. The "77" that found the
  // bank by route isn't sent; the optional "5" goes out as `bankRouteCode` in the details.
  const bank = { swiftbic: 'LTSVINBBXXX', bankName: 'Lotus', bankCity: 'Mumbai', currency: { currency: 'USD' } };
  expect(JSON.parse(JSON.stringify(request))).toMatchObject({
    popupateBankDataType: by,
    newBeneficiary: { ...bank, account: { number }, iban: iban ?? null, bankCountry: null, routeCode: null },
    newBeneficiaryDetails: {
      ...bank,
      bankRouteCode: '5',
      bankCountry: country.countryCode,
      remitterName: 'Omar',
      remitterNationality: 'SA',
    },
  });
});

// Codes are compared in upper case and without a final "XXX". So "ltsvinbb" passes over
// "LTSVINBBDEL" and takes "LTSVINBBXXX", though it comes second. "LTSVINBBD" equals neither, so
// the first bank is taken.
it.each([
  ['ltsvinbb', ['LTSVINBBDEL', 'LTSVINBBXXX'], 'LTSVINBBXXX'],
  ['LTSVINBBXXX', ['LTSVINBBDEL', 'LTSVINBB'], 'LTSVINBB'],
  ['LTSVINBBBLR', ['LTSVINBBDEL', 'LTSVINBBBLR'], 'LTSVINBBBLR'],
  ['LTSVINBBD', ['LTSVINBBDEL', 'LTSVINBBXXX'], 'LTSVINBBDEL'],
])('finds %s among %j as %s', (code, found, taken) => {
  const { form, find } = openForm();
  find(code, ...found.map((bicCode) => new BeneficiaryBankDetails({ bicCode })));
  expect(form.swiftbic.value).toBe(taken);
});

// A new code or section closes only the bank and the remitter. A new country also empties the
// currency, which closes the account block too, and without a country nothing stays open.
it.each<[change: string, make: (form: BeneficiariesInternationalAddForm) => unknown, open: string]>([
  ['another code', (form) => (form.swiftbic.value = 'LTSVINBBXX'), 'currency account'],
  ['another section', (form) => (form.typeAccountSections.value = TypeAccountSection.BANK_ROUTE), 'currency account'],
  ['another country', (form) => (form.bankCountry.value = BRITAIN), 'currency'],
  ['no country', (form) => (form.bankCountry.value = null), ''],
])('closes the bank after %s, and keeps what the customer typed', (_change, make, open) => {
  const { form, find, blocks } = openForm();
  find('LTSVINBB', LOTUS);
  form.name.value = 'Ann Lee';
  make(form);
  expect([blocks(), form.name.value]).toEqual([open, 'Ann Lee']);
});

it('keeps the account number at its bank, not at another one or in another country', () => {
  const { form, find } = openForm();
  // The number is typed after the bank is found, because finding a bank with another name would
  // empty it.
  const accountAfter = (make: () => unknown) => {
    find('LTSVINBB', LOTUS);
    form.accNumber.value = '777';
    make();
    return form.accNumber.value;
  };
  // "LTSVINBBXX" is a new question, but the answer has the same bank name, so the number stays.
  // The next line finds "Other" in place of "Lotus" and loses it.
  expect(accountAfter(() => find('LTSVINBBXX', LOTUS))).toBe('777');
  expect(accountAfter(() => find('OTHRINBB', OTHER))).toBeNull();
  expect(accountAfter(() => (form.bankCountry.value = BRITAIN))).toBeNull();
});

it.each([
  ['its own bank', [LOTUS], '777'],
  ['another one, as its own was not found', [], null],
])('brings the account number back from the confirmation for %s', (_, banks, account) => {
  const { form, facade, lookUps, find } = openForm();
  // Has to be in place before the tick below: the form reads it when the countries are answered,
  // and then fills itself in.
  facade.beneficaryAddResponse = {
    value: {
      newBeneficiary: { account: { number: '777' }, currency: { currency: 'USD' } },
      newBeneficiaryDetails: { bankCountry: 'IN', swiftbic: 'LTSVINBBXXX' },
    },
  };
  TestBed.tick();
  // The refilled country and SWIFT code have raised this first look-up. The number "777" returns
  // only if it finds a bank; after an empty answer, finding "Other" must not bring it back.
  lookUps[0].answer.next(banks);
  if (!banks.length) find('OTHRINBB', OTHER);
  expect([form.bankName.value, form.accNumber.value]).toEqual([banks.length ? 'Lotus' : 'Other', account]);
});

it('drops the late answer to an earlier code', () => {
  const { form, lookUps, leaveWith, find } = openForm();
  leaveWith('OTHRINBB');
  find('LTSVINBB', LOTUS);
  // The first question is answered last, when the field already holds the second bank. Showing it
  // would put the wrong bank beside the code.
  lookUps[0].answer.next([OTHER]);
  expect([form.swiftbic.value, form.bankName.value]).toEqual(['LTSVINBBXXX', 'Lotus']);
});

// Goes through three look-ups: one empty, one failed, one that finds the bank. The remitter then
// fails, comes empty and arrives at last.
it('asks again for a bank that was not found or failed, and for a remitter that failed or came empty', () => {
  const { form, facade, lookUps, find, blocks } = openForm();
  find('LTSVINBB');
  expect([blocks(), form.swiftbic.customErrors]).toEqual(['currency account', 'common.no_results_found']);
  form.checkTypeBank();
  lookUps[1].answer.error({ status: 500 });
  // Set before the bank is found, since its answer is what makes the form ask for the remitter.
  facade.loadBeneficiaryRemitterData.mockReturnValueOnce(throwError(() => ({ status: 500 })));
  find('LTSVINBB', LOTUS);
  expect([blocks(), form.swiftbic.customErrors]).toEqual(['currency account bank', undefined]);
  facade.loadBeneficiaryRemitterData.mockReturnValueOnce(of(new CustomerAddressType()));
  form.checkTypeBank();
  expect(blocks()).toBe('currency account bank');
  form.checkTypeBank();
  // Still three look-ups: once found, the bank isn't asked for again while the remitter is
  // retried.
  expect([blocks(), lookUps.length]).toEqual(['currency account bank remitter', 3]);
});
