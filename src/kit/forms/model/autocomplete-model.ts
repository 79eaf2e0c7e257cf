import { type ZuiChoiceOptions, ZuiGroupedChoiceModel } from './choice-model';
import { declareOptions, flag, given, text, type ZuiOptionParams } from './options';

const options = {
  emptyText: text,
  placeholder: text,
  /** The member of a choice that the search looks into, or a function from choices and text to the choices kept. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  searchBy: given<string | ((choices: readonly any[], text: string) => readonly any[])>(''),
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  groupGetter: given<((choice: any) => string | null | undefined) | undefined>(),
  type: given('default'),
  /** Doesn't repeat a short list to fill the wheel. */
  shrinkSelectorWheel: flag(false),
  /** Offers an empty choice. */
  nullable: flag(false),
  searchInputPreventInput: given<RegExp | undefined>(),
};

/** One of a long list, which may be searched. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ZuiAutocompleteModel<T = any, V = any> extends ZuiGroupedChoiceModel<string, T, V> {
  declare emptyText: string;
  declare placeholder: string;
  declare searchBy: string | ((choices: readonly T[], text: string) => readonly T[]);
  declare type: string;
  declare shrinkSelectorWheel: boolean;
  declare nullable: boolean;
  declare searchInputPreventInput: RegExp | undefined;
  static {
    declareOptions(this.prototype, options);
  }

  constructor(params?: ZuiChoiceOptions<T, V> & ZuiOptionParams<typeof options>) {
    super(params);
  }
}
