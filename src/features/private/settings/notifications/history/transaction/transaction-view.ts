import { Component, DestroyRef, ErrorHandler, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { type CustomerNotificationHistory } from '@domains/settings/models/notification-center';
import { DEFAULT_PAGINATION } from '@framework/core/codes/constants';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { raise } from '@framework/core/state/failures';
import { isAnswerLost } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiListComponent } from '@kit/foundation/list/list';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { ValueComponent } from '@shared/display/value';
import { SelectComponent } from '@shared/fields/select/select';
import { NextPageComponent } from '@shared/page/next-page';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { RemovableComponent } from '@shared/settings/removable';
import { finalize } from 'rxjs';

const USUAL_PERIOD = 'LAST_30_DAYS';

/** The messages of a period, page by page. */
@Component({
  selector: 'ravo-settings-notification-history-transaction-view',
  imports: [
    NextPageComponent,
    NoResultsComponent,
    RemovableComponent,
    SelectComponent,
    StepPageComponent,
    TranslatePipe,
    ValueComponent,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiListComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  templateUrl: './transaction-view.html',
  styles: 'ravo-removable { margin-block-end: var(--zui-space-2); } .message { cursor: pointer; }',
})
export class SettingsNotificationHistoryTransactionViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #errors = inject(ErrorHandler);
  readonly #destroyRef = inject(DestroyRef);
  readonly #deleting = new Set<string>();
  /** Of the messages on show. */
  #period = USUAL_PERIOD;

  protected readonly notifications = inject(NotificationsFacade);
  protected readonly messages = toSignal(this.notifications.searchNotificationsResponse.value$);
  protected readonly periodSelect = new ZuiAutocompleteModel<KeyDescriptionResponse, string | undefined>({
    id: 'period',
    label: inject(TranslateService).stream('private.settings.notifications.history_transaction.select_period'),
    data: this.notifications.period,
    valueGetter: ({ key }) => key,
    textGetter: ({ description }) => description ?? '',
    defaultValue: USUAL_PERIOD,
  });

  constructor() {
    this.notifications.loadCategories();
    this.notifications.loadPeriods();
    this.search();
  }

  protected search(): void {
    this.#period = (this.periodSelect.value as string | null) ?? USUAL_PERIOD;
    this.#load();
  }

  protected nameOf({ title, sentDate }: CustomerNotificationHistory): string {
    return [title, sentDate].filter(Boolean).join(', ');
  }

  protected open(message: CustomerNotificationHistory): void {
    this.notifications.selectedNotification = message;
    this.#activeFlow.sendEvent({ name: 'details' });
  }

  protected delete({ messageId }: CustomerNotificationHistory): void {
    if (!messageId || this.#deleting.has(messageId)) return;
    this.#deleting.add(messageId);
    this.notifications
      .deleteNotification(messageId)
      .pipe(
        finalize(() => this.#deleting.delete(messageId)),
        takeUntilDestroyed(this.#destroyRef),
      )
      .subscribe({
        error: (failure) => {
          raise(failure, this.#errors);
          // Only the list can tell whether the message is still there.
          if (isAnswerLost(failure)) this.#load();
        },
      });
  }

  #load(): void {
    this.notifications.searchByPeriod({ query: { period: this.#period, ...DEFAULT_PAGINATION } });
  }
}
