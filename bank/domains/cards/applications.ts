// Applying for a credit or a prepaid card, and following the application.
import { randomInt } from 'node:crypto';
import { decline, refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has, type Customer } from '../../customers.ts';
import { daysAgo, stamp } from '../../values/dates.ts';
import { link, picture } from '../../documents/documents.ts';
import { guide } from '../../documents/guide.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { account, accounts } from '../accounts/accounts.ts';
import { creditCards, masked, PAYMENT_METHODS, printedName } from './credit-cards.ts';
import { highestLimit, INCOME } from './lending.ts';

// The hint points at the refusal in `decide`: obligations that high bring `highestLimit` down to
// 0. The figure is read from the lending rules, so the guide follows when they change.
guide('Cards', [['To have an application declined', `declare monthly obligations of ${INCOME} or more`]]);

/**
 * `bin` is derived from the logo, so logo 2 gets 499992, and the picture route finds a product by
 * that number. `organization` is 1 unless given; `decide` reads 3 as a product that carries no
 * credit.
 */
const product = (logoId: number, [productNameEnglish, productNameArabic]: Words, organization = 1) => ({
  ...{ logoId, bin: 499_990 + logoId, organization, billingCycle: 17, processControl: `P${logoId}` },
  ...{ productNameEnglish, productNameArabic },
});
/**
 * The order counts. `productsFor` cuts this list by position, with the prepaid card last, and
 * `HUES` is matched to it by index, so a product put in between shifts both.
 */
const PRODUCTS = [
  product(1, ['Classic', 'كلاسيكية']),
  product(2, ['Gold', 'ذهبية']),
  product(3, ['Platinum', 'بلاتينية']),
  product(4, ['Prepaid', 'مسبقة الدفع'], 3),
];
/**
 * One hue for each entry of `PRODUCTS`, in the same order.
 */
const HUES = [200, 40, 260, 160];

/** The second account, where there is one. */
const payrollAccount = (call: Call) => accounts(call)[1] ?? accounts(call)[0];

/**
 * Which products an account may have: none if it is not active, the prepaid card alone if it is
 * not in SAR, the first three for the payroll account and the first two for another SAR account.
 * `decide` asks again here, so a product that was not offered cannot be applied for.
 */
function productsFor(call: Call, id: unknown) {
  const chosen = account(call, id);
  if (chosen.status !== 'ACTIVE') return [];
  if (chosen.currency.currency !== 'SAR') return PRODUCTS.slice(3);
  // This compares objects, not ids, so it relies on `account` handing out the same object that
  // `accounts` lists. A customer with a single account has it as payroll account and is offered
  // all three.
  return PRODUCTS.slice(0, chosen === payrollAccount(call) ? 3 : 2);
}

/** The three ways to print a name, each cut to what fits on a card, and its length before that. */
function names(customer: Customer) {
  // The first word stays in front and the middle part goes before all the others. "AB CD" gives
  // "AB CD" (5), "AB S CD" (7) and "AB SALEH CD" (11).
  const [first, ...rest] = printedName(customer).split(' ');
  const form = (...middle: string[]) => {
    const name = [first, ...middle, ...rest].join(' ');
    // The length is taken before the cut: a name of 24 characters comes back as its first 21 and
    // the number 24, which tells the form that something was lost. `as const` keeps the pair a
    // tuple, so the name and the length have their own types.
    return [name.slice(0, 21), name.length] as const;
  };
  return { NONE: form(), INITIAL: form('S'), FULL: form('SALEH') };
}

/**
 * What the application form is filled with beforehand. The names offered here are the ones
 * `decide` accepts.
 */
function applicant({ customer }: Call): Json {
  const { NONE, INITIAL, FULL } = names(customer);
  const known = {
    ...{ cityCode: '1', poBox: '4521', occupation: '1', occupationDescription: text('Engineer', 'مهندس') },
    ...{ educationLevel: '3', educationLevelDescription: text('Bachelor', 'بكالوريوس') },
  };
  // The order of the spreads matters: `known` comes last, so its city '1' replaces the '0' set
  // before it. On a first application `known` is left out and the city stays '0', which `decide`
  // treats as not filled in.
  return {
    ...{ noneMiddleName: NONE[0], noneMiddleNameLengthBeforeTrimming: NONE[1] },
    ...{ initialMiddleName: INITIAL[0], initialMiddleNameLengthBeforeTrimming: INITIAL[1] },
    ...{ fullMiddleName: FULL[0], fullMiddleNameLengthBeforeTrimming: FULL[1] },
    ...{ postalCode: '12271', cityCode: '0' },
    ...(!has(customer, 'first application') && known),
  };
}

/**
 * Builds one row of the list of applications. There is no card yet, so the masked number is made
 * from a fixed beginning and the last four digits of the application: 70008812 shows as "4999 99**
 * **** 8812".
 */
const application = (number: string, limit: number, applicationDate: string, approved = true): Json => ({
  ...{ applicationNumber: number, maskedNumber: masked(`499999000000${number.slice(-4)}`), limit: amount(limit), applicationDate },
  processStatus: approved ? 'APPROVED' : 'REVIEW',
  applicationStatus: approved ? text('Approved', 'تمت الموافقة') : text('Under review', 'قيد المراجعة'),
});
const isNew = (customer: Customer) => has(customer, 'first application') || has(customer, 'no cards');
/**
 * Each customer's list is kept and changed in place: both `confirm` steps below put new rows at
 * its front, so the newest stands first. A new customer starts with none, others with one approved
 * and one under review.
 */
const applications = perCustomer((customer) =>
  isNew(customer) ? [] : [application('70008812', 12_000, daysAgo(3)), application('70006390', 25_000, daysAgo(12), false)],
);
/**
 * The upper bound of `randomInt` is excluded, so this gives eight digits from 70000000 to
 * 79999999.
 */
const newNumber = () => String(randomInt(7e7, 8e7));

const terms = (call: Call, title: Words) => ({ version: 1, localizedUrl: link(call, title) });

/** The bank's own word, in any language. */
const DECLINED = 'Declined';

/**
 * There are two kinds of no. Input that the form should not have sent is refused with an error; an
 * application that fails the lending rules is answered as a normal record, with the reason in it.
 */
function decide(call: Call, record: Json): Json {
  const { account: chosen, cardLogoId, paymentMethod, namePrintedOnCard } = record;
  // '0' counts as empty because `applicant` answers it for a city that is not chosen yet. The
  // first missing field is the one reported.
  const missing = ['cityCode', 'poBox', 'occupation', 'educationLevel', 'deliveryMethod'].find(
    (name) => !record[name] || record[name] === '0',
  );
  if (missing) refuse(400, 'INCOMPLETE', `the application has no ${missing}`);
  if (!PAYMENT_METHODS[paymentMethod]) refuse(400, 'UNKNOWN_METHOD', `there is no payment method ${paymentMethod}`);
  // The names are worked out again from the customer and compared after the cut, so the form has
  // to send back one of the three texts exactly as offered.
  if (!Object.values(names(call.customer)).some(([name]) => name === namePrintedOnCard)) refuse(400, 'NAME', 'this name was not offered');
  const offered = productsFor(call, chosen?.id).find(({ logoId }) => logoId === cardLogoId);
  if (!offered) refuse(400, 'PRODUCT', `product ${cardLogoId} is not offered for account ${chosen.id}`);

  const { value, display } = amount(highestLimit(record.creditCardLendingProgram));
  // The first reason that holds wins, and `refusal` is false if none does. A prepaid product is
  // turned down here whatever the income, since this route gives credit. A limit of 0 means that
  // the declared obligations leave no room.
  const refusal =
    (offered.organization === 3 && text('This account can have no credit card.', 'لا يمكن إصدار بطاقة ائتمانية لهذا الحساب.')) ||
    (value === 0 && text('Your monthly obligations are too high for a credit card.', 'التزاماتك الشهرية أعلى من المسموح لبطاقة ائتمانية.'));
  // Here `amount` holds the formatted text and `value` the number: `confirm` needs the number for
  // the list, the receipt prints the text.
  const applicationInformation = {
    applicationNumber: newNumber(),
    statusDescription: 'Approved',
    approvedLimitMv: { value, amount: display },
  };
  if (!refusal) return { creditCardCreateApplication: { applicationInformation } };
  // A declined record carries no number and no limit. Its `statusDescription` is what `confirm`
  // tests, so both must use `DECLINED`.
  return {
    state: 'READY',
    creditCardCreateApplication: {
      applicationInformation: { statusDescription: DECLINED },
      rejectErrorInformation: [{ description: refusal }],
    },
  };
}

export default domain(
  {
    'GET /private/v1/cards/applications/pendings': applications,
    'GET /private/v1/cards/tracked': (call) => ({
      cards: creditCards(call)
        .filter(({ status }) => status === 'OPEN_0' && !isNew(call.customer))
        .map(({ number, holder, product: name, balance, limit }) => ({
          ...{ cardNumber: masked(number), holderName: holder, creditCardType: text(...name) },
          ...{ outstandingBalance: amount(balance), totalCreditLimit: amount(limit) },
        })),
    }),
    'GET /private/v1/cards/applications/getPayrollAccount': (call) => ({ accountId: { number: payrollAccount(call)?.number } }),
    'GET /private/v1/cards/applications/logos/{{accountIndex}}': (call) => productsFor(call, call.params['accountIndex']),
    'GET /private/v1/cards/applications/details/{{accountIndex}}': applicant,
    'GET /private/v1/cards/applications/getSIMAHForApplyCC': (call) =>
      terms(call, ['Credit bureau consent', 'الموافقة على الاستعلام الائتماني']),
    'GET /resources/creditcardtype/{{cardId}}/': ({ params }) => {
      // The path carries the bin as text, hence the `String`. 499992 is found at index 1, which
      // gives the Gold picture in hue 40.
      const at = PRODUCTS.findIndex(({ bin }) => String(bin) === params['cardId']);
      return at < 0
        ? refuse(404, 'UNKNOWN_PRODUCT', `there is no product ${params['cardId']}`)
        : picture(PRODUCTS[at].productNameEnglish, HUES[at]);
    },
    'GET /private/v1/cards/prepaid/application/embossed_name': ({ customer }) => {
      const { NONE, INITIAL, FULL } = names(customer);
      return {
        ...{ embossedName: NONE[0], embossedNameWithInitial: INITIAL[0], embossedNameWithMiddleName: FULL[0] },
        ...{ noneLengthBeforeTrimming: NONE[1], initialLengthBeforeTrimming: INITIAL[1], fullLengthBeforeTrimming: FULL[1] },
      };
    },
  },
  transactions('/private/v1/cards/applications', {
    calls: true,
    create: decide,
    // Gets what `decide` put into the record. A declined application has neither number nor limit
    // to list, so it is stopped before the list is touched.
    confirm(call, { creditCardCreateApplication: { applicationInformation: decision } }) {
      if (decision.statusDescription === DECLINED) refuse(409, 'DECLINED', 'a declined application was confirmed');
      applications(call).unshift(application(decision.applicationNumber, decision.approvedLimitMv.value, stamp()));
    },
    // The limit is read with `?.` because a declined record has none.
    receipt: ({ cardLogoName, namePrintedOnCard, creditCardCreateApplication: { applicationInformation: decision } }) => [
      'Credit card application',
      {
        Number: decision.applicationNumber,
        Card: cardLogoName,
        Name: namePrintedOnCard,
        'Approved limit': decision.approvedLimitMv?.amount,
      },
    ],
  }),
  transactions('/private/v1/cards/prepaid/application', {
    calls: true,
    // No lending rules apply here: a prepaid card needs an active account and a chosen form of the
    // name. The 4 is the logo of the prepaid entry in `PRODUCTS`.
    create(call, { account: chosen, printedNameOnCardEnum }) {
      if (!printedNameOnCardEnum) refuse(400, 'NAME', 'the application names no form of the name');
      if (account(call, chosen?.id).status !== 'ACTIVE') decline(400, 'ACCOUNT', ['This account is not active.', 'هذا الحساب غير نشط.']);
      return { applicationNumber: newNumber(), logoId: 4, termsId: terms(call, ['Terms of the prepaid card', 'شروط البطاقة مسبقة الدفع']) };
    },
    confirm(call, { applicationNumber }) {
      // Listed as approved with a limit of 0, as the card gives no credit.
      applications(call).unshift(application(applicationNumber, 0, stamp()));
    },
    // The form is a key of `names`, such as `INITIAL`; the cast to 'NONE' serves the type checker
    // and does not choose that form.
    receipt: ({ applicationNumber, account: chosen, printedNameOnCardEnum: form }, { customer }) => [
      'Prepaid card application',
      { Number: applicationNumber, Name: names(customer)[form as 'NONE'][0], Account: chosen },
    ],
  }),
);
