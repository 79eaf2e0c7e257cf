// By which ways the bank writes to a customer, for each account and card and for marketing.
import { decline, refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { accounts } from '../accounts/accounts.ts';
import { creditCards, recordOf } from '../cards/credit-cards.ts';
import { profile } from './profile.ts';
import { pushDevices } from './push-devices.ts';

const BASE = '/private/v1/notificationCenter/notifications';

const chosen = perCustomer(() => ({
  /** The new addresses whose code came back, and the one that is waiting for it. */
  verified: [] as string[],
  codeSentTo: '',
  marketing: ['sms', 'email'],
  /** By number; a product that was never changed isn't here. */
  products: new Map<string, Json>(),
}));

/**
 * What a product has until the customer saves something else. The attribute values are strings,
 * also for numbers and booleans.
 */
const usual = (productType: string, { id, number }: Json): Json => ({
  ...{ productType, productId: String(id), number, language: 'en' },
  productChannelPreferences: [
    { productCategoryLabel: 'nonfinancial', channels: ['sms'] },
    {
      productCategoryLabel: 'financial',
      channels: ['sms', 'push'],
      attributes: [
        { key: 'showBalance', type: 'boolean', value: 'true' },
        { key: 'minAmount', type: 'number', value: '100' },
      ],
    },
  ],
});

/**
 * Only active, visible accounts and open cards appear, so saved preferences of a product that
 * drops out are kept but not shown. The saved version replaces the usual one as a whole.
 */
export const productPreferences = (call: Call): Json[] =>
  [
    ...accounts(call).flatMap((account) => (account.status === 'ACTIVE' && !account.hidden ? [usual('account', account)] : [])),
    ...creditCards(call).flatMap((card) => (card.status === 'OPEN_1' ? [usual('creditcard', recordOf(card))] : [])),
  ].map((product) => chosen(call).products.get(product.number) ?? product);

/**
 * Finds marketing by its label, in whichever product has it first. Without such an entry the
 * result is empty, and confirming then clears the marketing channels.
 */
const marketingOf = (products: Json[]): string[] =>
  products.flatMap((product) => product.productChannelPreferences).find((one) => one.productCategoryLabel === 'marketing')?.channels ?? [];

export default domain(
  transactions(`${BASE}/product_preferences`, {
    create(call, { email }) {
      // The current address needs no code; a new one has to be among those verified earlier.
      if (![profile(call).email, ...chosen(call).verified].includes(email))
        refuse(400, 'EMAIL_NOT_VERIFIED', `no code came back from ${email}`);
      return { emailVerified: true };
    },
    confirm(call, { email, products }) {
      // The customer's KYC answers read the e-mail from this profile too.
      profile(call).email = email;
      chosen(call).marketing = marketingOf(products);
      // The marketing entry has no number, so it is skipped here; `marketingOf` has already taken
      // its channels.
      for (const product of products) if (product.number) chosen(call).products.set(product.number, product);
    },
    receipt: ({ email, phoneNumber, products }) => [
      'Communication preferences',
      { Mobile: phoneNumber, 'E-mail': email, Marketing: marketingOf(products) },
    ],
  }),
  {
    // Marketing comes as a first product without a number, the same shape that `confirm` takes
    // apart.
    [`GET ${BASE}/inquire_product_preferences`]: (call) => ({
      ...{ email: profile(call).email, emailVerified: true, phoneNumber: call.customer.phone, pushEnabled: pushDevices(call).length > 0 },
      products: [
        { productChannelPreferences: [{ productCategoryLabel: 'marketing', channels: chosen(call).marketing }] },
        ...productPreferences(call),
      ],
    }),
    [`POST ${BASE}/customer_verify_email`]: (call) => {
      // Only the latest address is remembered, so after a second request the first address can't
      // be verified any more.
      chosen(call).codeSentTo = call.body.email;
      call.session.sendCode(call.body, call.body.email, 0);
      return {};
    },
    [`POST ${BASE}/customer_verify_email_code`]: (call) => {
      const { email, code } = call.body;
      // Both have to fit: a correct code sent with another address than the last one is declined
      // too.
      if (email !== chosen(call).codeSentTo || !call.session.isCode(code))
        decline(400, 'WRONG_CODE', ['This code is not correct.', 'هذا الرمز غير صحيح.']);
      chosen(call).verified.push(email);
      return {};
    },
  },
);
