/*
 * Answers for government services: what can be paid or refunded, what it costs, paying it, asking
 * for a refund, and searching both histories. `find` turns the codes of a request into a biller
 * and a service, and the later steps work on that pair. `feeOf` prices a payment when it is quoted
 * and again when it is created; confirming books it and puts it on top of the history. Confirmed
 * refund requests go into the same store for each customer, `past`, but book nothing.
 */
import { decline, text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { daysAgo, stamp } from '../../values/dates.ts';
import { guide } from '../../documents/guide.ts';
import { randomDigits } from '../../values/ids.ts';
import { page } from '../../routes/lists.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { pay } from '../accounts/payments.ts';
import { checkId, governmentBeneficiaries } from './government-beneficiaries.ts';
import { bicOf, BILLERS, choicesOf, configuration, REFUND_STATES, REFUNDING, type Biller, type Service } from './government-services.ts';
import { isWithin, payer, sumOf } from './payer.ts';

const THIS_BANK = bicOf('99');
const FIRST_REFUND = 880001;

/**
 * A service counts only under its own biller: '003' with biller '091' is declined. The list passed
 * in sets the limits, so with `REFUNDING` a service that can't be refunded is unknown.
 */
function find(billers: readonly Biller[], billerId: unknown, code: unknown): [Biller, Service] {
  const biller = billers.find((one) => one.billerId === billerId);
  const service = biller?.services.find((one) => one.code === code);
  return biller && service ? [biller, service] : decline(400, 'SERVICE', ['We don’t know this service.', 'هذه الخدمة غير معروفة.']);
}

function fits({ type, minimumLength, maximumLength }: Json, value: string): boolean {
  // Takes the years 1300 to 1599 and up to 30 days in any month, the most that a Hijri month has.
  // It doesn't check whether that month really has 30 days.
  if (type === 'HijriDate') return /^1[345]\d\d-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|30)$/.test(value);
  if (type === 'Number' && !/^\d+$/.test(value)) return false;
  // For a type with choices, `includes` gives true or false and the lengths are ignored. Only
  // undefined, from a type without choices, gets past `??` to the length check.
  return choicesOf(type)?.includes(value) ?? (value.length >= minimumLength && value.length <= (maximumLength || Infinity));
}

function checkParameters({ parameters }: Service, { beneficiaryId, params }: Json): void {
  checkId(beneficiaryId);
  const sent = new Map<string, string | null>((params ?? []).map(({ name, value }: Json) => [name, value]));
  const asked = parameters.filter(({ name }) => name !== 'BeneficiaryId');
  for (const parameter of asked) {
    // Missing and null count alike: accepted for an optional parameter, declined for a required
    // one. An empty text is a value and goes to `fits`, where an optional date fails but a number
    // plate passes.
    const value = sent.get(parameter.name) ?? null;
    const { en, ar } = parameter.description;
    if (value === null ? parameter.required : !fits(parameter, value))
      decline(400, 'PARAMETER', [`Please check “${en}”.`, `يرجى التحقق من «${ar}».`]);
  }
  if (sent.size > asked.length)
    decline(400, 'PARAMETER', ['This service doesn’t ask for all of this.', 'هذه الخدمة لا تتطلب كل هذه البيانات.']);
}

function feeOf(call: Call, request: Json): Json {
  const [biller, service] = find(BILLERS, request?.billerCode, request?.serviceCode);
  checkParameters(service, request);
  // A service without a duration is charged once. Renewing a licence for five years costs 40 × 5 =
  // 200, and with 17.25 for delivery 217.25 is due.
  const years = Number(request.params?.find(({ name }: Json) => name === 'Duration')?.value ?? 1);
  const feeDetails = [
    { type: text('Service fee', 'رسوم الخدمة'), amount: amount(service.fee * years) },
    { type: text('Delivery', 'التوصيل'), amount: amount(17.25) },
  ];
  // The ID needn't be registered. If it isn't, a fixed name is answered in place of the nickname.
  const known = governmentBeneficiaries(call).find(({ subscription }) => subscription === request.beneficiaryId);
  return {
    ...{ billerID: biller.billerId, beneficiaryName: known?.nickname ?? text('Hassan Mahmoud', 'حسن محمود'), feeDetails },
    ...{ feeReferenceId: randomDigits(8), sadadReferenceId: randomDigits(10) },
    dueAmount: sumOf(feeDetails.map((part) => part.amount)),
  };
}

const paymentRow = ([{ billerId, name }, { code }]: [Biller, Service], more: Json): Json => ({
  ...{ billerId, billerDescription: name, serviceCode: Number(code) },
  ...more,
});
/**
 * `n` counts from 0 and gives the refund ID; `state` is a position in `REFUND_STATES`. The amount
 * is the plain fee, not multiplied by years and without delivery.
 */
function refundRow([{ billerId }, { code, fee }]: [Biller, Service], n: number, state: number, date: string): Json {
  const [refundStatus, ...words] = REFUND_STATES[state];
  return {
    ...{ billerID: billerId, serviceCode: code, refundId: String(FIRST_REFUND + n), refundAmount: amount(fee), ownerBankId: THIS_BANK },
    ...{ refundStatus, displayStatus: { name: refundStatus, value: text(...words) }, refundRequestDate: date, refundProcessDate: date },
  };
}

const ALL = BILLERS.flatMap((biller) => biller.services.map((service): [Biller, Service] => [biller, service]));

/** The newest first. Most refunds are of the first service and were paid, so that this search has several pages. */
const past = perCustomer((customer) => {
  // Row 0 is the newest, so the refund IDs run backwards, from 880034 at the top to 880001 at the
  // end.
  const length = has(customer, 'no bills') ? 0 : 34;
  return {
    payments: Array.from({ length }, (_, i) => {
      // Goes round the six services in turn. Row 7 is `ALL[1]`, a lost licence: 100 + 17.25 =
      // 117.25, paid 3 + 63 = 66 days ago.
      const pair = ALL[i % ALL.length];
      return paymentRow(pair, { amount: amount(pair[1].fee + 17.25), sadadRefNumber: 5500100000 + i, tranDate: daysAgo(3 + i * 9) });
    }),
    refunds: Array.from({ length }, (_, i) => refundRow(ALL[i % 7 === 6 ? 3 : 0], length - 1 - i, i % 8 === 7 ? 2 : 1, daysAgo(6 + i * 9))),
  };
});

const offered = (billers: readonly Biller[]) => (call: Call) => {
  // A service without `offers`, such as paying a violation, gets an empty list, because no first
  // digit equals undefined.
  const [, { offers }] = find(billers, call.query.get('biller'), call.query.get('service'));
  return governmentBeneficiaries(call).filter(({ subscription }) => subscription[0] === offers);
};

function isRefundSought(row: Json, filter: Json): boolean {
  // A search by ID ignores the other filters.
  if (filter.radioSel === 'BYID') return row.refundId === filter.refundId;
  // The filter holds the biller's `id`, such as DRIVING_LICENSE, but the rows hold its `billerId`,
  // here '091'. For an unknown biller this is undefined and no row matches.
  const billerId = BILLERS.find(({ id }) => id === filter.biller)?.billerId;
  const isOfService = row.billerID === billerId && row.serviceCode === filter.service;
  return (
    isOfService && row.refundStatus === filter.statusId && row.ownerBankId === filter.ownerBankId && isWithin(row.refundProcessDate, filter)
  );
}

guide('Bills', [
  ['ID number for a government service', 'ten digits that start with 1 or 2'],
  ['Refund ID', String(FIRST_REFUND)],
  ['Refunds on several pages', 'Driving licences, Renew a licence, Refunded, This bank'],
]);

export default domain(
  {
    'GET /private/v1/moi/paymentConfig': () => configuration(BILLERS),
    'GET /private/v1/moi/refund/refundConfig': () => configuration(REFUNDING),
    'GET /private/v1/moi/beneficiaries': offered(BILLERS),
    'GET /private/v1/moi/refund/beneficiariesMOI': offered(REFUNDING),
    'POST /private/v1/moi/calculateFee': (call) => feeOf(call, call.body),
    'POST /private/v1/moi/payment/history': (call) => {
      const { sadadReferenceNumber: reference, serviceCode, biller } = call.body;
      // A filter that is left empty lets the rows through. Reference and service code are numbers
      // in the rows, so types are converted before comparing: '041' has to match 41.
      const rows = past(call)
        .payments.filter((row) => (!reference || String(row.sadadRefNumber) === reference) && isWithin(row.tranDate, call.body))
        .filter((row) => (!serviceCode || row.serviceCode === Number(serviceCode)) && (!biller || row.billerId === biller));
      return page(call, rows);
    },
    'POST /private/v1/moi/refund/history': (call) =>
      page(
        call,
        past(call).refunds.filter((row) => isRefundSought(row, call.body)),
      ),
  },
  transactions('/private/v1/moi', {
    create(call, { feeData, fee, account }) {
      // Priced afresh, so the sum that gets booked comes from here. The fee that the app sends
      // back only has to agree with it.
      const { dueAmount } = feeOf(call, feeData);
      if (fee?.amount?.value !== dueAmount.value)
        decline(400, 'WRONG_TOTAL', ['This is not the fee that is due.', 'هذه ليست الرسوم المستحقة.']);
      return { amount: dueAmount, account: payer(call, account, 'govermmentPayments', dueAmount) };
    },
    confirm(call, { feeData, fee, account, amount: sum, journalId }) {
      const pair = find(BILLERS, feeData.billerCode, feeData.serviceCode);
      // Paying comes before the history: if it throws, no row is added.
      pay(call, { account, amount: sum }, { journalId, transactionType: 'BIL', transactionDescription: pair[1].name });
      const references = { sadadRefNumber: Number(fee.sadadReferenceId), bankRefNumber: fee.feeReferenceId };
      past(call).payments.unshift(paymentRow(pair, { ...references, amount: sum, tranDate: stamp() }));
    },
    receipt: ({ feeData, fee, account }) => [
      'Government payment',
      {
        ...{ Account: account, Service: find(BILLERS, feeData.billerCode, feeData.serviceCode)[1].name, Amount: fee.amount },
        ...{ Beneficiary: [fee.beneficiaryName, feeData.beneficiaryId], 'SADAD reference': fee.sadadReferenceId },
      },
    ],
  }),
  transactions('/private/v1/moi/refund', {
    state: 'READY',
    create(call, record) {
      checkParameters(find(REFUNDING, record['biller'], record['service'])[1], record);
      // No sum is passed, so `payer` checks that the account may be used for this but not whether
      // it can pay.
      return { account: payer(call, record['account'], 'govermmentPayments') };
    },
    // The ministry reviews it first, so no money moves yet.
    confirm(call, { biller, service }) {
      const { refunds } = past(call);
      // The length has to be read before the row goes in. Rows are added and not removed, so it
      // gives a new ID: after 34 rows 880035, and 880001 for a customer without any.
      const row = refundRow(find(REFUNDING, biller, service), refunds.length, 0, stamp());
      refunds.unshift(row);
      const status = row.displayStatus.value;
      return {
        result: { refundId: row.refundId, refundStatusCode: status, refundStatusDescription: status, date: stamp(), daysToRefund: 3 },
      };
    },
  }),
);
