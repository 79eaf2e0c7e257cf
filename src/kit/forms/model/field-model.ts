import { signal, untracked, type WritableSignal } from '@angular/core';
import { type AbstractControl, FormControl, type FormArray, type FormGroup, type ValidationErrors } from '@angular/forms';
import { randomId } from '@kit/foundation/core/crypto-random';
import { isObservable, merge, type Observable, Subject, takeUntil } from 'rxjs';
import { declareOptions, given, type OrStream, text, type ZuiOptionTable } from './options';
import { whenOwnerEnds } from './owner';
import {
  errorsWhere,
  installValidators,
  normalizeValidators,
  type ZuiGroupError,
  type ZuiValidator,
  type ZuiValidatorRecord,
} from './validator-record';

/** The form that a field belongs to. */
export interface ZuiFieldParent {
  readonly group: FormGroup;
  readonly groupValidator: readonly ZuiValidatorRecord[];
  readonly formValueChange$: Observable<unknown>;
}

/** What changed: for each option its value at the field's creation and the present one. */
export type ZuiModelChange = Readonly<Record<string, { previousValue: unknown; currentValue: unknown }>>;

export interface ZuiFieldModelOptions<V> {
  readonly id?: string | null;
  readonly label?: OrStream<string>;
  /** Shown at once, as they are, below what the checks report. */
  readonly customErrors?: OrStream<string | readonly string[]>;
  readonly validators?: readonly ZuiValidator[] | null;
  readonly disabled?: boolean | null;
  /** The value at the beginning and after `resetValue`. */
  readonly defaultValue?: V | null;
  /** Each value that it carries is taken over, without an event. */
  readonly value$?: Observable<V | null | undefined>;
}

/**
 * What a screen knows of an input: value, checks, label and whatever else the field shows.
 * Whatever is read from it in a template or `computed` is followed.
 */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ZuiFieldModel<V = any, Control extends AbstractControl = FormControl, Raw = V> {
  declare label: string;
  declare customErrors: string | readonly string[] | undefined;
  static {
    declareOptions(this.prototype, { label: text, customErrors: given() });
  }
  /** All options of the model's class and its bases. */
  declare protected readonly optionTable: ZuiOptionTable;
  protected readonly optionSignals: Record<string, WritableSignal<unknown>> = {};

  readonly id: string;
  readonly defaultValue: V | null;
  /** Tells subscribers that an option or the value was written, also where the control itself stays silent. */
  readonly modelChange$ = new Subject<ZuiModelChange>();

  readonly #control: Control;
  /** Rises with each change of the control, which isn't a signal. */
  readonly #version = signal(0);
  readonly #records = signal<readonly ZuiValidatorRecord[]>([]);
  readonly #parent = signal<ZuiFieldParent | undefined>(undefined);
  readonly #disposed$ = new Subject<void>();

  constructor(readonly params: ZuiFieldModelOptions<V> = {}) {
    this.id = params.id || randomId('field_id_');
    this.defaultValue = params.defaultValue ?? null;
    this.#records.set(normalizeValidators(params.validators));
    this.#control = this.createControl();
    // Becoming touched raises only such an event, neither one of value nor of status.
    merge(...this.#withChildren().map((control) => control.events)).subscribe(() => this.#changed());
    this.installValidators();
    if (params.disabled) this.#control.disable();
    this.applyParams(params);
    whenOwnerEnds(() => this.dispose());
  }

  /** A range has a group of two. */
  protected createControl(): Control {
    return new FormControl(null) as AbstractControl as Control;
  }

  /** Checks that the kind of field brings itself, after those of the screen. */
  protected ownValidators(): readonly ZuiValidatorRecord[] {
    return [];
  }

  /** Gives the value and all options what the screen asked for. The control is there already. */
  protected applyParams(params: ZuiFieldModelOptions<V>): void {
    this.value = this.defaultValue;
    for (const [name, value] of this.#givenOptions(params)) {
      if (isObservable(value)) this.follow(value, (each) => Object.assign(this, { [name]: each }));
      else if (value !== undefined) Object.assign(this, { [name]: value });
    }
    if (params.value$) this.follow(params.value$, (value) => this.setValueNoEmit(value));
  }

  /** Until the field is disposed of. */
  protected follow<T>(stream: Observable<T>, next: (value: T) => void): void {
    stream.pipe(takeUntil(this.#disposed$)).subscribe(next);
  }

  #givenOptions(params: object): [string, unknown][] {
    return Object.keys(this.optionTable).map((name) => [name, (params as Record<string, unknown>)[name]]);
  }

  #changed(): void {
    untracked(() => this.#version.update((version) => version + 1));
  }

  /** After an option was written. */
  protected optionChanged(name: string): void {
    this.modelIsChanged({ [name]: (this as Record<string, unknown>)[name] });
  }

  get control(): Control {
    this.#version();
    return this.#control;
  }

  get parent(): ZuiFieldParent | undefined {
    return this.#parent();
  }
  set parent(form: ZuiFieldParent | undefined) {
    untracked(() => this.#parent.set(form));
    this.modelIsChanged();
  }

  get value(): V {
    return this.control.value;
  }
  set value(value: V | null | undefined) {
    untracked(() => this.#control.setValue(value ?? null));
    this.modelIsChanged({ value });
  }

  setValueNoEmit(value: V | null | undefined): void {
    untracked(() => this.#control.setValue(value ?? null, { emitEvent: false, onlySelf: true }));
    this.modelIsChanged({ value });
  }

  get disabled(): boolean {
    return this.control.disabled;
  }
  set disabled(disabled: boolean | null | undefined) {
    this.#setDisabled(disabled);
  }

  setDisabledNoEmit(disabled: boolean | null | undefined): void {
    this.#setDisabled(disabled, { emitEvent: false });
  }

  #setDisabled(disabled: unknown, options?: { emitEvent: boolean }): void {
    if (typeof disabled !== 'boolean') return;
    untracked(() => (disabled ? this.#control.disable(options) : this.#control.enable(options)));
    this.modelIsChanged({ disabled });
  }

  get validators(): readonly ZuiValidatorRecord[] {
    return this.#records();
  }
  set validators(validators: readonly ZuiValidator[] | null | undefined) {
    untracked(() => {
      this.#records.set(normalizeValidators(validators));
      this.installValidators();
      this.announceValidators();
    });
    this.modelIsChanged({ validators });
  }

  /** Checks the value anew, silently. */
  protected installValidators(): void {
    installValidators(this.#control, [...this.#records(), ...this.ownValidators()]);
  }

  /** Emits value and status, since new validators may change the form's validity. */
  protected announceValidators(): void {
    this.#control.updateValueAndValidity();
  }

  /** How many characters the field takes, if a check limits them. */
  get maxLength(): number | undefined {
    const length = this.validators.find((record) => record.function.name === 'maxlength')?.function.params?.[0];
    return typeof length === 'number' ? length : undefined;
  }

  getModelValidators(): readonly ZuiValidatorRecord[] {
    return this.validators;
  }

  get touched(): boolean {
    return this.control.touched;
  }
  get dirty(): boolean {
    return this.control.dirty;
  }
  get pending(): boolean {
    return this.control.pending;
  }
  /** What the control holds, which for an amount is its text. */
  get valueChange$(): Observable<Raw> {
    return this.#control.valueChanges;
  }
  get statusChanges$(): Observable<string> {
    return this.#control.statusChanges;
  }

  /** Redraws what shows the field, and tells subscribers. */
  modelIsChanged(changes: Readonly<Record<string, unknown>> = {}): void {
    this.#changed();
    const before = this.params as Record<string, unknown>;
    this.modelChange$.next(
      Object.fromEntries(Object.entries(changes).map(([name, currentValue]) => [name, { previousValue: before[name], currentValue }])),
    );
  }

  updateValueAndValidity(onlySelf = true, emitEvent = true): void {
    untracked(() => this.#control.updateValueAndValidity({ onlySelf, emitEvent }));
    this.#changed();
  }

  getIsEmpty(): boolean {
    const value: unknown = this.value;
    return value === null || value === undefined || value === '' || (Array.isArray(value) && !value.length);
  }

  clear(): void {
    this.value = '' as V;
  }

  resetValue(): void {
    this.value = this.defaultValue;
  }

  /** Everything as it was at creation, and no errors on screen. What follows a stream keeps doing so. */
  resetField(): void {
    this.refreshParams(this.params);
  }

  refreshParams(params: ZuiFieldModelOptions<V>): void {
    this.resetValue();
    for (const [name, value] of this.#givenOptions(params)) if (!isObservable(value)) Object.assign(this, { [name]: value });
    this.validators = params.validators;
    this.disabled = params.disabled;
    this.hideErrorsInView();
  }

  /** Unsubscribes from the option streams. Called on destroy for a field created in an injection context. */
  dispose(): void {
    this.#disposed$.next();
    this.#disposed$.complete();
  }

  // Which errors and hints stand under the field

  showErrorsInView(): void {
    untracked(() => this.#withChildren().forEach((control) => control.markAsTouched({ onlySelf: true })));
    this.modelIsChanged();
  }

  hideErrorsInView(): void {
    untracked(() => this.#control.markAsUntouched({ onlySelf: true }));
    this.modelIsChanged();
  }

  /** Whether the customer has left the field, or the screen asked for its errors. */
  getShowErrorsInView(): boolean {
    const [own, ...children] = this.#withChildren();
    if (!children.length || !own.touched) return own.touched;
    // The two ends are compared once both were entered.
    return own.errors ? children.every((child) => child.touched) : children.some((child) => child.errors && child.touched);
  }

  getValid(): boolean {
    return this.disabled || (this.control.valid && !this.getGroupErrors());
  }

  hasCustomErrors(): boolean {
    const errors = this.customErrors;
    return Array.isArray(errors) ? errors.length > 0 : !!errors;
  }

  getItemErrors(): ValidationErrors | null {
    const errors = this.#withChildren().flatMap((control) => control.errors ?? []);
    return errors.length ? Object.assign({}, ...errors) : null;
  }

  /** Errors of the form's own checks that are to be shown here. */
  getGroupErrors(): ValidationErrors | null {
    const errors = errorsWhere(this.parent?.group.errors ?? {}, (_name, error: Partial<ZuiGroupError>) =>
      Boolean(error.isGroupValidator && error.showErrorOn?.includes(this.#control)),
    );
    return Object.keys(errors).length ? errors : null;
  }

  getErrorsToView(): ValidationErrors | null {
    return this.getShowErrorsInView() ? this.getErrorsTypeError() : null;
  }

  /** An error of the field itself hides those of the form. */
  getErrorsTypeError(): ValidationErrors | null {
    return this.#errorsOfType('error');
  }

  /** Hints that don't hold yet. */
  getErrorsTypeSuccess(): ValidationErrors | null {
    return this.#errorsOfType('success');
  }

  #errorsOfType(type: ZuiValidatorRecord['type']): ValidationErrors | null {
    const own = this.getItemErrors();
    const errors = own ?? this.getGroupErrors();
    const records = (own ? this.validators : this.parent?.groupValidator) ?? [];
    const others = records.filter((record) => record.type !== type || !this.#concernsThis(record)).map((record) => record.function.name);
    return errors && errorsWhere(errors, (name) => !others.includes(name));
  }

  /** The field's checks and those of its form that concern it. */
  getValidationList(type: ZuiValidatorRecord['type']): readonly ZuiValidatorRecord[] {
    const ofForm = this.parent?.groupValidator.filter((record) => this.#concernsThis(record)) ?? [];
    return [...this.validators, ...ofForm].filter((record) => record.type === type);
  }

  /** A hint of the form may name the fields that show it. */
  #concernsThis({ type, displayOnFields }: ZuiValidatorRecord): boolean {
    if (type === 'error' || !displayOnFields) return true;
    const name = Object.entries(this.parent ?? {}).find(([, field]) => field === this)?.[0];
    return !name || displayOnFields.includes(name);
  }

  #withChildren(): [AbstractControl, ...AbstractControl[]] {
    const { controls = {} } = this.control as AbstractControl as Partial<FormGroup | FormArray>;
    return [this.control, ...Object.values(controls)];
  }
}

export interface ZuiDescribedFieldModelOptions<V> extends ZuiFieldModelOptions<V> {
  /** A second line under the label. */
  readonly description?: OrStream<string>;
}

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ZuiDescribedFieldModel<V = any, Control extends AbstractControl = FormControl, Raw = V> extends ZuiFieldModel<
  V,
  Control,
  Raw
> {
  declare description: string;
  static {
    declareOptions(this.prototype, { description: text });
  }

  constructor(params?: ZuiDescribedFieldModelOptions<V>) {
    super(params);
  }
}

export interface ZuiRangeFieldModelOptions<V> extends ZuiDescribedFieldModelOptions<V> {
  readonly idTo?: string | null;
  readonly labelTo?: OrStream<string>;
  readonly descriptionTo?: OrStream<string>;
}

/** A field with two inputs, from and to. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ZuiRangeFieldModel<V = any, Control extends AbstractControl = FormControl, Raw = V> extends ZuiDescribedFieldModel<
  V,
  Control,
  Raw
> {
  declare labelTo: string;
  declare descriptionTo: string;
  static {
    declareOptions(this.prototype, { labelTo: text, descriptionTo: text });
  }
  readonly idTo: string;

  constructor(params?: ZuiRangeFieldModelOptions<V>) {
    super(params);
    this.idTo = params?.idTo || randomId('field_id_');
  }
}
