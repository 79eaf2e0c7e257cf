/*
 * Tells the customer how the change ended, from the patch response and the row still held in the
 * facade. The note depends on the type of limit and on the direction of the change, and the box
 * shows the limit from the response. Finishing and going back share one action, which carries the
 * facade's reset with it.
 */
import { Component, inject } from '@angular/core';
import { DailyLimitsFacade } from '@domains/transfers/facades/daily-limits-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { kindOfLimit, limitBox } from '../limit-kinds';

/** The limit is changed, or will be once the customer has taken the bank's call. */
@Component({
  selector: 'ravo-daily-limits-management-summary-view',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary
      title="private.settings.daily_limits_management.daily_limit"
      finishId="proceed"
      [note]="note"
      [finish]="finish"
      [back]="finish"
    >
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
})
export class DailyLimitsManagementSummaryViewComponent {
  readonly #limits = inject(DailyLimitsFacade);
  readonly #row = this.#limits.dailyLimitSelected;
  readonly #change = this.#limits.patchDailyLimitResponse.value;

  /**
   * Calls a method that reads the row and the change, so both fields must be declared above it.
   */
  protected readonly note = this.#noteOnChange();
  protected readonly boxes = [limitBox(this.#row, this.#change?.limitAmount)];
  /**
   * The arrow function keeps the reset from running while the page is still being built from the
   * facade's values.
   */
  protected readonly finish = { event: 'finish', clear: () => this.#limits.reset() };

  #noteOnChange(): Note | null {
    if (!kindOfLimit(this.#row)?.isGuarded) return { lines: ['private.settings.daily_limits_management.success'] };
    // An IPS change has already returned the success text. A lowered beneficiary limit gets no
    // note, and a raised one gets the warning about the call, with the callback's number preferred
    // to the change's own.
    if (this.#change?.operation !== 'UP') return null;
    const mobile = this.#change.callBack?.mobileNumber ?? this.#change.mobileNumber ?? '';
    return { kind: 'hasWarning', lines: [['private.settings.daily_limits_management.activation_callback_initiated', { mobile }]] };
  }
}
