import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent } from '@shared/confirmation/dear-note/dear-note';
import { RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { StepPageComponent } from '@shared/page/step-page';
import { filter, map, tap } from 'rxjs';
import { BENEFICIARY_KIND } from './beneficiary-kind';

/** Asks whether the chosen beneficiary is to go. The transaction is created as the page opens. */
@Component({
  selector: 'ravo-beneficiaries-delete-beneficiary',
  imports: [ConfirmationComponent, DearNoteComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="deleting.title" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="{ kind: 'hasWarning', lines: [deleting.warning] }" />
      <ravo-record-boxes [boxes]="boxes()" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class DeleteBeneficiaryComponent {
  readonly #facade = inject(BENEFICIARY_KIND).facade;

  protected readonly deleting = inject(BENEFICIARY_KIND).delete;
  protected readonly confirmation = confirmation({
    transaction: this.deleting.create,
    refused: 'finish',
    code: this.deleting.asksCode ? 'send' : 'none',
    send: (_held, state) => (state === 'CANCELLED' ? this.deleting.cancel() : this.deleting.confirm()),
    done: 'beneficiaryDeleteSuccess',
    exits: this.deleting.exits,
  });
  protected readonly boxes;

  constructor() {
    const facade = this.#facade;
    const chosenId = facade.selectedBeneficiaryId;
    // The last page shows `selectedBeneficiary` when the list is gone, so that of an earlier delete must not stay.
    facade.selectedBeneficiary = undefined;
    this.deleting.loadList();
    const beneficiary = toSignal(
      facade.beneficiariesResponse.valueNotNull$.pipe(
        map((list) => list.find(({ id }) => id === chosenId)),
        filter(Boolean),
        tap((found) => (facade.selectedBeneficiary = found)),
      ),
    );
    this.boxes = computed(() => {
      const found = beneficiary();
      return found ? [this.deleting.box(found)] : [];
    });
  }
}
