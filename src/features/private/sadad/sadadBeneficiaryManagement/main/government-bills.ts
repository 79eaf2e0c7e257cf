/*
 * Lists the government beneficiaries, narrows them by a search text, and starts adding, editing or
 * deleting one. The list comes from MoiFacade as a signal, and the template shows what the search
 * leaves of it. The chosen beneficiary reaches the next step through selectedBill on BillsFacade,
 * so that is written before the event goes out.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { MoiFacade } from '@domains/bills/facades/moi-facade';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { BillsWrapperComponent } from '@shared/bills/bills-wrapper';
import { searchField, SearchFieldComponent } from '@shared/fields/search-field';
import { NoResultsComponent } from '@shared/page/no-results';
import { found } from '@shared/text/found';
import { tap } from 'rxjs';

/** Those for whom the customer pays government fees. */
@Component({
  selector: 'ravo-government-bills-main-component',
  imports: [BillsWrapperComponent, NoResultsComponent, SearchFieldComponent, TranslatePipe, ZuiButtonComponent],
  template: `
    <zui-button
      id="gotoBeneficiariesButton"
      type="full"
      typeStyle="primary"
      leftIcon="plus"
      [text]="'private.sadad.beneficiary_management.add_new_beneficiary' | translate"
      (execute)="activeFlow.sendEvent({ name: 'goToAddBeneficiary' })"
    />
    <ravo-search-field [model]="searchField" />
    @for (beneficiary of shown(); track beneficiary) {
      <ravo-bills-wrapper
        activable
        [nickname]="beneficiary.nickname"
        [status]="beneficiary.statusDescription"
        [subscription]="beneficiary.subscription"
        (editAction)="onEditBeneficiary(beneficiary)"
        (deleteAction)="onDeleteBeneficiary(beneficiary)"
      />
    } @empty {
      <ravo-no-results [of]="source" />
    }
  `,
  styleUrl: './tab.css',
})
export class GovernmentBillsMainComponent {
  readonly #moi = inject(MoiFacade);
  readonly #bills = inject(BillsFacade);
  protected readonly source = this.#moi.beneficiariesResponse;
  readonly #beneficiaries = toSignal(this.source.value$);

  protected readonly activeFlow = inject(FlowFacade);
  protected readonly searchField = searchField();
  /**
   * Stays undefined until the list is there, and the template then shows the no-results part,
   * which is given the same response. The nickname is searched as words and the subscription as a
   * number.
   */
  protected readonly shown = computed(() => {
    const all = this.#beneficiaries();
    return all && found(all, this.searchField.value, ({ nickname, subscription }) => ({ words: [nickname], numbers: [subscription] }));
  });

  constructor() {
    this.#moi.loadMOIBeneficiaries();
  }

  /** The bank renames by the position in its whole list. */
  protected onEditBeneficiary(beneficiary: BillDetail): void {
    // The position is looked up in the whole list, not in the one on show: if a search leaves just
    // the third beneficiary, the id is still 2. indexOf compares by identity, so it needs the very
    // object from the list. The copy keeps that object's own id untouched.
    this.#bills.selectedBill = new BillDetail({ ...beneficiary.json(), id: this.#beneficiaries()?.indexOf(beneficiary) });
    this.activeFlow.sendEvent({ name: 'editBeneficiary' });
  }

  protected onDeleteBeneficiary(beneficiary: BillDetail): void {
    // The beneficiary becomes the selected one when the request answers, not on the click. As tap
    // stands upstream, selectedBill is already set when sendEventAfter sees the answer.
    const created = this.#moi.postDeleteMoiBeneficiary(beneficiary.referenceId).pipe(tap(() => (this.#bills.selectedBill = beneficiary)));
    this.activeFlow.sendEventAfter(created, { name: 'deleteBeneficiary' });
  }
}
