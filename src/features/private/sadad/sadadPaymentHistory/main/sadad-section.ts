/*
 * Searches the bills and recharges that were paid, by group, biller, channel and dates, and offers
 * the result as a document. Choosing a group narrows the billers on offer without another request,
 * since the list of billers is filtered here. A search stores its filter in the facade and then
 * loads the rows from the same values. The document is later asked for with that stored filter.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import {
  type BillerBasic,
  BillerGroup,
  SadadPaymentSummaryCmdAPI,
  type SadadPaymentSummaryDTOAPI,
} from '@domains/bills/models/bill-payments';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { byId } from '@shared/bills/bill-fields';
import { receipt } from '@shared/confirmation/receipt/receipt';
import { SelectComponent } from '@shared/fields/select/select';
import { translatedChoices } from '@shared/fields/translated-choices';
import { sortBy } from 'es-toolkit/array';
import { combineLatest, map, startWith } from 'rxjs';
import { dateRangeField, datesOf, optional } from './history-fields';
import { type History, HistorySectionComponent } from './history-section';

/**
 * Must stay falsy: the list of billers tests `!group`, and the search turns 0 into undefined, so
 * that choosing all groups sends no group.
 */
const ALL_GROUPS = 0;

/**
 * The order is that of the list on screen. Null stands for all channels and is sent as undefined,
 * while 3 is sent as '3'.
 */
const SADAD_HISTORY_CHANNELS = [
  [null, 'private.sadad.payment_history.all_channels'],
  [3, 'private.sadad.payment_history.automatic_teller_machine'],
  [2, 'private.sadad.payment_history.branch'],
  [4, 'private.sadad.payment_history.internet_corporate_banking'],
  [5, 'private.sadad.payment_history.internet_retail_banking'],
  [1, 'private.sadad.payment_history.phone_banking'],
] as const;

/** Paid bills and recharges. The document is that of the last search, whatever the form says by then. */
@Component({
  selector: 'ravo-sadad-section-view',
  imports: [HistorySectionComponent, SelectComponent, ZuiDatepickerRangeFieldComponent],
  template: `
    <ravo-history-section [history]="history">
      <ravo-select [model]="billerGroupId" />
      <ravo-select [model]="billerId" />
      <ravo-select [model]="channel" />
      <zui-datepicker-range-field inputType="iOS" [model]="dateRange" />
    </ravo-history-section>
  `,
})
export class SadadSectionViewComponent {
  readonly #sadad = inject(SadadFacade);
  readonly #bills = inject(BillsFacade);
  readonly #texts = inject(TranslateService);
  /**
   * Stands before `billerGroupId` because fields initialize in order. Its text is translated once,
   * when the section is created.
   */
  readonly #all = new BillerGroup({ id: ALL_GROUPS, description: this.#texts.instant('private.sadad.payment_history.all') });

  /**
   * The entry for all groups stays on top, and the others follow by description.
   */
  protected readonly billerGroupId = new ZuiAutocompleteModel<BillerGroup, number | undefined>({
    ...byId,
    ...optional('private.sadad.payment_history.group_id_label'),
    source: this.#sadad.billersGroupResponse,
    data: this.#sadad.getBillersGroups().valueNotNull$.pipe(map((groups) => [this.#all, ...sortBy(groups, ['description'])])),
  });
  /**
   * Combines the billers with the chosen group. `startWith` is needed because `combineLatest`
   * waits for both sides: without it the list would stay empty until a group was picked. With
   * group 5 a biller in groups 2 and 5 stays, and one in group 2 alone goes. A biller without
   * groups shows up just when no group narrows the list.
   */
  protected readonly billerId = new ZuiAutocompleteModel<BillerBasic, string | undefined>({
    ...byId,
    ...optional('private.sadad.payment_history.biller_id_label'),
    source: this.#sadad.billersResponse,
    data: combineLatest([this.#sadad.billersResponse.valueNotNull$, this.billerGroupId.valueChange$.pipe(startWith(ALL_GROUPS))]).pipe(
      map(([billers, group]) => billers.filter(({ billerGroups }) => !group || billerGroups?.includes(group))),
    ),
  });
  protected readonly channel = new ZuiAutocompleteModel<unknown, number | null>({
    ...optional('private.sadad.payment_history.channel_label'),
    data: translatedChoices(this.#texts, SADAD_HISTORY_CHANNELS),
  });
  protected readonly dateRange = dateRangeField();

  /**
   * Not marked as paged, unlike the other two histories, and its request carries no pagination.
   */
  protected readonly history: History<SadadPaymentSummaryDTOAPI> = {
    holder: this.#sadad.billHistoryresponse,
    search: () => this.#search(),
    entryOf: (row) => ({
      title: row.paymentTypeDesc,
      inCapitals: true,
      lines: [row.paymentAccount?.formatedIban, row.channelDescription, row.subscriberNumber],
      amount: row.billAmount,
      date: row.paymentDate,
    }),
    // The words include the account's `number`, though the card shows the `formatedIban`.
    searched: (row) => ({
      words: [row.paymentDate, row.paymentTypeDesc, row.paymentAccount?.number, row.channelDescription, row.subscriberNumber],
      numbers: [row.billAmount?.display],
    }),
    receipt: receipt(() => this.#bills.getBillsHistoryPdf({ query: this.#sadad.pdfQueryParams ?? {} })),
  };

  /**
   * Nothing is required, so this always sends and answers true.
   */
  #search(): boolean {
    const filter = {
      billerGroupId: this.billerGroupId.value || undefined,
      billerId: this.billerId.value,
      channel: this.channel.value?.toString(),
      ...datesOf(this.dateRange),
    };
    // Kept in the facade rather than read from the fields on demand. A change in the form after
    // the search thus can't make the document differ from the rows on screen.
    this.#sadad.pdfQueryParams = filter;
    // `subscribeNumber` goes into the body alone and isn't among the parameters of the document.
    this.#sadad.loadBillsHistory({ body: new SadadPaymentSummaryCmdAPI({ ...filter, subscribeNumber: '' }) });
    return true;
  }
}
