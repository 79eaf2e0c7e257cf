import { randomUUID } from 'node:crypto';
import { decline, refuse } from '../routes/answers.ts';
import { newKeyPair, type KeyPair } from './cipher.ts';
import type { Json } from './contract.ts';
import { customers, type Customer } from '../customers.ts';
import { daysAgo, stamp } from '../values/dates.ts';
import { randomDigits } from '../values/ids.ts';
import type { Journey } from './journey.ts';

/** What a test asks of the next calls to a path. */
export interface Rule {
  /** The path, or how it begins when it ends in an asterisk. */
  readonly path: string;
  readonly method?: string;
  /** How many calls it holds for: one, unless given. */
  readonly times?: number;
  /** Milliseconds before the answer leaves. */
  readonly delay?: number;
  /** The answer leaves when the test releases it. */
  readonly held?: boolean;
  /** `silent` never answers, `cut` breaks the connection, `lost` does the work and then breaks it. */
  readonly fault?: 'silent' | 'cut' | 'lost';
  /** Answered instead of doing the work. */
  readonly status?: number;
  readonly body?: Json;
  /** Does the work, and lays these fields over the answer. */
  readonly change?: Readonly<Record<string, Json>>;
}

export interface Received {
  readonly method: string;
  /** Path and query, after the base address. */
  readonly path: string;
  readonly headers: Readonly<Record<string, string | string[] | undefined>>;
  /** The body as it came. */
  readonly raw: string;
  /** The body with its encrypted fields readable. */
  body?: Json;
  status?: number;
  refusal?: string;
}

export interface Transaction {
  readonly family: string;
  /** The `{{path}}` that it was created on, where its kind has several. */
  readonly path?: string;
  readonly customer: Customer;
  record: Record<string, Json>;
  /** The one-time code was right. */
  checked: boolean;
  finished: boolean;
  /** Answers still to come from the call-back. */
  calls?: string[];
}

interface Code {
  readonly value: string;
  readonly sentAt: number;
  readonly reason: unknown;
}

const commonKey = newKeyPair();

/** One browser, with or without somebody signed in. Nothing is shared between two, so that tests can run side by side. */
export class Session {
  readonly id: string;
  keys: KeyPair = commonKey;
  customer?: Customer;
  /** Password accepted, code still to come. */
  candidate?: Customer;
  /** When whoever is signed in had signed in before. */
  lastLogin = '';
  /** When they signed in this time. */
  thisLogin = '';
  /** Of somebody who registers, recovers a login or opens an account. It signs nobody in. */
  journey?: Journey;
  /** Those who have got their login in this session. */
  readonly enrolled = new Set<Customer>();
  /** The enrolment references given out. */
  readonly references = new Set<string>();
  /** By name and password, not by a number and its PIN. */
  fullLogin = true;
  /** The phone that the last login named. */
  phone = { uuid: '', name: '' };

  readonly csrf = new Set<string>();
  readonly mfa = new Set<string>();

  readonly transactions = new Map<string, Transaction>();
  /** The transaction that the next code confirms: the newest one. */
  pending?: Transaction;

  /** What application information says otherwise in this session. */
  info: Record<string, Json> = {};
  /** A test wants every confirmation answered with a call-back. */
  callsBack = false;
  rules: { rule: Rule; left: number }[] = [];
  /** What held answers wait for. */
  hold = Promise.withResolvers<void>();
  readonly received: Received[] = [];
  readonly codes: string[] = [];
  #code?: Code;
  readonly #signIns = new Map<Customer, string>();
  readonly #stores = new Map<unknown, Map<unknown, unknown>>();

  constructor(id: string) {
    this.id = id;
  }

  /** Whoever has given a right password, also before the code. */
  get person(): Customer {
    return this.candidate ?? this.customer ?? refuse(401, 'NO_LOGIN', 'this needs a login before it');
  }

  /** Who gets codes and calls: on a journey, whoever has proved who they are. */
  get addressee(): Customer {
    return this.journey?.after('identity').customer ?? this.person;
  }

  /** Everybody who can sign in. */
  get logins(): readonly Customer[] {
    return [...customers, ...this.enrolled];
  }

  /** A login that still waits for its code ends here, or the journey's code would finish it. */
  begin(journey: Journey): Journey {
    this.candidate = undefined;
    return (this.journey = journey);
  }

  /** The code that signed the customer in is used up: it confirms no payment, and the next login gets a new one. */
  signIn(customer: Customer) {
    this.customer = customer;
    this.lastLogin = this.#signIns.get(customer) ?? daysAgo(1);
    this.thisLogin = stamp();
    this.#signIns.set(customer, this.thisLogin);
    this.candidate = this.#code = undefined;
  }

  signOut() {
    this.customer = this.candidate = this.journey = undefined;
    // They belong to one sign-in: a page that was loaded anew has none of them.
    this.mfa.clear();
  }

  token(kind: 'csrf' | 'mfa'): string {
    const token = randomUUID();
    this[kind].add(token);
    return token;
  }

  /** Sends a one-time code for something. For the same thing there is none again before the cooldown is over. */
  sendCode(reason: unknown, who: string, cooldown: number) {
    if (this.#code && this.#code.reason === reason && Date.now() < this.#code.sentAt + cooldown)
      decline(409, 'CODE_ALREADY_SENT', ['A code was sent a moment ago.', 'تم إرسال رمز قبل قليل.']);
    let value = randomDigits(4);
    // Tests know a new code by its digits.
    while (this.isCode(value)) value = randomDigits(4);
    this.#code = { value, sentAt: Date.now(), reason };
    this.codes.push(value);
    console.log(`One-time code ${value} for ${who}`);
  }

  /** What a code of the login is sent for. It names the customer, so that nobody signs in with the code of another. */
  loginReason = (purpose: string) => `${purpose} ${this.person.userName}`;

  /** The last code sent stays good until the next one, also for a second transaction. */
  isCode = (value: unknown) => value === this.#code?.value;

  isCodeFor = (reason: unknown, value: unknown) => this.#code?.reason === reason && this.isCode(value);

  /** This session's own copy of a customer's data, made at its first use. */
  store<T>(make: (customer: Customer) => T, customer: Customer): T {
    const stores = this.#stores.get(make) ?? new Map<unknown, unknown>();
    this.#stores.set(make, stores);
    if (!stores.has(customer)) stores.set(customer, make(customer));
    return stores.get(customer) as T;
  }

  ruleFor(method: string, path: string): Rule | undefined {
    const found = this.rules.find(
      ({ rule }) =>
        (rule.method ?? method) === method && (rule.path.endsWith('*') ? path.startsWith(rule.path.slice(0, -1)) : path === rule.path),
    );
    if (found && --found.left <= 0) this.rules = this.rules.filter((other) => other !== found);
    return found?.rule;
  }
}
