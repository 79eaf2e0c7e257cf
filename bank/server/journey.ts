import { refuse } from '../routes/answers.ts';
import type { Customer } from '../customers.ts';

/** Somebody's way to a login: what they want, who they say they are, and which checks they have passed. */
export class Journey {
  readonly kind: 'register' | 'resetPassword' | 'forgotId' | 'openAccount';
  readonly customer: Customer;
  readonly passed = new Set<string>();

  constructor(kind: Journey['kind'], customer: Customer) {
    this.kind = kind;
    this.customer = customer;
  }

  /** Refuses a step that comes before its turn. */
  after(...checks: string[]): this {
    const missing = checks.filter((check) => !this.passed.has(check));
    return missing.length ? refuse(409, 'OUT_OF_ORDER', `this needs first: ${missing.join(', ')}`) : this;
  }
}
