import { Component, inject, input } from '@angular/core';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { type Asked } from '@framework/core/state/holder';
import { FlowFacade } from '@framework/flows/flow-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { StepPageComponent } from '@shared/page/step-page';
import { TransferToComponent } from './transfer-to';

/** The first step of a transfer to a saved beneficiary. It also loads what the next two steps offer. */
@Component({
  selector: 'ravo-transfer-main-step',
  imports: [StepPageComponent, TransferToComponent],
  template: `
    <ravo-step-page [title]="title()" [stepTitle]="stepTitle()" [step]="1" (back)="back()">
      <ravo-transfer-to
        [type]="type()"
        [draft]="transfers"
        [of]="of()"
        [beneficiaries]="beneficiaries()"
        (chosen)="send('from')"
        (add)="send('beneficiaryAdd')"
      />
    </ravo-step-page>
  `,
  host: { '[attr.title]': 'null' },
})
export class TransferMainStepComponent {
  readonly title = input.required<TextKey>();
  readonly stepTitle = input.required<TextKey>();
  readonly type = input.required<ReturnType<TransferToComponent['type']>>();
  readonly beneficiaries = input.required<readonly Beneficiary[] | null | undefined>();

  /** Where they come from. */
  readonly of = input.required<Asked>();

  readonly #activeFlow = inject(FlowFacade);
  protected readonly transfers = inject(TransfersFacade);

  constructor() {
    this.transfers.getInitialTransferData();
  }

  protected send(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }

  protected back(): void {
    this.transfers.reset();
    this.send('back');
  }
}
