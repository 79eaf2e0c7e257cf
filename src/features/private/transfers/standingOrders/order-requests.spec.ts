/*
 * Checks the details form together with the four real kinds of order: which fee they ask for, when
 * they send the order, and what it contains. openForm() replaces the requests of the facade with
 * recorders, so a test decides when a fee arrives and then looks at what was posted. The fees are
 * kept in the order of their requests: index 0 is the one for the preselected frequency, and later
 * ones follow from changes in the test.
 */
import { provideHttpClient } from '@angular/common/http';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { Currency } from '@domains/common/models/currency';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { API_CONFIG } from '@framework/connection/api-config';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiDateParts, ZuiDateRange } from '@kit/forms/dates/date';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { EMPTY, of, Subject } from 'rxjs';
import { internationalOrder } from './international/international-order';
import { kvbOrder } from './kvb/kvb-order';
import { localOrder } from './local/local-order';
import { StandingOrderDetailsForm } from './newOrder/details/details-form';
import { ORDER_KIND, type OrderKind } from './newOrder/order-kind';
import { selfOrder } from './self/self-order';

const sum = (value: number) => new Amount({ value });
const inCurrency = (currency: string) => ({ currency: new Currency({ currency }) });
/** As it travels, without the fields that are unset. */
const sent = (value: unknown): unknown => JSON.parse(JSON.stringify(value, (_key, field: unknown) => field ?? undefined));
/** The answers of both kinds of fee requests in one; the frequency is a wrong echo. */
const feeOf = (value: number) => ({
  feeAmount: sum(value + 1),
  feeWithoutVAT: sum(value),
  vat: sum(0.5),
  vatAmount: sum(0.5),
  frequencyTransfer: 'D',
});

/** A filled form for an order from an account in dollars, to somebody or an account in euros. */
function openForm(kind: () => OrderKind) {
  // The kind is provided by its factory, as the routes do it, so it injects the same facade that
  // is patched below.
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideObrTranslate(),
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: ErrorHandler, useValue: { handleError: vi.fn() } },
      { provide: ORDER_KIND, useFactory: kind },
    ],
  });
  // Each request for a fee, with the subject that lets the test answer it late, or not at all.
  const fees: { readonly call: unknown; readonly answer: Subject<object> }[] = [];
  const posted: unknown[] = [];
  // push() returns the new length, so length - 1 is the entry just added, and its subject goes
  // back as the answer.
  const ask = (call: unknown) => fees[fees.push({ call: sent(call), answer: new Subject() }) - 1].answer;
  // Records the path and the body, then completes without a value: these tests are about what is
  // sent, not what comes back.
  const posts = (path: string) => (call: { body: unknown }) => {
    posted.push([path, sent(call.body)]);
    return EMPTY;
  };
  // Patched before the form is made, because the form starts loading through this facade.
  const orders = Object.assign(TestBed.inject(StandingOrdersFacade), {
    // 'D' comes first and is therefore preselected; a test that sets 'M' makes a real change.
    loadFrequencies: () => of([{ value: 'D' }, { value: 'M' }]),
    ...{ loadFeesByIndex: ask, postPopulateAccount: ask },
    ...{ postOwnStandingOrder: posts('own'), postBank: posts('bank'), postLocal: posts('local'), postIntl: posts('intl') },
  });
  // Both drafts get the same payer, since orders between own accounts read ownTransferRequest and
  // the others read transfer. It has to happen before the form is made, which reads the currencies
  // at once.
  orders.transfer.accountFrom = orders.ownTransferRequest.accountFrom = new Account({ id: 1, ...inCurrency('USD') });
  orders.ownTransferRequest.accountTo = new Account({ id: 2, ...inCurrency('EUR') });
  orders.transfer.beneficiary = new Beneficiary({ id: 7, ...inCurrency('EUR') });
  // Expected in the body as purposeReason '201' and purposeDescription 'Rent'.
  orders.selectedPurpose = { code: '201', description: 'Rent' };

  // The form calls inject() in its fields, so it can't be made outside an injection context.
  const form = TestBed.runInInjectionContext(() => new StandingOrderDetailsForm());
  // Months count from zero here: day(2) is sent as 2090-03-05 and day(10) as 2090-11-05.
  const day = (month: number) => TestBed.inject(ZuiDateService).createGregorianDate(new ZuiDateParts(2090, month, 5));
  form.amount.value = 100;
  form.datePickerRange.value = new ZuiDateRange(day(2), day(10));
  // From here on the first fee request, for 'D', waits in fees[0].
  TestBed.tick();
  return { form, fees, posted };
}

/**
 * What an order to a beneficiary carries beyond the common fields, whichever of the three kinds it
 * is.
 */
const toBeneficiary = { beneficiary: { id: 7, currency: { currency: 'EUR' } }, purposeReason: '201', purposeDescription: 'Rent' };
/**
 * The fee request by account: the payer's id in the path, the choices in the query.
 */
const feeIn = (currency: string) => ({ params: { accIndex: 1 }, query: { frequency: 'M', currency } });

// Each row gives the fee request expected for 'M' and the fields peculiar to the kind. The one
// between own accounts asks with an amount of 1 USD although EUR is chosen, while the others ask
// with the chosen currency.
it.each([
  {
    ...{ path: 'own', kind: selfOrder, type: 'STANDING_CREATE_BETWEEN', currency: 'EUR' },
    fee: { body: { accountFromId: 1, accountTo: 2, frequencyTransfer: 'M', amount: { value: 1, currency: 'USD' } } },
    own: { accountTo: { id: 2, currency: { currency: 'EUR' } }, feeAmount: { value: 6 } },
  },
  { path: 'bank', kind: kvbOrder, type: 'STANDING_CREATE_WITHIN_KVB', currency: 'SAR', fee: feeIn('SAR'), own: toBeneficiary },
  { path: 'local', kind: localOrder, type: 'STANDING_CREATE_LOCAL', currency: 'SAR', fee: feeIn('SAR'), own: toBeneficiary },
  { path: 'intl', kind: internationalOrder, type: 'STANDING_CREATE_INTL', currency: 'EUR', fee: feeIn('EUR'), own: toBeneficiary },
])('an order to $path waits for the fee of the present choices, and is sent with it', ({ path, kind, type, currency, fee, own }) => {
  // The choices change after the first request went out, so that request is outdated when create()
  // starts to wait.
  const { form, fees, posted } = openForm(kind);
  form.frequency.value = 'M';
  form.amountCurrency.value = currency;
  form.create().subscribe();
  // The late answer for 'D' must neither send the order nor show up as the fee.
  fees[0].answer.next(feeOf(1));
  expect([posted, form.fee.answer()]).toEqual([[], undefined]);

  // No tick runs after the change, so the second request must not depend on one.
  expect(fees[1].call).toEqual({ ...fee, silent: true });
  // feeOf(5) has feeWithoutVAT 5 and feeAmount 6. The order must carry the 5 and 'M', not the 'D'
  // echoed in the answer; the 6 is expected just between own accounts.
  fees[1].answer.next(feeOf(5));
  const order = {
    ...{ type, alreadyExecuted: false, accountFrom: { id: 1, currency: { currency: 'USD' } }, amount: { value: 100, currency } },
    ...{ startDate: '2090-03-05', endDate: '2090-11-05', frequencyTransfer: 'M', feeWithoutVAT: { value: 5 }, vatAmount: { value: 0.5 } },
  };
  expect(posted).toEqual([[path, { ...order, ...own }]]);
});

// The numbers include the request that openForm() already caused: 1 means that the currency
// changed nothing, 2 that it led to a new request.
it.each([
  ['own accounts', selfOrder, 1],
  ['an order abroad', internationalOrder, 2],
])('another currency changes the fee of %s or not', (_name, kind, requests) => {
  const { form, fees } = openForm(kind);
  form.amountCurrency.value = 'EUR';
  TestBed.tick();
  expect(fees).toHaveLength(requests);
});

// In each case create() is already waiting when something goes wrong, so the first check on the
// page could not have caught it.
it.each<[when: string, meanwhile: (form: StandingOrderDetailsForm) => unknown, answer: object]>([
  ['the fee arrives empty', () => undefined, {}],
  ['the amount was emptied meanwhile', (form) => (form.amount.value = null), feeOf(1)],
  ['the frequency was emptied meanwhile', (form) => (form.frequency.value = null), feeOf(1)],
])('nothing is sent when %s', (_when, meanwhile, answer) => {
  // Runs with the preselected 'D', so fees[0] belongs to the present choices and its answer would
  // otherwise send the order.
  const { form, fees, posted } = openForm(kvbOrder);
  form.create().subscribe();
  meanwhile(form);
  fees[0].answer.next(answer);
  TestBed.tick();
  // One fee request in total: the failed attempt isn't repeated, and an empty frequency asks
  // nothing.
  expect([posted, fees.length]).toEqual([[], 1]);
});
