/*
 * Shows how the selected beneficiary is activated and offers a call from the bank that does it.
 * The type and the id come from the shared `BeneficiariesFacade` and are read once, when the
 * component is created, so the selection has to be stored before this page opens. The help text
 * and the request for the call both rest on that one reading.
 */
import { Component, computed, inject } from '@angular/core';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { ActivationCallbackTransRequest } from '@domains/transfers/models/beneficiary-requests';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { activationCall } from '@shared/confirmation/activation-call/activation-call';
import { ActivationCallComponent } from '@shared/confirmation/activation-call/activation-call-block';
import { BoxComponent } from '@shared/display/box/box';
import { StepPageComponent } from '@shared/page/step-page';
import { AddBdoTostringsPipe } from '@shared/text/add-bdo-to-strings';

/** The bank's own label may name another number than the app knows. */
const PHONE_NUMBER = /\+?\d[\d -]+\d/g;

/** How a beneficiary is activated, and a call from the bank for it. */
@Component({
  selector: 'ravo-transfers-beneficiary-management-info-view',
  imports: [ActivationCallComponent, BoxComponent, StepPageComponent, ZuiTextComponent],
  template: `
    <ravo-step-page title="private.transfers.beneficiary_management.title">
      <ravo-box type="card">
        <zui-text><span [innerHTML]="help()"></span></zui-text>
      </ravo-box>
      <ravo-activation-call buttonId="callMeSendoraBeneficiaryDetails" [of]="call" />
    </ravo-step-page>
  `,
  styles: 'ravo-activation-call { margin-block-start: var(--zui-space-4); }',
})
export class TransfersBeneficiaryManagementInfoViewComponent {
  readonly #texts = inject(TranslateService);
  readonly #leftToRight = inject(AddBdoTostringsPipe);
  readonly #beneficiaries = inject(BeneficiariesFacade);
  readonly #type = this.#beneficiaries.selectedEnum;
  /**
   * Built once with the component, so a repeated call posts the same body. Without a selected
   * beneficiary the index is undefined.
   */
  readonly #body = new ActivationCallbackTransRequest({
    autoRequest: true,
    result: true,
    type: this.#type,
    beneficiaryIndex: this.#beneficiaries.selectedBeneficiary?.id,
  });

  /**
   * A type such as 'LOCAL' goes into the message as 'local'. The pattern has the `g` flag, so
   * `match` answers the full text of each number found, and null when there is none; the empty
   * array then lets the text pass with no numbers to mark.
   */
  protected readonly help = computed(() => {
    const beneficiaryType = this.#type?.toLowerCase();
    const text = this.#texts.instant('private.transfers.beneficiary_management.info_beneficiary_success_message', { beneficiaryType });
    return this.#leftToRight.transform(text, ...(text.match(PHONE_NUMBER) ?? []));
  });
  protected readonly call = activationCall({
    // A function, so that the post is made when the call is asked for and not while the page is
    // being built.
    request: () => this.#beneficiaries.postActivationCallback({ body: this.#body }),
    text: 'private.transfers.beneficiary_management.info_beneficiary_activation_phone',
    startsBelow: true,
  });
}
