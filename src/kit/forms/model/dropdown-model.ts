import { signal } from '@angular/core';
import { Subject } from 'rxjs';
import { type ZuiChoiceOptions, ZuiGroupedChoiceModel } from './choice-model';
import { declareOptions, flag, given, text, type ZuiOptionParams } from './options';

const options = {
  /** Shown while nothing is chosen, and as the empty choice. */
  emptyText: text,
  searchEmptyText: text,
  /** Offers an empty choice. */
  nullable: flag(false),
  searchable: flag(false),
  /** The heading under which a choice stands, or a path of headings. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  groupGetter: given<((choice: any) => string | readonly string[] | null | undefined) | undefined>(),
};

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export class ZuiDropdownModel<T = any, V = any> extends ZuiGroupedChoiceModel<string | readonly string[], T, V> {
  declare emptyText: string;
  declare searchEmptyText: string;
  declare nullable: boolean;
  declare searchable: boolean;
  static {
    declareOptions(this.prototype, options);
  }

  /** What the customer searches for. The screen answers with new `data`. */
  readonly searchBy$ = new Subject<string>();
  readonly #isSearching = signal(false);
  /** The choices are only those that a search found. */
  readonly isSearching = this.#isSearching.asReadonly();

  constructor(params?: ZuiChoiceOptions<T, V> & ZuiOptionParams<typeof options>) {
    super(params);
  }

  setSearchBy(text: string): void {
    this.#isSearching.set(!!text);
    this.searchBy$.next(text);
  }
}
