/*
 * Shows one remittance and offers its cancellation and its amendment where they are possible. The
 * road is worked out once from the selected entry, while amendability is asked through the facade
 * and arrives later as a signal, so the amend button can appear after the first rendering. Both
 * buttons leave through the flow: a direct cancellation is created first, the other roads go on to
 * the details step, and an amendment leaves its request on the facade.
 */
import { Component, computed, ErrorHandler, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { MONEYGRAM_PICKUP } from '@domains/sendora/models/delivery-types';
import { SendoraAmendRequest } from '@domains/sendora/models/sendora';
import { SendoraTransactionInquiry } from '@domains/sendora/models/sendora-transaction-inquiry';
import { told } from '@framework/core/state/failures';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { hasMoneygramOption } from '@shared/sendora/moneygram-option';
import { catchError, EMPTY } from 'rxjs';
import { cancellationRoad, Cancellations } from '../cancellations';
import { detailBoxes, TITLE } from '../entry-boxes';

/** One remittance, and what can still be done about it. */
@Component({
  selector: 'ravo-sendora-transaction-history-details-view',
  imports: [PageFootComponent, RecordBoxesComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page [title]="title">
      <ravo-record-boxes [boxes]="boxes()" />
      @if (road || canAmendTransaction()) {
        <ravo-page-foot>
          @if (road) {
            <zui-button
              id="cancel-transfer"
              type="full"
              typeStyle="secondary"
              [text]="'private.transfers.sendora.sendora_transaction_history.label_cancel_transfer' | translate"
              (execute)="cancelTransfer()"
            />
          }
          @if (canAmendTransaction()) {
            <zui-button
              id="cancel-transfer"
              type="full"
              typeStyle="secondary"
              [text]="'private.transfers.sendora.sendora_transaction_history.label_amend_transaction' | translate"
              (execute)="amendTransaction()"
            />
          }
        </ravo-page-foot>
      }
    </ravo-step-page>
  `,
})
export class SendoraTransactionHistoryDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #cancellations = inject(Cancellations);
  readonly #errors = inject(ErrorHandler);
  readonly #sendora = inject(SendoraFacade);
  readonly #texts = inject(TranslateService);
  readonly #isMoneygramOption = hasMoneygramOption();
  /**
   * Read once, so the selection has to be in the facade before this view is built.
   */
  readonly #entry = this.#sendora.transferInquirySelectedResponse.value ?? new SendoraTransactionInquiry();
  /**
   * Runs #askAmendability while the fields are being set up, so the facade, the error handler and
   * the entry have to be declared above. The signal is undefined until an answer comes.
   */
  readonly #amendability = toSignal(this.#askAmendability());

  protected readonly title = TITLE;
  protected readonly boxes = computed(() => detailBoxes(this.#entry, this.#texts));
  protected readonly road = cancellationRoad(this.#entry, this.#isMoneygramOption);
  /**
   * False while the answer is pending or when none was asked for, because an undefined answer
   * counts as not amendable.
   */
  protected readonly canAmendTransaction = computed(
    () => this.#isMoneygramOption && !this.#entry.siebelTicketSn && !!this.#amendability()?.isMGTxnAmendable,
  );

  protected cancelTransfer(): void {
    // The roads 'moneygram' and 'remittance' still need a reason, so their cancellation is created
    // by the next step. 'direct' has no such step and is created here, for the confirmation that
    // reads it.
    if (this.road !== 'direct') this.#activeFlow.sendEvent({ name: 'cancelDetails' });
    else this.#activeFlow.sendEventAfter(this.#cancellations.create(this.#entry, 'direct'), { name: 'cancelMoneygramConfirm' });
  }

  protected amendTransaction(): void {
    const { ref: bankReferenceNumber, benId: recipientId, benFirstName, benMiddleName, benLastName } = this.#entry;
    // Stored before the event is sent, so that the flow it starts can find the request on the
    // facade.
    this.#sendora.transfersAmendRequest = new SendoraAmendRequest({
      bankReferenceNumber,
      recipientId,
      benFirstName,
      benMiddleName,
      benLastName,
    });
    this.#activeFlow.sendEvent({ name: 'sendoraTransferAmend' });
  }

  #askAmendability() {
    // Just this one delivery type is asked about; for others EMPTY completes without a value and
    // the signal stays undefined.
    if (this.#entry.benDeliveryTypeDescription !== MONEYGRAM_PICKUP) return EMPTY;
    return this.#sendora
      .loadTransfersIsMgtxnAmendable({ query: { bankReferenceNumber: this.#entry.ref } })
      .pipe(catchError((failure) => told(failure, this.#errors)));
  }
}
