/** The log texts of one operation. They never hold what was shared, stored or scanned. */
export interface Words<X = never> {
  /** At the call, whether or not anybody subscribes. */
  readonly called?: string;
  /** With each subscription, also where the plug-in is missing. */
  readonly started?: string;
  readonly done?: string | ((answer: X, ...given: never[]) => string);
  readonly failed?: string;
}

/** A wrapper's log format: the prefix before an operation's own texts, and the default lines of operations without any. */
export type LogForm = (operation: string) => Omit<Words, 'done'> & { readonly prefix: string; readonly done?: string };

export const sentences =
  (prefix: string): LogForm =>
  () => ({ prefix });

export const operations =
  (prefix: string): LogForm =>
  (operation) => ({ prefix: `${prefix} Operation ${operation}:` });

export const steps =
  (prefix: string): LogForm =>
  (operation) => ({
    prefix,
    called: `${prefix}[${operation} operation started]`,
    done: `${prefix}[${operation} operation successful]`,
    failed: `${prefix}[${operation} operation failed]`,
  });

export const colons =
  (prefix: string): LogForm =>
  (operation) => ({
    prefix,
    started: `${prefix}: ${operation}`,
    done: `${prefix}: ${operation} success`,
    failed: `${prefix}: ${operation} error`,
  });

/** As `colons`, without the line at the start. */
export const endings =
  (prefix: string): LogForm =>
  (operation) => ({ ...colons(prefix)(operation), started: undefined });

export const actions =
  (prefix: string, end = 'action done successfully'): LogForm =>
  (operation) => ({ prefix, done: `${prefix} - ${operation} ${end}` });
