/*
 * Shows one searchable history, whichever kind of row it has: the parent describes it in a
 * `History` object and projects the form's fields. A search goes out through `history.search`, its
 * answer comes back through `history.holder`, and `rows` keeps the latest one. What is displayed
 * is derived from `rows` and the text in the search field, so narrowing the list sends no request.
 */
import { Component, computed, effect, input, signal } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { type CodeGetResponse } from '@framework/core/state/holder';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { withDecimals } from '@shared/display/amount-item/with-decimals';
import { resultsRevealer } from '@shared/bills/results-revealer';
import { type Receipt } from '@shared/confirmation/receipt/receipt';
import { ReceiptIconsComponent } from '@shared/confirmation/receipt/receipt-icons';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { TitleComponent } from '@shared/display/title';
import { ValueComponent } from '@shared/display/value';
import { searchField, SearchFieldComponent } from '@shared/fields/search-field';
import { NextPageComponent } from '@shared/page/next-page';
import { NoResultsComponent } from '@shared/page/no-results';
import { PageFootComponent } from '@shared/page/page-foot';
import { found, type Searched } from '@shared/text/found';

/** A past payment as its card shows it. */
export interface HistoryEntry {
  readonly title: string | undefined;
  /**
   * Either true or left out, so a history that doesn't want capitals needn't mention it.
   */
  readonly inCapitals?: true;
  readonly lines: readonly (string | undefined)[];
  readonly amount?: Amount;
  readonly date: string | undefined;
}

export interface History<Row> {
  /**
   * Where the answers arrive. It belongs to the facade and outlives the section, which is how
   * earlier results can be shown again.
   */
  readonly holder: CodeGetResponse<Row[]>;
  /** Sends the form, and answers whether it did. */
  readonly search: () => boolean;
  /**
   * Called with one row at a time, and must cope with missing values: titles, lines and dates may
   * be undefined.
   */
  readonly entryOf: (row: Row) => HistoryEntry;
  /** Where the text that narrows the list is sought. */
  readonly searched: Searched<Row>;
  /** A list that comes in pages scrolls in an area of its own. */
  readonly isPaged?: true;
  /**
   * Left out where the history has no document to offer.
   */
  readonly receipt?: Receipt;
}

/** A search with the fields that stand inside, and what it has found. */
@Component({
  selector: 'ravo-history-section',
  imports: [
    AmountItemComponent,
    NextPageComponent,
    NoResultsComponent,
    PageFootComponent,
    ReceiptIconsComponent,
    SearchFieldComponent,
    TitleComponent,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiListComponent,
    ZuiTextComponent,
  ],
  templateUrl: './history-section.html',
  styleUrl: './history-section.css',
})
export class HistorySectionComponent<Row> {
  readonly history = input.required<History<Row>>();

  readonly #revealResults = resultsRevealer('#finish');

  protected readonly withDecimals = withDecimals;
  protected readonly searchField = searchField();
  /** None while a search is unanswered. */
  protected readonly rows = signal<Row[] | null | undefined>(undefined);
  /**
   * Runs again when the rows, the text or the history change. Null or undefined rows count as an
   * empty list here, so ask `rows` itself whether there is an answer.
   */
  protected readonly shown = computed(() => found(this.rows() ?? [], this.searchField.value, this.history().searched));

  constructor() {
    // A required input can't be read yet in the constructor, so the subscription waits for the
    // effect. If the parent passes another history, the cleanup drops the old holder before the
    // new one is followed.
    effect((onCleanup) => {
      const answers = this.history().holder.value$.subscribe((rows) => this.rows.set(rows));
      onCleanup(() => answers.unsubscribe());
    });
  }

  /**
   * When the form refuses to send, everything stays as it is, with the earlier rows and the text
   * that narrows them. Otherwise the text is cleared, as it would also narrow the new results.
   */
  protected search(): void {
    // `search` is called apart from its object, so a history must give it as an arrow function or
    // do without `this`.
    const { search, holder } = this.history();
    if (!search()) return;
    this.searchField.clear();
    // Read directly, after sending, so that the rows match the holder at once and needn't wait for
    // its next emission.
    this.rows.set(holder.value);
    this.#revealResults(holder);
  }
}
