import { Component, computed, inject, input } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { StepPageComponent } from '@shared/page/step-page';
import { type AccountChecks, AccountPickerComponent } from '@shared/pickers/account-picker';

/** The second step of a transfer to a saved beneficiary: which account pays. */
@Component({
  selector: 'ravo-transfer-from-step',
  imports: [AccountPickerComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title()" [stepTitle]="stepTitle()" [step]="2">
      <ravo-account-picker
        [of]="source"
        [accounts]="accounts()"
        [passiveAccounts]="passiveAccounts()"
        [checks]="allChecks()"
        (chosen)="choose($event)"
      />
    </ravo-step-page>
  `,
  host: { '[attr.title]': 'null' },
})
export class TransferFromStepComponent {
  readonly title = input.required<TextKey>();
  readonly stepTitle = input.required<TextKey>();
  readonly accounts = input.required<readonly Account[] | null | undefined>();
  readonly passiveAccounts = input<readonly Account[] | null>();
  /** With these texts it refuses an account without funds, and the beneficiary's own. */
  readonly checks = input<Omit<AccountChecks, 'other'>>();

  readonly #activeFlow = inject(FlowFacade);
  readonly #transfers = inject(TransfersFacade);
  readonly #draft = this.#transfers.transfer;
  protected readonly source = this.#transfers.accountsResponse;

  protected readonly allChecks = computed(() => {
    const checks = this.checks();
    return checks && { ...checks, other: this.#draft.beneficiary?.account };
  });

  protected choose(account: Account): void {
    this.#draft.accountFrom = account;
    this.#activeFlow.sendEvent({ name: 'details' });
  }
}
