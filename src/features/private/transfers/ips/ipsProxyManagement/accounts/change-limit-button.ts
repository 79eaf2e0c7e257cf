/*
 * Renders the button that starts a limit change, or nothing at all for a customer without the
 * required role. The host has no box of its own, so the button lines up as a direct child of the
 * surrounding layout.
 */
import { Component, inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';

/** Only for customers who may change their limit. */
@Component({
  selector: 'ravo-change-limit-button',
  imports: [TranslatePipe, ZuiButtonComponent],
  template: `
    @if (users.userhasAnyRole(['FUNC_SNDAY_QTL'])) {
      <zui-button
        id="change-limit"
        type="full"
        typeStyle="primary"
        [text]="'private.transfers.ips.ips_proxy_management.change_limit' | translate"
        (execute)="activeFlow.sendEvent({ name: 'changeLimit' })"
      />
    }
  `,
  styles: ':host { display: contents; }',
})
export class ChangeLimitButtonComponent {
  /**
   * The event goes to the flow that is active around the button, so a step that shows it must
   * handle `changeLimit`.
   */
  protected readonly activeFlow = inject(FlowFacade);
  protected readonly users = inject(UserFacade);
}
