/*
 * Creates an IBAN letter transaction, shows its contents and has the customer confirm it. The kind
 * of letter decides which facade method creates it, and the answer is kept in the facade as well
 * as in the confirmation's record. The boxes combine that record with the account selected
 * earlier.
 */
import { Component, computed, inject } from '@angular/core';
import { IbanLetterFacade } from '@domains/accounts/facades/iban-letter-facade';
import { type EStatementStamp } from '@domains/accounts/models/e-statement-stamp';
import { TermsType } from '@framework/core/codes/choices';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { tap } from 'rxjs';
import { injectLetter, letterBoxes } from '../letter';

/** Orders the letter on opening, and shows what it will say. */
@Component({
  selector: 'ravo-iban-letter-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="letter.text('title')" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class IbanLetterConfirmViewComponent {
  readonly #letters = inject(IbanLetterFacade);
  readonly #account = this.#letters.selectedAccount;
  /**
   * Used for both the creation and the later read, so the facade holds the stamp that came last.
   */
  readonly #keep = tap((stamp: EStatementStamp) => (this.#letters.EStatementStampById = stamp));

  protected readonly letter = injectLetter();
  /**
   * Only 'back' resets the facade; 'cancel' ends by the 'finish' event without clearing.
   */
  protected readonly confirmation = confirmation<EStatementStamp, 'back' | 'cancel'>({
    // The method is looked up by the name in letter.create, so one page serves each kind of
    // letter.
    transaction: () => this.#letters[this.letter.create]().pipe(this.#keep),
    readFirst: () => this.#letters.getEStatementStampsById().pipe(this.#keep),
    // Any state other than 'SUCCESS' is sent as a cancellation.
    send: (_stamp, state) =>
      state === 'SUCCESS' ? this.#letters.patchSuccessEStatementStampsById() : this.#letters.patchCancelEStatementStampsById(),
    block: { purpose: TermsType.TRANSFERS },
    done: 'summary',
    exits: {
      back: { cancels: 'meanwhile', event: 'back', clear: () => this.#letters.reset() },
      cancel: { cancels: 'meanwhile', event: 'finish' },
    },
  });
  protected readonly boxes = computed(() => letterBoxes(this.letter, this.#account, this.confirmation.record()));
}
