import { randomUUID } from 'node:crypto';
import { refuse } from './answers.ts';
import { operations, pick, type Json, type Operation } from '../server/contract.ts';
import { stamp } from '../values/dates.ts';
import { pairs, pdf, type Document } from '../documents/documents.ts';
import { randomDigits } from '../values/ids.ts';
import type { Call, Route, Routes } from './routes.ts';
import type { Transaction } from '../server/session.ts';

type Values = Record<string, Json>;

/** What one kind of transaction does differently. Each function gets the call and the record, and answers what changes in it. */
export interface Family {
  /** The state it is created in: `MFA` asks for a one-time code, `READY` for nothing. Usually the customer's own way; `create` can answer another. */
  readonly state?: 'MFA' | 'READY' | 'PENDING';
  /** Paths below the base that create one too. */
  readonly creators?: readonly string[];
  /** Checks and fills a new one. Call `decline` where the customer can't have it. */
  readonly create?: (call: Call, record: Values) => Values | void;
  /** Does what was confirmed. An answer with `state: 'FAILED'` is a failed one. */
  readonly confirm?: (call: Call, record: Values) => Values | void;
  /** Its screens know a call-back, so a customer who confirms by a call gets one. */
  readonly calls?: boolean;
  /** Everybody is called back: what each question for the call answers in `ivrStatus`, up to `CONFIRMED`. */
  readonly callBack?: readonly string[];
  /** Creating one that needs a code sends the SMS, for screens that only read the code's state. */
  readonly sendsCode?: boolean;
  /** Title and rows of `…/pdf`. Reference, state, date and `accountFrom` are added. */
  readonly receipt?: (record: Values, call: Call) => Document;
  /** Title and all rows of `…/downloadPDF`, where that is another document than the receipt. */
  readonly document?: (record: Values, call: Call) => Document;
}

const STATES: Readonly<Record<string, string>> = { SUCCESS: 'Completed', FAILED: 'Failed', CANCELLED: 'Cancelled' };

/** The state in which this customer's transactions begin, unless their kind has one of its own. */
export const usualState = ({ customer }: Call) => (customer.confirms ? 'READY' : 'MFA');

/** Seconds before another call, and before the customer can say that it came. */
const CALL_TIMES = { ivrTimer: 30, ivrTimerInquire: 5 };

/** The transaction of a family that the path names. */
export function held({ session, customer, params }: Call, family: string): Transaction {
  const id = params['id'] ?? Object.values(params)[0];
  const found = session.transactions.get(id);
  if (found?.family !== family) return refuse(404, 'UNKNOWN_TRANSACTION', `there is no transaction ${id} here`);
  if (found.customer !== customer) return refuse(403, 'OTHER_CUSTOMER', `transaction ${id} belongs to ${found.customer.userName}`);
  return found;
}

/**
 * Everything that a kind of transaction needs, below its base path: create, read, confirm or cancel, those still open, receipt.
 * `transactions('/private/v1/owntransfers', { confirm: … })`
 */
export function transactions(base: string, family: Family = {}): Routes {
  const { creators = [], callBack, calls } = family;
  const isCalled = ({ customer, session }: Call) => !!callBack || session.callsBack || (calls && customer.confirms === 'by a call');

  const create: Route = (call) => {
    const record: Values = {
      ...call.body,
      id: randomUUID(),
      state: family.state ?? usualState(call),
      timestamp: stamp(),
      validationType: 'DEFAULT',
      mobileNumber: call.customer.maskedPhone,
    };
    Object.assign(record, family.create?.(call, record));
    const transaction: Transaction = {
      family: base,
      path: call.params['path'],
      customer: call.customer,
      record,
      checked: record['state'] === 'READY',
      finished: false,
    };
    call.session.transactions.set(record['id'], transaction);
    if (!transaction.checked) call.session.pending = transaction;
    if (!transaction.checked && family.sendsCode) call.session.sendCode(transaction, call.customer.userName, 0);
    return record;
  };

  const finish = (call: Call, transaction: Transaction) => {
    // On a copy: one that is declined now stays open, and doesn't read as done.
    const done = { ...transaction.record, state: 'SUCCESS', journalId: randomDigits(9) };
    transaction.record = Object.assign(done, family.confirm?.(call, done));
    transaction.finished = true;
  };

  const steps: Record<string, (call: Call, transaction: Transaction) => void> = {
    CANCELLED: (_call, transaction) => {
      transaction.finished = true;
      transaction.record['state'] = 'CANCELLED';
    },
    SUCCESS: (call, transaction) => {
      if (!transaction.checked) refuse(403, 'CODE_NOT_CHECKED', 'confirmed without a checked one-time code');
      if (isCalled(call)) steps['IVR_CALLME_AGAIN'](call, transaction);
      else finish(call, transaction);
    },
    IVR_CALLME_AGAIN: ({ customer }, transaction) => {
      transaction.calls = [...(callBack ?? ['CONFIRMED'])];
      Object.assign(transaction.record, { state: 'PENDING', validationType: 'IVR', ivrStatus: 'PENDING', ...CALL_TIMES });
      console.log(`Calling ${customer.userName} back`);
    },
    IVR_STATUS: (call, transaction) => {
      if (!transaction.calls) refuse(409, 'NOT_CALLED', 'asked for the result of a call-back that nobody ordered');
      transaction.record['ivrStatus'] = transaction.calls?.shift() ?? 'CONFIRMED';
      if (transaction.record['ivrStatus'] === 'CONFIRMED') finish(call, transaction);
    },
  };

  const act: Route = (call) => {
    const transaction = held(call, base);
    if (transaction.path !== call.params['path'])
      refuse(400, 'WRONG_PATH', `created on ${transaction.path ?? 'no path'}, but changed on ${call.params['path'] ?? 'none'}`);
    if (transaction.finished) refuse(409, 'FINISHED', `transaction ${transaction.record['id']} is ${transaction.record['state']} already`);
    const step = steps[call.body?.state] ?? refuse(400, 'WRONG_STATE', `a transaction can't be brought to ${call.body?.state}`);
    step(call, transaction);
    return transaction.record;
  };

  const receipt: Route = (call) => {
    const { record } = held(call, base);
    const [title, rows] = family.receipt?.(record, call) ?? ['Receipt', {}];
    const head = {
      Reference: record['journalId'],
      Status: STATES[record['state']] ?? 'Waiting for confirmation',
      Date: record['timestamp'],
      From: record['accountFrom'],
    };
    return pdf(title, [...pairs(head), ...pairs(rows), ['Transaction', record['id']]]);
  };
  const document: Route = (call) => (family.document ? pdf(...family.document(held(call, base).record, call)) : receipt(call));

  const alive: Route = ({ session, customer }) =>
    [...session.transactions.values()]
      .filter((t) => t.family === base && t.customer === customer && !t.finished)
      .map(({ record }) => record);

  const shapes: readonly [method: string, rest: RegExp, route: Route][] = [
    ['POST', /^(\/{{path}})?$/, create],
    ['GET', /^\/alive$/, alive],
    ['GET', /^\/{{\w+}}(\/{{path}})?$/, (call) => held(call, base).record],
    ['PATCH', /^\/{{\w+}}(\/{{path}})?$/, act],
    ['GET', /^\/{{\w+}}\/pdf(\/{{path}})?$/, receipt],
    ['GET', /^\/{{\w+}}\/downloadPDF$/, document],
  ];
  const routeOf = ({ method, path }: Operation) => {
    const rest = path.slice(base.length);
    return method === 'POST' && creators.includes(rest) ? create : shapes.find(([m, shape]) => m === method && shape.test(rest))?.[2];
  };
  return Object.fromEntries(
    operations
      .filter(({ path }) => path.startsWith(base))
      .flatMap((operation) => {
        const route = routeOf(operation);
        // A family's answer may be a smaller record than the one it keeps.
        const answer: Route = (call) => {
          const result = route?.(call);
          return Array.isArray(result) ? result.map((entry) => pick(operation.answer, entry)) : pick(operation.answer, result);
        };
        return route ? [[`${operation.method} ${operation.path}`, route === receipt || route === document ? route : answer]] : [];
      }),
  );
}

/** Every kind that the operations know, for those without a file of their own. */
export const allTransactions = (): Routes =>
  Object.assign(
    {},
    ...new Set(
      operations
        .filter(({ method, path }) => method === 'PATCH' && /^[^{]+\/{{\w+}}(\/{{path}})?$/.test(path))
        .map(({ path }) => path.slice(0, path.indexOf('/{{'))),
    )
      .values()
      .map((base) => transactions(base)),
  );
