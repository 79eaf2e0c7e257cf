/*
 * Keeps the list of push devices and the entry for this phone in one shared state, and sends the
 * calls that change them. The list has to be loaded first, because the current device is picked
 * out of it and the ordering works on it. After a device is made primary or deactivated, the list
 * is adjusted locally instead of being fetched again. Registering a device is a separate path:
 * create, read, then patch by id.
 */
import { inject, Injectable } from '@angular/core';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { TransactionRoad } from '@framework/core/transactions/transaction-road';
import { copyOf } from '@framework/models/copy-of';
import { defer, map, type Observable, of, switchMap, tap } from 'rxjs';
import { CncPrivateApi } from '../api/cnc-private';
import { CncRegistrationTransactionPrivateApi } from '../api/cnc-registration-transaction-private';
import { DeviceRest } from '../models/cnc';
import { CncChannel } from '../models/cnc-channel';
import { CncRegistration } from '../models/cnc-registration-transaction';

/** The primary device is ticked, and its tick can't be taken away. */
export type DeviceEntry = DeviceRest & { checked: boolean; disabled: boolean };

/**
 * Builds a new DeviceRest, so the two flags never land on the device passed in. A missing primary
 * counts as false.
 */
export const deviceEntry = (device: DeviceRest): DeviceEntry =>
  Object.assign(new DeviceRest(device.json()), { checked: !!device.primary, disabled: !!device.primary });

/**
 * Each call has its own holder, so one result doesn't overwrite another.
 * pushDevicesCurrentDeviceResponse is filled by no call: setPushDevicesCurrentDevice picks its
 * value from the loaded list.
 */
class CncFacadeState {
  deviceListResponse = new CodeGetResponse<DeviceEntry[]>();
  pushDevicesCurrentDeviceResponse = new CodeGetResponse<DeviceEntry>();
  postMakePrimaryResponse = new CodeGetResponse<unknown>();
  postMakeNonprimaryResponse = new CodeGetResponse<unknown>();
  postActivateDeviceResponse = new CodeGetResponse<unknown>();
  postDeactivateDeviceResponse = new CodeGetResponse<unknown>();
  postCncRegistrationTransactionPrivateResponse = new CodeGetResponse<CncRegistration>();
  getCncRegistrationTransactionPrivateResponse = new CodeGetResponse<CncRegistration>();
  patchCncRegistrationTransactionPrivateResponse = new CodeGetResponse<CncRegistration>();
  /** The device that is about to be activated or deactivated. */
  selectedPushId: string | null = null;
}

/** The devices to which the bank sends push messages. A device's push id is its UUID. */
@Injectable({ providedIn: 'root' })
export class CncFacade extends facade('CncFacade', CncFacadeState) {
  readonly #api = inject(CncPrivateApi);
  readonly #registrations = inject(CncRegistrationTransactionPrivateApi);
  /**
   * The holder is given as a function, so the state is looked up when it is needed and not while
   * the facade is being built.
   */
  readonly #registration = new TransactionRoad<CncRegistration>({
    holder: () => this.state.patchCncRegistrationTransactionPrivateResponse,
    read: (id) => this.#registrations.getCncRegistrationTransactionPrivateById({ params: { id } }),
    change: (id, body) => this.#registrations.patchCncRegistrationTransactionPrivateById({ params: { id }, body }),
    sends: 'state',
  });

  getRetrieveDeviceList(): void {
    this.load('deviceListResponse', this.#api.getRetrieveDeviceList().pipe(map((devices) => devices.map(deviceEntry))));
  }

  /**
   * Call it after the list has arrived; before that, or with an empty uuid, nothing matches and
   * the holder is set to undefined. The check on uuid also stops a device without an id from
   * matching a missing one.
   */
  setPushDevicesCurrentDevice(uuid: string | null | undefined): void {
    this.state.pushDevicesCurrentDeviceResponse.set(this.#devices.find(({ deviceUniqueId }) => !!uuid && deviceUniqueId === uuid));
  }

  /** This phone first, the others as they came. */
  orderDevicesByCurrent(): DeviceEntry[] {
    const current = this.state.pushDevicesCurrentDeviceResponse.value?.deviceUniqueId;
    // With B as this phone, comparing A to B gives 1 - 0 = 1, so B moves ahead; A and C give 0 and
    // keep their order, as the sort is stable. It sorts the array held in the state itself, not a
    // copy.
    return this.#devices.sort((a, b) => Number(b.deviceUniqueId === current) - Number(a.deviceUniqueId === current));
  }

  currentDevicehasPushChannel(): boolean {
    return !!this.state.pushDevicesCurrentDeviceResponse.value?.channels?.includes(CncChannel.PUSH);
  }

  /** This phone steps back first, whether or not it is the primary one. */
  makeDevicePrimary(pushId: string): Observable<unknown> {
    // defer reads the current device on subscription, not when the method is called. of(null)
    // still emits once, which switchMap needs to go on to the second call; if stepping back fails,
    // the second call isn't made.
    return defer(() => {
      const current = this.state.pushDevicesCurrentDeviceResponse.value?.deviceUniqueId;
      return current ? this.postMakeNonPrimary(current) : of(null);
    }).pipe(switchMap(() => this.postMakePrimary(pushId)));
  }

  postMakePrimary(pushId: string): Observable<unknown> {
    // Sets both primary and isPrimary, then rebuilds the entry so that the tick follows. With
    // pushId B and devices A and B, A becomes unticked and free, B ticked and locked.
    const marked = (device: DeviceRest) => {
      const primary = device.deviceUniqueId === pushId;
      return deviceEntry(copyOf(device, { primary, isPrimary: primary }));
    };
    return this.request('postMakePrimaryResponse', this.#api.postMakePrimary({ query: { pushId } })).pipe(
      tap(() => this.state.deviceListResponse.set(this.#devices.map(marked))),
    );
  }

  postMakeNonPrimary(pushId: string): Observable<unknown> {
    return this.request('postMakeNonprimaryResponse', this.#api.postMakeNonPrimary({ query: { pushId } }));
  }

  /**
   * Leaves the loaded list as it is, unlike postDeactivateDevice, which takes the device out once
   * the call has answered.
   */
  postActivateDevice(channels: string, pushId: string): Observable<unknown> {
    return this.request('postActivateDeviceResponse', this.#api.postActivateDevice({ query: { channels, pushId } }));
  }

  postDeactivateDevice(pushId: string): Observable<unknown> {
    return this.request('postDeactivateDeviceResponse', this.#api.postDeactivateDevice({ query: { pushId } })).pipe(
      tap(() => this.state.deviceListResponse.set(this.#devices.filter(({ deviceUniqueId }) => deviceUniqueId !== pushId))),
    );
  }

  /**
   * Creates the registration through the general post, not through the API's own
   * postRegisterDevice. The answer's id matters because reading and patching address the
   * registration by it.
   */
  postRegisterDevice(body: CncRegistration): Observable<CncRegistration> {
    const created = this.#registrations.postCncRegistrationTransactionPrivate({ body });
    return this.request('postCncRegistrationTransactionPrivateResponse', created, { needs: ({ id }) => id });
  }

  getRegisterDevice(id: string): Observable<CncRegistration> {
    const read = this.#registrations.getCncRegistrationTransactionPrivateById({ params: { id } });
    return this.request('getCncRegistrationTransactionPrivateResponse', read, { needs: (registration) => registration.id });
  }

  /**
   * The body holds nothing but the id; the state goes separately to the transaction road and is
   * SUCCESS unless the caller names another.
   */
  patchRegisterDevice(id: string | undefined, state = 'SUCCESS'): Observable<CncRegistration> {
    return this.#registration.change(state, new CncRegistration({ id }));
  }

  /**
   * Gives an empty array before the list has loaded, so the callers can search, map and filter
   * without a null check.
   */
  get #devices(): DeviceEntry[] {
    return this.state.deviceListResponse.value ?? [];
  }
}
