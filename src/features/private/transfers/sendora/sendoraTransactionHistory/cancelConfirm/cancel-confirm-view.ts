/*
 * Shows a created cancellation with the boxes of its remittance, and sends it when the customer
 * confirms. The abstract base wires the confirmation to Cancellations, which gives the running
 * record and picks the resource to read or change it. The two subclasses supply the boxes and the
 * event that leads on, and share one template.
 */
import { Component, computed, inject } from '@angular/core';
import { TranslateService } from '@framework/i18n/translate-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { Cancellations } from '../cancellations';
import { cancellationBoxes, directCancellationBoxes, type EntryBoxes, TEXTS } from '../entry-boxes';

const imports = [ConfirmationComponent, DearNoteComponent, RecordBoxesComponent, StepPageComponent];

/** The customer confirms a cancellation. Back and the second button give it up, and leave even if the bank refuses that. */
abstract class CancelConfirmView {
  readonly #cancellations = inject(Cancellations);
  readonly #texts = inject(TranslateService);

  /**
   * Set by the subclass, whose fields are initialised after these, so the base may read it and
   * next only inside functions that run later.
   */
  protected abstract readonly boxesOf: EntryBoxes;
  protected abstract readonly next: string;
  protected readonly note?: Note;

  protected readonly title = `${TEXTS}.cancel_transfer`;
  /**
   * Must stay below the two injected fields, since its initialiser reads the running cancellation
   * and a text at once.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#cancellations.running,
    read: () => this.#cancellations.read(),
    // The code that the facade has asked for shows no entry.
    code: 'send',
    send: (record, state) => this.#cancellations.change(record, state),
    done: () => this.next,
    // "Cancel" would read as the way to cancel the transfer.
    block: { cancelText: this.#texts.instant(`${TEXTS}.keep_transfer`) },
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'cancel' } },
  });
  /**
   * Gives an empty list until the confirmation holds a record with its remittance, then follows
   * that record.
   */
  protected readonly boxes = computed(() => {
    const entry = this.confirmation.record()?.sendoraTransaction;
    return entry ? this.boxesOf(entry, this.#texts) : [];
  });
}

@Component({ selector: 'ravo-sendora-transaction-history-cancel-confirm-view', imports, templateUrl: './cancel-confirm-view.html' })
export class SendoraTransactionHistoryCancelConfirmViewComponent extends CancelConfirmView {
  protected override readonly note: Note = { kind: 'hasWarning', lines: [`${TEXTS}.warning_message`] };
  protected readonly boxesOf = cancellationBoxes;
  protected readonly next = 'cancelSummary';
}

@Component({
  selector: 'ravo-sendora-transaction-history-cancel-moneygram-confirm-view',
  imports,
  templateUrl: './cancel-confirm-view.html',
})
export class SendoraTransactionHistoryCancelMoneygramConfirmViewComponent extends CancelConfirmView {
  /**
   * Takes the entry alone; the texts that the base passes as second argument are ignored.
   */
  protected readonly boxesOf = directCancellationBoxes;
  protected readonly next = 'cancelMoneygramSummary';
}
