/*
 * Checks what two edit forms write into the customer draft, with the customer API replaced by a
 * stub. Each case loads a record through load, builds a form on the facades that TestBed hands
 * out, sets the code lists that it needs, changes something, calls writeDraft and reads
 * kycCustomerDataDraft. The lists are set after the form is built, so the cases also cover codes
 * that wait for their list.
 */
import { TestBed } from '@angular/core/testing';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { CustomerPrivateApi } from '@domains/settings/api/customer-private';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { CustomerKYCInformationDto } from '@domains/settings/models/customer';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { provideConnection } from '@framework/core/interceptors/interceptors';
import { TranslateService } from '@framework/i18n/translate-service';
import { type Json } from '@framework/models/model';
import { of } from 'rxjs';
import { MyInformationFinancialDetailsFormModel } from './financialDetails/financial-details-form';
import { MyInformationPersonalInfoFormModel } from './personalInfo/personal-info-form';

/**
 * The description is the key in capitals, so a written description can be told from a written
 * code: 's' gives 'S'.
 */
const list = (...keys: string[]) => keys.map((key) => new KeyDescriptionResponse({ key, description: key.toUpperCase() }));

function load(record: Json<CustomerKYCInformationDto>) {
  // The stub answers synchronously, and the tests read the facades straight after load without
  // waiting. Each call builds a new record, so a second load starts from unedited data.
  TestBed.configureTestingModule({
    providers: [
      provideConnection({ baseUrl: '' }),
      { provide: TranslateService, useValue: { stream: of, instant: (key: string) => key } },
      { provide: CustomerPrivateApi, useValue: { getKycUpdateCustomerKYCinfoData: () => of(new CustomerKYCInformationDto(record)) } },
    ],
  });
  const customers = TestBed.inject(CustomersFacade);
  customers.loadKycCustomerdata();
  return { customers, common: TestBed.inject(CommonFacade) };
}

describe('Personal data', () => {
  const factDetails = { taxResident: 'YES', country2: 'PH', taxIdNumber2: '1', country3: 'IN', taxIdNumber3: '2' };
  const personalForm = () => TestBed.runInInjectionContext(() => new MyInformationPersonalInfoFormModel());

  it('keeps what waits for its list, empties what was emptied, and leaves the held record alone', () => {
    const { customers, common } = load({ personalInformation: { residency: 'a', maritalStatus: 'm', email: 'a@b.example' } });
    const form = personalForm();
    // Only this list arrives. Residency has none, and its held code 'a' has to pass through check
    // and writeDraft unchanged.
    common.maritalStatusResponse.set(list('m', 's'));
    form.setValues({ maritalStatus: 's', email: null });
    form.check();
    expect(form.residency.value).toBe('a');
    form.writeDraft();
    const { residency, maritalStatus, maritalStatusDesc, email } = customers.kycCustomerDataDraft.personalInformation ?? {};
    expect([residency, maritalStatus, maritalStatusDesc, email]).toEqual(['a', 's', 'S', undefined]);
    // The draft now has 's' while the response still has 'm', so the form didn't write through to
    // the held record.
    expect(customers.kycCustomerDataResponse.value?.personalInformation?.maritalStatus).toBe('m');
  });

  it('writes the tax countries into the first slots, and has them back when the edit is given up', () => {
    const { customers } = load({ factDetails });
    // CA gets the tax number that PH has. Removing '1' leaves neither of them, so IN with '2' is
    // the one country left, and it moves from slot 3 to slot 1.
    customers.addCountry({ country: { key: 'CA' }, taxId: '1' });
    customers.removeCountry('1');
    personalForm().writeDraft();
    expect(customers.kycCustomerDataDraft.factDetails?.json()).toMatchObject({
      country1: 'IN',
      taxIdNumber1: '2',
      country2: '',
      country3: '',
    });
    customers.loadKycCustomerdata();
    expect(customers.selectedCountries.map(({ country }) => country.key)).toEqual(['PH', 'IN']);
  });
});

// A row holds the stored incomes, the stored none, the ticks and the expected result. With none at
// 'Y' a stored bonus is written as 'N'. The list set below has no commission: alone it leaves the
// form invalid, beside bonus it stays 'Y', and ticking none clears it.
it.each<[held: Record<string, string>, none: string, ticks: string[] | undefined, written: object | 'invalid']>([
  [{ bonus: 'Y', trade: 'Y' }, 'N', undefined, { none: 'N', trade: 'Y', bonus: 'Y', rentIncome: 'N', incomeInfo: 'TRADE' }],
  [{ bonus: 'Y' }, 'Y', undefined, { none: 'Y', bonus: 'N', additionalIncomeInfo: '', incomeInfo: 'NONE' }],
  [{ bonus: 'Y' }, 'N', ['none'], { none: 'Y', bonus: 'N', additionalIncomeInfo: '', additionalIncomeInfoDesc: '' }],
  [{ commission: 'Y' }, 'N', ['none'], { none: 'Y', commission: 'N' }],
  [{ commission: 'Y', bonus: 'Y' }, 'N', undefined, { none: 'N', commission: 'Y', bonus: 'Y' }],
  [{}, 'Y', ['rentIncome'], { none: 'N', rentIncome: 'Y', bonus: 'N', additionalIncomeInfo: 'x', additionalIncomeInfoDesc: 'X' }],
  [{ bonus: 'Y' }, 'N', [], 'invalid'],
  [{ commission: 'Y' }, 'N', undefined, 'invalid'],
])('Incomes held as %j with none %s, and ticked as %j', (held, none, ticks, written) => {
  // Each row starts with 'x' here, so the rows that expect '' show that choosing none empties it.
  const additionalIncomeSource = { ...held, additionalIncomeInfo: 'x' };
  // The other codes all have a match in the lists set below, which leaves the incomes to decide
  // whether the form is valid.
  const codes = { sourceOfMainRevenue: 'x', proofOfMainIncome: 'x', mainRevenueInfo: 'x', paymentMethod: 'x' };
  const { customers, common } = load({ financialDetails: { ...codes, none, additionalIncomeSource } });
  const form = TestBed.runInInjectionContext(() => new MyInformationFinancialDetailsFormModel());
  common.additionalIncomesResponse.set(list('none', 'trade', 'rentIncome', 'bonus'));
  for (const holder of [
    common.monthlyIncomesPrivateResponse,
    common.proofOfMainIncomeResponse,
    common.mainRevenueInfo,
    common.monthlyIncomesPaymentMethodResponse,
    common.monthlyIncomesInfoPrivateResponse,
  ])
    holder.set(list('x'));
  // An empty array is truthy, so the row with [] does call tick and clears the choice. Undefined
  // skips the call and keeps what was held.
  if (ticks) form.tick(list(...ticks));
  // A row that was tapped in a sheet which was then closed.
  form.additionalIncomeSource.value = 'bonus';

  expect(form.check()).toBe(written !== 'invalid');
  if (written === 'invalid') return;
  form.writeDraft();
  const details = customers.kycCustomerDataDraft.financialDetails;
  // The none flag lies beside additionalIncomeSource, not in it, so the two are merged for one
  // comparison.
  expect({ none: details?.none, ...details?.additionalIncomeSource?.json() }).toMatchObject(written);
});
