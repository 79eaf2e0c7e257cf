import { decline, text } from '../answers.ts';
import type { Json } from '../contract.ts';
import { amount, convert, currency } from '../money.ts';
import { domain, perCustomer, type Call } from '../routes.ts';
import { transactions } from '../transactions.ts';
import { account, book } from './accounts.ts';

const LIMIT = 50_000;
const used = perCustomer(() => ({ today: 0 }));

type Row = [name: string, nickName: string, code: string, status?: string];
const people: Record<string, Row[]> = {
  BANK: [
    ['Rana Khalil', 'Rana', 'SAR'],
    ['Majid Hilal', 'Majid', 'USD'],
    ['Salma Idris', 'Salma', 'SAR', 'INACTIVE'],
  ],
  LOCAL: [['Bassam Noor', 'Bassam', 'SAR']],
  INTERNATIONAL: [['Emma Brown', 'Emma', 'GBP']],
};
export const beneficiaries = perCustomer(() =>
  Object.entries(people).flatMap(([type, list], group) =>
    list.map(([name, nickName, code, status = 'ACTIVE'], i): Json => {
      const number = String(88_000_000 + group * 100 + i);
      const iban = `SA038000000060${number}00`;
      return {
        ...{ id: group * 100 + i + 1, type, name, nickName, status, currency: currency(code), iban },
        account: { number, iban, formatedIban: iban, currency: currency(code) },
        bankName: type === 'BANK' ? text('This bank', 'هذا البنك') : text('Another bank', 'بنك آخر'),
        statusDescription: status === 'ACTIVE' ? text('Active', 'نشط') : text('Not active', 'غير نشط'),
      };
    }),
  ),
);

const purposes = [
  { category: text('Family', 'العائلة'), purposes: [{ code: '101', description: text('Family support', 'إعالة الأسرة') }] },
  {
    category: text('Services', 'الخدمات'),
    purposes: [
      { code: '201', description: text('Rent', 'إيجار') },
      { code: '202', description: text('School fees', 'رسوم مدرسية') },
    ],
  },
];

const limit = (call: Call) => ({
  availableLimit: amount(LIMIT - used(call).today),
  effectiveLimit: amount(LIMIT),
  utilizedLimit: amount(used(call).today),
});

/** Checks an amount against account and limit, and answers what it costs the account in its own currency. */
function cost(call: Call, { accountFrom, amount: { value, currency: code } }: Json): number {
  const from = account(call, accountFrom.id);
  const own = convert(value, code, from.currency.currency);
  if (!(value > 0)) decline(400, 'WRONG_AMOUNT', ['The amount must be above zero.', 'يجب أن يكون المبلغ أكبر من صفر.']);
  if (own > from.balance.value) decline(400, 'BALANCE', ['There is not enough money in this account.', 'الرصيد في هذا الحساب غير كافٍ.']);
  if (convert(value, code, 'SAR') > LIMIT - used(call).today)
    decline(400, 'LIMIT', ['This is more than your limit for today.', 'المبلغ أكبر من حدك اليومي.']);
  return own;
}

/** The exchange between two currencies, or nothing where there is none. */
function deal(value: number, from: string, to: string): Json {
  if (from === to) return null;
  return {
    convertedAmount: amount(convert(value, from, to), to),
    currencyExpiryTime: 60,
    rateOriginAmount: { rateFinalAmount: amount(1, to), rateOriginAmount: amount(convert(1, to, from), from) },
    timeOfConversion: new Date().toISOString(),
  };
}

const paid = ({ amount: { value, currency: code } }: Json) => `${amount(value, code).display} ${code}`;

export default domain(
  {
    'GET /private/v1/beneficiaries/{{type}}': (call) => beneficiaries(call).filter(({ type }) => type === call.params['type']),
    'GET /private/v1/limits/own': limit,
    'GET /private/v1/limits/{{type}}': limit,
    'GET /private/v1/purposes': () => purposes,
    'GET /private/v1/default_purposes/{{beneficiaryId}}': ({ params }) => (params['beneficiaryId'] === '1' ? purposes[0].purposes[0] : {}),
  },
  transactions('/private/v1/transfers', {
    create(call, record) {
      const { amount: sent, beneficiary } = record;
      cost(call, record);
      const known = beneficiaries(call).find(({ id }) => id === beneficiary?.id);
      if (known?.status !== 'ACTIVE') decline(400, 'BENEFICIARY', ['This beneficiary is not active.', 'هذا المستفيد غير نشط.']);
      return {
        ...{ amount: amount(sent.value, sent.currency), totalAmount: amount(sent.value, sent.currency) },
        crossCurrencyDeal: deal(sent.value, sent.currency, known.currency.currency),
      };
    },
    confirm(call, record) {
      const own = cost(call, record);
      used(call).today += convert(record['amount'].value, record['amount'].currency, 'SAR');
      book(call, record['accountFrom'].id, -own, { journalId: record['journalId'], transactionDescription: record['beneficiary'].name });
    },
    receipt: (record) => ['Transfer', { To: record['beneficiary'].name, Amount: paid(record) }],
  }),
  transactions('/private/v1/owntransfers', {
    state: 'READY',
    create: (call, record) => {
      cost(call, record);
      const { amount: sent, accountTo } = record;
      return { crossCurrencyDeal: deal(sent.value, sent.currency, account(call, accountTo.id).currency.currency) };
    },
    confirm(call, record) {
      const { accountFrom, accountTo, amount: sent, journalId } = record;
      const to = account(call, accountTo.id);
      book(call, accountFrom.id, -cost(call, record), { journalId, transactionDescription: to.nickName });
      book(call, to.id, convert(sent.value, sent.currency, to.currency.currency), {
        journalId,
        transactionDescription: accountFrom.nickName,
      });
    },
    receipt: (record) => ['Transfer between own accounts', { To: record['accountTo'].nickName, Amount: paid(record) }],
  }),
);
