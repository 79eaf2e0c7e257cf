/*
 * Sets up the shared confirmation for the customer update: how to read it, how to get it approved
 * at Nafath, how to send it, and which flow event belongs to each way out. The page's own back and
 * an outcome other than an approval both leave through confirmation.leave, so they share the exits
 * configured here.
 */
import { Component, inject } from '@angular/core';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { type CustomerKYCInformationDto } from '@domains/settings/models/customer';
import { TermsType } from '@framework/core/codes/choices';
import { type Confirmation, confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { StepPageComponent } from '@shared/page/step-page';
import { EMPTY, type Observable, of, switchMap } from 'rxjs';

/** The update is confirmed in two stages: by a code, if the bank wants one, and then at Nafath. */
@Component({
  selector: 'ravo-settings-my-information-otp',
  imports: [ConfirmationComponent, DearNoteComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.settings.my_information.update_customer_information" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="{ kind: 'hasInfo', greeting: 'customer', lines: ['private.settings.my_information.otp_title'] }" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SettingsMyInformationOtpViewComponent {
  /**
   * Has to stand above confirmation, whose initializer reads the eKYC response from it at once.
   */
  readonly #customers = inject(CustomersFacade);

  /**
   * The exit names have to exist as events of otpProcess in the flow table. Going back resets the
   * eKYC response just when clear is told that the transaction was cancelled.
   */
  protected readonly confirmation: Confirmation<CustomerKYCInformationDto, 'back' | 'cancel' | 'nafathError'> = confirmation({
    transaction: this.#customers.eKYCInformationResponse.value,
    read: () => this.#customers.getKycUpdateCustomerKYCinfoById(),
    needsRead: true,
    // Wrapped in a function because #approvedAtNafath uses this.confirmation, which isn't assigned
    // until confirmation() has returned.
    readFirst: () => this.#approvedAtNafath(),
    send: (_update, state) => this.#customers.patchEKYCInformationData(state),
    afterFailure: 'back',
    block: { purpose: TermsType.REGISTRATION },
    done: 'success',
    exits: {
      back: { ...onceCancelled('back'), clear: (cancelled) => cancelled && this.#customers.resetEKYCResponse() },
      cancel: onceCancelled('cancel'),
      nafathError: 'nafathError',
    },
  });

  /** Answers the update only after an approval. Leaving the page closes the window. */
  #approvedAtNafath(): Observable<CustomerKYCInformationDto> {
    return this.#customers.validateNafath().pipe(
      switchMap((outcome) => {
        // Read once the outcome is there, so it is the record as it stands after the wait.
        const update = this.confirmation.record();
        // An approval without a record isn't enough: it falls through and leaves with 'back', as
        // does an outcome other than 'refused', which leads to 'nafathError'.
        if (outcome === 'approved' && update) return of(update);
        void this.confirmation.leave(outcome === 'refused' ? 'nafathError' : 'back');
        // Completes without a value, so no update is passed on after the page has been told to
        // leave.
        return EMPTY;
      }),
    );
  }
}
