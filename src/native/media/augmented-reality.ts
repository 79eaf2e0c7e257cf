import { inject, Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { done } from '@native/engine/answers';
import { call, direct, nativeFeature, only } from '@native/engine/feature';
import { NativeFeatureBase } from '@native/engine/feature-base';
import { type Observable, of, switchMap, tap } from 'rxjs';

const FEATURES = ['geo'];
const named = (operation: string) => ({ operation, answer: () => ({ operation }) });

/** The plug-in's operations, without the device check that `AugmentedRealityFeature` puts before each. */
@Injectable({ providedIn: 'root' })
class ArchitectPlugin extends nativeFeature('window.WikitudePlugin', '', {
  isDeviceSupported: call('isDeviceSupported', (ok, fail) => [ok, fail, FEATURES], {
    operation: 'isSupported',
    answer: done('Device supports AR'),
    failure: (data, operation) => ({ code: '403', operation, message: 'Device does not support AR', data }),
    log: { done: 'Device supports AR' },
  }),
  loadAR: call('loadARchitectWorld', (ok, fail, worldUrl: string) => [ok, fail, worldUrl, FEATURES, { camera_position: 'back' }], {
    operation: 'loadAR',
    answer: done('AR has been loaded'),
    log: { failed: 'Error ' },
  }),
  /** The callback gets each record that the world sends. */
  setJSONObjectReceivedCallback: direct(
    'setJSONObjectReceivedCallback',
    only<(json: unknown) => void>,
    named('setJSONObjectReceivedCallback'),
  ),
  injectJavascript: direct('callJavaScript', only<string>, named('injectJavascript')),
  close: direct('close', undefined, named('close')),
  openAppSettings: direct('openAppSettings', undefined, named('openAppSettings')),
}) {}

/** Worlds of augmented reality. Each call first makes sure that the phone can show them. */
@Injectable({ providedIn: 'root' })
export class AugmentedRealityFeature extends NativeFeatureBase<Observable<NativeOperationResult>> {
  static readonly table = ArchitectPlugin.table;
  readonly #plugin = inject(ArchitectPlugin);
  #deviceSupported = false;

  constructor() {
    super('window.WikitudePlugin');
  }

  isSupported(): Observable<NativeOperationResult> {
    return this.ask((observer) => {
      const known: Observable<NativeOperationResult> = of({
        code: '200',
        message: 'Feature is fully supported and available',
        operation: 'isSupported',
      });
      const found = this.#plugin.isDeviceSupported().pipe(tap(() => (this.#deviceSupported = true)));
      return (this.#deviceSupported ? known : found).subscribe(observer);
    });
  }

  loadAR(worldUrl: string) {
    return this.#checked(() => this.#plugin.loadAR(worldUrl));
  }
  setJSONObjectReceivedCallback(callback: (json: unknown) => void) {
    return this.#checked(() => this.#plugin.setJSONObjectReceivedCallback(callback));
  }
  injectJavascript(script: string) {
    return this.#checked(() => this.#plugin.injectJavascript(script));
  }
  close() {
    return this.#checked(() => this.#plugin.close());
  }
  openAppSettings() {
    return this.#checked(() => this.#plugin.openAppSettings());
  }

  #checked<T>(call: () => Observable<T>): Observable<T> {
    return this.isSupported().pipe(switchMap(call));
  }
}
