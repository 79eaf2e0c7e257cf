import { Component, inject, input, output } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { type Asked } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { BeneficiaryPickerComponent } from '@shared/pickers/beneficiary-picker';
import { type TransferDraft } from './transfer-draft';

/** The customer chooses who gets the money. The draft takes them, and what money for them is usually for. */
@Component({
  selector: 'ravo-transfer-to',
  imports: [BeneficiaryPickerComponent],
  template: `
    <ravo-beneficiary-picker
      [type]="type()"
      [of]="of()"
      [beneficiaries]="beneficiaries()"
      [none]="none()"
      [before]="loadPurpose"
      (chosen)="choose($event)"
      (add)="add.emit()"
    />
  `,
})
export class TransferToComponent {
  readonly type = input.required<'kvb' | 'local' | 'international'>();
  readonly beneficiaries = input.required<readonly Beneficiary[] | null | undefined>();
  /** Where they come from. */
  readonly of = input.required<Asked | readonly Asked[]>();
  readonly draft = input.required<TransferDraft>();
  /** In place of "No Results Found" for a customer without beneficiaries. */
  readonly none = input<TextKey | null>();
  readonly chosen = output();
  readonly add = output();

  readonly #common = inject(CommonFacade);

  protected readonly loadPurpose = ({ beneficiaryId = '' }: Beneficiary) =>
    this.#common.loadDefaultPurposesPrivateByBeneficiaryId({ params: { beneficiaryId } });

  protected choose(beneficiary: Beneficiary): void {
    this.draft().transfer.beneficiary = beneficiary;
    this.draft().selectedPurpose = this.#common.defaultPurposeResponse.value ?? null;
    this.chosen.emit();
  }
}
