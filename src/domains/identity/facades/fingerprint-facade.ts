/*
 * Keeps the fingerprint state of this phone and of the customer's other phones, and runs their
 * registration and removal. Loading reads the phone's UUID first, because the list request depends
 * on it, and then splits the list into the current phone and the others. Registration and removal
 * each take two calls: a start method creates a transaction and stores it in its holder, and the
 * matching finish method reads that holder and changes the transaction to SUCCESS. A finish
 * therefore needs a successful start before it.
 */
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { isNativeOperationResult } from '@framework/core/device/type-guards';
import { CLEAR_ALL, facade } from '@framework/core/state/facade';
import { answerTo, raise } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { DeviceFeature } from '@native/device/device';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { defer, finalize, forkJoin, map, type Observable, type Subscription, switchMap, take, tap } from 'rxjs';
import { FingerAuthApi } from '../api/finger-auth';
import { FingerPrivateApi } from '../api/finger-private';
import {
  MobileFingerprintRegistration,
  MultipleMobileFingerprintUnregistration,
  type RegisteredFingerPrint,
  type RegisterFingerPrintRequest,
  type RegisterFingerPrintResponse,
} from '../models/finger';

/**
 * Each start and finish has its own holder, so the finish methods can still find the transaction
 * that the start created.
 */
class FingerprintState {
  otherDevices = new CodeGetResponse<RegisteredFingerPrint[]>();
  currentDevice = new CodeGetResponse<RegisteredFingerPrint>();
  currentDeviceAllowFingerprint = new CodeGetResponse<boolean>();
  maxFingerprintNumber = new CodeGetResponse<number>();
  deviceUUID = new CodeGetResponse<string>();
  startRegisterCurrentDeviceResponse = new CodeGetResponse<MobileFingerprintRegistration>();
  finishRegisterCurrentDeviceResponse = new CodeGetResponse<MobileFingerprintRegistration>();
  startUnregisterDeviceResponse = new CodeGetResponse<MultipleMobileFingerprintUnregistration>();
  finishUnregisterDeviceResponse = new CodeGetResponse<MultipleMobileFingerprintUnregistration>();
  startUnregisterAllDevicesResponse = new CodeGetResponse<MultipleMobileFingerprintUnregistration>();
  finishUnregisterAllDevicesResponse = new CodeGetResponse<MultipleMobileFingerprintUnregistration>();
  hasFingerprint = new CodeGetResponse<boolean>();
  fingerprintReferenceResponse = new CodeGetResponse<string>();
  authFingerprintResponse = new CodeGetResponse<RegisterFingerPrintResponse>();
  /**
   * A plain boolean, not a holder: it has no clear or setError, which is why Holder leaves it out.
   */
  isUnregistringAllDevices = false;
}
type Holder = Exclude<keyof FingerprintState, 'isUnregistringAllDevices'>;

/**
 * These two are written together by #keepPhone and are all that the login needs.
 */
const OF_PHONE = ['currentDeviceAllowFingerprint', 'deviceUUID'] as const satisfies readonly Holder[];
/**
 * What loadMainData fills; the same list is cleared before a load and marked with the error after
 * a failed one.
 */
const OF_LIST = [...OF_PHONE, 'otherDevices', 'currentDevice', 'maxFingerprintNumber'] as const satisfies readonly Holder[];

/** The phones that sign in by fingerprint: this one, the customer's others, and how they are added and removed. */
@Injectable({ providedIn: 'root' })
export class FingerprintFacade extends facade('FingerprintFacade', FingerprintState) {
  readonly #device = inject(DeviceFeature);
  readonly #biometrics = inject(FingerprintAioService);
  readonly #api = inject(FingerPrivateApi);
  readonly #authApi = inject(FingerAuthApi);
  /**
   * The running load of the main data, kept so that a newer load or a reset can cancel it.
   */
  #reading?: Subscription;

  readonly #registration = new TransactionRoad<MobileFingerprintRegistration>({
    create: (body) => this.#api.postRegister({ body }),
    read: (id) => this.#api.getRegisterById({ params: { id } }),
    // The PATCH goes out only after the GET for the same id has answered. The answer itself is
    // dropped, and a failed GET means that no PATCH is sent.
    change: (id, body) =>
      this.#api.getRegisterById({ params: { id } }).pipe(switchMap(() => this.#api.patchRegisterById({ params: { id }, body }))),
    sends: 'state',
  });
  readonly #removal = new TransactionRoad<MultipleMobileFingerprintUnregistration>({
    create: (body) => this.#api.postMultipleUnregistration({ body }),
    read: (id) => this.#api.getMultipleUnregistrationById({ params: { id } }),
    // Reads before it patches, in the same order as the registration above.
    change: (id, body) =>
      this.#api
        .getMultipleUnregistrationById({ params: { id } })
        .pipe(switchMap(() => this.#api.patchMultipleUnregistrationById({ params: { id }, body }))),
    sends: 'state',
  });

  constructor() {
    super();
    // Gives the holder a definite false until setHasFingerprint is called with something else.
    this.setHasFingerprint(false);
  }

  /** The customer's phones, for the settings. */
  loadMainData(): void {
    this.#clear(OF_LIST);
    // Without this, a slower earlier load could still answer and overwrite the newer one.
    this.#reading?.unsubscribe();
    const { state } = this;
    // The callback repeats the whole load, the reading of the phone included.
    state.otherDevices.begin(() => this.loadMainData());
    // With a UUID the list is asked for that phone; without one the general list is used, and
    // currentDeviceAllowFingerprint becomes false.
    this.#reading = this.#readPhone()
      .pipe(
        tap((uuid) => this.#keepPhone(uuid)),
        switchMap((uuid) => (uuid ? this.#api.getListByUuid({ params: { uuid } }) : this.#api.getList())),
        take(1),
      )
      .subscribe({
        // An answer without fingerprints counts as an empty list, which leaves no other devices
        // and a null current device.
        next: ({ fingerprints = [], maxFingerprintNumber }) => {
          const current = fingerprints.filter((one) => one.current);
          state.otherDevices.set(fingerprints.filter((one) => !one.current));
          // Only a single match counts as this phone; with none or several marked current, the
          // value is null.
          state.currentDevice.set(current.length === 1 ? current[0] : null);
          state.maxFingerprintNumber.set(maxFingerprintNumber);
        },
        error: (failure) => {
          // A failure at any step, reading the phone or fetching the list, marks all five holders,
          // even the UUID that may already have been set.
          for (const name of OF_LIST) state[name].setError(failure);
          raise(failure, this.injector.get(ErrorHandler));
        },
      });
  }

  /** Only what the phone says of itself. It fails where there is no phone. */
  async loadLoginData(): Promise<void> {
    this.resetLoginData();
    // If reading the phone fails, #keepPhone is not reached and both holders stay cleared.
    this.#keepPhone(await answerTo(this.#readPhone()));
  }

  resetLoginData(): void {
    this.#clear(OF_PHONE);
  }

  resetMainData(): void {
    // Works from the keys of the state, so a newly added holder is cleared too unless it is named
    // here. hasFingerprint and authFingerprintResponse keep their values.
    this.#clear(
      (Object.keys(this.state) as (keyof FingerprintState)[]).filter(
        (name): name is Holder => !['hasFingerprint', 'authFingerprintResponse', 'isUnregistringAllDevices'].includes(name),
      ),
    );
  }

  /** Shows the phone's prompt, and creates the registration once the customer has passed it. */
  startRegisterCurrentDevice(description: string): Observable<MobileFingerprintRegistration> {
    // Deferred, so the checks see the state at the time of subscribing, and a throw arrives as an
    // error of the stream.
    const registered = defer(() => {
      const { currentDeviceAllowFingerprint, currentDevice } = this.state;
      // Needs a phone with a UUID that is not yet registered, so the phone's data must be loaded
      // first. Both refusals carry the same message.
      if (!currentDeviceAllowFingerprint.value || currentDevice.value)
        throw new Error('Current device does not support Fingerprint feature');
      return this.#biometrics.requestBiometrics({ description, disableBackup: true });
    }).pipe(
      take(1),
      tap(({ code }) => refuseUnlessPassed(String(code))),
      switchMap(() =>
        this.#registration.create(
          new MobileFingerprintRegistration({
            uuid: this.state.deviceUUID.value ?? undefined,
            alreadyExecuted: false,
            type: 'REGISTER_MOBILE_FINGERPRINT',
          }),
        ),
      ),
    );
    return this.request('startRegisterCurrentDeviceResponse', registered, CLEAR_ALL);
  }

  finishRegisterCurrentDevice(): Observable<MobileFingerprintRegistration> {
    // Read when the method is called, not on subscribing, so the start must have answered by then.
    const started = this.state.startRegisterCurrentDeviceResponse.value;
    return this.request('finishRegisterCurrentDeviceResponse', this.#registration.change('SUCCESS', started), CLEAR_ALL);
  }

  startUnregisterDevice(id: number): Observable<MultipleMobileFingerprintUnregistration> {
    // Set on subscribing, so merely building the stream leaves the flag alone.
    const started = this.#remove([id]).pipe(tap({ subscribe: () => (this.isUnregistringAllDevices = false) }));
    return this.request('startUnregisterDeviceResponse', started, CLEAR_ALL);
  }

  finishUnregisterDevice(): Observable<MultipleMobileFingerprintUnregistration> {
    const started = this.state.startUnregisterDeviceResponse.value;
    return this.request('finishUnregisterDeviceResponse', this.#removal.change('SUCCESS', started), CLEAR_ALL);
  }

  startUnregisterAllDevices(): Observable<MultipleMobileFingerprintUnregistration> {
    const { otherDevices, currentDevice } = this.state;
    // Joins the others and this phone into one list of ids: others 4 and 7 with current 9 give [4,
    // 7, 9]. It uses what loadMainData last stored, and lists not yet loaded add nothing.
    const ids = [...(otherDevices.value ?? []), ...(currentDevice.value ? [currentDevice.value] : [])].map(({ id }) => id!);
    // The flag goes up on subscribing and down again if the start fails; after a successful start
    // it stays true until the finish ends.
    const started = this.#remove(ids).pipe(
      tap({ subscribe: () => (this.isUnregistringAllDevices = true), error: () => (this.isUnregistringAllDevices = false) }),
    );
    return this.request('startUnregisterAllDevicesResponse', started, CLEAR_ALL);
  }

  finishUnregisterAllDevices(): Observable<MultipleMobileFingerprintUnregistration> {
    const started = this.state.startUnregisterAllDevicesResponse.value;
    // finalize runs on success, on failure and on unsubscribing, so the flag comes down whichever
    // way the finish ends.
    const finished = this.#removal.change('SUCCESS', started).pipe(finalize(() => (this.isUnregistringAllDevices = false)));
    return this.request('finishUnregisterAllDevicesResponse', finished, CLEAR_ALL);
  }

  /** The number under which an enrolment runs. */
  loadReference(): void {
    // A missing answer or a missing reference becomes null instead of undefined.
    const reference = this.#authApi.getReference().pipe(map((answer) => answer?.enrollmentReference ?? null));
    this.load('fingerprintReferenceResponse', reference, CLEAR_ALL);
  }

  /** Enrols this phone while its customer signs in. */
  postAuthenticationFinger(call: { readonly body: RegisterFingerPrintRequest }): Observable<RegisterFingerPrintResponse> {
    return this.request('authFingerprintResponse', this.#authApi.postFingerAuth(call), CLEAR_ALL);
  }

  setHasFingerprint(has: boolean): void {
    this.state.hasFingerprint.set(has);
  }

  override reset(): void {
    // Cancelled before the state is reset, so that a late answer cannot fill it again.
    this.#reading?.unsubscribe();
    super.reset();
  }

  /**
   * Shared by both removals; removing one phone is simply a list with one id.
   */
  #remove(fingerPrintsToUnregister: number[]): Observable<MultipleMobileFingerprintUnregistration> {
    return this.#removal.create(new MultipleMobileFingerprintUnregistration({ fingerPrintsToUnregister, alreadyExecuted: false }));
  }

  /** The UUID. The platform is read only because a phone may fail there first. */
  #readPhone(): Observable<string | undefined> {
    // forkJoin waits for both streams to complete, and take(1) makes each do so after its first
    // value.
    return defer(() => forkJoin([this.#device.getPlatform().pipe(take(1)), this.#device.getDeviceUUID().pipe(take(1))])).pipe(
      map((answers) => {
        // A native failure arrives as an ordinary value, so it is turned into an error here. The
        // platform's is found first when both have failed.
        const failed = answers.find(isNativeOperationResult);
        if (failed) throw failed;
        return answers[1];
      }),
    );
  }

  #keepPhone(uuid: string | undefined): void {
    this.state.deviceUUID.set(uuid);
    // Having a UUID is the only test: undefined or an empty string gives false.
    this.state.currentDeviceAllowFingerprint.set(!!uuid);
  }

  #clear(names: readonly Holder[]): void {
    for (const name of names) this.state[name].clear();
  }
}

/**
 * Turns an unsuccessful prompt into an error, so that startRegisterCurrentDevice creates no
 * registration. The caller passes the code as a string, so a numeric 200 matches too.
 */
function refuseUnlessPassed(code: string): void {
  if (['validated', '200'].includes(code)) return;
  // Code 412 keeps its number in the message, which tells a cancelled prompt from other failures.
  throw new Error(code === '412' ? `registerDevice cancelled: ${code}` : 'Error getting fingerprint');
}
