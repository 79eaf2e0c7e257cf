import type { NativeOperationResult } from '@framework/core/device/type-guards';

export type Result<T = unknown> = NativeOperationResult & { readonly data: T };
/** Returned by an `answer` function to emit no value. */
export const nothing = Symbol();

/** The plug-in's answer in a record. */
export const record = <T>(data: T, operation: string): Result<T> => ({ code: '200', data, message: data, operation });
export const recordOf =
  <T>() =>
  (data: T, operation: string) =>
    record(data, operation);
/** Always the same value, whatever the plug-in answers. */
export const fixed =
  <T>(value: T) =>
  (_: unknown, operation: string) =>
    record(value, operation);
/** What the caller gave, in a record. */
export const given = <T>(_: unknown, operation: string, value: T) => record(value, operation);
/** The plug-in's answer in a record with a text. */
export const says =
  <T>(message: string) =>
  (data: T, operation: string): Result<T> => ({ code: '200', data, message, operation });
/** A record without the plug-in's answer. */
export const done =
  (message?: string) =>
  (_: unknown, operation: string): NativeOperationResult => ({ code: '200', operation, ...(message && { message }) });
/** The plug-in's answer itself. */
export const bare =
  <T>() =>
  (answer: T): T =>
    answer;

export const failure = (error: unknown, operation: string): Result => ({ code: '500', data: error, message: error, operation });
