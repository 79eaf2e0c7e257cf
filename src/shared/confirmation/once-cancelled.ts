import { type Exit } from './confirmation';

/** An exit of a confirmation that cancels the transaction, and stays on the page if the bank refuses that. */
export const onceCancelled = (event: string): Exit => ({ cancels: 'first', event: (cancelled) => (cancelled ? event : undefined) });
