import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { BeneficiaryListOperationRequest } from '@domains/transfers/models/beneficiary-requests';
import { stateAlone, withState } from '@framework/core/transactions/transaction-road';
import { confirmation } from '@shared/confirmation/confirmation';
import { ConfirmationComponent } from '@shared/confirmation/confirmation-block';
import { DearNoteComponent, type Note } from '@shared/confirmation/dear-note/dear-note';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { StepPageComponent } from '@shared/page/step-page';
import { filter, map, tap } from 'rxjs';
import { TEXTS } from '../transfer-texts';

const TITLE = `${TEXTS}.delete_beneficiary_title` as const;

function boxesOf(beneficiary: Beneficiary | undefined): readonly RecordBox[] {
  if (!beneficiary) return [];
  const rows = [
    [`${TEXTS}.short_name`, beneficiary.nickName],
    [`${TEXTS}.account_number`, beneficiary.account?.number],
    [`${TEXTS}.full_name`, beneficiary.name],
    [`${TEXTS}.status`, beneficiary.status],
    [`${TEXTS}.bank`, beneficiary.bankName],
  ] as const;
  return [{ title: `${TEXTS}.beneficiary_details`, rows }];
}

/** Deletes the beneficiary whose index is in `selectedBeneficiaryId`, through the operation that all kinds of beneficiaries share. */
@Component({
  selector: 'ravo-sendora-transfer-delete-beneficiary',
  imports: [ConfirmationComponent, DearNoteComponent, RecordBoxesComponent, StepPageComponent],
  template: `
    <ravo-step-page [title]="title" (back)="confirmation.leave('back')">
      <ravo-dear-note [note]="note" />
      <ravo-record-boxes [boxes]="boxes()" />
      <ravo-confirmation [of]="confirmation" />
    </ravo-step-page>
  `,
})
export class SendoraTransferDeleteBeneficiaryComponent {
  readonly #beneficiaries = inject(BeneficiariesFacade);
  readonly #index = this.#beneficiaries.selectedBeneficiaryId;

  protected readonly title = TITLE;
  protected readonly note: Note = { kind: 'hasWarning', lines: [`${TEXTS}.sure_delete_beneficiari`] };
  protected readonly confirmation = confirmation({
    transaction: () => this.#create(),
    refused: 'finish',
    code: 'none',
    send: (deletion, state) =>
      this.#beneficiaries.patchDeleteBeneficiary((state === 'CANCELLED' ? stateAlone : withState)(deletion, state)),
    done: 'beneficiaryDeleteSuccess',
    exits: {
      back: onceCancelled('back'),
      cancel: { ...onceCancelled('finish'), clear: (cancelled) => cancelled && this.#beneficiaries.reset() },
    },
  });

  readonly #beneficiary = toSignal(this.#find());
  protected readonly boxes = computed(() => boxesOf(this.#beneficiary()));

  #create() {
    const body = new BeneficiaryListOperationRequest({
      alreadyExecuted: false,
      beneficiaryType: 'SENDORA',
      indexBeneficiaries: this.#index === undefined ? [] : [this.#index],
      type: 'DELETE_BENEFICIARY',
    });
    return this.#beneficiaries.postDeleteBeneficiary({ body });
  }

  #find() {
    const list = this.#beneficiaries.beneficiariesResponse;
    // A list of another kind may have somebody else under the same index.
    list.clear();
    this.#beneficiaries.loadBeneficiariesByType('SENDORA');
    return list.valueNotNull$.pipe(
      map((all) => all.find(({ id }) => id === this.#index)),
      filter(Boolean),
      tap((found) => (this.#beneficiaries.selectedBeneficiary = found)),
    );
  }
}

@Component({
  selector: 'ravo-sendora-transfer-delete-beneficiary-success',
  imports: [RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary [title]="title" [note]="note" [back]="finish" [finish]="finish">
      <ravo-record-boxes [boxes]="boxes" />
    </ravo-summary>
  `,
  host: { class: 'summary-view' },
})
export class SendoraTransferDeleteBeneficiarySuccessComponent {
  readonly #beneficiaries = inject(BeneficiariesFacade);

  protected readonly title = TITLE;
  protected readonly note: Note = { lines: [`${TEXTS}.delete_success`] };
  protected readonly boxes = boxesOf(this.#beneficiaries.selectedBeneficiary);
  protected readonly finish = { event: 'finish', clear: () => this.#beneficiaries.reset() };
}
