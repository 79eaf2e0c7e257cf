/*
 * Shows the customer's open cash request and lets them cancel it. The inquiry loads the request
 * when the page needs it; with a request in the answer the details appear, and otherwise the
 * inquiry itself is handed to the no-results block. Cancelling posts to the bank and then leaves
 * this flow by an event.
 */
import { Component, inject } from '@angular/core';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { NoResultsComponent } from '@shared/page/no-results';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { PendingRequestComponent } from './pending-request';

/** The cash that waits to be fetched. The customer may cancel it. */
@Component({
  selector: 'ravo-atm-withdrawal-pending-view',
  imports: [NoResultsComponent, PageFootComponent, PendingRequestComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.atm_withdrawal.title">
      @if (pending.answer()?.emergencyCashPendingRequest; as request) {
        <ravo-pending-request heading="private.atm_withdrawal.pending_request_details" [request]="request" />
      } @else {
        <ravo-no-results [of]="pending" />
      }
      <ravo-page-foot>
        <zui-button
          deliberate
          id="cancelButton"
          type="full"
          typeStyle="tertiary"
          [text]="'common.cancel' | translate"
          (execute)="cancel()"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class AtmWithdrawalPendingViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cash = inject(AtmWithdrawalFacade);

  /**
   * The question is a constant, since the request depends on no input from the page.
   */
  protected readonly pending = new Inquiry({ question: () => true, request: () => this.#cash.loadPendingRequest() });

  /**
   * AtmWithdrawalPendingFlow answers 'cancel' by replacing itself with the main flow. The bank may
   * still report the request as PENDING then; the facade's requestCancelled flag is what keeps
   * decideStart from choosing this page again.
   */
  protected cancel(): void {
    this.#activeFlow.sendEventAfter(this.#cash.postCancelRequest(), { name: 'cancel' });
  }
}
