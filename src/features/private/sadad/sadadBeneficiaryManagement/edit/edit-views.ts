/*
 * Shows the shared rename form for the bill or beneficiary picked on the main page, with titles
 * and buttons from page(). A bill takes its name field and its saving from renamingOfSelectedBill,
 * while a beneficiary fills the field from the facade's selectedBill and saves through MoiFacade.
 * The beneficiary is read once, while its component is built, so it has to be selected before the
 * step opens.
 */
import { Component, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { type TextKey } from '@framework/i18n/text-key';
import { renamingOfSelectedBill } from '@shared/bills/bill-renaming';
import { RenameComponent, type Renaming } from '@shared/bills/rename';
import { shortNameField } from '../short-name-field';

const page = (heading: TextKey, id: string): Omit<Renaming, 'name' | 'save'> => ({
  title: 'private.sadad.beneficiary_management.title',
  heading,
  saveButton: { id: `proceed${id}`, text: 'common.proceed', isOffWhileInvalid: true },
  cancelButton: { id: `cancel${id}`, event: 'back' },
});

@Component({ selector: 'ravo-edit-sadad-bill-view', imports: [RenameComponent], template: '<ravo-rename [of]="renaming" />' })
export class SadadEditBillViewComponent {
  protected readonly renaming: Renaming = {
    ...page('private.sadad.beneficiary_management.edit_bill', 'EditBillSadad'),
    ...renamingOfSelectedBill(shortNameField()),
  };
}

@Component({ selector: 'ravo-edit-sadad-beneficiary-view', imports: [RenameComponent], template: '<ravo-rename [of]="renaming" />' })
export class SadadEditBeneficiaryViewComponent {
  readonly #moi = inject(MoiFacade);
  readonly #beneficiary = inject(BillsFacade).selectedBill;

  protected readonly renaming: Renaming = {
    ...page('private.sadad.beneficiary_management.edit_beneficiary', 'EditBeneficiarySadad'),
    name: shortNameField(this.#beneficiary?.nickname),
    // The id is the beneficiary's position in the whole list, which the main page wrote into the
    // selected bill before it sent editBeneficiary.
    save: (nickname) => this.#moi.updateBeneficiaryNickname(new BillDetail({ id: this.#beneficiary?.id, nickname })),
  };

  constructor() {
    this.#moi.currentTransaction = undefined;
  }
}
