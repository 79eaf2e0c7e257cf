import { Component, computed, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { translate } from '@framework/i18n/translate-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { hasMoneygramOption } from '@shared/sendora/moneygram-option';
import { transferBoxes } from '../transfer-boxes';
import { TEXTS, TITLE } from '../transfer-texts';

/** The customer checks the bank's quote and confirms it. Every other way out cancels the remittance first. */
@Component({
  selector: 'ravo-sendora-transfer-confirm-view',
  imports: [ConfirmationComponent, DearNoteComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title" (back)="confirmation.leave('back')">
      @if (confirmation.record()?.transferInfo?.promoErrorCode) {
        <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.transfers.sendora.sendora_transfer.promo_code_invalid'] }" />
      }
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SendoraTransferConfirmViewComponent {
  readonly #sendora = inject(SendoraFacade);
  readonly #isMoneygramOption = hasMoneygramOption();
  readonly #rateEquals = translate(`${TEXTS}.exchange_rate_equals`);

  protected readonly title = TITLE;
  protected readonly confirmation = confirmation({
    transaction: this.#sendora.sendoraTransfer,
    read: (id) => this.#sendora.loadSendoraTransferById(id),
    needsRead: true,
    send: ({ id }, state) => this.#sendora.patchSendoraTransferTransaction(id, state),
    done: (confirmed) => {
      this.#sendora.sendoraTransfer = confirmed;
      return 'summary';
    },
    exits: {
      cancel: onceCancelled('cancel'),
      back: onceCancelled('back'),
      main: onceCancelled('main'),
      from: onceCancelled('from'),
      details: onceCancelled('details'),
    },
  });

  protected readonly boxes = computed(() => {
    const transfer = this.confirmation.record();
    const page = { isSummary: false, isMoneygramOption: this.#isMoneygramOption, rateEquals: this.#rateEquals() };
    return transfer ? transferBoxes(transfer, page) : [];
  });
}
