import { inject, Injectable } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { type Cancellation } from '@domains/sendora/facades/sendora-state';
import { isMoneygram } from '@domains/sendora/models/delivery-types';
import { MoneyGramCancellationRequest } from '@domains/sendora/models/moneygram';
import { SendoraCancellationRequest } from '@domains/sendora/models/sendora';
import { type SendoraTransactionInquiry as Entry } from '@domains/sendora/models/sendora-transaction-inquiry';
import { withState } from '@framework/core/transactions/transaction-road';
import { type Observable } from 'rxjs';

/** `direct` asks for no reason and goes to the remittance resource. The other two ask for one, and name their resource. */
export type CancellationRoad = 'direct' | 'moneygram' | 'remittance';

/** How this customer can cancel the remittance, if at all. With a ticket it is in the bank's hands already. */
export function cancellationRoad(entry: Entry, isMoneygramOption: boolean): CancellationRoad | undefined {
  const { siebelTicketSn, status, isSNDAYCancellable, isSNDMGCancellable } = entry;
  if (siebelTicketSn) return undefined;
  if (isMoneygramOption && isMoneygram(entry.benDeliveryTypeDescription))
    return isSNDMGCancellable || (status !== 'REFUNDED' && status !== 'DISBURSED') ? 'direct' : undefined;
  if (isSNDMGCancellable) return 'moneygram';
  return isSNDAYCancellable ? 'remittance' : undefined;
}

/** Takes each step of a cancellation to the resource that has created it. */
@Injectable({ providedIn: 'root' })
export class Cancellations {
  readonly #sendora = inject(SendoraFacade);

  get running(): Cancellation | null | undefined {
    return this.#sendora.sendoraCancellationRequestResponse.value;
  }

  create({ ref, id }: Entry, road: CancellationRoad): Observable<Cancellation> {
    const fields = { alreadyExecuted: false, bankReferenceNumber: ref, cancelTransactionIndex: id };
    return road === 'moneygram'
      ? this.#sendora.initMoneygramCancellation(new MoneyGramCancellationRequest(fields))
      : this.#sendora.initCancellation(new SendoraCancellationRequest(fields));
  }

  read(): Observable<Cancellation> {
    return this.running instanceof MoneyGramCancellationRequest
      ? this.#sendora.getMoneygramCancellationById()
      : this.#sendora.getCancellationById();
  }

  change(record: Cancellation, state: string): Observable<Cancellation> {
    return record instanceof MoneyGramCancellationRequest
      ? this.#sendora.updateMoneygramCancellation(withState(record, state))
      : this.#sendora.updateCancellation(withState(record, state));
  }

  receipt(record: Cancellation): Observable<Blob> {
    return record instanceof MoneyGramCancellationRequest
      ? this.#sendora.loadMoneygramCanceledTransactionPdfById(record.id ?? '')
      : this.#sendora.loadSendoraCanceledTransactionPdfById(record.id);
  }
}
