import { decline, refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { guide } from '../../documents/guide.ts';
import { amount, vatOn } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { payBill } from './history.ts';
import { checkedName, listed, payer, sumOf } from './payer.ts';

/** Its operator refuses every recharge. */
const BARRED = '0559999999';

interface Operator {
  readonly code: string;
  readonly name: Json;
  /** The only ones that it takes. */
  readonly amounts?: readonly number[];
}
const operators: Readonly<Record<string, Operator>> = {
  SAWA: { code: '001', name: text('SAWA', 'سوا'), amounts: [20, 50, 100, 200, 300] },
  MOBILY: { code: '005', name: text('MOBILY', 'موبايلي') },
  ZAIN: { code: '044', name: text('ZAIN', 'زين') },
  VIRGIN: { code: '151', name: text('VIRGIN', 'فيرجن') },
  LEBARA: { code: '184', name: text('LEBARA', 'ليبارا'), amounts: [15, 30, 60, 120] },
};
const operator = (type: string | null) => operators[type ?? ''] ?? refuse(400, 'UNKNOWN_OPERATOR', `there is no operator ${type}`);
const LINES = [
  { id: 'VOICE', description: text('Calls and data', 'مكالمات وبيانات') },
  { id: 'DATA', description: text('Data only', 'بيانات فقط') },
];

const rows: readonly [operator: string, number: string, nickname: Words, holder: Words][] = [
  ['SAWA', '0551234567', ['Mother', 'الوالدة'], ['Fatima Nasser', 'فاطمة ناصر']],
  ['SAWA', '0557654321', ['Driver', 'السائق'], ['Anwar Malik', 'أنور مالك']],
  ['SAWA', BARRED, ['Old phone', 'الجوال القديم'], ['Saleh Nasser', 'صالح ناصر']],
  ['MOBILY', '0561112233', ['Sara', 'سارة'], ['Sara Nasser', 'سارة ناصر']],
  ['MOBILY', '0564445566', ['Tablet', 'اللوحي'], ['Adel Nasser', 'عادل ناصر']],
  ['ZAIN', '0591234000', ['Router', 'الراوتر'], ['Adel Nasser', 'عادل ناصر']],
  ['LEBARA', '0577000111', ['Maria', 'ماريا'], ['Maria Santos', 'ماريا سانتوس']],
];

const registry = perCustomer((customer) => ({
  lastId: rows.length,
  numbers: (has(customer, 'no bills') ? [] : rows).map(([type, subscription, nickname, holder], i): Json => ({
    ...{ id: i + 1, biller: operators[type].code, billerDescription: operators[type].name },
    ...{ subscription, nickname: text(...nickname), fullname: text(...holder) },
  })),
}));
const numbers = (call: Call) => registry(call).numbers;

const registered = (call: Call, sent: Json, code = sent.biller): Json =>
  numbers(call).find(({ biller, subscription }) => biller === code && subscription === sent.subscription) ??
  decline(404, 'UNKNOWN_NUMBER', ['This number is not registered with this operator.', 'هذا الرقم غير مسجل لدى هذا المشغل.']);

/** Answers its operator. */
function checkNew(call: Call, bill: Json): Operator {
  const own = Object.values(operators).find(({ code }) => code === bill?.biller) ?? operator(null);
  checkedName(bill.nickname);
  if (!/^(05|9665)\d{8}$/.test(bill.subscription))
    decline(400, 'WRONG_NUMBER', ['This is no Saudi mobile number.', 'هذا ليس رقم جوال سعودياً.']);
  if (own !== operators['SAWA'] && !bill.paymentType)
    decline(400, 'PAYMENT_TYPE', ['Please choose a payment type.', 'يرجى اختيار نوع الدفع.']);
  if (numbers(call).some(({ subscription }) => subscription === bill.subscription))
    decline(400, 'DUPLICATE', ['This number is registered already.', 'هذا الرقم مسجل مسبقاً.']);
  return own;
}

const withVat = (mobiles: Json[]) => sumOf(mobiles.flatMap(({ rechargeAmount, vatAmount }) => [rechargeAmount, vatAmount]));

function recharge(call: Call, payment: Json, mobile: Json): Json {
  if (mobile.subscription !== BARRED) return { ...mobile, ...payBill(call, payment, mobile, withVat([mobile])) };
  return { ...mobile, executionStatus: 'FAILED', errorDescription: text('This number is out of service.', 'هذا الرقم خارج الخدمة.') };
}

guide('Bills', [['A SAWA number whose recharge fails', BARRED]]);

export default domain(
  {
    'GET /private/v1/bills/mobility/list': (call) => numbers(call).filter(({ biller }) => biller === operator(call.query.get('type')).code),
    'GET /private/v1/bills/mobility/info': ({ query }) => {
      const { code, name } = operator(query.get('type'));
      return { id: code, description: name, ...(query.get('type') !== 'SAWA' && { billerPaymentType: true, paymentTypeList: LINES }) };
    },
    'GET /private/v1/bills/mobility/amounts': () => operators['SAWA'].amounts?.map((value) => amount(value)),
    'GET /private/v1/bills/mobility/lebara_amounts': () => operators['LEBARA'].amounts?.map((value) => amount(value)),
  },
  transactions('/private/v1/bills/mobility/recharge', {
    create(call, record) {
      const { code, amounts } = operator(record['mobilityType']);
      const bills = listed(record, (sent) => registered(call, sent, code)).map((mobile) => {
        if (amounts && !amounts.includes(mobile.amount.value))
          decline(400, 'WRONG_AMOUNT', ['The operator doesn’t offer this amount.', 'المشغل لا يوفر هذا المبلغ.']);
        return { ...mobile, rechargeAmount: mobile.amount, vatAmount: vatOn(mobile.amount) };
      });
      const [sum, total] = [sumOf(bills.map((mobile) => mobile.amount)), withVat(bills)];
      const account = payer(call, record['account'], 'mobileRecharge', total);
      return { bills, account, amount: sum, totalRechargeAmount: sum, totalRechargeAmountWithTotalVat: total };
    },
    confirm(call, record) {
      payer(call, record['account'], 'mobileRecharge', record['totalRechargeAmountWithTotalVat']);
      const bills: Json[] = record['bills'].map((mobile: Json) => recharge(call, record, mobile));
      const paid = bills.filter(({ errorDescription }) => !errorDescription);
      return { bills, paidSuccessAmount: withVat(paid), state: paid.length ? 'SUCCESS' : 'FAILED' };
    },
    receipt: ({ account, bills, paidSuccessAmount }) => [
      'Mobile recharge',
      [
        ['From', account],
        ...bills.map((mobile: Json) => [mobile.subscription, [mobile.nickname, mobile.rechargeAmount, mobile.errorDescription]]),
        ['Paid with VAT', paidSuccessAmount],
      ],
    ],
  }),
  transactions('/private/v1/bills/mobility/add', {
    create: (call, { bill }) => void checkNew(call, bill),
    confirm(call, { bill }) {
      const { biller, subscription, nickname, fullname } = bill;
      numbers(call).push({
        biller,
        subscription,
        nickname,
        fullname,
        billerDescription: checkNew(call, bill).name,
        id: ++registry(call).lastId,
      });
    },
    receipt: ({ bill }) => ['Mobile number added', { Number: bill.subscription, Holder: bill.fullname, Name: bill.nickname }],
  }),
  transactions('/private/v1/bills/mobility/delete', {
    state: 'READY',
    create(call, { bills }) {
      if (!bills?.length) decline(400, 'NOTHING_CHOSEN', ['Please choose a number.', 'يرجى اختيار رقم.']);
      return { bills: bills.map((sent: Json) => registered(call, sent)) };
    },
    confirm(call, { bills }) {
      registry(call).numbers = numbers(call).filter(({ id }) => !bills.some((gone: Json) => gone.id === id));
    },
  }),
);
