/*
 * Lets the customer pick the paying account, writes it into the draft of the current kind and
 * moves on to the details. The lists, the empty text and the checks all come from the kind, so the
 * page knows nothing of the differences.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { FlowFacade } from '@framework/flows/flow-facade';
import { StepPageComponent } from '@shared/page/step-page';
import { AccountPickerComponent } from '@shared/pickers/account-picker';
import { EMPTY } from 'rxjs';
import { ORDER_KIND } from '../order-kind';

/** Which account pays. */
@Component({
  selector: 'ravo-standing-order-from-view',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="kind.titles.flow" [stepTitle]="kind.titles.from" [step]="2">
      <ravo-account-picker
        [of]="source"
        [accounts]="accounts()"
        [passiveAccounts]="passiveAccounts()"
        [none]="kind.from.none ?? 'common.no_accounts_available'"
        [checks]="checks"
        (chosen)="choose($event)"
      />
    </ravo-step-page>
  `,
})
export class StandingOrderFromViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected readonly kind = inject(ORDER_KIND);
  protected readonly source = this.kind.from.source();
  protected readonly accounts = toSignal(this.kind.from.accounts());
  /**
   * A kind without passive accounts gets EMPTY, which leaves the signal undefined.
   */
  protected readonly passiveAccounts = toSignal(this.kind.from.passive ?? EMPTY);
  /**
   * Called when the page is created, after the first step has filled in the beneficiary that such
   * checks may compare with.
   */
  protected readonly checks = this.kind.from.checks?.();

  protected choose(account: Account): void {
    // The account must be in the draft before the event, because the details form reads currencies
    // and fees from it.
    this.kind.from.draft().accountFrom = account;
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
