/*
 * Loads the devices registered for sign-in and runs the transaction that removes one or all of
 * them. startUnregistration picks from the loaded list and creates the transaction, then
 * confirmUnregistration or cancelUnregistration moves it on, and finish clears the state and may
 * log out. The list and the transaction sit in separate holders, and the subjects announce the
 * steps to other code.
 */
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { UsersPrivateApi } from '@domains/settings/api/users-private';
import { type TrustedDevice, TrustedDeviceTransaction } from '@domains/settings/models/user-settings';
import { LoginFacade } from '@framework/core/login/login';
import { facade } from '@framework/core/state/facade';
import { needs, raise } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { defer, EMPTY, map, type Observable, startWith, Subject, switchMap, take, tap } from 'rxjs';

class RegisteredDevicesState {
  devices = new CodeGetResponse<TrustedDevice[]>();
  transaction = new CodeGetResponse<TrustedDeviceTransaction>();
}

/** The phones that may be used to sign in, and their removal. */
@Injectable({ providedIn: 'root' })
export class RegisteredDevicesFacade extends facade('RegisteredDevicesFacade', RegisteredDevicesState) {
  readonly #users = inject(UsersPrivateApi);
  readonly #login = inject(LoginFacade);
  readonly #removal = new TransactionRoad<TrustedDeviceTransaction>({
    holder: () => this.state.transaction,
    create: (body) => this.#users.postRemoveTrustedDevice({ body }),
    read: (id) => this.#users.getRemoveTrustedDeviceById({ params: { id } }),
    change: (id, body) => this.#users.patchRemoveTrustedDeviceById({ params: { id }, body }),
    sends: 'state',
    // Goes through an arrow function because the subject is declared further down: read directly
    // here, it would still be undefined.
    confirmed: () => this.unregistrationConfirmed$.next(),
  });

  /**
   * Plain subjects replay nothing, so a listener must subscribe before the step it waits for.
   */
  readonly unregistrationCreated$ = new Subject<void>();
  readonly unregistrationConfirmed$ = new Subject<void>();
  readonly unregistrationCancelled$ = new Subject<void>();

  readonly devices$ = defer(() => this.state.devices.valueNotNull$);
  /**
   * Starts with the current value, so a subscriber gets a list at once: an empty one while there
   * is no transaction.
   */
  readonly unregisteredDevices$ = defer(() => this.state.transaction.value$.pipe(startWith(this.state.transaction.value))).pipe(
    map((transaction) => transaction?.trustedDevices ?? []),
  );

  get transacIsMFAReady(): boolean {
    return this.state.transaction.value?.state === 'MFA';
  }

  loadDevices(): void {
    this.load(
      'devices',
      this.#users.getRemoveTrustedDevice().pipe(
        needs(),
        map(({ trustedDevices }) => trustedDevices ?? []),
      ),
    );
  }

  /** One phone by its UUID, or "all". */
  startUnregistration(wanted: string): Observable<TrustedDeviceTransaction> {
    // Waits for the first loaded list. Without take(1), each later reload of the list would create
    // another removal.
    return this.devices$.pipe(
      take(1),
      map((devices) => devices.filter(({ uuid }) => wanted === 'all' || uuid === wanted)),
      switchMap((trustedDevices) => this.#removal.create(new TrustedDeviceTransaction({ trustedDevices }))),
      tap(() => this.unregistrationCreated$.next()),
    );
  }

  confirmUnregistration(): Observable<TrustedDeviceTransaction> {
    // A transaction already at SUCCESS is not changed again; EMPTY completes without a value, so
    // handlers for a value don't run.
    return this.state.transaction.value?.state === 'SUCCESS' ? EMPTY : this.#removal.change('SUCCESS');
  }

  cancelUnregistration(): Observable<TrustedDeviceTransaction> {
    const { transaction } = this.state;
    return this.#removal.change('CANCELLED').pipe(
      tap(() => {
        // Emptied before the event, so its listeners no longer find the cancelled transaction. A
        // failed cancellation gets to neither step.
        transaction.set(null);
        this.unregistrationCancelled$.next();
      }),
    );
  }

  /** After the summary. Who has removed the phone in use is signed out; a logout that fails is told, and they stay signed in. */
  async finish(): Promise<void> {
    // Read before reset(), since the answer comes from the transaction in the state.
    const isOwn = this.state.transaction.value?.trustedDevices?.some(({ currentDevice }) => currentDevice);
    this.reset();
    if (isOwn) await this.#login.doLogout().catch((failure: unknown) => raise(failure, this.injector.get(ErrorHandler)));
  }
}
