// Cash at an ATM without a card. The money leaves the account when a request is confirmed, and comes back if it isn't fetched.
import { decline, refuse, text } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { guide } from '../../documents/guide.ts';
import { randomDigits } from '../../values/ids.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { account } from './accounts.ts';
import { cost, pay, refund, type Payment } from './payments.ts';

const HOUR = 3_600_000;
/**
 * Sets both the moment a request runs out and the timer in `confirm`; the two have to agree.
 */
const VALIDITY = 3 * HOUR;

interface Request {
  /**
   * Kept whole, so that the same amount goes back to the same account.
   */
  readonly payment: Payment;
  readonly referenceNumber: string;
  /**
   * In milliseconds since 1970, to compare with `Date.now()`.
   */
  readonly expiresAt: number;
}
interface Service {
  isRegistered: boolean;
  /**
   * At most one at a time. While it is set the money is away from the account, so whoever clears
   * it must also give the money back.
   */
  pending?: Request;
  /** The last request ran out. */
  hasExpired: boolean;
}

/**
 * Reads request bodies and stored records alike. A missing sum counts as 0.
 */
const paymentOf = ({ ownAccount, amount: sum }: Json): Payment => ({ account: ownAccount, amount: amount(sum?.value ?? 0), limit: 'CASH' });

/**
 * The customer's traits choose the starting state. The request made here has an hour left and no
 * timer: the first call of `service` after that hour returns its money.
 */
const services = perCustomer((customer): Service => ({
  isRegistered: !has(customer, 'not registered for cash'),
  hasExpired: has(customer, 'cash expired'),
  pending: has(customer, 'cash pending')
    ? { payment: paymentOf({ ownAccount: { id: 1 }, amount: { value: 400 } }), referenceNumber: '48151623', expiresAt: Date.now() + HOUR }
    : undefined,
}));

guide('Cash without a card', [['Transaction PIN', 'any four digits']]);

/**
 * Clearing `pending` together with the refund is what keeps the money from coming back twice.
 * `hasExpired` is left to the caller, because a cancelled request hasn't run out.
 */
function giveBack(call: Call, own: Service, { payment }: Request) {
  refund(call, payment, { transactionType: 'ATM', transactionDescription: text('Cash request returned', 'استرداد طلب السحب النقدي') });
  own.pending = undefined;
}

/** The customer's service as it stands by the clock. */
function service(call: Call): Service {
  // Everything in here should read the state through this method, not through `services`, or it
  // may see a request whose time is over.
  const own = services(call);
  if (own.pending && own.pending.expiresAt <= Date.now()) {
    giveBack(call, own, own.pending);
    own.hasExpired = true;
  }
  return own;
}

/**
 * Runs at creation and again at confirmation, since in between the customer may have left the
 * service, confirmed another request or spent the money.
 */
function allowed(call: Call, record: Json): Payment {
  const { isRegistered, pending } = service(call);
  if (!isRegistered) decline(400, 'NOT_REGISTERED', ['Please register for this service first.', 'يرجى التسجيل في هذه الخدمة أولاً.']);
  if (pending) decline(400, 'PENDING', ['You already have a pending cash request.', 'لديك طلب سحب نقدي معلق.']);
  const payment = paymentOf(record);
  cost(call, payment);
  // True just for active accounts in SAR, so a passive account is declined here as well.
  if (!account(call, payment.account.id).operations.emergencyCashAvailable)
    decline(400, 'ACCOUNT', ['Cash can only be taken from an account in riyals.', 'السحب النقدي متاح من الحسابات بالريال فقط.']);
  return payment;
}

/**
 * `service` has already removed a request that ran out, so the time left is counted for a live
 * one.
 */
function pendingRequest(call: Call): Json {
  const { pending, hasExpired } = service(call);
  if (!pending) return { status: hasExpired ? 'EXPIRED' : 'NO_EXISTING_REQUEST' };
  const { payment, referenceNumber, expiresAt } = pending;
  return {
    status: 'PENDING',
    emergencyCashPendingRequest: {
      account: account(call, payment.account.id),
      requestedAmount: payment.amount,
      referenceNumber,
      millisecondsToExpiration: expiresAt - Date.now(),
    },
  };
}

export default domain(
  {
    'GET /private/v1/emergencyCash/registered': (call) => service(call).isRegistered,
    'GET /private/v1/emergencyCash/pending': pendingRequest,
    'POST /private/v1/emergencyCash/cancelRequest': (call) => {
      const own = service(call);
      // If the time ran out just before, `service` has returned the money and cleared the request,
      // so cancelling is declined and nothing is paid twice.
      giveBack(call, own, own.pending ?? decline(400, 'NOT_PENDING', ['You have no pending cash request.', 'ليس لديك طلب سحب نقدي معلق.']));
      return {};
    },
    'DELETE /private/v1/emergencyCash/registration': (call) => {
      const own = service(call);
      if (!own.isRegistered) decline(400, 'NOT_REGISTERED', ['You are not registered for this service.', 'أنت غير مسجل في هذه الخدمة.']);
      // A pending request stays: it can still be cancelled, or its money returns when the time is
      // up.
      own.isRegistered = false;
      return {};
    },
  },
  transactions('/private/v1/emergencyCash/registration', { confirm: (call) => void (service(call).isRegistered = true) }),
  transactions('/private/v1/emergencyCash', {
    create(call, record) {
      // Leading zeros count, so `0042` is accepted, while three or five digits are refused.
      if (!/^\d{4}$/.test(record['pin'])) refuse(400, 'WRONG_PIN', 'the transaction PIN must be a text of four digits');
      const payment = allowed(call, record);
      // No money moves yet. The account is copied, so a later booking doesn't change the balance
      // shown here, and the PIN is blanked in the answer.
      return { amount: payment.amount, ownAccount: { ...account(call, payment.account.id) }, pin: null };
    },
    confirm(call, record) {
      const payment = allowed(call, record);
      const transactionDescription = text('Cash without a card', 'سحب نقدي بدون بطاقة');
      // Comes before the request is stored: if the payment fails, no request is left behind that
      // could later be refunded.
      pay(call, payment, { journalId: record['journalId'], transactionType: 'ATM', transactionDescription });
      const pending = { payment, referenceNumber: randomDigits(8), expiresAt: Date.now() + VALIDITY };
      // Writes into the stored object rather than replacing it, and forgets an earlier expiry.
      Object.assign(service(call), { pending, hasExpired: false });
      // The money comes back also if nobody asks about the request. The copy keeps the customer, who may have signed out by then.
      const ofCustomer = { ...call };
      // The extra second makes sure that `expiresAt` has passed when `service` looks. After a
      // cancellation the timer finds nothing, and a newer request has a later expiry, so it stays.
      // `unref` lets the process end while timers wait.
      setTimeout(() => service(ofCustomer), VALIDITY + 1000).unref();
      return { referenceId: pending.referenceNumber };
    },
  }),
);
