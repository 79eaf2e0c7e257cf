/*
 * Keeps what the sign-in needs to know about the phone and about an interrupted flow, and sends a
 * cookie for fraud prevention. Each facade holds its values in a state class of its own and asks
 * for them to be kept at logout, while the resume flags live in a plain service. `DeviceFacade`
 * fills itself when it is first injected; the device in `HmsFacade` has to be set from outside.
 */
import { inject, Injectable } from '@angular/core';
import type { ConnectionResponse } from '@framework/connection/response';
import { DEVICE, type DeviceInfo, HMS_AVAILABILITY } from '@framework/core/device/device';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import type { Observable } from 'rxjs';
import { PrevmodAuthApi } from './sign-in-api';
import { PreventionModeRequest } from './sign-in-records';

class DeviceState {
  deviceInfo?: DeviceInfo;
}

/** The device record, read once from the phone. */
@Injectable({ providedIn: 'root' })
export class DeviceFacade extends facade('DeviceFacade', DeviceState, { keepAtLogout: true }) {
  constructor() {
    super();
    // Without a provider nothing is read, and `deviceInfo` stays undefined. It is also undefined
    // until the phone has answered, so readers must cope with that.
    inject(DEVICE, { optional: true })
      ?.getInfo()
      .subscribe({
        next: (info) => (this.deviceInfo = info),
        error: (failure) => console.debug('DeviceFacade: requests go out without a device name.', failure),
      });
  }

  get deviceInfo(): DeviceInfo | undefined {
    return this.state.deviceInfo;
  }
  set deviceInfo(info: DeviceInfo | undefined) {
    this.state.deviceInfo = info;
  }
}

class HmsState {
  device?: DeviceInfo;
}

@Injectable({ providedIn: 'root' })
export class HmsFacade extends facade('HmsFacade', HmsState, { keepAtLogout: true }) {
  /**
   * Null where no provider is registered.
   */
  readonly hmsAvailabilityService = inject(HMS_AVAILABILITY, { optional: true });

  get device(): DeviceInfo | undefined {
    return this.state.device;
  }
  set device(device: DeviceInfo | undefined) {
    this.state.device = device;
  }
}

/** Flags for the step at which the sign-in flow resumes after the account opening. That flow clears the flag it uses. */
@Injectable({ providedIn: 'root' })
export class AuthResumeService {
  resumeToLogin?: boolean;
  resumeToRegistration?: boolean;
  resumeToForgotPassword?: boolean;
  resumeToAtmIvr?: boolean;
}

class FhpState {
  postPrevmodAuth$ = new CodeGetResponse<ConnectionResponse>();
}

/** Sends the fraud SDK's cookie to the bank. */
@Injectable({ providedIn: 'root' })
export class FhpFacade extends facade('FhpFacade', FhpState, { keepAtLogout: true }) {
  readonly #api = inject(PrevmodAuthApi);

  /**
   * The first argument names the field of `FhpState` that belongs to this request, so the two must
   * be renamed together. An undefined cookie doesn't hold the call back.
   */
  sendCfidsCookie(cfdis: string | undefined): Observable<ConnectionResponse> {
    return this.request('postPrevmodAuth$', this.#api.postPrevmodAuth({ body: new PreventionModeRequest({ cfdis }) }));
  }
}
