import { type AbstractControl, type AsyncValidatorFn, type ValidationErrors, type ValidatorFn } from '@angular/forms';

export interface ZuiValidatorFunction {
  /** The key of the error that it reports, and of its text. */
  readonly name: string;
  readonly validatorFn: ValidatorFn | AsyncValidatorFn;
  /** What it was made with. */
  readonly params?: readonly unknown[];
  /** Names the text where `name` doesn't. */
  readonly resourceKey?: string;
  readonly isAsyncValidator?: boolean;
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

export const normalizeValidators = (validators: readonly ZuiValidator[] | null | undefined): readonly ZuiValidatorRecord[] =>
  (validators ?? []).map((validator) => (isValidatorRecord(validator) ? validator : { type: 'error', function: validator }));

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
