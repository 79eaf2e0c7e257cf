import { ErrorHandler, inject, Injectable } from '@angular/core';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { raise, unexpected } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { saidNothing } from '@framework/core/transactions/outcome';
import {
  catchError,
  defer,
  EMPTY,
  exhaustMap,
  filter,
  interval,
  map,
  merge,
  type Observable,
  of,
  Subject,
  switchMap,
  take,
  takeUntil,
  tap,
  throwError,
  timeout,
} from 'rxjs';
import { NafathBiometricsPublicApi } from '../api/nafath-biometrics-public';
import {
  type NafathBiometricsNewRequestResponse,
  type NafathBiometricsStatusResponse,
  NafathBiometricsStatusResponseEnums,
} from '../models/nafath-biometrics';

const { Status } = NafathBiometricsStatusResponseEnums;
const POLLING_INTERVAL = 5000;
/** Milliseconds. A phone that changes networks gets no error, only silence. */
const STATUS_PATIENCE = 20_000;

class NafathBiometricAuthState {
  nafathBiometricsNewRequestResponse = new CodeGetResponse<NafathBiometricsNewRequestResponse>();
  /** Its error ends the check as the status ERROR does, unless the answer was only lost. It isn't raised: the screen tells of both in the same way. */
  nafathBiometricsStatusResponse = new CodeGetResponse<NafathBiometricsStatusResponse>();
}

/** A newcomer picks a number in the Nafath app, and this asks the bank until it has heard of that. */
@Injectable({ providedIn: 'root' })
export class NafathBiometricAuthFacade extends facade('NafathBiometricAuthFacade', NafathBiometricAuthState, { keepAtLogout: true }) {
  readonly #api = inject(NafathBiometricsPublicApi);
  readonly #stop = new Subject<void>();
  /** Drops the answers under way too: an old SUCCESS must not count for a new check. */
  readonly #abandoned = new Subject<void>();

  readonly stopInterval$ = this.#stop.asObservable();

  /** True when the check has failed, whatever the name says. */
  get disableStartAgain$(): Observable<boolean> {
    return this.nafathBiometricsStatusResponse.valueNotNull$.pipe(map(({ status }) => status === Status.ERROR));
  }

  /** Begins a check in place of the last one. */
  getNafathBiometrics(): void {
    this.#abandon();
    this.nafathBiometricsStatusResponse.clear();
    this.getNafathBiometricsNewRequest().subscribe({
      next: ({ number }) =>
        number ? this.starLoadBiometricsStatusByInterval() : this.nafathBiometricsStatusResponse.setError(unexpected()),
      error: (failure) => raise(failure, this.injector.get(ErrorHandler)),
    });
  }

  getNafathBiometricsNewRequest(): Observable<NafathBiometricsNewRequestResponse> {
    return this.request('nafathBiometricsNewRequestResponse', this.#api.postNafathBiometricsPublic()).pipe(takeUntil(this.#abandoned));
  }

  getNafathBiometricStatus(force?: boolean, _dob?: string): Observable<NafathBiometricsStatusResponse> {
    const answer = this.#api.getNafathBiometricsPublic({ query: { force, _dob } }).pipe(
      timeout(STATUS_PATIENCE),
      tap(({ status = '' }) => {
        if (!Object.hasOwn(Status, status)) throw unexpected();
      }),
    );
    return defer(() => this.request('nafathBiometricsStatusResponse', answer, CLEAR_ALL)).pipe(takeUntil(this.#abandoned));
  }

  /** Replaces the run before. A lost answer doesn't end it: the phone may have been in the Nafath app. `atOnce` begins with a question. */
  starLoadBiometricsStatusByInterval(atOnce = false): void {
    this.#stop.next();
    this.#follow(
      merge(atOnce ? of(0) : EMPTY, interval(POLLING_INTERVAL)).pipe(
        takeUntil(this.#stop),
        exhaustMap(() =>
          this.getNafathBiometricStatus().pipe(
            catchError((failure: unknown) => (saidNothing(failure) ? EMPTY : throwError(() => failure))),
          ),
        ),
        tap(({ status }) => status === Status.PENDING || this.#stop.next()),
      ),
    );
  }

  /** For test back ends, which confirm by a date of birth. It ends the polling, and asks only while the check is open. */
  loadNafathBiometricStatusByForce(dateOfBirth: string): void {
    this.#stop.next();
    const { value, value$ } = this.nafathBiometricsStatusResponse;
    const last$: Observable<typeof value> = this.awaits('nafathBiometricsStatusResponse') ? value$.pipe(take(1)) : of(value);
    this.#follow(
      last$.pipe(
        filter((last) => !last || last.status === Status.PENDING),
        switchMap(() => this.getNafathBiometricStatus(true, dateOfBirth)),
      ),
    );
  }

  override reset(): void {
    this.#abandon();
    super.reset();
  }

  /** Answers and failures end up in the status holder. */
  #follow(statuses: Observable<unknown>): void {
    statuses
      .pipe(
        catchError(() => EMPTY),
        takeUntil(this.#abandoned),
      )
      .subscribe();
  }

  #abandon(): void {
    this.#stop.next();
    this.#abandoned.next();
  }
}
