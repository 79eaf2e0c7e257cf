/*
 * Shows the order chosen in the list, with the payments it has made, and starts its cancellation
 * while it still runs. The order is taken from the facade, where the list step puts it before it
 * opens this one. Payments are fetched through an inquiry on that order, and cancelling posts a
 * request before the flow moves on to the confirm step.
 */
import { Component, computed, inject } from '@angular/core';
import { StandingOrdersFacade } from '@domains/transfers/facades/standing-orders-facade';
import { StandingOrdersCancel } from '@domains/transfers/models/standing-orders';
import { Inquiry } from '@framework/core/state/inquiry';
import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { TitleComponent } from '@shared/display/title';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { map } from 'rxjs';
import { managementBoxes } from '../management-boxes';

/** The status of an order that can still be cancelled. */
const RUNNING = '0';

/** One order, and what it has paid. */
@Component({
  selector: 'ravo-standing-orders-management-details-view',
  imports: [NoResultsComponent, RecordBoxesComponent, StepPageComponent, TitleComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.transfers.standing_orders.management.title">
      <ravo-record-boxes [boxes]="boxes" />
      @if (canCancel) {
        <zui-button id="delete" type="full" typeStyle="secondary" [text]="'common.delete' | translate" (execute)="cancel()" />
      }
      <ravo-title>{{ 'private.transfers.standing_orders.management.execution_history' | translate }}</ravo-title>
      @if (executions().length) {
        <ravo-record-boxes id="executions" [boxes]="executions()" />
      } @else {
        <ravo-no-results [of]="history" />
      }
    </ravo-step-page>
  `,
})
export class StandingOrdersManagementDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #orders = inject(StandingOrdersFacade);
  readonly #order = this.#orders.standingOrderSelected;

  protected readonly boxes = managementBoxes(this.#order);
  /**
   * The status is compared as a string: '0' shows the delete button, while the number 0, any other
   * status or a missing order does not.
   */
  protected readonly canCancel = this.#order?.status === RUNNING;
  /**
   * The order itself is the question, and the request takes its account and id from it, with ''
   * for either one that is missing. A null list becomes an empty one, so that no payments still
   * counts as an answer.
   */
  protected readonly history = new Inquiry({
    question: () => this.#order,
    request: ({ fromAccount, id = '' }) =>
      this.#orders
        .loadPaymentHistory({ params: { accountIndex: fromAccount?.id ?? '', standingOrdersIndex: id } })
        .pipe(map((list) => list ?? [])),
  });
  /**
   * Each payment becomes a box of its own with a single row, the date on the left as ready text
   * and the amount as its value: three payments give three boxes. Until there is an answer the
   * list is empty, and the template shows `ravo-no-results` with the inquiry in its place.
   */
  protected readonly executions = computed(() =>
    (this.history.answer() ?? []).map(({ postingDate, amount }): RecordBox => ({
      rows: [[{ text: formatDate(postingDate, DATE_FORMAT) }, amount]],
    })),
  );

  /**
   * The account index comes from the account chosen in the first step, not from the order's own
   * `fromAccount`, which the payment history uses.
   */
  protected cancel(): void {
    const body = new StandingOrdersCancel({
      alreadyExecuted: false,
      type: 'STANDING_CANCEL',
      standingOrdersIndex: this.#order?.id,
      accountIndex: this.#orders.managementAccountSelected?.id,
    });
    // The event is tied to the post, because the confirm step reads the posted cancellation as
    // soon as it is created.
    this.#activeFlow.sendEventAfter(this.#orders.postCancelStandingOrder({ body }), { name: 'confirm' });
  }
}
