/*
 * Opens the cash service with a short explanation and two ways on: ordering cash or leaving the
 * service. The page keeps no state and calls no facade of the accounts domain; a button just sends
 * an event to the active flow.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { AtmGreetingComponent } from '../greeting';

@Component({
  selector: 'ravo-atm-withdrawal-main-view',
  imports: [AtmGreetingComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.atm_withdrawal.title">
      <ravo-atm-greeting note="private.atm_withdrawal.withdrawal_note" />
      <ravo-page-foot>
        <zui-button
          id="proceedButton"
          type="full"
          typeStyle="secondary"
          [text]="'common.proceed' | translate"
          (execute)="activeFlow.sendEvent({ name: 'withdrawal' })"
        />
        <zui-button
          id="unregisterButton"
          type="full"
          typeStyle="tertiary"
          [text]="'common.unregister' | translate"
          (execute)="activeFlow.sendEvent({ name: 'unregisterConfirm' })"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class AtmWithdrawalMainViewComponent {
  /**
   * The template sends 'withdrawal' and 'unregisterConfirm', which are also step names. The main
   * table of AtmWithdrawalFlow doesn't list them and goes to the step of the same name, so
   * renaming a step there means changing the event here.
   */
  protected readonly activeFlow = inject(FlowFacade);
}
