import { signal, untracked } from '@angular/core';
import { type Asked } from '@framework/core/state/holder';
import { isEqual } from 'es-toolkit/predicate';
import { BehaviorSubject, firstValueFrom, isObservable, type Observable, of, shareReplay } from 'rxjs';
import { ZuiDescribedFieldModel, type ZuiDescribedFieldModelOptions, type ZuiFieldModelOptions } from './field-model';
import { declareOptions, given } from './options';

/** What loads the choices. */
export type ZuiChoiceSource = Asked | readonly Asked[];
/** A loaded list that is given as it is, and not as a stream, is the field's `source` too. */
type Loaded<T> = Asked & { readonly value$: Observable<readonly T[] | null> };
export type ZuiChoiceData<T> = readonly T[] | Observable<readonly T[] | null | undefined> | Loaded<T> | null | undefined;
export interface ZuiChoiceOptions<T, V> extends ZuiDescribedFieldModelOptions<V> {
  readonly data?: ZuiChoiceData<T>;
  readonly source?: ZuiChoiceSource;
  /** By default the choice's `value` and `text`. */
  readonly valueGetter?: (choice: T) => V;
  readonly textGetter?: (choice: T) => string;
}

/** A field whose value is one of several. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export abstract class ZuiChoiceModel<T = any, V = any> extends ZuiDescribedFieldModel<V> {
  /** The choices. The component subscribes, not the model: they may have to be fetched. */
  declare data$: Observable<readonly T[] | null | undefined> | undefined;
  /** If it has failed, the field says so and asks again. */
  declare source: ZuiChoiceSource | undefined;
  declare valueGetter: (choice: T) => V;
  declare textGetter: (choice: T) => string;
  static {
    declareOptions(this.prototype, {
      data$: given(),
      source: given(),
      valueGetter: given((choice?: { value?: unknown }) => choice?.value),
      textGetter: given((choice?: { text?: string }) => choice?.text),
    });
  }

  /** Each new `data$`, the present one first. */
  readonly dataChange$ = new BehaviorSubject<typeof this.data$>(undefined);

  readonly #waiting = signal<V | undefined>(undefined);

  protected abstract areEquals(a: unknown, b: unknown): boolean;

  constructor(params?: ZuiChoiceOptions<T, V>) {
    super(params);
    this.setData(params?.data);
    this.modelChange$.subscribe((change) => 'value' in change && untracked(() => this.#waiting.set(undefined)));
  }

  /** A value that was written before its list arrived. Writing another one, or none, ends the wait. */
  get waitingValue(): V | undefined {
    return this.#waiting();
  }

  /** Makes the value wait, and the field empty meanwhile. */
  suspendValue(): void {
    const { value } = this;
    this.#exchange(null);
    this.#waiting.set(value);
  }

  restoreValue(): void {
    this.#exchange(this.#waiting());
  }

  /** Not the customer's choice, so `valueChange$` doesn't emit. The form is told, since its validity may change. */
  #exchange(value: V | null | undefined): void {
    this.setValueNoEmit(value);
    this.control.parent?.updateValueAndValidity();
  }

  override refreshParams(params: ZuiFieldModelOptions<V>): void {
    super.refreshParams(params);
    this.setData((params as ZuiChoiceOptions<T, V>).data);
  }

  setData(given: ZuiChoiceData<T>): void {
    const loaded = given && 'value$' in given ? given : undefined;
    if (loaded) this.source = loaded;
    const data = loaded ? loaded.value$ : (given as Exclude<typeof given, Loaded<T>>);
    this.data$ = isObservable(data) ? data.pipe(shareReplay({ bufferSize: 1, refCount: true })) : data ? of(data) : undefined;
    this.dataChange$.next(this.data$);
  }

  /** Without a function, this and the other setters of getters bring the default back. */
  setValueGetter(getter?: (choice: T) => V): void {
    this.setOption('valueGetter', getter);
  }

  setTextGetter(getter?: (choice: T) => string): void {
    this.setOption('textGetter', getter);
  }

  getValueGetter(): (choice: T) => V {
    return this.valueGetter;
  }

  getTextGetter(): (choice: T) => string {
    return this.textGetter;
  }

  protected setOption(name: keyof this, value: unknown): void {
    Object.assign(this, { [name]: value });
  }

  resolveValue(choice: T): V {
    return this.valueGetter(choice);
  }

  resolveText(choice: T): string {
    return this.textGetter(choice);
  }

  /** The choice that the value stands for, among those that come next. */
  findSelected(choices: readonly T[] | null | undefined, value: unknown = this.value): T | undefined {
    return choices?.find((choice) => this.areEquals(this.resolveValue(choice), value));
  }

  async getSelectedItem(): Promise<T | undefined> {
    return this.data$ && this.findSelected(await firstValueFrom(this.data$, { defaultValue: undefined }));
  }
}

/** The heading under which a choice stands, or a path of headings. */
type GroupGetter<T, Group> = (choice: T) => Group | null | undefined;

/** A long list of choices, which may stand in groups. Values are compared by their structure. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export abstract class ZuiGroupedChoiceModel<Group, T = any, V = any> extends ZuiChoiceModel<T, V> {
  declare groupGetter: GroupGetter<T, Group> | undefined;

  setGroupGetter(getter?: GroupGetter<T, Group>): void {
    this.setOption('groupGetter', getter);
  }

  resolveGroup(choice: T): Group | null | undefined {
    return this.groupGetter?.(choice);
  }

  getHasGroup(): boolean {
    return !!this.groupGetter;
  }

  protected areEquals(a: unknown, b: unknown): boolean {
    return isEqual(a, b);
  }
}
