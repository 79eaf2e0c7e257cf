/*
 * Shows the aliases of the account that was picked in the list and leads on to changing or
 * deactivating them. The choice lives in the shared facade, not in a route parameter, so it must
 * be set before this view is created.
 */
import { Component, inject } from '@angular/core';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { AliasBoxesComponent, currentAliases } from '../alias-boxes';

/** The aliases of one account. */
@Component({
  selector: 'ravo-ips-proxy-management-details-view',
  imports: [AliasBoxesComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.transfers.ips.ips_proxy_management.title">
      <ravo-alias-boxes [aliases]="aliases" />
      <ravo-page-foot>
        <zui-button id="modify" type="full" typeStyle="secondary" [text]="'common.modify' | translate" (execute)="modify()" />
        <zui-button
          id="deactivate"
          type="full"
          typeStyle="tertiary"
          [text]="'common.deactivate' | translate"
          (execute)="activeFlow.sendEvent({ name: 'deactivation' })"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class IpsProxyManagementDetailsViewComponent {
  readonly #aliases = inject(IpsProxyManagementFacade);

  protected readonly activeFlow = inject(FlowFacade);
  /**
   * A snapshot taken at creation: a later change of the current account doesn't alter the boxes.
   */
  protected readonly aliases = currentAliases(this.#aliases);

  protected modify(): void {
    // Without a current account there is nothing to modify, so neither the facade nor the flow is
    // touched.
    const account = this.#aliases.currentAccount;
    if (!account) return;
    // The facade is prepared before the event, because the event moves the flow on to the alias
    // form.
    this.#aliases.initializeModification(account);
    this.activeFlow.sendEvent({ name: 'modifyAccount' });
  }
}
