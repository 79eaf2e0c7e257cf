/*
 * Gives the phone's position once or continuously, through the object at `navigator.geolocation`.
 * Single requests come from the table and complete after one answer. Watches are written by hand,
 * because their streams stay open: `watchPosition` keeps each observer under the id that the
 * plug-in returned, and `clearWatch` uses that id to stop the plug-in and complete the stream.
 */
import { Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { bare } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import type { Emitter } from '@native/engine/observable-factory';

/** A position up to three minutes old will do. */
const OPTIONS: PositionOptions = { maximumAge: 180_000, timeout: 5000, enableHighAccuracy: true };
/** Callers get the plug-in's own error, not a failure record. */
const asTheyCome = { failure: (error: unknown) => error };

interface WatchNumber {
  readonly watchID?: number;
}
/**
 * The id travels with each position, so that a subscriber can hand it to `clearWatch`.
 */
export interface WatchedPosition extends Pick<GeolocationPosition, 'coords'> {
  readonly watchPositionID: WatchNumber;
}

@Injectable({ providedIn: 'root' })
export class GeolocationService extends nativeFeature('navigator.geolocation', '', {
  getCurrentPosition: call('getCurrentPosition', (ok, fail) => [ok, fail, OPTIONS], { answer: bare<GeolocationPosition>(), ...asTheyCome }),
  /** From Huawei's services. */
  getHMSPosition: call('getHMSPosition', undefined, { answer: bare<GeolocationPosition>(), ...asTheyCome }),
  /** Answers whether the position may be used. */
  requestPermission: call('requestPermission', (ok, fail) => [ok, fail, { enableHighAccuracy: true }], {
    answer: bare<unknown>(),
    ...asTheyCome,
  }),
}) {
  readonly #watches = new Map<number | undefined, Emitter<WatchedPosition>>();

  /** Each new position, until the watch is cleared. */
  watchPosition() {
    return this.ask<WatchedPosition>((observer) => {
      // One object is shared by all positions of this watch and gets its id only when the
      // plug-in's method has returned. A position told before that still shows the id afterwards,
      // since it holds the same object.
      const watchPositionID: { watchID?: number } = {};
      const tell = ({ coords }: GeolocationPosition) => observer.next({ coords, watchPositionID });
      watchPositionID.watchID = (this.plugin as Geolocation).watchPosition(tell, (error) => observer.error(error), OPTIONS);
      this.#watches.set(watchPositionID.watchID, observer);
    });
  }

  clearWatch({ watchID }: WatchNumber) {
    return this.ask<NativeOperationResult>((observer) => {
      (this.plugin as Geolocation).clearWatch(watchID!);
      // An id that is unknown or already cleared finds no observer here, and the caller still gets
      // the success record.
      this.#watches.get(watchID)?.complete();
      this.#watches.delete(watchID);
      observer.next({ code: '200', operation: 'clearWatch' });
      observer.complete();
    });
  }
}
