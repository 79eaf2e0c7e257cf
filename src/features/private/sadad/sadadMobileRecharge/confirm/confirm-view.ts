/*
 * Creates a recharge from the account and the ticked numbers in the facade, shows what the bank
 * made of it, and sends the customer's confirmation. `#draft` supplies the body of the first
 * request; the returned record then feeds the boxes, the list of numbers and the patch. The
 * outcome goes to `mobilePaymentInfo` for the summary step.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { MultiBillMobilityPayment } from '@domains/bills/models/bill-payments';
import { withState } from '@framework/core/transactions/transaction-road';
import { totalOf } from '@shared/bills/bill-amounts';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { rechargeBoxes } from '../recharge-boxes';
import { RechargedNumbersComponent } from '../recharged-numbers';

// The bank has these names for every operator.
const MOBILE_RECHARGE_TRANSACTION_TYPE = 'SAWA_RECHARGE';
const MOBILE_RECHARGE_MFA_TYPE = 'PAYSAWA';

/** The bank makes one recharge of the ticked numbers and adds the VAT, and the customer confirms it. */
@Component({
  selector: 'ravo-sadad-mobile-recharge-confirm-view',
  imports: [ConfirmationComponent, RechargedNumbersComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page title="private.sadad.mobile_recharge.mobile_recharge" (back)="confirmation.leave('from')">
      @if (confirmation.record(); as recharge) {
        <ravo-record-boxes [boxes]="rechargeBoxes(recharge)" (edit)="confirmation.leave($event)" />
        <ravo-recharged-numbers [recharge]="recharge" />
        <ravo-confirmation [of]="confirmation" />
      }
    </ravo-step-page>
  `,
})
export class SadadMobileRechargeConfirmViewComponent {
  readonly #sadad = inject(SadadFacade);

  /**
   * A template sees only members of its class, so the imported function is exposed here.
   */
  protected readonly rechargeBoxes = rechargeBoxes;
  /**
   * The box titled with the details has the step `main`, and its exit sends `cancel`, which the
   * routes lead to the main step. Back and the account box both use `from`.
   */
  protected readonly confirmation = confirmation({
    // Given as a function, because the recharge does not exist yet and has to be posted first. The
    // template shows nothing inside the page until `record()` has it.
    transaction: () => this.#sadad.postMobilityRecharge({ body: this.#draft() }),
    refused: 'cancel',
    send: (recharge, state) => this.#sadad.patchMobilityRechargeById({ body: withState(recharge, state) }),
    failedIsAnswer: true,
    // The summary judges the outcome by this record, including a state of `FAILED`, so it is
    // stored before the step changes.
    done: (recharge) => {
      this.#sadad.mobilePaymentInfo = recharge;
      return 'summary';
    },
    exits: {
      from: { cancels: 'first', event: 'from' },
      main: { cancels: 'first', event: 'cancel' },
      cancel: { cancels: 'first', event: 'cancel' },
    },
  });

  #draft(): MultiBillMobilityPayment {
    // The facade holds null for what was not chosen. The account becomes undefined and the numbers
    // an empty list, so `totalOf` gets an array in either case.
    const [account, bills] = [this.#sadad.accountSelected ?? undefined, this.#sadad.billSelecteds ?? []];
    return new MultiBillMobilityPayment({
      alreadyExecuted: false,
      type: MOBILE_RECHARGE_TRANSACTION_TYPE,
      mfatype: MOBILE_RECHARGE_MFA_TYPE,
      amount: { value: totalOf(bills), currency: account?.currency?.currency, decimals: 2 },
      mobilityType: this.#sadad.mobilityType ?? undefined,
      account,
      bills,
    });
  }
}
