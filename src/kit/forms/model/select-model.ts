/*
 * Adds to a choice field what its display asks about each choice: an icon, a type and whether it
 * is disabled. Each answer comes from a getter function held as an option, so a template that
 * calls a `resolve…` method follows a getter that is replaced later.
 */
import { NumberUtils } from '@framework/core/util/number-utils';
import { ZuiChoiceModel, type ZuiChoiceOptions } from './choice-model';
import { declareOptions, given, type ZuiOptionParams } from './options';

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Getter<R> = (choice: any) => R;

/**
 * These defaults return when a screen gives null or undefined as the getter.
 */
const options = {
  iconGetter: given<Getter<string | undefined>>((choice) => choice?.icon),
  isDisabledGetter: given<Getter<boolean>>(() => false),
  /** Colours a choice's icon. */
  typeGetter: given<Getter<string | undefined>>((choice) => choice?.type),
};

/** Choices that stand side by side or one below the other. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ZuiSelectModel<T = any, V = any> extends ZuiChoiceModel<T, V> {
  /**
   * `declare` gives only the type. A real field could create an own property on each instance,
   * which would hide the accessor that `declareOptions` puts on the prototype.
   */
  declare iconGetter: (choice: T) => string | undefined;
  declare isDisabledGetter: (choice: T) => boolean;
  declare typeGetter: (choice: T) => string | undefined;
  static {
    declareOptions(this.prototype, options);
  }

  constructor(params?: ZuiChoiceOptions<T, V> & ZuiOptionParams<typeof options>) {
    super(params);
  }

  setIconGetter(getter?: (choice: T) => string | undefined): void {
    this.setOption('iconGetter', getter);
  }

  resolveIcon(choice: T): string | undefined {
    return this.iconGetter(choice);
  }

  setIsDisabledGetter(getter?: (choice: T) => boolean): void {
    this.setOption('isDisabledGetter', getter);
  }

  resolveIsDisabled(choice: T): boolean {
    return this.isDisabledGetter(choice);
  }

  setTypeGetter(getter?: (choice: T) => string | undefined): void {
    this.setOption('typeGetter', getter);
  }

  resolveType(choice: T): string | undefined {
    return this.typeGetter(choice);
  }

  /** A number equals the text that looks like it. */
  protected areEquals(a: unknown, b: unknown): boolean {
    // Two empty values are equal, an empty and a filled one aren't. Otherwise the texts decide,
    // not the amounts: 5 equals "5" but not "5.0".
    const [isEmptyA, isEmptyB] = [a, b].map(NumberUtils.isNumberEmpty);
    return isEmptyA || isEmptyB ? isEmptyA && isEmptyB : String(a) === String(b);
  }
}
