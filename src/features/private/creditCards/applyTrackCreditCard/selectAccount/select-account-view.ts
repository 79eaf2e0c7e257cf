/*
 * Step two of the application: offers the customer's accounts and, on a choice, fetches the card
 * products for that account. The list and the payroll account are requested side by side, and the
 * order shown is worked out anew when either arrives. Products and account are stored in the
 * facades before the flow goes on, because the next page reads both while it is being made.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { type Account } from '@domains/accounts/models/account';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { partition } from 'es-toolkit/array';

/** The account that the card is tied to. The one that gets the salary stands first. */
@Component({
  selector: 'ravo-cc-apply-track-card-select-account-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page
      title="private.credit_cards.apply_track_card.title"
      stepTitle="private.credit_cards.apply_track_card.select_account"
      [step]="2"
      [steps]="4"
    >
      <ravo-account-picker [of]="source" [accounts]="accounts()" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class CcApplyTrackCardSelectAccountViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #accounts = inject(AccountsFacade);
  readonly #cards = inject(CreditCardsFacade);
  protected readonly source = this.#accounts.accountsResponse;
  readonly #listed = toSignal(this.source.valueNotNull$);
  readonly #payroll = toSignal(this.#cards.payrollAccountResponse.valueNotNull$);

  /**
   * Undefined until the accounts are there. If only the payroll account is missing, the list
   * appears in its given order and is sorted later. With accounts 11, 22, 33 and payroll 22,
   * partition gives [[22], [11, 33]], and flat makes that 22, 11, 33.
   */
  protected readonly accounts = computed(() => {
    const listed = this.#listed();
    const payroll = this.#payroll()?.accountId?.number;
    // Without the test of `payroll`, an account that has no number would equal a payroll number
    // that is not there yet.
    return listed && partition(listed, ({ number }) => !!payroll && number === payroll).flat();
  });

  constructor() {
    this.#accounts.loadAccounts();
    this.#cards.getPayrollAccount();
  }

  protected choose(account: Account): void {
    // The products are asked for by id, so an account without one cannot be chosen.
    if (account.id === undefined) return;
    this.#activeFlow.sendEventAfter(this.#cards.getApplicationLogosById(account.id), (products) => {
      this.#cards.cardApplicationLogoById = products;
      this.#accounts.selectedAccount = account;
      return { name: 'requestNewCard' };
    });
  }
}
