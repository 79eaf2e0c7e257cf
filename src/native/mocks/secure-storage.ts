import { SecureStorageFeature } from '@native/storage/secure-storage';
import { mockBy } from './mock';

type Callback = (answer?: unknown) => void;
/** The mock shares local storage with the app, so it lists its keys here and `clear` removes only those. */
const KEYS = 'secureStorageMockKeys';
const keys = () => new Set(JSON.parse(localStorage.getItem(KEYS) ?? '[]') as string[]);
function changeKeys(change: (keys: Set<string>) => void) {
  const changed = keys();
  change(changed);
  localStorage.setItem(KEYS, JSON.stringify([...changed]));
}

/** Keeps its items in the browser, unprotected. */
class StorageMock {
  constructor(ok?: Callback) {
    if (ok) setTimeout(ok);
  }

  get(ok: Callback, fail: Callback, key: string) {
    const stored = localStorage.getItem(key);
    if (stored === null) fail();
    else ok(stored);
  }

  set(ok: Callback, _fail: Callback, key: string, value: string) {
    localStorage.setItem(key, value);
    changeKeys((keys) => keys.add(key));
    ok();
  }

  remove(ok: Callback, _fail: Callback, key: string) {
    localStorage.removeItem(key);
    changeKeys((keys) => keys.delete(key));
    ok();
  }

  clear(ok: Callback) {
    for (const key of keys()) localStorage.removeItem(key);
    localStorage.removeItem(KEYS);
    ok();
  }
}

export const secureStorage = mockBy(SecureStorageFeature, '', () => StorageMock);
