/*
 * Shows the selected beneficiary and, when its status is `I`, the text on how to activate it with
 * a button for the activation call. Editing is handed to another flow: the facade is prepared
 * first, then an event starts the form. The beneficiary is read from the facade once, when the
 * view is created.
 */
import { Component, computed, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { CodeLanguageService } from '@framework/i18n/language';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { ActivationCallComponent } from '@shared/confirmation/activation-call/activation-call-block';
import { markupOf } from '@shared/confirmation/dear-note/note-lines';
import { BoxComponent } from '@shared/display/box/box';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { activation } from '../activation';
import { key } from '../beneficiary-texts';
import { SendoraBeneficiaryDetailsComponent } from './beneficiary-details';

/** One beneficiary, who can be changed from here, and activated if need be. */
@Component({
  selector: 'ravo-sendora-beneficiary-detail-view',
  imports: [
    ActivationCallComponent,
    BoxComponent,
    PageFootComponent,
    SendoraBeneficiaryDetailsComponent,
    StepPageComponent,
    ZuiTextComponent,
  ],
  template: `
    <ravo-step-page [title]="title">
      <ravo-beneficiary-details [beneficiary]="beneficiary" (edit)="edit()" />
      @if (beneficiary?.status === 'I') {
        <ravo-box type="card">
          <zui-text fontSize="s"><span [innerHTML]="howToActivate()"></span></zui-text>
        </ravo-box>
        <ravo-page-foot>
          <ravo-activation-call buttonId="callMeSendoraBeneficiaryDetails" [of]="call" />
        </ravo-page-foot>
      }
    </ravo-step-page>
  `,
})
export class SendoraBeneficiaryDetailViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #sendora = inject(SendoraFacade);
  readonly #texts = inject(TranslateService);
  readonly #language = inject(CodeLanguageService).current;

  protected readonly title = key('sendora_beneficiaries_title');
  /**
   * Computed, so that the markup is built again when the language changes. The template puts it in
   * through `innerHTML`, since it is markup and not plain text.
   */
  protected readonly howToActivate = computed(() => markupOf([key('add_beneficiary_success_message')], this.#texts, this.#language()));
  /**
   * Not a signal: a change made in the facade later does not reach this view, which keeps the
   * record it started with.
   */
  protected readonly beneficiary = this.#sendora.selectedBeneficiary;
  /**
   * The beneficiary may be missing, in which case the call is set up without an id; the template
   * then leaves out its button.
   */
  protected readonly call = activation(this.beneficiary?.recipientId);

  protected edit(): void {
    // Comes before the event, because the form that the event leads to reads the edit mode from
    // the facade as soon as it is constructed.
    this.#sendora.beginBeneficiaryEdit();
    this.#activeFlow.sendEvent({ name: 'addSendoraBeneficiary' });
  }
}
