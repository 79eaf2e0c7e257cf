import { decline, text } from '../../answers.ts';
import type { Json } from '../../contract.ts';
import { stamp } from '../../dates.ts';
import { amount, convert } from '../../money.ts';
import { domain } from '../../routes.ts';
import { transactions } from '../../transactions.ts';
import { account } from '../accounts/accounts.ts';
import type { LimitKind } from '../accounts/limits.ts';
import { cost, pay, receive, type Payment } from '../accounts/payments.ts';
import { beneficiaries } from '../beneficiaries/beneficiaries.ts';
import { usualPurpose } from '../sendora/transfers.ts';

type Purpose = [code: string, english: string, arabic: string];
const purpose = (category: Json, ...list: Purpose[]) => ({
  category,
  purposes: list.map(([code, en, ar]) => ({ code, description: text(en, ar) })),
});
const purposes = [
  purpose(
    text('Family', 'العائلة'),
    ['101', 'Family support', 'إعالة الأسرة'],
    ['102', 'Gift', 'هدية'],
    ['103', 'Household expenses', 'مصاريف المنزل'],
  ),
  purpose(
    text('Services', 'الخدمات'),
    ['201', 'Rent', 'إيجار'],
    ['202', 'School fees', 'رسوم مدرسية'],
    ['203', 'Medical treatment', 'علاج طبي'],
    ['204', 'Maintenance', 'صيانة'],
  ),
  purpose(text('Business', 'الأعمال'), ['301', 'Payment of an invoice', 'سداد فاتورة'], ['302', 'Salary of an employee', 'راتب موظف']),
];

/** The exchange between two currencies, or nothing where there is none. */
function deal(value: number, sent: string, from: string, to: string): Json {
  if (from === to) return null;
  return {
    convertedAmount: amount(convert(value, sent, to), to),
    currencyExpiryTime: 60,
    rateOriginAmount: { rateFinalAmount: amount(1, to), rateOriginAmount: amount(convert(1, to, from), from, 4) },
    timeOfConversion: stamp(),
  };
}

/** The local limit also holds for transfers within the bank. */
const types: Readonly<Record<string, LimitKind>> = { ips: 'IPS', proxy: 'IPS', sendora: 'SENDORA' };
const typeOf = ({ beneficiary, type }: Json) => types[type] ?? (beneficiary?.type === 'INTERNATIONAL' ? 'INTERNATIONAL' : 'LOCAL');

const payment = ({ accountFrom, amount: sent }: Json, limit: LimitKind): Payment => ({ account: accountFrom, amount: sent, limit });

/** What a receipt says of the money. */
const sums = ({ amount: sent, totalAmount, crossCurrencyDeal }: Json) => ({
  Amount: sent,
  ...(crossCurrencyDeal && { 'Total amount': totalAmount, 'Destination amount': crossCurrencyDeal.convertedAmount }),
});

export default domain(
  {
    'GET /private/v1/purposes': () => purposes,
    // Some beneficiaries have none.
    'GET /private/v1/default_purposes/{{beneficiaryId}}': (call) => {
      const id = call.params['beneficiaryId'];
      const ofRemittance = usualPurpose(call, id);
      if (ofRemittance !== undefined) return ofRemittance;
      return /^\d+$/.test(id) ? purposes[Number(id) % purposes.length].purposes[0] : null;
    },
  },
  transactions('/private/v1/transfers', {
    create(call, record) {
      const { amount: sent, beneficiary, accountFrom } = record;
      const type = typeOf({ beneficiary, type: call.params['path'] });
      const own = cost(call, payment(record, type));
      // Only those of the bank's own lists are known here; others come from a service of their own.
      const known = beneficiaries(call).find(({ id }) => id === beneficiary?.id) ?? (types[call.params['path']] && beneficiary);
      if (!known) decline(400, 'BENEFICIARY', ['Please choose a beneficiary.', 'يرجى اختيار مستفيد.']);
      if (known.status && known.status !== 'ACTIVE')
        decline(400, 'BENEFICIARY', ['This beneficiary is not active.', 'هذا المستفيد غير نشط.']);
      const { currency: paying } = account(call, accountFrom.id);
      return {
        ...{ type, beneficiary: known, accountFrom: account(call, accountFrom.id), amount: amount(sent.value, sent.currency) },
        totalAmount: own,
        crossCurrencyDeal: deal(sent.value, sent.currency, paying.currency, known.currency?.currency ?? paying.currency),
      };
    },
    confirm(call, record) {
      const { type, journalId, beneficiary: partner } = record;
      pay(call, payment(record, type), { journalId, transactionDescription: partner.name, partner });
    },
    receipt: ({ beneficiary, purposeDescription: Purpose, instruction1: Notes, ...record }) => [
      'Transfer',
      { To: beneficiary.name, IBAN: beneficiary.account?.formatedIban, ...sums(record), Purpose, Notes },
    ],
  }),
  transactions('/private/v1/owntransfers', {
    state: 'READY',
    create(call, record) {
      const own = cost(call, payment(record, 'OWN'));
      const [from, to] = [account(call, record['accountFrom'].id), account(call, record['accountTo'].id)];
      if (from === to) decline(400, 'SAME_ACCOUNT', ['Please choose two different accounts.', 'يرجى اختيار حسابين مختلفين.']);
      const { value, currency: sent } = record['amount'];
      return {
        ...{ accountFrom: from, accountTo: to, amount: amount(value, sent), totalAmount: own },
        crossCurrencyDeal: deal(value, sent, from.currency.currency, to.currency.currency),
      };
    },
    confirm(call, record) {
      const { accountFrom: from, accountTo: to, amount: sent, journalId } = record;
      pay(call, payment(record, 'OWN'), { journalId, transactionDescription: to.nickName });
      receive(call, { account: to, amount: sent }, { journalId, transactionDescription: from.nickName });
    },
    receipt: (record) => ['Transfer between own accounts', { To: record['accountTo'], ...sums(record) }],
  }),
);
