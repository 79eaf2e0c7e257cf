/*
 * Runs the facades and APIs against a simulated bank in a child process, over real connections.
 * The bank's printed output is the channel for what the tests can't know beforehand: its address,
 * and the one-time codes. Before each test a fresh `TestBed` is connected and signed in, while the
 * bank process is shared, so what one test changes there is still there for the next. Operations
 * that need a second factor follow one order: start, confirm the code, finish.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { TestBed } from '@angular/core/testing';
import { AccountsPrivateApi } from '@domains/accounts/api/accounts-private';
import { Account } from '@domains/accounts/models/account';
import { AccountDetail, AccountTransaction } from '@domains/accounts/models/account-details';
import { BannersPublicApi } from '@domains/common/api/content';
import { CountriesPrivateApi } from '@domains/common/api/places';
import { BannerBasicRest, BannerRequest } from '@domains/common/models/banners';
import { FingerprintFacade } from '@domains/identity/facades/fingerprint-facade';
import { RegisteredDevicesFacade } from '@domains/identity/facades/registered-devices-facade';
import { BeneficiariesPrivateApi } from '@domains/transfers/api/beneficiaries-private';
import { BeneficiariesKvbFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { Transfer } from '@domains/transfers/models/transfers';
import { ConnectionResponse } from '@framework/connection/response';
import { provideConnection } from '@framework/core/interceptors/interceptors';
import { LoginFacade } from '@framework/core/login/login';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { withState } from '@framework/core/transactions/transaction-road';
import { DeviceFeature } from '@native/device/device';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { firstValueFrom, of } from 'rxjs';

/** The simulated bank. It prints its address, and later the codes that customers get. */
let bank: ChildProcess;
/**
 * Grows for the whole run and is not cleared, so its length serves as a bookmark for what is
 * printed later.
 */
let printed = '';
/**
 * Repeats until the pattern matches the output after `since`, and gives its first group. The
 * rejection is what makes `waitFor` try again, and its message shows the output if 45 seconds
 * pass.
 */
const fromBank = (pattern: RegExp, since = 0) =>
  vi.waitFor(() => pattern.exec(printed.slice(since))?.[1] ?? Promise.reject(new Error(`${pattern} in ${printed}`)), { timeout: 45_000 });
const ONE_TIME_CODE = /One-time code (\d+)/;

beforeAll(() => {
  // Uses the same Node that runs the tests. Output must be piped for `printed` to fill, while
  // errors go straight to the console.
  bank = spawn(process.execPath, ['bank/main.ts'], { stdio: ['ignore', 'pipe', 'inherit'] });
  bank.stdout!.on('data', (text) => (printed += text));
});
// Without this the child process could outlive the tests.
afterAll(() => bank.kill());

beforeEach(async () => {
  // The address ends at a space or semicolon, and the path of the API is put behind it. In the
  // first test this also waits for the bank to start.
  TestBed.configureTestingModule({ providers: [provideConnection({ baseUrl: `${await fromBank(/(http:[^\s;]+)/)}/sndapi` })] });
  // Has to finish before a test begins, because the private operations need the session.
  await firstValueFrom(TestBed.inject(LoginFacade).doLogin({ username: 'omar.nocode', password: 'Palm2468' }, 'OTP'));
});

/** The code that the bank wants for the newest transaction. */
async function checkCode() {
  const mfa = TestBed.inject(MfaFacade);
  // The bookmark comes before the request. An older code can't match then, and a code printed
  // before the request returns isn't missed.
  const since = printed.length;
  await mfa.requestSmsAsync();
  await firstValueFrom(mfa.validateMFA('OTP', await fromBank(ONE_TIME_CODE, since)));
}

it('gets from the bank what each kind of operation promises', async () => {
  const accounts = TestBed.inject(AccountsPrivateApi);

  const [account] = await firstValueFrom(accounts.getAccountsPrivate());
  expect(account, 'a list').toBeInstanceOf(Account);
  // "SA" and 22 digits make the 24 characters of a Saudi IBAN, so the text must have arrived
  // decrypted.
  expect(account.iban, 'what travels encrypted').toMatch(/^SA\d{22}$/);
  const params = { id: account.id! };
  expect(await firstValueFrom(accounts.getAccountsPrivateById({ params })), 'a record').toBeInstanceOf(AccountDetail);

  const first = await firstValueFrom(accounts.getTransactionsSearchByPeriodById({ params, query: { period: 'LAST_90_DAYS' } }));
  // `next` is there only if another page exists, so this account needs more than one page of
  // transactions in the period.
  const second = await firstValueFrom(first.pagination.next!());
  expect(
    [first, second].map(({ items }) => items[0] instanceof AccountTransaction),
    'pages',
  ).toEqual([true, true]);
  // Guards against a `next` that fetches the first page again, which the check of types would let
  // through.
  expect(second.items[0].json()).not.toEqual(first.items[0].json());

  const receipt = await firstValueFrom(accounts.getTransactionsLastTenPdfById({ params }));
  // A PDF starts with these five characters, so a JSON error passed off as a file would fail here.
  expect(await receipt.slice(0, 5).text(), 'bytes').toBe('%PDF-');
  expect(await firstValueFrom(accounts.patchPrimaryById({ params })), 'the whole response').toBeInstanceOf(ConnectionResponse);
  const banner = await firstValueFrom(TestBed.inject(BannersPublicApi).getBannersPublic({ body: new BannerRequest() }));
  expect(banner, 'a read with a body').toBeInstanceOf(BannerBasicRest);
  const countries = await firstValueFrom(TestBed.inject(CountriesPrivateApi).getCountriesPrivate());
  expect(countries.length, 'without a content type').toBeGreaterThan(0);
});

it('adds beneficiaries to the list of their kind, and deletes them', async () => {
  const people = TestBed.inject(BeneficiariesKvbFacade);
  // Loads the list anew at each call, so the result shows what the bank holds and not what the
  // facade remembers.
  const find = async (name: string) => {
    people.loadKvbBeneficiaries();
    return (await firstValueFrom(people.beneficiariesResponse.valueNotNull$)).find(({ nickName }) => nickName === name);
  };
  expect(await find('New')).toBeUndefined();

  const account = { number: '7700199000001', currency: { currency: 'SAR' } };
  const created = await firstValueFrom(people.postAddBeneficiaryKvb(new Beneficiary({ nickName: 'New', account })));
  // The facade fills in the kinds itself: the beneficiary passed in has just a nickname and an
  // account. The state MFA means that a code is still due.
  expect([created.state, created.beneficiaryType, created.newBeneficiary?.type]).toEqual(['MFA', 'KVB', 'BANK']);
  // Belongs between the two halves: the post opens the transaction, and the patch completes it
  // once the code is accepted.
  await checkCode();
  expect((await firstValueFrom(people.patchAddBeneficiaryKvb())).state).toBe('SUCCESS');
  expect(await (await firstValueFrom(people.loadPdf())).slice(0, 5).text()).toBe('%PDF-');

  const added = await find('New');
  expect((await firstValueFrom(people.postKvbActivationCallback(added?.id))).reloadCallTime).toBeGreaterThan(0);
  // The deletion takes no argument, so the facade must know the beneficiary before it starts.
  people.selectedBeneficiaryId = added?.id;
  await firstValueFrom(people.postDeleteBeneficiaryKvb());
  // Follows at once, as this deletion goes through without a code, unlike the addition.
  await firstValueFrom(people.patchDeleteBeneficiaryKvb());
  expect(await find('New')).toBeUndefined();
});

it('confirms the transfer that was created last, and none after a refusal', async () => {
  const [accountFrom] = await firstValueFrom(TestBed.inject(AccountsPrivateApi).getAccountsPrivate());
  const [beneficiary] = await firstValueFrom(
    TestBed.inject(BeneficiariesPrivateApi).getBeneficiariesPrivateByType({ params: { type: 'BANK' } }),
  );
  const transfers = TestBed.inject(TransfersFacade);
  const send = (value: number) => {
    const body = new Transfer({ accountFrom, beneficiary, amount: { value, currency: 'SAR' }, alreadyExecuted: false });
    return firstValueFrom(transfers.initiateTransfer({ body }));
  };

  // Creating the transfer makes the bank print a code without a separate request, so the bookmark
  // is taken before `send`.
  const since = printed.length;
  const created = await send(10);
  expect([created.state, transfers.transferResponse.value]).toEqual(['MFA', created]);
  await firstValueFrom(transfers.confirmOTPTransferTransaction({ mfaType: 'OTP', mfaValue: await fromBank(ONE_TIME_CODE, since) }));
  // Sends the created transfer back with its state changed. The answer keeps the id and replaces
  // the facade's stored response.
  const done = await firstValueFrom(transfers.updateTransfer({ body: withState(created, 'SUCCESS') }));
  expect([done.id, done.state, transfers.transferResponse.value]).toEqual([created.id, 'SUCCESS', done]);
  expect(done.timestamp).toMatch(/^\d\d\/\d\d\/\d{4}$/);

  // The amount of 1,000,000 is more than the account holds, and the bank refuses with status 400
  // and the code BALANCE.
  await expect(send(1_000_000)).rejects.toMatchObject({ status: 400, json: { code: 'BALANCE' } });
  // The refusal also clears the finished transfer of 10, so a later confirmation can't pick up the
  // wrong one.
  expect([transfers.transferResponse.value, transfers.transferTransactionFacade.transactionModel]).toEqual([undefined, null]);
});

it('enrols this phone for fingerprint login, and removes it again', async () => {
  const phones = TestBed.inject(FingerprintFacade);
  // There is no phone under the test, so the platform, its id and the finger prompt get fixed
  // answers. "phone-1" is what lets the bank's list tell this device from the others.
  vi.spyOn(TestBed.inject(DeviceFeature), 'getPlatform').mockReturnValue(of('Android'));
  vi.spyOn(TestBed.inject(DeviceFeature), 'getDeviceUUID').mockReturnValue(of('phone-1'));
  vi.spyOn(TestBed.inject(FingerprintAioService), 'requestBiometrics').mockReturnValue(of({ code: '200', operation: 'show' }) as never);
  // Waits for the maximum as the sign that loading is done, then gives the current device's id and
  // the number of other devices.
  const load = async () => {
    phones.loadMainData();
    await firstValueFrom(phones.maxFingerprintNumber.valueNotNull$);
    return [phones.currentDevice.value?.id, phones.otherDevices.value?.length];
  };
  expect(await load()).toEqual([undefined, 2]);

  expect((await firstValueFrom(phones.startRegisterCurrentDevice('Your finger, please'))).state).toBe('MFA');
  await checkCode();
  expect((await firstValueFrom(phones.finishRegisterCurrentDevice())).fingerToken).toMatch(/^\w{64}$/);
  // The new enrolment has the id 3 and counts as the current device, so the other two stay two.
  expect(await load()).toEqual([3, 2]);

  // This removal is begun and then abandoned for the next one. The code and the finish apply to
  // the newer transaction, so only device 3 goes and the other two remain.
  await firstValueFrom(phones.startUnregisterAllDevices());
  await firstValueFrom(phones.startUnregisterDevice(3));
  await checkCode();
  await firstValueFrom(phones.finishUnregisterDevice());
  expect(await load()).toEqual([undefined, 2]);
});

it('removes a phone that may sign in', async () => {
  const phones = TestBed.inject(RegisteredDevicesFacade);
  const names = async () => {
    // Loads again before reading, so the second call sees the list after the removal.
    phones.loadDevices();
    return (await firstValueFrom(phones.devices$)).map(({ nameDevice }) => nameDevice);
  };
  expect(await names()).toHaveLength(3);
  // Takes the second of the three phones; the list is filled because `names()` has just loaded it.
  const [, gone] = phones.state.devices.value!;
  await firstValueFrom(phones.startUnregistration(gone.uuid!));
  await checkCode();
  await firstValueFrom(phones.confirmUnregistration());
  // The result is deliberately not awaited; the next `names()` does its own loading.
  void phones.finish();
  expect(await names()).not.toContain(gone.nameDevice);
});
