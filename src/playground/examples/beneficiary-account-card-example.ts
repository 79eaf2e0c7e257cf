/*
 * Shows a single beneficiary card with sample data as a playground example; what the card emits
 * goes to `nextStep`, which only logs it.
 */
import { Component } from '@angular/core';
import { AccountTypeEnums } from '@domains/accounts/models/account-type';
import { Beneficiary, BeneficiaryEnums } from '@domains/transfers/models/beneficiary';
import { BeneficiariesCardComponent } from '@shared/tiles/beneficiaries-card';

@Component({
  selector: 'ravo-app-beneficiary-account-card-component-example-view',
  imports: [BeneficiariesCardComponent],
  template: `
    <h2 class="p-title">Beneficiary Cards</h2>
    <p class="p-state">Generic Beneficiary Account</p>
    <p class="p-tag">ravo-beneficiaries-card</p>
    <ravo-beneficiaries-card type="local" [beneficiary]="genericBeneficiary" (actionEvent)="nextStep($event)" />
  `,
})
export class BeneficiaryAccountCardComponentExampleViewComponent {
  /**
   * Created once per component, so the card's input keeps the same object across change detection.
   */
  protected readonly genericBeneficiary = new Beneficiary({
    type: BeneficiaryEnums.Type.INTERNATIONAL,
    status: 'ACTIVE',
    statusDescription: 'Active',
    id: 1234567,
    beneficiaryId: '1234567',
    templateId: '1234567',
    nickName: 'Sample',
    name: 'Sample Person',
    bankName: 'SAMPLE BANK ABROAD',
    bankId: 'SAMPLEXXXXX',
    localBank: 'SAMPLEXXXXX',
    currency: { currency: 'EUR', decimals: 2 },
    recNo: 1,
    amount: 0,
    account: { number: 'XX001234123412341234', type: { category: AccountTypeEnums.Category.CURRENT_ACCOUNT } },
  });

  /**
   * Takes the event as `unknown`, since nothing is read from it. Despite the name no navigation
   * follows, so the example stays on screen.
   */
  protected nextStep(beneficiary: unknown): void {
    console.debug(beneficiary);
  }
}
