import { refuse } from '../../routes/answers.ts';
import { amount } from '../../values/money.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';

/** Riyals that may leave in a day: what a customer starts with, and the most that they can choose. */
const USUAL = {
  OWN: [200_000, 500_000],
  BENEFICIARY: [50_000, 200_000],
  IPS: [15_000, 20_000],
  SENDORA: [30_000, 30_000],
  CASH: [1_000, 1_000],
  CHARITY: [50_000, 50_000],
  OLP_IN: [50_000, 50_000],
  OLP_OUT: [50_000, 50_000],
} as const;
/** Transfers to beneficiaries share one limit, wherever they go. */
const TO_BENEFICIARIES = ['BANK', 'LOCAL', 'INTERNATIONAL'] as const;
export type LimitKind = keyof typeof USUAL | (typeof TO_BENEFICIARIES)[number];

export interface Limit {
  effective: number;
  readonly most: number;
  used: number;
}

const limits = perCustomer(() => new Map(Object.entries(USUAL).map(([kind, [effective, most]]) => [kind, { effective, most, used: 0 }])));
export const limit = (call: Call, kind: LimitKind): Limit =>
  limits(call).get(TO_BENEFICIARIES.some((one) => one === kind) ? 'BENEFICIARY' : kind) ?? refuse(400, 'WRONG_LIMIT', `no limit ${kind}`);

/** The three limits that a customer can change, by the names that the settings have for them. */
const CHOSEN = { KVB: 'OWN', BENEFICIARY: 'BENEFICIARY', IPS: 'IPS' } as const;
export type ChosenLimit = keyof typeof CHOSEN;

export const chosenLimit = (call: Call, name: ChosenLimit): Readonly<Limit> => limit(call, CHOSEN[name]);
export function chooseLimit(call: Call, name: ChosenLimit, value: number) {
  limit(call, CHOSEN[name]).effective = value;
}

const answer = ({ effective, used }: Limit) => ({
  availableLimit: amount(Math.max(0, effective - used)),
  effectiveLimit: amount(effective),
  utilizedLimit: amount(used),
});

export default domain({
  'GET /private/v1/limits/own': (call) => answer(limit(call, 'OWN')),
  'GET /private/v1/limits/{{type}}': (call) => answer(limit(call, call.params['type'] as LimitKind)),
});
