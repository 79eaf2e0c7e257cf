/*
 * Checks which transfer days FeesFacade offers and when an empty list is an error, with the fee
 * API replaced by mocks. The same empty answer has a different meaning for each kind of transfer,
 * and the last test makes sure that formatting dates leaves the held fees untouched.
 */
import { TestBed } from '@angular/core/testing';
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { firstValueFrom, type Observable, of } from 'rxjs';
import { FeePrivateApi } from '../api/fee-private';
import { DatedFee, FeeRequest } from '../models/fee';
import { FeesFacade } from './fees-facade';

/**
 * Shared by the tests, so each one sets the return value it depends on before it calls the facade.
 */
const api = { postInt: vi.fn(), postLocal: vi.fn(), postIps: vi.fn() };
const fee = (type: string, reasonType?: string) => new DatedFee({ type, reasonType, date: '2024-05-03' });

beforeEach(() => TestBed.configureTestingModule({ providers: [{ provide: FeePrivateApi, useValue: api }] }));

// The first fee decides whether a list is treated as one for the Gulf. In the third case it has no
// reason type, so both days stay although the second says 'GCC'. In the second case the filter
// leaves nothing, which is still no error.
it.each([
  [[fee('TODAY', 'GCC'), fee('NEXT_DAY', 'GCC')], 'TODAY'],
  [[fee('STANDARD', 'GCC')], ''],
  [[fee('TODAY'), fee('NEXT_DAY', 'GCC')], 'TODAY NEXT_DAY'],
])('offers abroad %j on %s', async (answer, days) => {
  api.postInt.mockReturnValue(of(answer));
  const fees = await firstValueFrom(TestBed.inject(FeesFacade).loadFeeInt({}));
  expect(fees.map(({ type }) => type).join(' ')).toBe(days);
});

it.each<[string, string, (fees: FeesFacade) => Observable<DatedFee[]>]>([
  ['abroad', 'a failure, unlike a Gulf that is closed for today', (fees) => fees.loadFeeInt({})],
  [
    'within the country',
    'a failure',
    (fees) => fees.loadFeeLocal({ body: new FeeRequest({ amount: new Amount({ value: 100, currency: 'SAR' }) }) }),
  ],
  ['within the country before an amount', 'no days yet', (fees) => fees.loadFeeLocal({ body: new FeeRequest({ amount: new Amount() }) })],
  ['instantly', 'no fee', (fees) => fees.postFeeIps(new Account(), new Amount({ value: 100 }))],
])('an empty list %s is %s', async (_, meaning, ask) => {
  for (const post of Object.values(api)) post.mockReturnValue(of([]));
  const answer = firstValueFrom(ask(TestBed.inject(FeesFacade)));
  // The case's title also steers the check: wording that starts with 'a failure' expects a
  // rejection.
  if (meaning.startsWith('a failure')) await expect(answer).rejects.toBeDefined();
  else expect(await answer).toEqual([]);
});

it('shows day and month, each time the same', async () => {
  api.postLocal.mockReturnValue(of([fee('TODAY'), new DatedFee()]));
  const fees = TestBed.inject(FeesFacade);
  await firstValueFrom(fees.loadFeeLocal({}));
  // Reads twice, because a date written back into the held fee would already be '03/05' when it is
  // formatted again. A fee without a date gives an empty text.
  for (const _ of [1, 2]) expect((await firstValueFrom(fees.formatedFeeLocal)).map(({ date }) => date)).toEqual(['03/05', '']);
});
