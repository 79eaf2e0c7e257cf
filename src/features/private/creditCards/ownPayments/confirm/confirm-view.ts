/*
 * Shows an own-card payment for confirmation and sends it. The created payment comes from the
 * cards facade and goes into the shared confirmation, which the template uses for the boxes, the
 * confirmation block and every way out of the page. The accounts are read beside it to fill in the
 * account the payment names.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { withState } from '@framework/core/transactions/transaction-road';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { ownPaymentBoxes } from '../own-payment-boxes';

@Component({
  selector: 'ravo-cc-own-ccpayments-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page title="private.credit_cards.own_ccpayments.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class OwnPaymentsConfirmViewComponent {
  readonly #cards = inject(CreditCardsFacade);
  /**
   * Undefined until the accounts emit. ownPaymentBoxes accepts that and shows the account as the
   * payment carries it.
   */
  readonly #accounts = toSignal(inject(AccountsFacade).accountsResponse.value$);

  /**
   * The shared settings are spread first, so a key set below wins over the same key in them.
   */
  protected readonly confirmation = confirmation({
    ...CREDIT_CONFIRMATION,
    transaction: this.#cards.cardOwnPaymentResponse.value,
    send: (payment, state) => this.#cards.updateOwnPaymentsById(withState(payment, state)),
    done: 'summary',
    exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'cancel' } },
  });
  /**
   * Computed so that the boxes are built again when the accounts arrive after the first render.
   */
  protected readonly boxes = computed(() => ownPaymentBoxes(this.confirmation.record(), this.#accounts()));
}
