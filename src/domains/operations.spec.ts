import { type ChildProcess, spawn } from 'node:child_process';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { ConnectionResponse } from '@framework/connection/response';
import { provideConnection } from '@framework/core/interceptors';
import { LoginFacade } from '@framework/core/login';
import { TransactionFacade } from '@framework/core/transaction';
import { withState } from '@framework/core/transaction-road';
import { AccountsPrivateApi } from '@domains/accounts/api/accounts-private';
import { Account } from '@domains/accounts/models/account';
import { AccountDetail, AccountTransaction } from '@domains/accounts/models/accounts';
import { BannersPublicApi } from '@domains/common/api/banners-public';
import { CountriesPrivateApi } from '@domains/common/api/countries-private';
import { BannerBasicRest, BannerRequest } from '@domains/common/models/banners';
import { BeneficiariesPrivateApi } from '@domains/transfers/api/beneficiaries-private';
import { TransferTransactionEndpoints } from '@domains/transfers/api/transaction-endpoints';
import { Transfer } from '@domains/transfers/models/transfers';

/** The simulated bank. It prints its address, and later the codes that customers get. */
let bank: ChildProcess;
let printed = '';
const fromBank = (pattern: RegExp) =>
  vi.waitFor(() => pattern.exec(printed)?.[1] ?? Promise.reject(new Error(`${pattern} in ${printed}`)), { timeout: 10_000 });

beforeAll(() => {
  bank = spawn(process.execPath, ['bank/main.ts'], { stdio: ['ignore', 'pipe', 'inherit'] });
  bank.stdout!.on('data', (text) => (printed += text));
});
afterAll(() => bank.kill());

beforeEach(async () => {
  TestBed.configureTestingModule({ providers: [provideConnection({ baseUrl: `${await fromBank(/(http:\S+)/)}/sndapi` })] });
  await firstValueFrom(TestBed.inject(LoginFacade).doLogin({ username: 'omar.nocode', password: 'Palm2468' }, 'OTP'));
});

it('gets from the bank what each kind of operation promises', async () => {
  const accounts = TestBed.inject(AccountsPrivateApi);

  const [account] = await firstValueFrom(accounts.getAccountsPrivate());
  expect(account, 'a list').toBeInstanceOf(Account);
  expect(account.iban, 'what travels encrypted').toMatch(/^SA\d{22}$/);
  const params = { id: account.id! };
  expect(await firstValueFrom(accounts.getAccountsPrivateById({ params })), 'a record').toBeInstanceOf(AccountDetail);

  const first = await firstValueFrom(accounts.getTransactionsSearchByPeriodById({ params, query: { period: 'LAST_90_DAYS' } }));
  const second = await firstValueFrom(first.pagination.next!());
  expect(
    [first, second].map(({ items }) => items[0] instanceof AccountTransaction),
    'pages',
  ).toEqual([true, true]);
  expect(second.items[0].json()).not.toEqual(first.items[0].json());

  const receipt = await firstValueFrom(accounts.getTransactionsLastTenPdfById({ params }));
  expect(await receipt.slice(0, 5).text(), 'bytes').toBe('%PDF-');
  expect(await firstValueFrom(accounts.patchPrimaryById({ params })), 'the whole response').toBeInstanceOf(ConnectionResponse);
  const banner = await firstValueFrom(TestBed.inject(BannersPublicApi).getBannersPublic({ body: new BannerRequest() }));
  expect(banner, 'a read with a body').toBeInstanceOf(BannerBasicRest);
  const countries = await firstValueFrom(TestBed.inject(CountriesPrivateApi).getCountriesPrivate());
  expect(countries.length, 'without a content type').toBeGreaterThan(0);
});

it('leads a transaction to its end', async () => {
  const [accountFrom] = await firstValueFrom(TestBed.inject(AccountsPrivateApi).getAccountsPrivate());
  const [beneficiary] = await firstValueFrom(
    TestBed.inject(BeneficiariesPrivateApi).getBeneficiariesPrivateByType({ params: { type: 'BANK' } }),
  );
  const transfer = new Transfer({ accountFrom, beneficiary, amount: { value: 10, currency: 'SAR' }, alreadyExecuted: false });

  const endpoints = TestBed.inject(TransferTransactionEndpoints);
  const facade = TestBed.runInInjectionContext(() => new TransactionFacade(endpoints));
  const created = await firstValueFrom(facade.createTransaction(transfer));
  expect(created.state).toBe('MFA');
  await firstValueFrom(facade.confirmOTPTransaction({ mfaType: 'OTP', mfaValue: await fromBank(/One-time code (\d+)/) }));
  facade.transactionModel = withState(created, 'SUCCESS');
  const done = await firstValueFrom(facade.executeTransaction());
  expect([done.id, done.state]).toEqual([created.id, 'SUCCESS']);
});
