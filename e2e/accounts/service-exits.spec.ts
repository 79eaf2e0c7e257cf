// Every way out of the services' confirmations: where it leads, and what the bank hears.
import { type Page } from '@playwright/test';
import { back, boxes, goOn, open, pick, SALARY, signIn, tap } from '../support/customer.ts';
import { expect, test } from '../support/test.ts';
import { bodies, chooseNewAccount, chooseSubject, openService, orderCash } from './service-steps.ts';

/**
 * One walk through the app. Its result is ignored, so a single click and a long chain of steps fit
 * the same type.
 */
type Way = (page: Page) => Promise<unknown>;
const cancel: Way = (page) => page.locator('#cancel').click();
const edit = (box: string) => (page: Page) =>
  boxes(page)
    .getByRole('button', { name: `Edit: ${box}` })
    .click();
/**
 * Joins several ways into one that walks them strictly one after the other, each waiting for the
 * one before. The result is a way again, so chains can be nested in the table below.
 */
const all =
  (...ways: Way[]): Way =>
  async (page) => {
    for (const way of ways) await way(page);
  };
const pressing = (id: string) => (page: Page) => tap(page, `#${id}`);
const entry = (name: string) => (page: Page) => open(page, name);
const account: Way = (page) => pick(page, SALARY);
/**
 * The masked field has to be empty on every arrival, also on the way back from an exit: the PIN is
 * never kept, and orderCash enters it anew.
 */
const cash: Way = async (page) => {
  await expect(page.locator('.number--masked input')).toHaveValue('');
  await goOn(page, () => orderCash(page));
};
/**
 * The function complaint can be used above its own place because function declarations are
 * hoisted; a const in its stead would fail here.
 */
const subject = all((page) => chooseSubject(page, /Cards/, /Purchases/, /Charged twice/), complaint);
async function complaint(page: Page) {
  await page.locator('#REFERENCE').fill('4711');
  await page.locator('#AMOUNT').fill('90');
  await tap(page, '#proceedButton');
}

interface Service {
  readonly path: string;
  readonly begin: Way;
  /** The way out, the page that it leads to, and the way from there to the confirmation. */
  readonly exits: readonly (readonly [out: Way, lands: string, again: Way])[];
  /** What a cancellation and a confirmation send. */
  readonly sends: readonly [cancel: 'state' | 'record', confirm: 'state' | 'record'];
}

/**
 * The keys become the names of the tests. The exits of a service are walked in order within one
 * test, so every way back has to end on the confirmation, where the next exit begins. The last
 * exit in each list is the one that the bank refuses, so the order also decides which way out is
 * tried against a refusal.
 */
const SERVICES: Readonly<Record<string, Service>> = {
  cash: {
    path: '/private/v1/emergencyCash',
    begin: all(entry('ATM Withdrawal'), pressing('proceedButton'), account, cash),
    exits: [
      [back, 'atmWithdrawal-main', all(pressing('proceedButton'), account, cash)],
      [cancel, 'atmWithdrawal-main', all(pressing('proceedButton'), account, cash)],
      [edit('From'), 'atmWithdrawal-withdrawal', all(account, cash)],
      [edit('Details'), 'atmWithdrawal-details', cash],
    ],
    sends: ['state', 'state'],
  },
  letter: {
    path: '/private/v1/eStatementStamp',
    begin: all((page) => openService(page, 'Iban Letter/Balance Certificate', 'IBAN Letter'), account),
    exits: [
      [back, 'ibanLetter-main', account],
      [edit('Account'), 'ibanLetter-main', account],
      [cancel, 'ibanLetterCertificate-main', all(entry('IBAN Letter'), account)],
    ],
    sends: ['state', 'record'],
  },
  'new account': {
    path: '/private/v1/newAccounts',
    begin: all((page) => openService(page, 'Open New Account'), chooseNewAccount, pressing('proceedOpenNewAccount')),
    // The choices are kept each time.
    exits: [
      [edit('Details'), 'openNewAccount-main', pressing('proceedOpenNewAccount')],
      [back, 'homeAccounts-main', all(entry('Open New Account'), pressing('proceedOpenNewAccount'))],
      [cancel, 'homeAccounts-main', all(entry('Open New Account'), pressing('proceedOpenNewAccount'))],
    ],
    sends: ['state', 'state'],
  },
  'new card': {
    path: '/private/v1/cards/debit/new',
    begin: all((page) => openService(page, 'Debit Card Issuance Master Card'), account),
    exits: [
      [back, 'debitCardIssuanceMasterCard-main', account],
      [edit('From'), 'debitCardIssuanceMasterCard-main', account],
      [cancel, 'homeAccounts-main', all(entry('Debit Card Issuance Master Card'), account)],
    ],
    sends: ['record', 'record'],
  },
  complaint: {
    path: '/private/v1/complaintsRegistration',
    begin: all((page) => openService(page, 'Incidents/Complaints'), subject),
    // The subject is kept each time, the fields only on the way to their own page.
    exits: [
      [back, 'incidentsComplaints-newComplaintDetails', pressing('proceedButton')],
      [edit('Details'), 'incidentsComplaints-newComplaintDetails', pressing('proceedButton')],
      [edit('Customer Complaint'), 'incidentsComplaints-newComplaint', all(pressing('newComplaint'), complaint)],
      [cancel, 'incidentsComplaints-main', all((page) => chooseSubject(page), complaint)],
    ],
    sends: ['state', 'record'],
  },
};

for (const [name, { path, begin, exits, sends }] of Object.entries(SERVICES)) {
  test(`${name}: each exit cancels and leads to its page, also when the bank refuses to cancel`, async ({ page, bank }) => {
    await signIn(page, 'zaid.free');
    await begin(page);
    // Confirm being enabled shows that the confirmation is ready to be left. Each turn then goes
    // out, checks the page it lands on and walks back, which creates a new record. On the last
    // turn the cancellation is answered with 400, and the customer must reach the same page all
    // the same.
    for (const [index, [out, lands, again]] of exits.entries()) {
      await expect(page.locator('#confirm button')).toBeEnabled();
      if (index === exits.length - 1) await bank.next(`${path}/*`, { method: 'PATCH', status: 400 });
      await goOn(page, () => out(page));
      await expect(page).toHaveURL(new RegExp(`/${lands}$`));
      await again(page);
    }
    await tap(page, '#confirm button');
    await expect(page).toHaveURL(/-summary$/);

    const changes = (await bank.received(undefined, 'PATCH')).filter((call) => call.path.startsWith(path));
    const heard = changes.map(({ raw }) => JSON.parse(raw) as { state: string; id: string | null });
    // A body with an id counts as a whole record, one without as a mere state. For the letter this
    // gives three times CANCELLED with 'state', then SUCCESS with 'record'.
    expect(heard.map(({ state, id }) => [state, id ? 'record' : 'state'])).toEqual([
      ...exits.map(() => ['CANCELLED', sends[0]]),
      ['SUCCESS', sends[1]],
    ]);
    // Every change has a path of its own, so no record is changed twice: the refused cancellation
    // isn't repeated, and what was cancelled isn't confirmed. Cash has four exits, which makes
    // five paths and, below, five creations: one from the beginning and one for each way back.
    expect(new Set(changes.map((call) => call.path)).size).toBe(exits.length + 1);
    expect(await bodies(bank, path, 'POST')).toHaveLength(exits.length + 1);
  });
}
