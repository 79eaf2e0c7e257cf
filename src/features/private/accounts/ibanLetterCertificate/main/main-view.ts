/*
 * Offers the active accounts and passes the chosen one on to the later pages. Creating the page
 * starts the loading, and the picker gets both the response and the list read from it. A choice is
 * stored in `IbanLetterFacade`, then the event `confirm` lets the flow move on.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { IbanLetterFacade } from '@domains/accounts/facades/iban-letter-facade';
import { type Account } from '@domains/accounts/models/account';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { TitleComponent } from '@shared/display/title';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { injectLetter } from '../letter';

/** Which account the letter is about. */
@Component({
  selector: 'ravo-iban-letter-main-view',
  imports: [AccountPickerComponent, StepPageComponent, TitleComponent, TranslatePipe],
  template: `
    <ravo-step-page [title]="letter.text('title')">
      <ravo-title>{{ letter.text('select_account') | translate }}</ravo-title>
      <ravo-account-picker [of]="source" [accounts]="accounts()" [none]="letter.text('no_accounts_available')" (chosen)="choose($event)" />
    </ravo-step-page>
  `,
})
export class IbanLetterMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #accounts = inject(AccountsFacade);
  readonly #letters = inject(IbanLetterFacade);

  protected readonly letter = injectLetter();
  protected readonly source = this.#accounts.accountsResponse;
  /**
   * Has no initial value, so it reads `undefined` until the accounts first arrive.
   */
  protected readonly accounts = toSignal(this.#accounts.activeAccounts);

  constructor() {
    this.#accounts.loadAccounts();
  }

  protected choose(account: Account): void {
    // Stored before the event goes out, as the summary takes the account from the facade and not
    // from the event.
    this.#letters.selectedAccount = account;
    this.#activeFlow.sendEvent({ name: 'confirm' });
  }
}
