/*
 * Shows the order of a new card for confirmation and leads on to the summary or out of the step.
 * The transaction comes from the facade's response, where the step before left it, and the
 * confirmation object supplies both the record shown in the boxes and the ways to leave.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CardsFacade } from '@domains/cards/facades/cards-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { issuanceBoxes } from '../issuance-boxes';

/** The customer confirms by a code, and the bank may want to call as well. */
@Component({
  selector: 'ravo-accounts-debit-card-issuance-master-card-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.accounts.debit_card_issuance_master_card.header_title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class AccountsDebitCardIssuanceMasterCardConfirmViewComponent {
  readonly #cards = inject(CardsFacade);
  /**
   * Needed only to find the IBAN for the request's account id; this page starts no load of its
   * own.
   */
  readonly #accounts = toSignal(inject(AccountsFacade).accountsResponse.value$);

  /**
   * The template leaves by the keys of exits: 'back' from the page head, and 'main' from editing a
   * box, whose step issuanceBoxes sets to 'main'.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#cards.debitCardNewResponse.value,
    send: (request, state) => this.#cards.updateDebitNewById(withState(request, state)),
    callBack: 'answered',
    done: 'summary',
    exits: {
      back: { cancels: 'first', event: 'back' },
      main: { cancels: 'first', event: 'main' },
      cancel: { cancels: 'first', event: 'cancel' },
    },
  });
  protected readonly boxes = computed(() => issuanceBoxes(this.confirmation.record(), this.#accounts()));
}
