/*
 * Answers the requests about SMS messages, statements by post and the check of the postal address.
 * Statement delivery, the marketing switch and the state of the letter are kept per customer here,
 * and the transactions change the first two only when confirmed. What is shown for accounts and
 * cards isn't stored here but worked out from the communication preferences at each request, so a
 * change made there shows here too.
 */
import { text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { lookups } from '../../routes/lists.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { productPreferences } from './preferences.ts';

/**
 * `statement` holds a key of the lookup list below, so at first statements come on paper.
 */
const service = perCustomer((customer) => ({ statement: '1', marketing: true, isLetterExpired: has(customer, 'out of date') }));

/** What the communication preferences say about a product, as the SMS service shows it. */
function statusOf({ productType, number, language, productChannelPreferences }: Json): Json {
  // Every product needs a `financial` entry, as destructuring a missing one would throw.
  const { channels, attributes } = productChannelPreferences.find((one: Json) => one.productCategoryLabel === 'financial');
  // Attributes are optional and their values are strings. Hence the comparison with 'true' and the
  // conversion by `Number`; without `minAmount` the minimum is 0.
  const setting = (name: string) => attributes?.find(({ key }: Json) => key === name)?.value;
  return {
    ...{ accountNumber: number, accountType: productType === 'account' ? 1 : 8 },
    ...{ showBalance: setting('showBalance') === 'true', minimumLimit: amount(Number(setting('minAmount') ?? 0)) },
    status: channels.includes('sms') ? text('Active', 'مفعلة') : text('Inactive', 'غير مفعلة'),
    languageDescription: language === 'ar' ? text('Arabic', 'العربية') : text('English', 'الإنجليزية'),
  };
}

export default domain(
  lookups({
    '/private/v1/users/smsSettings/monthlyStatementPreferencesDescription': [
      ['0', 'No statement is sent', 'لا يتم إرسال كشف'],
      ['1', 'On paper, to your postal address', 'ورقياً إلى عنوانك البريدي'],
      ['2', 'As a file, in the app', 'ملف إلكتروني في التطبيق'],
    ],
  }),
  transactions('/private/v1/users/change_monthly_statements', {
    confirm: (call, { statementDeliveryCode }) => void (service(call).statement = statementDeliveryCode),
  }),
  transactions('/private/v1/users/sms_notification_activation_update/enable_or_disable', {
    create: ({ customer }) => ({ phoneNumber: customer.maskedPhone }),
    // Flips the stored value whatever the request says, so confirming two such transactions brings
    // back the first state.
    confirm: (call) => void (service(call).marketing = !service(call).marketing),
  }),
  {
    'GET /private/v1/users/statements': (call) => ({ statementDeliveryCode: service(call).statement }),
    'GET /private/v1/users/notification_activation_update/check_service_notification_status': (call) => service(call).marketing,
    'GET /private/v1/users/sms_contacts': ({ customer }) => ({
      maskedDefaultMobileNumber: customer.maskedPhone,
      mobileList: [customer.maskedPhone, '05******77'].map((mobileMaskedNumber, i) => ({ mobileMaskedNumber, isDefault: i === 0 })),
    }),
    'GET /private/v1/users/sms_current_accounts_and_credit_cards': (call) => ({
      currentAccountsAndCardsComunData: { currentAndCardAccounts: productPreferences(call).map(statusOf) },
    }),
    'GET /private/v1/users/address_verification': (call) => ({
      verifyAddressStatusCode: has(call.customer, 'out of date') ? '1' : '0',
      verifyAddressCodeExpiried: service(call).isLetterExpired,
      verifyAddressAttemptsLimits: false,
    }),
    'POST /private/v1/users/send_address_verification_letter': (call) => {
      // Clears only the expiry. The status code above comes from the customer's own data and stays
      // '1' for one who is out of date.
      service(call).isLetterExpired = false;
      return {};
    },
  },
);
