import { inject, Injectable } from '@angular/core';
import { transactionSteps } from '@domains/common/api/transaction-endpoints';
import { SessionEnd } from '@framework/connection/session-end';
import { ApplicationService } from '@framework/core/application/application';
import { facade } from '@framework/core/state/facade';
import { unexpected } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { lookedUpChange, mayStillExecute, saidNothing } from '@framework/core/transactions/outcome';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { filter, map, type Observable, of, switchMap, tap } from 'rxjs';
import { AccountsPrivateApi } from '../api/accounts-private';
import { EmergencyCashPrivateApi } from '../api/emergency-cash-private';
import type { Account } from '../models/account';
import {
  EmergencyCash,
  EmergencyCashRegistration,
  type PendingEmergencyCashResponse,
  PendingEmergencyCashResponseEnums,
} from '../models/emergency-cash';

const { NO_EXISTING_REQUEST } = PendingEmergencyCashResponseEnums.Status;

class AtmWithdrawalState {
  /** Any JSON; only `true` means registered. */
  userRegisteredResponse = new CodeGetResponse<unknown>();
  accountsResponse = new CodeGetResponse<Account[]>();
  pendingRequestResponse = new CodeGetResponse<PendingEmergencyCashResponse>();
  emergencyCashResponse = new CodeGetResponse<EmergencyCash>();
  /** What was created last, of either kind. A value in it is no success. */
  newRegistrationResponse = new CodeGetResponse<EmergencyCashRegistration | EmergencyCash>();
  /** The draft that the steps fill. It holds the PIN, so it must not outlive the flow. */
  emergencyCashRequest = new EmergencyCash();
  /** The number of the request that the bank knew when the flow started. */
  earlierReference: string | undefined = undefined;
}

/** Cash at an ATM without a card: the registration for the service, a request for cash, and the request that is pending. */
@Injectable({ providedIn: 'root' })
export class AtmWithdrawalFacade extends facade('AtmWithdrawalFacade', AtmWithdrawalState) {
  readonly #api = inject(EmergencyCashPrivateApi);
  readonly #accountsApi = inject(AccountsPrivateApi);
  readonly #application = inject(ApplicationService);

  readonly #cash = new TransactionRoad<EmergencyCash>({
    holder: () => this.emergencyCashResponse,
    // The PIN is encrypted with the key that the bank has now.
    create: (body) => this.#application.getAppInfoAsObservable().pipe(switchMap(() => this.#api.postEmergencyCashPrivate({ body }))),
    read: (id) => this.#api.getEmergencyCashPrivateById({ params: { id } }),
    change: (id, body) => this.#api.patchEmergencyCashPrivateById({ params: { id }, body }),
    sends: 'state',
    confirmed: () => this.#forgetCancellation(),
  });
  readonly #registration = new TransactionRoad<EmergencyCashRegistration>({
    ...transactionSteps(this.#api, 'Registration'),
    sends: 'state',
  });

  #cancelRequest = this.#cancellation();

  /** The bank may report a cancelled request as pending for a while. It outlasts `reset`, which comes with each change of flow. */
  requestCancelled = false;

  readonly loadUserRegistered = this.requests('userRegisteredResponse', EmergencyCashPrivateApi, (api) => api.getRegistered, {
    clear: 'all',
  });
  readonly unregisterUser = this.passes(EmergencyCashPrivateApi, (api) => api.deleteRegistration);

  constructor() {
    super();
    inject(SessionEnd).subscribe(() => this.#forgetCancellation());
  }

  loadAccounts(): void {
    const accounts = this.#accountsApi.getAccountsPrivate({ query: { getHidden: false } });
    this.load('accountsResponse', accounts.pipe(map((all) => this.getEmergencyCashAvailableAccounts(all))));
  }

  getEmergencyCashAvailableAccounts(accounts: readonly Account[]): Account[] {
    return accounts.filter(({ operations }) => operations?.emergencyCashAvailable);
  }

  /** Without `force`, a held answer that names a request will do. */
  loadPendingRequest(force = true): Observable<PendingEmergencyCashResponse> {
    const held = this.pendingRequestResponse.value;
    if (!force && held && held.status !== NO_EXISTING_REQUEST) return of(held);
    return this.request('pendingRequestResponse', this.#api.getPending());
  }

  postCancelRequest(): Observable<unknown> {
    return this.#cancelRequest({}).pipe(tap(() => (this.requestCancelled = true)));
  }

  postEmergencyCash(): Observable<EmergencyCash> {
    return this.request('newRegistrationResponse', this.#cash.create(this.emergencyCashRequest));
  }

  loadEmergencyCash(): Observable<EmergencyCash> {
    return this.#cash.read(this.emergencyCashRequest.id).pipe(filter((request) => request !== null));
  }

  patchEmergencyCashRequest(state: string): Observable<EmergencyCash> {
    return this.#cash.change(state, this.emergencyCashRequest);
  }

  registerUser({ body }: { readonly body: EmergencyCashRegistration }): Observable<EmergencyCashRegistration> {
    return this.request('newRegistrationResponse', this.#registration.create(body));
  }

  /** Reads the registration, then confirms it. */
  loadNewRegistration(id?: string): Observable<EmergencyCashRegistration> {
    return this.request(
      'newRegistrationResponse',
      this.#registration.read(id).pipe(switchMap(() => this.patchRegistration('SUCCESS', id))),
    );
  }

  patchRegistration(state: string, id?: string): Observable<EmergencyCashRegistration> {
    return this.#registration.change(state, new EmergencyCashRegistration({ id }));
  }

  /**
   * The bank may report a cancelled request as pending for a while. Right after a lost answer that leaves the outcome unknown; at the
   * next call, which reads first, the request is cancelled again.
   */
  #cancellation() {
    // After a refusal, "no request" means that the cash was fetched.
    let isRefused = false;
    return lookedUpChange<{ isLost?: boolean }, unknown>(
      (attempt) =>
        this.#api.postCancelRequest().pipe(
          tap({
            error: (failure) => {
              attempt.isLost = mayStillExecute(failure) || saidNothing(failure);
              isRefused = !attempt.isLost;
            },
          }),
        ),
      (attempt) =>
        this.#api.getPending().pipe(
          map((answer) => {
            if (answer.status === NO_EXISTING_REQUEST && !isRefused) return answer;
            if (attempt.isLost) throw unexpected();
            return undefined;
          }),
        ),
    );
  }

  /** What became of one request says nothing about the next one, or another customer's. */
  #forgetCancellation(): void {
    this.requestCancelled = false;
    this.#cancelRequest = this.#cancellation();
  }
}
