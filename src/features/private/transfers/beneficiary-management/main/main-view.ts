/*
 * Lists the beneficiaries of the chosen section, filtered by the search text and drawn in
 * portions. The section choice in the form drives a stream that loads that section's list; signals
 * then derive the filtered list, the number of cards allowed and the cards drawn. Adding a
 * beneficiary and the actions on a card are handed to the section object, so this component knows
 * nothing of the differences between the kinds.
 */
import { Component, computed, linkedSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { BillsWrapperComponent } from '@shared/bills/bills-wrapper';
import { SearchFieldComponent } from '@shared/fields/search-field';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { BeneficiaryFilterPipe } from '@shared/text/filter-pipes';
import { distinctUntilChanged, EMPTY, map, startWith, switchMap } from 'rxjs';
import { injectSections } from '../sections';
import { BeneficiaryManagementSearchForm } from './search-form';

/** Cards are drawn as the customer scrolls: hundreds at once would make each key of the search wait. */
const CARDS_AT_A_TIME = 15;

/** The beneficiaries of one section, with a search. */
@Component({
  selector: 'ravo-transfers-beneficiary-management-main-view',
  imports: [
    BillsWrapperComponent,
    NoResultsComponent,
    SearchFieldComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiListComponent,
    ZuiRadioToggleFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.beneficiary_management.title">
      @if (section(); as section) {
        <zui-radio-toggle-field type="compact" [model]="form.beneficiarySections" />
        <ravo-search-field [model]="form.searchField" />
        <zui-button
          id="newBeneficiary"
          type="full"
          typeStyle="primary"
          leftIcon="plus"
          [text]="'common.new_beneficiary' | translate"
          (execute)="section.add()"
        />
        <zui-list infiniteScrollContainer=".zui-shell__content" [data]="drawn()" (scrollCompleted)="drawMore()">
          <ng-template #zuiListItemTemplate let-one>
            @let card = section.card(one);
            <ravo-bills-wrapper
              activable
              [nickname]="card.title"
              [status]="one.status"
              [subscription]="card.lines[0]"
              [biller]="card.lines[1]"
              [name]="card.lines[2]"
              [hideInfo]="card.isActive"
              (editAction)="section.edit(one)"
              (infoAction)="section.explain(one)"
              (deleteAction)="section.delete(one)"
            /> </ng-template
        ></zui-list>
        @if (!drawn().length) {
          <ravo-no-results [of]="source()" />
        }
      } @else {
        <ravo-no-results [of]="[]" />
      }
    </ravo-step-page>
  `,
  styles: 'ravo-bills-wrapper { margin-block-end: var(--zui-space-4); }',
})
export class TransfersBeneficiaryManagementMainViewComponent {
  readonly #sections = injectSections();

  protected readonly form = new BeneficiaryManagementSearchForm();
  /**
   * Without a chosen id this is falsy, and the template shows the empty result instead of the
   * search and the list.
   */
  protected readonly section = computed(() => {
    const id = this.form.beneficiarySections.value;
    return id && this.#sections[id];
  });
  /**
   * The value at the start is put in by hand, because `valueChange$` may tell only of later
   * changes, and `distinctUntilChanged` keeps the same section from being loaded twice in a row.
   * `switchMap` drops the former section's stream, so a late answer for it cannot replace the list
   * now on view.
   */
  readonly #list = toSignal(
    this.form.beneficiarySections.valueChange$.pipe(
      startWith(this.form.beneficiarySections.value),
      distinctUntilChanged(),
      switchMap((id) => {
        // Emits nothing, so the signal keeps what it held, which is undefined when no section was
        // ever chosen.
        if (!id) return EMPTY;
        // The holder travels together with its list, so the two cannot belong to different
        // sections. The null that comes first clears the former section's cards at once while the
        // new source is already in place.
        const source = this.#sections[id].load();
        return source.value$.pipe(
          startWith(null),
          map((all) => ({ source, all })),
        );
      }),
    ),
  );
  /**
   * An empty array stands in until the first section has been asked for its list.
   */
  protected readonly source = computed(() => this.#list()?.source ?? []);
  /**
   * The method is taken off its pipe, so the pipe is not its `this` when it is called below. It
   * has to work from its arguments alone.
   */
  readonly #filter = new BeneficiaryFilterPipe().transform;
  /** Trimmed, as the field is when it is left, or the list would begin anew then. */
  readonly #sought = computed(() => (this.form.searchField.value ?? '').trim());
  /**
   * A list that has not arrived is null or undefined here, and the fallback turns an empty answer
   * of the filter into an array that can be sliced.
   */
  readonly #found = computed(() => this.#filter(this.#list()?.all, this.#sought()) ?? []);
  /**
   * Falls back to 15 whenever the found list changes, so a new search or section starts from the
   * top. With 40 found, scrolling raises it to 30 and then 45, and the slice ends at 40.
   */
  readonly #count = linkedSignal({ source: this.#found, computation: () => CARDS_AT_A_TIME });
  protected readonly drawn = computed(() => this.#found().slice(0, this.#count()));

  protected drawMore(): void {
    // Stops growing once the count covers the list: with 40 found and a count of 45, further
    // scrolling changes nothing.
    if (this.#count() < this.#found().length) this.#count.update((count) => count + CARDS_AT_A_TIME);
  }
}
