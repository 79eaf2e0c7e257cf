import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { type SendoraBeneficiary } from '@domains/sendora/models/sendora';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { Inquiry } from '@framework/core/state/inquiry';
import { FlowFacade } from '@framework/flows/flow-facade';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { Notices } from '@shared/page/notices';
import { StepPageComponent } from '@shared/page/step-page';
import { BeneficiaryPickerComponent } from '@shared/pickers/beneficiary-picker';
import { whyNoRemittance } from '@shared/sendora/sender-status';
import { map } from 'rxjs';
import { TEXTS, TITLE } from '../transfer-texts';
import { RecipientCardComponent } from './recipient-card';

/** Who gets the money. */
@Component({
  selector: 'ravo-sendora-transfer-main-view',
  imports: [BeneficiaryPickerComponent, RecipientCardComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title" stepTitle="private.transfers.sendora.sendora_transfer.to" [step]="1" (back)="back()">
      <ravo-beneficiary-picker
        #picker
        addId="newBeneficiary"
        [of]="whyNobody() ? [] : [senderStatus, source]"
        [beneficiaries]="whyNobody() ? [] : beneficiaries()"
        [none]="whyNobody()"
        [before]="loadPurpose"
        (chosen)="choose($event)"
        (add)="send('addSendoraBeneficiary')"
      >
        <ng-template #tile let-beneficiary>
          <ravo-recipient-card [beneficiary]="beneficiary" (click)="picker.choose(beneficiary)" />
        </ng-template>
      </ravo-beneficiary-picker>
    </ravo-step-page>
  `,
})
export class SendoraTransferMainViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #common = inject(CommonFacade);
  readonly #notices = inject(Notices);
  readonly #sendora = inject(SendoraFacade);
  readonly #transfers = inject(TransfersFacade);

  protected readonly senderStatus = new Inquiry({
    question: () => true,
    request: () => this.#sendora.checkStatusSender().pipe(map(({ result }) => result)),
    answered: (result) => result === 'OK' && this.#sendora.loadSendoraBeneficiaries(true),
  });
  protected readonly source = this.#sendora.sendoraBeneficiariesResponse;

  protected readonly title = TITLE;
  protected readonly beneficiaries = toSignal(this.#sendora.activeSendoraBeneficiaries);
  protected readonly whyNobody = computed(
    () => whyNoRemittance(this.senderStatus.answer()) ?? (this.beneficiaries()?.length === 0 ? whyNoRemittance('ADD_BENEFICIARY') : null),
  );

  protected readonly loadPurpose = ({ recipientId: beneficiaryId = '' }: SendoraBeneficiary) =>
    this.#common.loadDefaultPurposesPrivateByBeneficiaryId({ params: { beneficiaryId } });

  protected choose(beneficiary: SendoraBeneficiary): void {
    if (beneficiary.status !== 'A') {
      this.#notices.danger({ title: `${TEXTS}.beneficiary_inactive`, level: ZuiNotificationLevel.Trivial });
      return;
    }
    this.#sendora.sendoraTransfer.beneficiary = beneficiary;
    this.#transfers.selectedPurpose = this.#common.defaultPurposeResponse.value ?? null;
    this.send('from');
  }

  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }

  protected back(): void {
    this.#sendora.reset();
    this.#transfers.selectedPurpose = null;
    this.send('back');
  }
}
