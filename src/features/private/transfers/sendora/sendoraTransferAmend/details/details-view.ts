/*
 * Shows the pick-up's reference and lets the customer correct the names. The request comes from
 * the Sendora facade, where it must be set before this step opens; the form reads it once and
 * writes to it again when the customer proceeds. The step hands nothing over in its event, because
 * the confirm step takes the request from the facade itself.
 */
import { Component, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TextViewerComponent } from '@shared/display/text-viewer';
import { TitleComponent } from '@shared/display/title';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { TITLE } from '../amend-boxes';
import { SendoraTransferAmendFormModel } from './details-form';

/** The names as they should be. */
@Component({
  selector: 'ravo-sendora-transfer-amend-details-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TextViewerComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page [title]="title">
      <ravo-title>{{ 'common.details' | translate }}</ravo-title>
      <ravo-text-viewer
        boldValue
        [label]="'private.transfers.sendora.sendora_transfer_amend.reference' | translate"
        [value]="request?.bankReferenceNumber"
      />
      <zui-form (submit)="proceed()">
        <zui-text-field [model]="form.beneficiaryFirstName" />
        <zui-text-field [model]="form.beneficiarySecondName" />
        <zui-text-field [model]="form.beneficiaryLastName" />
        @if (form.fourthNameVisible) {
          <zui-text-field [model]="form.beneficiaryFourthName" />
        }
        <ravo-page-foot>
          <zui-button id="proceed" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SendoraTransferAmendDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected readonly title = TITLE;
  protected readonly request = inject(SendoraFacade).transfersAmendRequest;
  /**
   * Has to come after `request`, since field initializers run in order, and has to stay in an
   * initializer, because the form's name fields call inject.
   */
  protected readonly form = new SendoraTransferAmendFormModel(this.request);

  constructor() {
    // With no request there is nothing to correct. The flow's table answers `back` from this step
    // by finishing the flow. The form has been built by then, which is why it accepts null.
    if (!this.request) this.#activeFlow.sendEvent({ name: 'back' });
  }

  /**
   * Runs for the form's submit as well as for the button. A failed check leaves the request as it
   * was and the customer on the page. The names are written before the event, because the confirm
   * step builds its boxes from the request as soon as it is created.
   */
  protected proceed(): void {
    if (!this.form.check()) return;
    this.form.writeRequest();
    this.#activeFlow.sendEvent({ name: 'confirm' });
  }
}
