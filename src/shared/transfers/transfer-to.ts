import { Component, inject, input, output } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { BeneficiaryPickerComponent } from '@shared/pickers/beneficiary-picker';

/** The customer chooses who gets the money. The draft takes them, and what money for them is usually for. */
@Component({
  selector: 'ravo-transfer-to',
  imports: [BeneficiaryPickerComponent],
  template: `
    <ravo-beneficiary-picker
      [type]="type()"
      [beneficiaries]="beneficiaries()"
      [before]="loadPurpose"
      (chosen)="choose($event)"
      (add)="add.emit()"
    />
  `,
})
export class TransferToComponent {
  readonly type = input.required<'kvb' | 'local' | 'international'>();
  readonly beneficiaries = input.required<readonly Beneficiary[] | null | undefined>();
  readonly chosen = output();
  readonly add = output();

  readonly #common = inject(CommonFacade);
  readonly #transfers = inject(TransfersFacade);

  protected readonly loadPurpose = ({ beneficiaryId = '' }: Beneficiary) =>
    this.#common.loadDefaultPurposesPrivateByBeneficiaryId({ params: { beneficiaryId } });

  protected choose(beneficiary: Beneficiary): void {
    this.#transfers.transfer.beneficiary = beneficiary;
    this.#transfers.selectedPurpose = this.#common.defaultPurposeResponse.value ?? null;
    this.chosen.emit();
  }
}
