/*
 * Lists the updated aliases and lets the customer confirm them, using the transaction that the
 * facade holds from the update request. The shared confirmation object drives the page: the back
 * button, the edit links and the confirmation block all go through it, and its exits map each way
 * out to a flow event.
 */
import { Component, inject } from '@angular/core';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { TermsType } from '@framework/core/codes/choices';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { StepPageComponent } from '@shared/page/step-page';
import { AliasBoxesComponent, updatedAliases } from '../alias-boxes';
import { modeTexts } from './mode-texts';

/** The customer checks the new and the changed aliases, and confirms them. */
@Component({
  selector: 'ravo-ips-proxy-management-register-account-confirm-view',
  imports: [AliasBoxesComponent, ConfirmationComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title" (back)="confirmation.leave('back')">
      <ravo-alias-boxes [aliases]="aliases" [editable]="editable" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class IpsProxyManagementRegisterAccountConfirmViewComponent {
  readonly #aliases = inject(IpsProxyManagementFacade);

  protected readonly title = modeTexts(this.#aliases).title;
  protected readonly aliases = updatedAliases(this.#aliases);
  /**
   * A modification offers no way to another account, only to the aliases. The names must match
   * keys of `exits` below, because the template passes them straight to `confirmation.leave`.
   */
  protected readonly editable = this.#aliases.isModificationFlow
    ? (['registerAccountDetails'] as const)
    : (['registerAccount', 'registerAccountDetails'] as const);

  /**
   * Going back and cancelling carry a `cancels` setting; the two edit exits are bare event names
   * without one.
   */
  protected readonly confirmation = confirmation({
    transaction: this.#aliases.updateTransactionResponse.value,
    code: 'asked by the facade',
    // The facade takes the state first and the transaction second, the reverse of the callback's
    // order.
    send: (transaction, state) => this.#aliases.patchUpdateProxyAccountAliases(state, transaction),
    afterFailure: 'on',
    block: { purpose: TermsType.TRANSFERS },
    done: 'registerAccountReceipt',
    exits: {
      back: { cancels: 'meanwhile', event: 'back' },
      cancel: { cancels: 'meanwhile', event: 'finish' },
      registerAccount: 'registerAccount',
      registerAccountDetails: 'registerAccountDetails',
    },
  });
}
