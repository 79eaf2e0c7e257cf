import { Component, computed, ErrorHandler, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { TransactionInquiryFilter } from '@domains/sendora/models/sendora';
import { type SendoraTransactionInquiry } from '@domains/sendora/models/sendora-transaction-inquiry';
import { raise } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiIconComponent } from '@kit/foundation/icon/icon';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { TitleComponent } from '@shared/display/title';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { catchError, debounceTime, EMPTY, map, of, switchMap } from 'rxjs';
import { TITLE } from '../entry-boxes';
import { EntryCardComponent } from './entry-card';

const PAGE_SIZE = 10;
/** Milliseconds without typing before the search applies. */
const SEARCH_DELAY = 400;

/** The customer's remittances, page by page. The search looks only at those that are loaded. */
@Component({
  selector: 'ravo-sendora-transaction-history-main-view',
  imports: [
    EntryCardComponent,
    NoResultsComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiIconComponent,
    ZuiListComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page [title]="title">
      <ravo-title>{{ 'private.transfers.sendora.sendora_transaction_history.transaction_list_title' | translate }}</ravo-title>
      <zui-text-field replaceArabicNumbers [model]="searchField">
        <ng-template #afterInside><zui-icon icon="search" /></ng-template>
      </zui-text-field>
      @if (shown()?.length) {
        <zui-list infiniteScrollContainer=".zui-shell__content" [data]="shown()" (scrollCompleted)="loadMore()">
          <ng-template #zuiListItemTemplate let-entry let-index="index">
            <ravo-remittance-card [class.next]="index > 0" [entry]="entry" (click)="open(entry)" />
          </ng-template>
        </zui-list>
      } @else if (shown()) {
        <ravo-no-results />
      }
    </ravo-step-page>
  `,
  styles: '.next { margin-block-start: var(--zui-space-3); }',
})
export class SendoraTransactionHistoryMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #sendora = inject(SendoraFacade);

  protected readonly title = TITLE;
  protected readonly searchField = new ZuiTextFieldModel({
    placeholder: inject(TranslateService).stream('common.search'),
    validators: [ZuiValidators.noEmojis],
  });

  readonly #entries = toSignal(this.#load());
  readonly #sought = toSignal(this.searchField.valueChange$.pipe(debounceTime(SEARCH_DELAY)));
  protected readonly shown = computed(() => {
    const sought = this.#sought()?.toLowerCase();
    return this.#entries()?.filter(
      ({ benFirstName, benMiddleName, ref }) =>
        !sought || [benFirstName, benMiddleName, ref].some((text) => text?.toLowerCase().includes(sought)),
    );
  });

  protected loadMore(): void {
    this.#sendora.loadNextPageTransactionInquiries();
  }

  protected open({ id = 0 }: SendoraTransactionInquiry): void {
    this.#activeFlow.sendEventAfter(this.#sendora.loadTransactionInquiriesById({ params: { id } }), { name: 'details' });
  }

  /** Only a registered and active sender has a history; anybody else is sent back. */
  #load() {
    return this.#sendora.checkStatusSender().pipe(
      map(({ result }) => result === 'OK'),
      catchError((failure: unknown) => {
        raise(failure, this.#errors);
        return of(false);
      }),
      switchMap((isSender) => {
        if (!isSender) {
          this.#activeFlow.sendEvent({ name: 'back' });
          return EMPTY;
        }
        this.#sendora.loadTransactionInquiries({ query: { page: 0, size: PAGE_SIZE }, body: new TransactionInquiryFilter() });
        return this.#sendora.transferInquiriesResponse.valueNotNull$;
      }),
    );
  }
}
