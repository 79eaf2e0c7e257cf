/*
 * Shows the customer the limit about to be set and sends the patch once it is confirmed. The row
 * chosen on the main page and the answer to the details page's post are both read from the facade
 * as the component is built, so they must be there before this page opens. The confirmation object
 * ties the rest together: it carries the transaction, sends the patch and names the event that
 * leaves the page.
 */
import { Component, inject } from '@angular/core';
import { DailyLimitsFacade } from '@domains/transfers/facades/daily-limits-facade';
import { TermsType } from '@framework/core/codes/choices';
import { withState } from '@framework/core/transactions/transaction-road';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { kindOfLimit, limitBox, maximumNote } from '../limit-kinds';

/** The customer checks the new limit. */
@Component({
  selector: 'ravo-daily-limits-management-confirm-view',
  imports: [ConfirmationComponent, DearNoteComponent, RecordBoxesComponent, StepPageComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-step-page title="private.settings.daily_limits_management.daily_limit" (back)="confirmation.leave('back')">
      @if (note) {
        <ravo-dear-note [note]="note" />
      }
      <ravo-record-boxes [boxes]="boxes" />
      @if (description) {
        <zui-text fontSize="s" color="secondary">{{ description | translate }}</zui-text>
      }
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class DailyLimitsManagementConfirmViewComponent {
  readonly #limits = inject(DailyLimitsFacade);
  readonly #row = this.#limits.dailyLimitSelected;
  /**
   * Read once, so a later post response would not change an open page. The box below takes its
   * amount from here, not from what was typed.
   */
  readonly #change = this.#limits.postDailyLimitResponse.value;

  protected readonly note = maximumNote(this.#row);
  protected readonly boxes = [limitBox(this.#row, this.#change?.limitAmount)];
  protected readonly description = kindOfLimit(this.#row)?.description;
  /**
   * An initialiser that reads the fields above, so it has to stay below them. The strings
   * 'summary', 'back' and 'cancel' must match keys of confirmProcess in the flow, which turns them
   * into steps.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#change,
    code: 'none',
    send: (change, state) => this.#limits.patchDailyLimit({ body: withState(change, state) }),
    callBack: 'told by the last page',
    afterFailure: 'on',
    block: { purpose: TermsType.TRANSFERS },
    done: 'summary',
    exits: { back: onceCancelled('back'), cancel: onceCancelled('cancel') },
  });
}
