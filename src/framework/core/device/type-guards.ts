/** The outcome of an operation of the phone. */
export interface NativeOperationResult {
  readonly code: string;
  readonly operation: string;
  readonly message?: unknown;
  readonly data?: unknown;
}

/** An event of the browser inside of the app. */
export interface BrowserUrlEvent {
  readonly type: string;
  readonly url: string;
}

const has = (value: unknown, ...fields: string[]) =>
  value instanceof Object && fields.every((field) => !!(value as Record<string, unknown>)[field]);

export const isNativeOperationResult = (value: unknown): value is NativeOperationResult => has(value, 'code', 'operation');
export const isBrowserUrlEvent = (value: unknown): value is BrowserUrlEvent => has(value, 'type', 'url');
