/*
 * Opens an additional account as a transaction: created first, then read and confirmed in one go,
 * or cancelled. The facade also loads the check before opening, the list of reasons and the PDF.
 * Creating and cancelling only return their answers, so the caller has to keep the id that the
 * later steps need. The choices made on the way are plain fields of the state.
 */
import { inject, Injectable } from '@angular/core';
import { ReasonsPrivateApi } from '@domains/common/api/purposes';
import { transactionSteps } from '@domains/common/api/transaction-endpoints';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { choices } from '@framework/models/model';
import { type Observable, switchMap } from 'rxjs';
import { NewAccountsPrivateApi } from '../api/new-accounts-private';
import type { Account } from '../models/account';
import { type CheckNewAccountOpeningResponse, NewAccountOpeningRequest } from '../models/new-accounts';

export const NewAccountOpeningType = choices(['ADDITIONAL_ACCOUNT_OPENING']);

class NewAccountsState {
  checkNewAccountResponse = new CodeGetResponse<CheckNewAccountOpeningResponse>();
  reasonsResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  /** The answer to the confirmation. */
  newAccountResponse = new CodeGetResponse<NewAccountOpeningRequest>();
  newAccountPdfResponse = new CodeGetResponse<Blob>();

  /**
   * Undefined until it is set, which is different from false.
   */
  showCopySignature: boolean | undefined = undefined;
  /** The account that the new one is linked to. */
  primaryAccount: Account | undefined = undefined;
  selectedCurrency: KeyDescriptionResponse | undefined = undefined;
  selectedReason: KeyDescriptionResponse | undefined = undefined;
  newAccount: NewAccountOpeningRequest | undefined = undefined;
}

/** Another account for a customer who has one already. */
@Injectable({ providedIn: 'root' })
export class NewAccountsFacade extends facade('NewAccountsFacade', NewAccountsState) {
  readonly #api = inject(NewAccountsPrivateApi);
  /**
   * The endpoints come from `transactionSteps`, looked up by this name. `sends` stands after the
   * spread, so it wins over a value of the same name in there.
   */
  readonly #road = new TransactionRoad<NewAccountOpeningRequest>({
    ...transactionSteps(this.#api, 'NewAccountsPrivate'),
    sends: 'state',
  });

  readonly loadCheckNewAccount = this.loads('checkNewAccountResponse', NewAccountsPrivateApi, (api) => api.getCheck);
  readonly loadReasons = this.loads('reasonsResponse', ReasonsPrivateApi, (api) => api.getReasonsPrivate);
  readonly downloadNewAccountPdf = this.requests('newAccountPdfResponse', NewAccountsPrivateApi, (api) => api.getPdfById);

  postNewAccount({ body }: { readonly body: NewAccountOpeningRequest }): Observable<NewAccountOpeningRequest> {
    return this.#road.create(body);
  }

  /** Reads the transaction, then confirms it. */
  loadNewAccount(id?: string): Observable<NewAccountOpeningRequest> {
    // The confirmation starts only once the read has answered, and it passes on what was read. If
    // the read fails, no confirmation is sent. The holder gets the answer to the confirmation, not
    // the transaction as read.
    return this.request('newAccountResponse', this.#road.read(id).pipe(switchMap((read) => this.#road.change('SUCCESS', read))));
  }

  cancelNewAccount(id?: string): Observable<NewAccountOpeningRequest> {
    // The id is enough to cancel, so a fresh request carries nothing else. No holder is touched.
    return this.#road.change('CANCELLED', new NewAccountOpeningRequest({ id }));
  }

  resetResponses(): void {
    // `newAccountResponse` isn't in the list, so the answer to the confirmation outlasts this
    // call, as do the chosen currency, reason and account.
    for (const holder of [this.checkNewAccountResponse, this.reasonsResponse, this.newAccountPdfResponse]) holder.clear();
  }
}
