/*
 * Decides where a customer enters alias management, depending on the account list that the facade
 * loads. The constructor starts the load and listens to the result. A list with entries sends the
 * flow straight to the management step, while an empty or absent one reveals the invitation with
 * its buttons. The same list source also feeds the not-loaded block.
 */
import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IpsProxyManagementFacade } from '@domains/transfers/facades/ips-proxy-management-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { ChangeLimitButtonComponent } from './change-limit-button';

/** Passes a registered customer on to their accounts, and invites any other to register. */
@Component({
  selector: 'ravo-ips-proxy-management-main-view',
  imports: [
    ChangeLimitButtonComponent,
    DearNoteComponent,
    NotLoadedComponent,
    PageFootComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
  ],
  template: `
    <ravo-step-page title="private.transfers.ips.ips_proxy_management.title">
      @if (isUnregistered()) {
        <ravo-dear-note [note]="note" />
        <ravo-page-foot>
          <zui-button
            id="proceedButton"
            type="full"
            typeStyle="secondary"
            [text]="'common.register' | translate"
            (execute)="send('registerAccount')"
          />
          <ravo-change-limit-button />
          <zui-button
            deliberate
            id="unregisterButton"
            type="full"
            typeStyle="tertiary"
            [text]="'common.cancel' | translate"
            (execute)="send('back')"
          />
        </ravo-page-foot>
      }
      <ravo-not-loaded [of]="source" />
    </ravo-step-page>
  `,
})
export class IpsProxyManagementMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #aliases = inject(IpsProxyManagementFacade);

  /**
   * One source for both the subscription and the not-loaded block, so they follow the same
   * request.
   */
  protected readonly source = this.#aliases.accountList$;
  /**
   * Starts as false so that the invitation doesn't show before the list has delivered a value.
   */
  protected readonly isUnregistered = signal(false);
  protected readonly note: Note = {
    kind: 'hasWarning',
    lines: ['private.transfers.ips.ips_proxy_management.not_registred', 'private.transfers.ips.ips_proxy_management.please_register'],
  };

  constructor() {
    this.#aliases.loadProxyAccounts(true);
    // `takeUntilDestroyed()` without an argument needs an injection context, which the constructor
    // provides. It ends the subscription with the view, so a late list can't send an event from a
    // page that is gone.
    this.source.value$.pipe(takeUntilDestroyed()).subscribe((accounts) => {
      // `[]` has length 0 and an absent list gives undefined, so both lead to the invitation. One
      // account is enough to move on.
      if (accounts?.length) this.send('management');
      else this.isUnregistered.set(true);
    });
  }

  /**
   * The name must be an event that the main step of the flow handles, such as `registerAccount` or
   * `back`.
   */
  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
