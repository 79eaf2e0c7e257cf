import { signal, untracked } from '@angular/core';
import { type AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { BehaviorSubject, merge, Subject, takeUntil } from 'rxjs';
import { ZuiFieldModel, type ZuiFieldParent } from './field-model';
import { whenOwnerEnds } from './owner';
import { installValidators, normalizeValidators, type ZuiValidator, type ZuiValidatorRecord } from './validator-record';

/** The values of a form's fields, by the names of its properties. */
export type ZuiFormValues<Form> = {
  [K in keyof Form as Form[K] extends ZuiFieldModel ? K : never]: Form[K] extends { readonly value: infer V } ? V : never;
};

/** The control that holds those of the generated fields. */
const GENERATED = 'generated';

/**
 * A screen's form: a subclass with one field model per input as its own property.
 * Its constructor ends with `init`, which may bring checks that look at several fields.
 */
export class ZuiFormModel implements ZuiFieldParent {
  readonly isValidForm$ = new BehaviorSubject(false);
  readonly formValueChange$ = new BehaviorSubject<Record<string, unknown> | null>(null);

  readonly #group = new FormGroup<Record<string, AbstractControl>>({});
  /** Rises with each change of the group, which isn't a signal. */
  readonly #version = signal(0);
  readonly #groupValidator = signal<readonly ZuiValidatorRecord[]>([]);
  readonly #generated = signal<ReadonlyMap<string, ZuiFieldModel>>(new Map());
  readonly #disposed$ = new Subject<void>();

  constructor() {
    this.#group.events.subscribe(() => this.#changed());
    this.#group.valueChanges.pipe(takeUntil(this.#disposed$)).subscribe((value) => this.formValueChange$.next(value));
    // An async validator changes the status without a change of value.
    merge(this.#group.valueChanges, this.#group.statusChanges)
      .pipe(takeUntil(this.#disposed$))
      .subscribe(() => this.#publishValidity());
    // Generated fields are created outside an injection context, so the form disposes of them.
    whenOwnerEnds(() => this.generated.forEach((field) => field.dispose()));
  }

  /** Called again after a screen put another field in the place of one. The others keep what they hold. */
  init(groupValidators?: readonly ZuiValidator[]): void {
    untracked(() => {
      this.#names().forEach((name) => this.#group.removeControl(name, { emitEvent: false }));
      for (const [name, field] of Object.entries(this)) {
        if (field instanceof ZuiFieldModel) this.#take(name, field, { emitEvent: false });
      }
      this.groupValidator = groupValidators;
      this.#publishValidity();
    });
  }

  /** The controls of the fields, by name. */
  get group(): FormGroup {
    this.#version();
    return this.#group;
  }

  get groupValidator(): readonly ZuiValidatorRecord[] {
    return this.#groupValidator();
  }
  set groupValidator(validators: readonly ZuiValidator[] | null | undefined) {
    untracked(() => {
      this.#groupValidator.set(normalizeValidators(validators));
      installValidators(this.#group, this.#groupValidator());
      this.#changed();
    });
  }

  get isAllControlsDisabled(): boolean {
    return this.#fields().every((field) => field.disabled);
  }

  /** Fields that the server names, in its order. They count in every check of the form, but aren't among its own values. */
  get generated(): ReadonlyMap<string, ZuiFieldModel> {
    return this.#generated();
  }

  /** Replaces all generated fields, and disposes of those that don't stay. Any text will do as a name. */
  setGenerated(fields: Iterable<readonly [name: string, field: ZuiFieldModel]>): void {
    untracked(() => {
      const named = new Map(fields);
      const present = [...named.values()];
      for (const field of this.generated.values()) if (!present.includes(field)) this.#release(field);
      this.#generated.set(named);
      for (const field of present) field.parent = this;
      if (present.length) this.#group.setControl(GENERATED, new FormArray(present.map((field) => field.control)));
      else this.#group.removeControl(GENERATED);
    });
  }

  /** For names that the screen chooses. A field of the same name is replaced. */
  addControl(fields: Readonly<Record<string, ZuiFieldModel>>): void {
    for (const [name, field] of Object.entries(fields)) {
      const before = this.#field(name);
      if (name in ZuiFormModel.prototype) throw new Error(`"${name}" is a member of every form: use setGenerated for such a name.`);
      if (before && before !== field) this.#release(before);
      Object.assign(this, { [name]: field });
      untracked(() => this.#take(name, field));
    }
  }

  removeControl(names: readonly string[]): void {
    for (const name of names) {
      this.#field(name)?.dispose();
      this.#group.removeControl(name);
      delete (this as Record<string, unknown>)[name];
    }
  }

  /** Checks the whole form anew, and publishes what comes out. */
  getValid(): boolean {
    // Starts at the generated fields' array, whose status is stale after a silent write. The update reaches the group.
    untracked(() => (this.#group.get(GENERATED) ?? this.#group).updateValueAndValidity());
    return this.isValidForm$.value;
  }

  /** For a press that sends the form: whether it may be sent. If not, the fields say why. */
  check(): boolean {
    this.showErrorsInView();
    return this.getValid();
  }

  showErrorsInView(): void {
    this.#group.markAsTouched({ onlySelf: true });
    this.#fields().forEach((field) => field.showErrorsInView());
  }

  clear(): void {
    this.#fields().forEach((field) => field.clear());
  }

  resetValues(): void {
    this.#fields().forEach((field) => field.resetValue());
  }

  resetFields(): void {
    this.#fields().forEach((field) => field.resetField());
  }

  /** Disabled fields included. */
  getValues(): ZuiFormValues<this> {
    return Object.fromEntries(this.#names().map((name) => [name, this.#field(name)?.value])) as ZuiFormValues<this>;
  }

  setValues(values: Partial<ZuiFormValues<this>>): void {
    for (const [name, value] of Object.entries(values)) {
      const field = this.#field(name);
      if (field) field.value = value;
    }
  }

  /** Publishes nothing, not even a new validity, until the next change. */
  setValuesNoEmit(values: Partial<ZuiFormValues<this>>): void {
    for (const [name, value] of Object.entries(values)) this.#field(name)?.setValueNoEmit(value);
  }

  /** Ends the form's work. Subscribers keep the last values. */
  dispose(): void {
    this.#disposed$.next();
    this.#disposed$.complete();
    this.#fields().forEach((field) => field.dispose());
  }

  #take(name: string, field: ZuiFieldModel, options?: { emitEvent: boolean }): void {
    field.parent = this;
    this.#group.setControl(name, field.control, options);
  }

  #release(field: ZuiFieldModel): void {
    field.dispose();
    field.parent = undefined;
    field.control.setParent(null);
  }

  #changed(): void {
    untracked(() => this.#version.update((version) => version + 1));
  }

  #names(): string[] {
    return Object.keys(this.group.controls).filter((name) => name !== GENERATED);
  }

  #field(name: string): ZuiFieldModel | undefined {
    const field = (this as Record<string, unknown>)[name];
    return field instanceof ZuiFieldModel ? field : undefined;
  }

  #fields(): ZuiFieldModel[] {
    return [...this.#names().flatMap((name) => this.#field(name) ?? []), ...this.generated.values()];
  }

  #publishValidity(): void {
    const isValid = this.#group.valid && this.#fields().every((field) => field.getValid());
    if (isValid !== this.isValidForm$.value) this.isValidForm$.next(isValid);
  }
}
