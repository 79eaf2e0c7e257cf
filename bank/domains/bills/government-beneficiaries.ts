/*
 * Keeps a list of government beneficiaries for each customer and lets the app list, rename, add
 * and delete them. Adding and deleting run in two steps through `transactions`: `create` checks
 * the request, and `confirm` checks again before it changes the list. The handlers share the array
 * held by `registry`, so a change shows in the next answer, and government payments read the same
 * array for names and offers.
 */
import { decline, text, type Words } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { has } from '../../customers.ts';
import { isIdNumber } from '../../values/ids.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';
import { checkedName } from './payer.ts';

const rows: readonly [id: string, ...Words][] = [
  ['1012345678', 'Father', 'الوالد'],
  ['1087654321', 'Yasmin', 'ياسمين'],
  ['2233445566', 'Driver', 'السائق'],
];
const FIRST_REFERENCE = 7001;

const person = (subscription: string, nickname: Json, n: number): Json => ({
  ...{ subscription, nickname, referenceId: FIRST_REFERENCE + n },
  ...{ biller: 'MOI', statusDescription: 'ACTIVE' },
});

/**
 * `count` only grows, so the reference of a deleted beneficiary is not given out again. It starts
 * at 3 even for a customer whose list is empty, so that customer's first addition gets 7001 + 3 =
 * 7004.
 */
const registry = perCustomer((customer) => ({
  count: rows.length,
  people: (has(customer, 'no bills') ? [] : rows).map(([id, ...words], n) => person(id, text(...words), n)),
}));
export const governmentBeneficiaries = (call: Call) => registry(call).people;

export function checkId(id: unknown): void {
  if (!isIdNumber(id))
    decline(400, 'WRONG_ID', ['An ID number has ten digits and starts with 1 or 2.', 'يتكون رقم الهوية من عشرة أرقام ويبدأ بـ 1 أو 2.']);
}

function checkNew(call: Call, { nickname, subscription }: Json): void {
  checkedName(nickname);
  checkId(subscription);
  if (governmentBeneficiaries(call).some((one) => one.subscription === subscription))
    decline(400, 'DUPLICATE', ['This beneficiary is registered already.', 'هذا المستفيد مسجل مسبقاً.']);
}

const unknown = () => decline(404, 'UNKNOWN_BENEFICIARY', ['This beneficiary is not registered.', 'هذا المستفيد غير مسجل.']);
const registered = (call: Call, sent: Json): Json =>
  governmentBeneficiaries(call).find(({ referenceId }) => referenceId === sent?.referenceId) ?? unknown();

export default domain(
  {
    'GET /private/v1/moi/add/beneficiaries': governmentBeneficiaries,
    'POST /private/v1/moi/add/update_nickname': (call) => {
      // The app names the entry by its position, not by its `referenceId`, so the order of the
      // array matters.
      const one = governmentBeneficiaries(call)[call.body.beneficiaryIndex] ?? unknown();
      one.nickname = checkedName(call.body.newNickName);
      return {};
    },
  },
  transactions('/private/v1/moi/add', {
    create: checkNew,
    confirm(call, record) {
      checkNew(call, record);
      governmentBeneficiaries(call).push(person(record['subscription'], record['nickname'], registry(call).count++));
    },
    receipt: ({ nickname, subscription }) => ['Government beneficiary added', { Name: nickname, 'ID number': subscription }],
  }),
  transactions('/private/v1/moi/delete', {
    create: (call, { bill }) => ({ bill: registered(call, bill) }),
    confirm(call, { bill }) {
      const people = governmentBeneficiaries(call);
      // `registered` looks again and declines if the entry has gone since `create`. Without that,
      // `indexOf` would give -1 and `splice` would remove the last beneficiary.
      people.splice(people.indexOf(registered(call, bill)), 1);
    },
  }),
);
