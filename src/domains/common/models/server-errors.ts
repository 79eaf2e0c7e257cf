/*
 * Models server failures in two similar forms and a third for exceptions. Error and ErrorDto each
 * hold a list of detail records, while Throwable holds a stack trace and further Throwables.
 */
import { boolean, enums, itself, list, model, number, record, text } from '@framework/models/model';

/**
 * Within this module, and wherever it is imported under this name, the class hides JavaScript's
 * built-in Error.
 */
export class Error extends model('Error', {
  code: text,
  details: list(record(() => ErrorDetails)),
  message: text,
  nativeCode: number,
  reference: text,
  target: text,
  timestamp: text,
}) {}

export const ErrorEnums = enums({
  Code: ['error', 'mwexception', 'exception', 'configuration'],
});

export class ErrorDetails extends model('ErrorDetails', {
  code: text,
  message: text,
  target: text,
}) {}

export class ErrorDetailsDto extends model('ErrorDetailsDto', {
  code: text,
  message: text,
  path: text,
  target: text,
}) {}

/**
 * It has no nativeCode, and its details carry a path that ErrorDetails does not have.
 */
export class ErrorDto extends model('ErrorDto', {
  code: text,
  details: list(record(() => ErrorDetailsDto)),
  message: text,
  reference: text,
  target: text,
  timestamp: text,
}) {}

/**
 * Reads ErrorEnums while the module loads, so it must stay below that constant.
 */
export const ErrorDtoEnums = enums({
  Code: ErrorEnums.Code,
});

export class StackTraceElement extends model('StackTraceElement', {
  className: text,
  fileName: text,
  lineNumber: number,
  methodName: text,
  nativeMethod: boolean,
}) {}

/**
 * A cause can have a cause of its own, so a reader follows the chain until none is left.
 */
export class Throwable extends model('Throwable', {
  cause: itself,
  localizedMessage: text,
  message: text,
  stackTrace: list(record(() => StackTraceElement)),
  suppressed: list(itself),
}) {}
