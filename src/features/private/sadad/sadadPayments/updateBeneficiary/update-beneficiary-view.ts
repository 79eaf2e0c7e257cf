/*
 * Warns that a biller wants new details, shows the bill in question and lets the customer go on
 * with the payment. Nothing is changed or stored here: the button only sends 'confirm', which the
 * flow's table turns into the choice of the account.
 */
import { Component, inject } from '@angular/core';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { BeneficiaryInfoComponent } from './beneficiary-info';

/** A biller asks the customer for new details. The bill can be paid all the same. */
@Component({
  selector: 'ravo-sadad-payments-update-beneficiary-view',
  imports: [BeneficiaryInfoComponent, DearNoteComponent, PageFootComponent, StepPageComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <ravo-step-page title="private.sadad.payments.update_beneficiary_title">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: ['private.sadad.payments.update_beneficiary_disclaimer'] }" />
      <ravo-beneficiary-info [bill]="bill" />
      <ravo-page-foot>
        <zui-button
          id="proceed"
          type="full"
          typeStyle="secondary"
          [text]="'private.sadad.payments.proceed_with_payment' | translate"
          (execute)="activeFlow.sendEvent({ name: 'confirm' })"
        />
      </ravo-page-foot>
    </ravo-step-page>
  `,
})
export class SadadPaymentsUpdateBeneficiaryViewComponent {
  /**
   * Protected and not a `#` field, because the template calls it, and templates can't reach `#`
   * fields.
   */
  protected readonly activeFlow = inject(FlowFacade);
  /**
   * Read once, when the view is made. If there is no such bill, the card stays away and the button
   * still works.
   */
  protected readonly bill = inject(SadadFacade).beneficiaryToUpdate;
}
