/*
 * Lists the accounts that have aliases and is the hub from which the other steps start. The rows
 * come from the facade's account list, and this view doesn't request it itself. Picking a row
 * stores the account in the facade and then moves the flow, so the next page finds its subject
 * there. Registering a new account or changing the limit needs no selection.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type IpsProxyAccountEntry } from '@domains/transfers/api/ips-private-custom';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { IpsAccountListElementComponent } from '@shared/accounts/ips-account-list-element';
import { TitleComponent } from '@shared/display/title';
import { NoResultsComponent } from '@shared/page/no-results';
import { StepPageComponent } from '@shared/page/step-page';
import { ChangeLimitButtonComponent } from './change-limit-button';

/** The accounts that have aliases. */
@Component({
  selector: 'ravo-ips-proxy-management-management-view',
  imports: [
    ChangeLimitButtonComponent,
    IpsAccountListElementComponent,
    NoResultsComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.ips.ips_proxy_management.title">
      <ravo-title>{{ 'private.transfers.ips.ips_proxy_management.ips_accounts' | translate }}</ravo-title>
      <div class="stack">
        <zui-button
          id="new-account"
          type="full"
          typeStyle="primary"
          leftIcon="plus"
          [text]="'common.new_account' | translate"
          (execute)="activeFlow.sendEvent({ name: 'registerAccount' })"
        />
        <ravo-change-limit-button />
      </div>
      <div class="stack">
        @for (account of accounts(); track account) {
          <ravo-ips-account-list-element
            [account]="account"
            (click)="open(account, 'details')"
            (deleteClicked)="open(account, 'deactivation')"
          />
        } @empty {
          <ravo-no-results [of]="source" [message]="'common.no_accounts_available' | translate" />
        }
      </div>
    </ravo-step-page>
  `,
  styles: `
    .stack {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--zui-space-3);
      margin-block: var(--zui-space-4);
    }
  `,
})
export class IpsProxyManagementManagementViewComponent {
  readonly #aliases = inject(IpsProxyManagementFacade);

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly source = this.#aliases.accountList$;
  /**
   * The signal is undefined until the stream delivers a value. The template's loop treats that
   * like an empty list and shows the no-results block, which gets the same source. `toSignal` also
   * ends the subscription when the view is destroyed.
   */
  protected readonly accounts = toSignal(this.source.value$);

  /**
   * Selects an account and opens the page that works on it. A click on a row calls it with
   * `details`, and the row's delete action calls it with `deactivation`.
   */
  protected open(account: IpsProxyAccountEntry, name: 'details' | 'deactivation'): void {
    // Has to come before the event: the details and reason pages read the current account once,
    // while they are being created. In the reverse order they could show the account that was
    // picked earlier.
    this.#aliases.currentAccount = account;
    this.activeFlow.sendEvent({ name });
  }
}
