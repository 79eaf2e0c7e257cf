/*
 * Warns the customer and, once confirmed, removes them from the cash service. The confirmation
 * helper carries the whole exchange: the button calls it and takes its disabled and busy states
 * from it. Its outcome is an event for AtmWithdrawalFlow, which goes on to the unregister summary
 * or back to main.
 */
import { Component, inject } from '@angular/core';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { confirmation } from '@shared/confirmation/confirmation';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';

/** The customer leaves the service. That takes no code and has no terms. */
@Component({
  selector: 'ravo-atm-withdrawal-unregister-confirm-view',
  imports: [DearNoteComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.atm_withdrawal.unregister_title" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.atm_withdrawal.unregister_confirm_message'] }" />
      <ravo-page-foot>
        <zui-button
          deliberate
          id="confirmButton"
          type="full"
          typeStyle="secondary"
          [text]="'common.confirm' | translate"
          [disabled]="confirmation.isConfirmOff()"
          [busy]="confirmation.isBusy()"
          (execute)="confirmation.confirm()"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class AtmWithdrawalUnregisterConfirmViewComponent {
  readonly #cash = inject(AtmWithdrawalFacade);

  /**
   * Unlike the cash order and the registration, this one gives no transaction to read or to patch;
   * a single request does the work. The names in done and exits have to stay in step with
   * unregisterConfirmProcess, where an unlisted event would end the flow.
   */
  protected readonly confirmation = confirmation({
    request: () => this.#cash.unregisterUser(),
    done: 'unregisterSummary',
    exits: { back: 'back' },
  });
}
