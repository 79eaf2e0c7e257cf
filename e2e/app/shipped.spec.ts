/*
 * Drives the production build in a browser as it would be served, with a simulated bank in place
 * of the real back end. The extended fixtures start that bank, which also serves the app, then
 * reroute the API calls to it and put the documented content security policy on page loads. The
 * first test signs in, pays and signs out, then searches the recorded traffic for secrets, while
 * the fixture fails it if the policy was violated. The second needs no browser and reads the built
 * files from disk.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { startBank } from '../../bank/server/server.ts';
import { DEPLOYMENT } from '../../src/framework/core/config/deployment.ts';
import { amount, confirm, downloadReceipt, open, proceed, tap } from '../support/customer.ts';
import { enter, enterCode, logOut, PASSWORD } from '../support/sign-in.ts';
import { needsBuild } from '../support/fresh-build.ts';
import { expect, test as base } from '../support/test.ts';

needsBuild('production');

const SHIPPED = 'dist/app';
const { origin: BACK_END } = new URL(DEPLOYMENT.api.production);

/** As the documentation gives it to whoever serves the app. */
const POLICY = /^default-src .*$/m.exec(readFileSync('docs/shipping.md', 'utf8'))![0];

/** The shipped build under its policy, with a simulated bank answering at the real one's address. */
const test = base.extend({
  // `context` depends on this fixture, so it is torn down first and the server closes only after
  // the pages have made their last request.
  baseURL: async ({}, use) => {
    const { url, close } = await startBank({ app: SHIPPED });
    await use(url);
    close();
  },
  context: async ({ context, baseURL }, use) => {
    // The page goes on calling the production address and only the fetch is sent elsewhere, with
    // path and query kept. To the browser these calls stay cross-origin, which is why the answers
    // need the CORS headers below.
    await context.route(`${BACK_END}/**`, async (route) => {
      const response = await route.fetch({ url: route.request().url().replace(BACK_END, baseURL!) });
      // A browser refuses the wildcard origin for requests with credentials, so the exact origin
      // is named. Scripts could not read the listed headers across origins if they were not
      // exposed.
      const cors = {
        'access-control-allow-origin': baseURL!,
        'access-control-allow-credentials': 'true',
        'access-control-expose-headers': 'X-CSRF-Token, X-MFA-Token, Link, ETag',
      };
      await route.fulfill({ response, headers: { ...response.headers(), ...cors } });
    });
    await context.route(`${baseURL}/**`, async (route) => {
      // The policy counts on the document's own response. Scripts, styles and data requests pass
      // on unchanged.
      if (!route.request().isNavigationRequest()) return route.fallback();
      const response = await route.fetch();
      await route.fulfill({ response, headers: { ...response.headers(), 'content-security-policy': POLICY } });
    });
    const violations: string[] = [];
    await context.exposeFunction('tellViolation', (what: string) => violations.push(what));
    // Init scripts run before the page's own, so violations during the first load are heard too.
    // The exposed function carries them out of the browser into the array.
    await context.addInitScript(() => {
      const { tellViolation } = window as unknown as { tellViolation: (what: string) => void };
      document.addEventListener('securitypolicyviolation', ({ violatedDirective, blockedURI, sourceFile }) =>
        tellViolation(`${violatedDirective}: ${blockedURI} in ${sourceFile}`),
      );
    });
    await use(context);
    // Requests may still be under way when the test ends. Their handlers are dropped and late
    // errors ignored, so that they don't fail a test that has passed.
    await context.unrouteAll({ behavior: 'ignoreErrors' });
    expect(violations, 'what the policy forbids').toEqual([]);
  },
});

test('a customer signs in, pays, takes the receipt and signs out, and no secret is readable on the wire', async ({ page, bank }) => {
  await page.goto('/');
  await enter(page, 'amina.all');
  const loginCode = await bank.code();
  await enterCode(page, () => loginCode);
  await open(page, 'Transfers', 'Within KVB');
  const firstTile = page.locator('ravo-picker-list ravo-tile [role=button]').first();
  await tap(page, firstTile);
  await tap(page, firstTile);
  await amount(page).fill('125');
  await proceed(page);
  await bank.code(loginCode);
  await confirm(page, bank);
  expect(await downloadReceipt(page)).toContain('125.00');
  await logOut(page);

  const [{ body }] = await bank.received('/private/v1/transfers', 'POST');
  const wire = (await bank.received()).map(({ raw }) => raw).join();
  // Proves that a full IBAN is searched for below. A masked or reshaped one would be absent from
  // the traffic anyway and show nothing.
  expect(body.accountFrom.iban).toMatch(/^SA\d{22}$/);
  // The code is searched with its quotes, as a whole JSON string, because its bare digits could
  // turn up by chance inside a longer number.
  for (const secret of [PASSWORD, `"${loginCode}"`, body.accountFrom.iban]) expect(wire).not.toContain(secret);
});

base('the package holds nothing that is meant for developers', () => {
  const scripts = readdirSync(SHIPPED).filter((file) => file.endsWith('.js'));
  const code = scripts.map((file) => readFileSync(`${SHIPPED}/${file}`, 'utf8')).join();
  // Keeps the marks that do occur, so a failure names them instead of just saying that there was
  // one.
  const found = ['assets/playground', 'nativeMockConfig', 'qa.bank.example'].filter((mark) => code.includes(mark));
  expect(found).toEqual([]);
  expect(existsSync(`${SHIPPED}/assets/playground`)).toBe(false);
});
