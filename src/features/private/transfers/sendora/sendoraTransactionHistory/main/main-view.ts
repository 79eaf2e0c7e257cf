/*
 * Lists the customer's past remittances with a search field and opens the one that is clicked. The
 * sender's status is checked first; status OK leads to the first page being requested from the
 * facade, whose response feeds both the list and the paging component. What is shown is computed
 * from the loaded entries and the delayed search text, so the search itself sends no request.
 * Opening an entry loads it by its id and moves the flow to the details.
 */
import { Component, computed, ErrorHandler, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { TransactionInquiryFilter } from '@domains/sendora/models/sendora';
import { type SendoraTransactionInquiry } from '@domains/sendora/models/sendora-transaction-inquiry';
import { raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { TitleComponent } from '@shared/display/title';
import { searchField, SearchFieldComponent } from '@shared/fields/search-field';
import { NextPageComponent } from '@shared/page/next-page';
import { NoResultsComponent } from '@shared/page/no-results';
import { Notices } from '@shared/page/notices';
import { StepPageComponent } from '@shared/page/step-page';
import { whyNoRemittance } from '@shared/sendora/sender-status';
import { found } from '@shared/text/found';
import { fullName } from '@shared/text/joined';
import { catchError, debounceTime, EMPTY, map, of, switchMap } from 'rxjs';
import { TITLE } from '../entry-boxes';
import { EntryCardComponent } from './entry-card';

const PAGE_SIZE = 10;
/** Milliseconds without typing before the search applies. */
const SEARCH_DELAY = 400;

/** The customer's remittances, page by page. */
@Component({
  selector: 'ravo-sendora-transaction-history-main-view',
  imports: [
    EntryCardComponent,
    NextPageComponent,
    NoResultsComponent,
    SearchFieldComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiListComponent,
  ],
  template: `
    <ravo-step-page [title]="title">
      <ravo-title>{{ 'private.transfers.sendora.sendora_transaction_history.transaction_list_title' | translate }}</ravo-title>
      <ravo-search-field replaceArabicNumbers [model]="searchField" />
      @if (shown()?.length) {
        <zui-list infiniteScrollContainer=".zui-shell__content" [data]="shown()">
          <ng-template #zuiListItemTemplate let-entry let-index="index">
            <ravo-remittance-card [class.next]="index > 0" [entry]="entry" (click)="open(entry)" />
          </ng-template>
        </zui-list>
      } @else {
        <ravo-no-results [of]="source" />
      }
      <ravo-next-page [of]="source" />
    </ravo-step-page>
  `,
  styles: '.next { margin-block-start: var(--zui-space-3); }',
})
export class SendoraTransactionHistoryMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #notices = inject(Notices);
  readonly #sendora = inject(SendoraFacade);

  protected readonly title = TITLE;
  protected readonly source = this.#sendora.transferInquiriesResponse;
  protected readonly searchField = searchField();

  /**
   * Calls #load during field setup, so the injected fields and source have to stay above.
   * Undefined until entries arrive, and for good when the sender is turned away.
   */
  readonly #entries = toSignal(this.#load());
  /**
   * Changes at 0 and 300 milliseconds give one new value at 700, because the second restarts the
   * wait of 400.
   */
  readonly #sought = toSignal(this.searchField.valueChange$.pipe(debounceTime(SEARCH_DELAY)));
  /**
   * Entries are matched on their first and middle names joined, and on the reference. Undefined
   * entries are passed through, which the template treats like an empty list.
   */
  protected readonly shown = computed(() => {
    const entries = this.#entries();
    return (
      entries &&
      found(entries, this.#sought(), ({ benFirstName, benMiddleName, ref }) => ({ words: [fullName(benFirstName, benMiddleName), ref] }))
    );
  });

  protected open({ id = 0 }: SendoraTransactionInquiry): void {
    this.#activeFlow.sendEventAfter(this.#sendora.loadTransactionInquiriesById({ params: { id } }), { name: 'details' });
  }

  /** Only a registered and active sender has a history; anybody else is sent back. */
  #load() {
    return this.#sendora.checkStatusSender().pipe(
      map(({ result }) => result),
      catchError((failure: unknown) => {
        // The failure is raised here and becomes an undefined status, so it takes the same way
        // back as a refused sender instead of ending the stream with an error.
        raise(failure, this.#errors);
        return of(undefined);
      }),
      switchMap((status) => {
        if (status !== 'OK') {
          const description = whyNoRemittance(status);
          if (description) this.#notices.danger({ description });
          this.#activeFlow.sendEvent({ name: 'back' });
          // EMPTY gives the signal no value, and returning here keeps the request below from being
          // sent.
          return EMPTY;
        }
        // The entries are taken from the facade's state, not from this call, so the state's stream
        // is what gets returned.
        this.#sendora.loadTransactionInquiries({ query: { page: 0, size: PAGE_SIZE }, body: new TransactionInquiryFilter() });
        return this.source.valueNotNull$;
      }),
    );
  }
}
