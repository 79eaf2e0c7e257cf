/*
 * Lists the customer's daily limits and opens the details of the one picked for editing. The
 * inquiry fetches the rows, and a computed list turns its answer into boxes with descriptions. An
 * edit stores the row in the facade and then sends the flow on, and the later pages take the row
 * from there.
 */
import { Component, computed, inject } from '@angular/core';
import { DailyLimitsFacade } from '@domains/transfers/facades/daily-limits-facade';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { kindOfLimit, limitBox, type LimitRow } from '../limit-kinds';

/** The limits in force. */
@Component({
  selector: 'ravo-daily-limits-management-main-view',
  imports: [NoResultsComponent, RecordBoxesComponent, StepPageComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-step-page title="private.settings.daily_limits_management.title">
      @for (limit of limits(); track $index) {
        <ravo-record-boxes [boxes]="limit.boxes" (edit)="goTo(limit.row)" />
        @if (limit.description; as description) {
          <zui-text fontSize="s" color="secondary">{{ description | translate }}</zui-text>
        }
      } @empty {
        <ravo-no-results [of]="rows" />
      }
    </ravo-step-page>
  `,
  styles: 'zui-text { margin-block: calc(-1 * var(--zui-space-2)) var(--zui-space-5); }',
})
export class DailyLimitsManagementMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #limits = inject(DailyLimitsFacade);

  protected readonly rows = new Inquiry({ question: () => true, request: () => this.#limits.getDailyLimits() });
  /**
   * Rows of an unknown type or without a selected limit are dropped, so the empty block appears
   * when nothing is left, not just when the answer has no rows. While there is no answer the list
   * is empty too.
   */
  protected readonly limits = computed(() =>
    (this.rows.answer() ?? [])
      .filter((row) => kindOfLimit(row) && row.userSelectedLimit)
      .map((row) => ({ row, boxes: [limitBox(row, row.userSelectedLimit)], description: kindOfLimit(row)?.description })),
  );

  protected goTo({ transType }: LimitRow): void {
    // Must be set before the event is sent, because the details page reads it once while it is
    // being built. The row is looked up again by type in the present answer, and the first match
    // wins.
    this.#limits.dailyLimitSelected = this.rows.answer()?.find((row) => row.transType === transType);
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
