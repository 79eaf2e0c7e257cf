import { Component, computed, inject } from '@angular/core';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { BENEFICIARY_KIND } from './beneficiary-kind';

/** The customer checks the new beneficiary as the bank has understood it, and confirms. */
@Component({
  selector: 'ravo-beneficiaries-add-beneficiary-confirm',
  imports: [ConfirmationComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="add.title" (back)="confirmation.leave('back')">
      <ravo-record-boxes [boxes]="boxes()" (edit)="confirmation.leave($event)" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class AddBeneficiaryConfirmComponent {
  readonly #kind = inject(BENEFICIARY_KIND);

  protected readonly add = this.#kind.add;
  protected readonly confirmation = confirmation({
    transaction: this.#kind.facade.beneficaryAddResponse.value,
    read: this.add.read,
    send: (_held, state) => (state === 'CANCELLED' ? this.add.cancel() : this.add.confirm()),
    callBack: 'told by the last page',
    done: this.add.done,
    exits: this.add.exits,
  });
  protected readonly boxes = computed(() => {
    const record = this.confirmation.record();
    return record ? this.add.boxes(record) : [];
  });
}
