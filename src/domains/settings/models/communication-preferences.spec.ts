/*
 * Checks that the preference models turn a record into switches and back again without losing or
 * inventing anything. Each test builds a model from a record, in two cases acts on it as a screen
 * would, and then compares the restored record or the switches.
 */
import { CommunicationProductPreferenceModel } from './communication-preferences';
import { CommunicationProductPreference } from './notification-center';

const preference = (productCategoryLabel: string, channels: string[], attributes?: object[]) => ({
  productCategoryLabel,
  channels,
  attributes,
});
const product = (productType: string, productId: string, ...productChannelPreferences: object[]) => ({
  productType,
  productId,
  productChannelPreferences,
});

// The input breaks the expected order on purpose: account before card, `email` before `sms`,
// `minAmount` before `showBalance`.
it('gives back what it was made from, in the order that the bank expects', () => {
  const model = new CommunicationProductPreferenceModel(
    new CommunicationProductPreference({
      email: 'a@b.example',
      products: [
        product('account', 'a', preference('nonfinancial', ['email', 'sms'])),
        product(
          'creditcard',
          'c',
          preference(
            'financial',
            ['push'],
            [
              { key: 'minAmount', value: '0', type: 'number' },
              { key: 'showBalance', value: 'false', type: 'boolean' },
              { key: 'cardId', value: '', type: 'text' },
            ],
          ),
        ),
        product('loan', 'l', preference('marketing', ['sms', 'fax'])),
      ],
    }),
  );
  // The card came without a nonfinancial preference, so its three switches start as false and this
  // is the only one on.
  model.cards[0].nonFinancial.push = true;

  const { email, products = [] } = model.restore();
  const told = products.map(({ productId, productChannelPreferences }) => [
    productId,
    productChannelPreferences?.map(({ productCategoryLabel, channels }) => `${productCategoryLabel}: ${channels}`),
  ]);
  expect(email).toBe('a@b.example');
  // Marketing comes first, in a product without an id, then cards, then accounts. The loan is
  // gone: only its marketing preference was read, and `fax` was dropped as an unknown channel. The
  // account had no financial preference, so it gets one with no channels.
  expect(told).toEqual([
    [undefined, ['marketing: sms']],
    ['c', ['nonfinancial: push', 'financial: push']],
    ['a', ['nonfinancial: sms,email', 'financial: ']],
  ]);
  // Index 1 is the card, and its second preference is the financial one. The texts '0' and 'false'
  // are truthy and survive, while the empty `cardId` is filtered out.
  expect(products[1].productChannelPreferences?.[1].attributes?.map((a) => a.json())).toEqual([
    { key: 'showBalance', value: 'false', type: 'boolean' },
    { key: 'minAmount', value: '0', type: 'number' },
  ]);
});

// With true, typing the other address sets the flag on `customerInfo` to false, yet `restore` must
// still send true.
it.each([true, false])('sends the stored address with the flag that it had, %s, whatever was typed', (emailVerified) => {
  const model = new CommunicationProductPreferenceModel(new CommunicationProductPreference({ email: 'a@b.example', emailVerified }));
  for (const typed of ['other@b.example', 'a@b.example']) {
    model.emailTyped(typed);
    expect(model.restore().json()).toMatchObject({ email: 'a@b.example', emailVerified });
  }
});

it('has everything switched off where the bank knows nothing', () => {
  const { accounts, marketing } = new CommunicationProductPreferenceModel(new CommunicationProductPreference());
  expect([accounts, marketing.sms, marketing.push, marketing.email]).toEqual([[], false, false, false]);
});
