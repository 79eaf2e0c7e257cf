import { type Exit } from '../confirmation/confirmation';

/** An exit that is taken only once the bank has cancelled the transaction. A refusal keeps the customer on the step. */
export const onceCancelled = (event: string): Exit => ({ cancels: 'first', event: (cancelled) => (cancelled ? event : undefined) });
