import { type AbstractControl, type AsyncValidatorFn, type ValidationErrors, type ValidatorFn } from '@angular/forms';
import { randomId } from '@kit/foundation/core/crypto-random';

export interface ZuiValidatorFunction {
  /** The key of the error that it reports, and of its text. */
  readonly name: string;
  readonly validatorFn: ValidatorFn | AsyncValidatorFn;
  /** What it was made with. */
  readonly params?: readonly unknown[];
  /** Names the text where `name` doesn't. */
  readonly resourceKey?: string;
  readonly isAsyncValidator?: boolean;
  /** What a text field takes out as it is typed. */
  readonly forbids?: RegExp;
  /** How a text field writes the rest. What it answers has to stay as it is when it is written again. */
  readonly rewrites?: (text: string) => string;
  /** A digit has to be one from 0 to 9. */
  readonly wantsLatinDigits?: boolean;
}

export interface ZuiValidatorRecord {
  /** An error blocks the field. A success is a hint below it that gets a tick once it passes. */
  readonly type: 'error' | 'success';
  readonly function: ZuiValidatorFunction;
  /** Of a hint that looks at several fields: the fields that show it. */
  readonly displayOnFields?: readonly string[];
  /** The whole key of the text, in place of the kit's. */
  readonly customResourceKey?: string;
}

export type ZuiValidator = ZuiValidatorFunction | ZuiValidatorRecord;

/** The value of an error that concerns several fields of a form. */
export interface ZuiGroupError {
  readonly isGroupValidator: true;
  readonly showErrorOn: readonly AbstractControl[];
  readonly validateOn: readonly AbstractControl[];
  readonly replaceData: object;
}

export const isValidatorRecord = (value: unknown): value is ZuiValidatorRecord =>
  typeof value === 'object' && value !== null && 'function' in value;

/** Errors are kept by name, so a further pattern on one field needs a name of its own to show its own text. */
function withOwnName(record: ZuiValidatorRecord): ZuiValidatorRecord {
  const name = randomId('pattern_');
  const validatorFn: ValidatorFn = (control) => {
    const errors = (record.function.validatorFn as ValidatorFn)(control);
    return errors && { [name]: errors['pattern'] as unknown };
  };
  return { ...record, function: { resourceKey: 'pattern', ...record.function, name, validatorFn } };
}
const isPattern = (record: ZuiValidatorRecord) => record.function.name === 'pattern';

export const normalizeValidators = (validators: readonly ZuiValidator[] | null | undefined): readonly ZuiValidatorRecord[] =>
  (validators ?? [])
    .map((validator): ZuiValidatorRecord => (isValidatorRecord(validator) ? validator : { type: 'error', function: validator }))
    .map((record, i, all) => (isPattern(record) && all.findIndex(isPattern) < i ? withOwnName(record) : record));

/** Puts the checks on a control and runs them, without telling anybody. */
export function installValidators(control: AbstractControl, records: readonly ZuiValidatorRecord[]): void {
  const functions = (isAsync: boolean) =>
    records.filter((record) => !!record.function.isAsyncValidator === isAsync).map((record) => record.function.validatorFn);
  control.setValidators(functions(false) as ValidatorFn[]);
  control.setAsyncValidators(functions(true) as AsyncValidatorFn[]);
  control.updateValueAndValidity({ onlySelf: true, emitEvent: false });
}

/** The errors for which the predicate holds. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export function errorsWhere(errors: ValidationErrors, predicate: (name: string, value: any) => boolean): ValidationErrors {
  return Object.fromEntries(Object.entries(errors).filter(([name, value]) => predicate(name, value)));
}
