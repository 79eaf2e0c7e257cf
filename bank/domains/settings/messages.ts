/*
 * Keeps a generated list of notifications for each customer and lets the app search it by period
 * and delete single messages. `PERIODS` feeds both the list of choices and the search, so each
 * period on offer can be searched. Deleting changes the kept array, and later searches no longer
 * find the message.
 */
import { refuse, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { daysAgo } from '../../values/dates.ts';
import { lookups, page } from '../../routes/lists.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer } from '../../routes/routes.ts';

const BASE = '/private/v1/notificationCenter/notifications';

const PERIODS: Readonly<Record<string, readonly [days: number, ...Words]>> = {
  LAST_7_DAYS: [7, 'Last 7 days', 'آخر 7 أيام'],
  LAST_30_DAYS: [30, 'Last 30 days', 'آخر 30 يوماً'],
  LAST_90_DAYS: [90, 'Last 90 days', 'آخر 90 يوماً'],
  LAST_YEAR: [365, 'Last year', 'آخر سنة'],
};

/** A # stands for a sum of money. */
const KINDS: readonly (readonly [channel: string, title: Words, content: Words])[] = [
  ['PUSH', ['Purchase', 'عملية شراء'], ['You paid # SAR with your debit card at Palm Market.', 'تم دفع # ريال ببطاقتك لدى أسواق النخيل.']],
  ['SMS', ['Incoming transfer', 'تحويل وارد'], ['# SAR have arrived in your Salary account.', 'تم إيداع # ريال في حساب الراتب.']],
  ['SMS', ['Cash withdrawal', 'سحب نقدي'], ['# SAR were withdrawn at a cash machine.', 'تم سحب # ريال من جهاز الصراف.']],
  [
    'EMAIL',
    ['Bill due', 'فاتورة مستحقة'],
    ['Your electricity bill of # SAR is due next week.', 'تستحق فاتورة الكهرباء بقيمة # ريال الأسبوع القادم.'],
  ],
  [
    'PUSH',
    ['Card payment', 'سداد البطاقة'],
    ['We have received # SAR for your credit card. Thank you.', 'استلمنا # ريال لسداد بطاقتك الائتمانية. شكراً لك.'],
  ],
];

/** The newest first, four in three days. */
const messages = perCustomer(({ accounts }): Json[] =>
  Array.from({ length: accounts === 'empty' ? 0 : 300 }, (_, i) => {
    const [channel, title, [en, ar]] = KINDS[i % KINDS.length];
    // Amounts run from 50 to 1949: index 14 gives 50 + 1918 % 1900 = 68.
    const sum = amount(50 + ((i * 137) % 1900)).display;
    // `replace` with a string changes only the first #, so a text can hold one sum. With 0.75 days
    // between them, the 300 messages reach back about 224 days.
    return {
      ...{ id: i + 1, messageId: `M${1001 + i}`, channel, status: 'SENT', sentDate: daysAgo(0.1 + i * 0.75) },
      ...{ title: text(...title), content: text(en.replace('#', sum), ar.replace('#', sum)) },
    };
  }),
);

export default domain(
  lookups({
    [`${BASE}/periods`]: Object.entries(PERIODS).map(([key, [, en, ar]]) => [key, en, ar]),
    [`${BASE}/categories`]: [
      ['FINANCIAL', 'Financial', 'مالية'],
      ['NON_FINANCIAL', 'Non-financial', 'غير مالية'],
      ['BOTH', 'All', 'الكل'],
    ],
  }),
  {
    [`GET ${BASE}/search_by_period`]: (call) => {
      const period = call.query.get('period') ?? '';
      // An unknown or missing period is refused before the number of days is read. The comparison
      // below includes a message sent exactly at the limit.
      const since = daysAgo((PERIODS[period] ?? refuse(400, 'WRONG_PERIOD', `there is no period ${period}`))[0]);
      return page(
        call,
        messages(call).filter(({ sentDate }) => sentDate >= since),
      );
    },
    [`DELETE ${BASE}/{{messageId}}`]: (call) => {
      const at = messages(call).findIndex(({ messageId }) => messageId === call.params['messageId']);
      // Has to come before the splice: an index of -1 would remove the last message, which is the
      // oldest one.
      if (at < 0) refuse(404, 'UNKNOWN_MESSAGE', `there is no message ${call.params['messageId']}`);
      messages(call).splice(at, 1);
      return {};
    },
  },
);
