import { newKeyPair } from './cipher.ts';
import type { Json } from './contract.ts';
import type { Rule, Session } from './session.ts';

/** What tests can ask of the bank, each for their own browser session: `POST /control/rule` with JSON. */
export const controls: Readonly<Record<string, (session: Session, body: Json) => Json>> = {
  /** Makes the session, so that its cookie is there before the app starts. */
  session: ({ id }) => ({ id }),
  rule: (session, rule: Rule) => void session.rules.push({ rule, left: rule.times ?? 1 }),
  hold: (session) => void (session.hold = Promise.withResolvers()),
  release: ({ hold }) => void hold.resolve(),
  rules: (session) => void (session.rules = []),
  calls: (session) => void (session.callsBack = true),
  keys: (session) => void (session.keys = newKeyPair()),
  info: (session, info: Record<string, Json>) => void Object.assign(session.info, info),
  received: ({ received }) => received,
  code: ({ codes }) => codes.at(-1) ?? null,
};
