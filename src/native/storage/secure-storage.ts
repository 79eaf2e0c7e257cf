/*
 * Stores, reads and removes items in a plug-in's protected storage and gives each outcome as an
 * Observable. Item operations first pass `isSupported`, which on the first real use opens the
 * storage and writes, reads and removes a test item; `supported` remembers how that went. Only
 * then is the plug-in's method called, through `#ask`, which turns a pair of callbacks into one
 * value or one error. The secure zone has to be set before the first use, because the storage is
 * opened with it.
 */
import { inject, Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { record } from '@native/engine/answers';
import { NativeFeatureBase } from '@native/engine/feature-base';
import { concat, defer, last, map, type Observable, of, shareReplay, switchMap, tap, throwError } from 'rxjs';
import { SECURE_ZONE } from './secure-zone';

type Callback = (answer?: unknown) => void;
interface Storage {
  get(ok: Callback, fail: Callback, key: string): void;
  set(ok: Callback, fail: Callback, key: string, value: string): void;
  remove(ok: Callback, fail: Callback, key: string): void;
  clear(ok: Callback, fail: Callback): void;
}
type StorageClass = new (ok?: Callback, fail?: Callback, zone?: string) => Storage;
type Outcome = Observable<NativeOperationResult>;

const prefix = '[SECURE STORAGE FEATURE]';
const NOT_CREATED = 'Error creating or getting the SecureStorage';
/**
 * Written and removed by the self-test, so an app's own item under this key would be overwritten
 * and lost.
 */
const TEST = { key: 'testItem', value: 'testValue' };

/** Items in the phone's protected storage. The first use runs a self-test. */
@Injectable({ providedIn: 'root' })
export class SecureStorageFeature extends NativeFeatureBase<Outcome> {
  /**
   * Null when nobody provides the token; the self-test then fails unless `setSecureZone` was
   * called first.
   */
  secureZone = inject(SECURE_ZONE, { optional: true });
  secureStorage?: Storage;
  /**
   * Set as soon as the real storage opens, so it can be true while `supported` is false, for
   * instance when no zone is set.
   */
  secureStorageSupported = false;
  /** The self-test's outcome. A failed one isn't repeated until the next start. */
  supported?: boolean;

  /** Shared by all early callers: parallel self-tests would remove each other's test item. */
  readonly #selfTest = defer(() =>
    concat(this.#open(), this.checkSecureZoneSet(), this.#set(TEST.key, TEST.value), this.#get(TEST.key), this.#remove(TEST.key)),
  ).pipe(
    tap((step) => console.debug(`${prefix} partial result: ${JSON.stringify(step)}`)),
    last(),
    map(() => record(true, 'isSupported')),
    tap({ next: () => (this.supported = true), error: () => (this.supported = false) }),
    shareReplay(1),
  );

  constructor() {
    super('nativeBridge.plugins.SecureStorage');
  }

  setSecureZone(name: string): void {
    this.secureZone = name;
  }

  /**
   * In the self-test an error here ends the `concat`, so without a zone the test item is never
   * written.
   */
  checkSecureZoneSet(): Outcome {
    return this.secureZone
      ? of({ code: '200', message: 'Secure zone is set', operation: 'secureZoneSet' })
      : throwError(() => ({ code: '500', operation: 'isSupported', message: 'Secure zone is not established' }));
  }

  isSupported(): Outcome {
    return this.observableFactoryService.createObservable((observer) => {
      // A missing plug-in leaves `supported` undefined, so the next call looks for it again. The
      // flag has to be checked before subscribing because `shareReplay` drops a failed run and
      // would start it anew for the next subscriber.
      if (this.supported === false || !this.hasPlugin()) return this.throwFeatureNotSupported(observer);
      // Callers that come while the test runs join it. One that unsubscribes doesn't stop it for
      // the others, as `shareReplay(1)` doesn't count its subscribers.
      if (!this.supported && !this.areMocksActivated()) return this.#selfTest.subscribe(observer);
      // Mocks skip the self-test and are created without callbacks or a zone.
      if (!this.supported) this.secureStorage = new (this.plugin as StorageClass)();
      observer.next(record(true, 'isSupported'));
      return observer.complete();
    });
  }

  /**
   * `T` is only a cast; nothing checks the stored value against it. A failed read, such as for a
   * key that was never written, arrives as an error with code 404 and not as undefined.
   */
  getItem<T = unknown>(key: string): Observable<T> {
    console.debug(`${prefix} getting ${inLog(key)} from SecureStorage`);
    return this.isSupported().pipe(switchMap(() => this.#get(key))) as Observable<T>;
  }

  setItem(key: string, value: unknown): Outcome {
    console.debug(`${prefix} setting ${inLog(key)} to SecureStorage`);
    return this.isSupported().pipe(switchMap(() => this.#set(key, value)));
  }

  removeItem(key: string): Outcome {
    console.debug(`${prefix} removing ${inLog(key)} from SecureStorage`);
    return this.isSupported().pipe(switchMap(() => this.#remove(key)));
  }

  clear(): Outcome {
    return this.isSupported().pipe(
      switchMap(() =>
        this.#ask(
          (storage, ok, fail) => storage.clear(ok, fail),
          said('clear', 'Success clearing the SecureStorage', 'storage cleared'),
          () => refusal('remove', 'Error removing the SecureStorage'),
        ),
      ),
    );
  }

  #open(): Outcome {
    return this.observableFactoryService.createObservable((observer) => {
      // The plug-in may call back inside its constructor. The promise defers the next step until the instance is assigned.
      const opened = new Promise(
        (ok, fail) => (this.secureStorage = new (this.plugin as StorageClass)(ok, fail, this.secureZone ?? undefined)),
      );
      opened.then(
        () => {
          this.secureStorageSupported = true;
          console.debug(`${prefix} Success, created or got the SecureStorage`);
          observer.next({ code: '200', message: 'Success getting the SecureStorage', operation: 'isSupported' });
          observer.complete();
        },
        (error) => {
          console.error(`${prefix} ${NOT_CREATED}`, error);
          const message = `${NOT_CREATED}\n    NOTE: If is Android you must be configured the Screen lock(explain it to Final User)`;
          observer.error({ code: '501', operation: 'isSupported', message });
        },
      );
    });
  }

  #get(key: string): Observable<unknown> {
    return this.#ask(
      (storage, ok, fail) => storage.get(ok, fail, key),
      (stored) => {
        console.debug(`${prefix} Value got from Secure storage successfully`);
        return parsed(stored);
      },
      (data) => ({ code: '404', message: `Data for key ${key} not found`, data, operation: 'get' }),
    );
  }

  #set(key: string, value: unknown): Outcome {
    // `JSON.stringify(undefined)` gives undefined rather than a text, hence the `null`. So `{ a: 1
    // }` is stored as `{"a":1}`, undefined as `null`, and the text `abc` as it is, without quotes.
    const text = typeof value === 'string' ? value : JSON.stringify(value ?? null);
    return this.#ask(
      (storage, ok, fail) => storage.set(ok, fail, key, text),
      said('set', 'Success saving in the SecureStorage', `Set key: ${inLog(key)}`),
      () => refusal('set', 'Error saving in the SecureStorage'),
    );
  }

  #remove(key: string): Outcome {
    return this.#ask(
      (storage, ok, fail) => storage.remove(ok, fail, key),
      said('remove', 'Success removing in the SecureStorage', `removed key ${inLog(key)}`),
      () => refusal('remove', 'Error removing in the SecureStorage'),
    );
  }

  /**
   * `act` gets the instance only when the observable's body runs, because `#selfTest` builds all
   * its steps before the storage is open.
   */
  #ask<T>(
    act: (storage: Storage, ok: Callback, fail: Callback) => void,
    answer: (value: unknown) => T,
    failure: (error: unknown) => object,
  ) {
    return this.observableFactoryService.createObservable<T>((observer) => {
      // No `return`: whatever the plug-in's method answers would be taken as the teardown.
      act(
        this.secureStorage!,
        (value) => {
          observer.next(answer(value));
          observer.complete();
        },
        (error) => {
          // A failure without a reason is a key that was never written, as at every first start.
          console[error === undefined ? 'debug' : 'error'](`${prefix} Error: `, inLog(String(error)));
          observer.error(failure(error));
        },
      );
    });
  }
}

/** A key may end in the customer's login name, which stays out of the phone's log. A plug-in's own message may name the key. */
const inLog = (text: string) => text.replace(/\b-\S+/g, '');

const refusal = (operation: string, message: string) => ({ code: '500', message, operation });
/**
 * Returns a function, so that the log line appears on success and not when the request is made.
 */
const said = (operation: string, message: string, log: string) => (): NativeOperationResult => {
  console.debug(`${prefix} ${log}`);
  return { code: '200', message, operation };
};

/** Parses JSON. Digits that wouldn't survive as a number, such as a token of twenty, stay a text. */
function parsed(stored: unknown): unknown {
  if (typeof stored !== 'string') return stored;
  try {
    const value: unknown = JSON.parse(stored);
    // `12` parses to 12, which reads the same as the text, so the number is returned, even if a
    // text was saved. `1.0` parses to 1, which reads `1`, so the text `1.0` is kept.
    return typeof value === 'number' && String(value) !== stored ? stored : value;
  } catch {
    // It was stored as a text.
    return stored;
  }
}
