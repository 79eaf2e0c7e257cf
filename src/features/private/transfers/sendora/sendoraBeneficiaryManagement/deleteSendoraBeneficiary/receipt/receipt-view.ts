/*
 * Closes the deletion with a success note and the details of the beneficiary, taken from the same
 * facade field that the confirm page shows.
 */
import { Component, inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { key } from '../../beneficiary-texts';
import { SendoraBeneficiaryDetailsComponent } from '../../details/beneficiary-details';

@Component({
  selector: 'ravo-delete-sendora-beneficiary-receipt-view',
  imports: [SendoraBeneficiaryDetailsComponent, SummaryComponent],
  template: `
    <ravo-summary finishId="finishDeleteBeneficiarySendora" [title]="title" [note]="note">
      <ravo-beneficiary-details [beneficiary]="beneficiary" />
    </ravo-summary>
  `,
})
export class SendoraDeleteBeneficiaryReceiptViewComponent {
  protected readonly title = key('delete_sendora_beneficiary_title');
  protected readonly note: Note = { lines: [key('delete_beneficiary_success_message')] };
  /**
   * Read once from the facade, so the selection has to outlive the deletion itself: the receipt
   * fetches nothing and would have no details to show if it were cleared earlier.
   */
  protected readonly beneficiary = inject(SendoraFacade).selectedBeneficiaryV2;
}
