/*
 * Closes a cash order and looks for its reference number. The page starts with what the order's
 * response already tells, while an inquiry loads the pending request. An answer counts only if it
 * is pending and differs from the reference that the flow noted at its start. Once it does, the
 * details of that request replace the provisional ones; until then the customer may be offered to
 * ask again.
 */
import { Component, computed, inject } from '@angular/core';
import { AtmWithdrawalFacade } from '@domains/accounts/facades/atm-withdrawal-facade';
import {
  type EmergencyCashPendingRequest,
  type PendingEmergencyCashResponse,
  PendingEmergencyCashResponseEnums,
} from '@domains/accounts/models/emergency-cash';
import { Inquiry } from '@framework/core/state/inquiry';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { type RecordBox, RecordBoxesComponent } from '@shared/confirmation/record-boxes/record-boxes';
import { SummaryComponent } from '@shared/confirmation/summary/summary';
import { map } from 'rxjs';
import { PendingRequestComponent } from '../pending/pending-request';

/** The cash is ordered. Its reference number comes with the pending request, which the bank may not know at once. */
@Component({
  selector: 'ravo-atm-withdrawal-summary-view',
  imports: [PendingRequestComponent, RecordBoxesComponent, SummaryComponent],
  template: `
    <ravo-summary title="private.atm_withdrawal.title" [note]="note()">
      <ravo-record-boxes [boxes]="boxes()" />
      @if (pending.answer(); as request) {
        <ravo-pending-request heading="private.atm_withdrawal.details" [request]="request" />
      }
    </ravo-summary>
  `,
  styles: 'ravo-record-boxes { margin-block-end: var(--zui-space-2); }',
})
export class AtmWithdrawalSummaryViewComponent {
  readonly #cash = inject(AtmWithdrawalFacade);
  /**
   * Taken once when the page is built, as the stand-by for account and amount while the request
   * isn't there.
   */
  readonly #ordered = this.#cash.emergencyCashResponse.value;

  /**
   * The answer passes through #newRequest first, so the template, the note and the boxes see
   * either the new request or null. A null isn't final, which leaves the question open for another
   * try.
   */
  protected readonly pending = new Inquiry({
    question: () => true,
    request: () => this.#cash.loadPendingRequest().pipe(map((answer) => this.#newRequest(answer))),
    isFinal: (request) => request !== null,
  });
  /**
   * Null means the bank has answered without the new request. While the first answer is still on
   * its way neither condition holds, so no notice appears too early.
   */
  readonly #lacksNumber = computed(() => this.pending.answer() === null || this.pending.failure() !== undefined);

  /**
   * The reference number is undefined at first and fills in when the inquiry has found the
   * request.
   */
  protected readonly note = computed((): Note => ({
    lines: [
      'private.atm_withdrawal.transfer_success',
      { label: 'private.atm_withdrawal.reference_number', value: this.pending.answer()?.referenceNumber },
    ],
  }));
  protected readonly boxes = computed((): readonly RecordBox[] => {
    const request = this.pending.answer();
    const from = { title: 'private.atm_withdrawal.from', account: request?.account ?? this.#ordered?.ownAccount } as const;
    // The pending request block in the template now shows the amount, so the details box would
    // repeat it.
    if (request) return [from];
    // Pressing the link asks the bank again, which makes sense both after a null and after a
    // failure.
    const notice = { text: 'private.atm_withdrawal.no_number_yet', link: 'common.try_again', press: () => this.pending.ask() } as const;
    return [
      from,
      {
        title: 'private.atm_withdrawal.details',
        rows: [['private.atm_withdrawal.total_amount', this.#ordered?.amount, 'bold']],
        notice: this.#lacksNumber() ? notice : undefined,
      },
    ];
  });

  /** Null if the bank still answers an earlier request: its number would fetch no cash. */
  #newRequest({ status, emergencyCashPendingRequest: request }: PendingEmergencyCashResponse): EmergencyCashPendingRequest | null {
    // If the flow began with reference A1, a pending answer with A1 is the old request and one
    // with B2 is the new one. Without an earlier reference, any number counts as new.
    const isNew = status === PendingEmergencyCashResponseEnums.Status.PENDING && request?.referenceNumber !== this.#cash.earlierReference;
    // A PENDING status without a request can pass the comparison above, so a missing request is
    // turned into null here as well.
    return (isNew && request) || null;
  }
}
