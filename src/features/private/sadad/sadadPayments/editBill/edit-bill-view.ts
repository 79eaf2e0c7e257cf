/*
 * Lets the customer rename the selected bill, by giving the shared rename form one text field, the
 * validators for bill names and the texts of this flow.
 */
import { Component } from '@angular/core';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { renamingOfSelectedBill } from '@shared/bills/bill-renaming';
import { RenameComponent, type Renaming } from '@shared/bills/rename';
import { worded } from '@shared/fields/field-texts';
import { BILL_NAME_VALIDATORS } from '../bill-name';

@Component({
  selector: 'ravo-sadad-payments-edit-bill-view',
  imports: [RenameComponent],
  template: '<ravo-rename [of]="renaming" />',
})
export class SadadPaymentsEditBillViewComponent {
  /**
   * Has to stand before `renaming`, which takes the field while the class is being initialised.
   */
  readonly #billName = new ZuiTextFieldModel({
    ...worded({ placeholder: 'private.sadad.payments.name_of_bill' }),
    validators: BILL_NAME_VALIDATORS,
  });

  /**
   * The spread comes first, so the keys after it win over any of the same name.
   */
  protected readonly renaming: Renaming = {
    ...renamingOfSelectedBill(this.#billName),
    title: 'private.sadad.payments.sadad_payments_title',
    heading: 'private.sadad.payments.edit_bill',
    saveButton: { id: 'save', text: 'common.save' },
    cancelButton: { id: 'cancel', event: 'cancel' },
  };
}
