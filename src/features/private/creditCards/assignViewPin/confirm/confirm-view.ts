/*
 * Has the customer confirm the assigning or the viewing of a PIN, with one page for both. The
 * branch gives title and box, and it also decides which pending transaction is confirmed, where
 * success leads and which events the exits send.
 */
import { Component, inject } from '@angular/core';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { CREDIT_CONFIRMATION } from '@shared/cards/credit-confirmation';
import { provideIvrVerification } from '@shared/confirmation/call-back/ivr-verification-service';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { pinBranch } from '../pin-branches';

/** For both branches. They differ in their ways out. */
@Component({
  selector: 'ravo-cc-assign-view-pin-confirm-view',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  providers: [provideIvrVerification()],
  template: `
    <ravo-step-page [title]="branch.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="branch.boxes" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class CcConfirmPinViewComponent {
  readonly #cards = inject(CreditCardsFacade);

  /**
   * Has to come before `confirmation`, which reads `isView` from it.
   */
  protected readonly branch = pinBranch(this.#cards);
  /**
   * Chosen once, when the page is made, from the response stored by then. The exits have to match
   * the flow's table: the viewing step knows no 'cancel', so cancelling sends 'finish' there.
   * Editing goes back to the main page in both branches, which is one step back when viewing, but
   * needs the event 'main' when assigning, since the PIN entry lies between.
   */
  protected readonly confirmation = this.branch.isView
    ? confirmation({
        ...CREDIT_CONFIRMATION,
        transaction: this.#cards.postShowPinResponse.value,
        // The facade takes the two arguments in the reverse order.
        send: (viewing, state) => this.#cards.patchViewPin(state, viewing),
        afterFailure: 'on',
        done: 'summaryViewPin',
        exits: { back: { cancels: 'first', event: 'back' }, cancel: { cancels: 'first', event: 'finish' }, edit: 'back' },
      })
    : confirmation({
        ...CREDIT_CONFIRMATION,
        transaction: this.#cards.postChangePinsResponse.value,
        send: (change, state) => this.#cards.patchAssignPin(state, change),
        afterFailure: 'on',
        done: 'summaryAssignPin',
        exits: {
          back: { cancels: 'meanwhile', event: 'back' },
          cancel: { cancels: 'meanwhile', event: 'cancel' },
          edit: { cancels: 'meanwhile', event: 'main' },
        },
      });
}
