/*
 * Declares the calls to the phone's key-value store. Reads and writes hand back the plug-in's
 * answer under `get`, while removing, clearing and choosing a suite use the shared `finished`
 * record.
 */
import { Injectable } from '@angular/core';
import { bare, done } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import { colons } from '@native/engine/log';

/**
 * The type is the caller's claim and isn't checked at run time.
 */
const get = <T>() => ({ answer: bare<T>() });
/**
 * The callbacks come in first but go out last, after key and value, as the plug-in expects.
 */
const put = <T>(ok: unknown, fail: unknown, key: string, value: T) => [key, value, ok, fail];
const finished = { answer: done() };

/** Values that the phone keeps outside of the web view. */
@Injectable({ providedIn: 'root' })
export class NativeStorageService extends nativeFeature('window.NativeStorage', colons('[NATIVE STORAGE FEATURE]'), {
  setItem: call('setItem', put<unknown>, get()),
  getItem: call('getItem', first<string>, get()),
  getString: call('getString', first<string>, get<string>()),
  getBoolean: call('getBoolean', first<string>, get<boolean>()),
  getDouble: call('getDouble', first<string>, get<number>()),
  getInt: call('getInt', first<string>, get<number>()),
  keys: call('keys', undefined, get<string[]>()),
  initWithSuiteName: call('initWithSuiteName', first<string>, finished),
  remove: call('remove', first<string>, finished),
  putBoolean: call('putBoolean', put<boolean>, get()),
  putInt: call('putInt', put<number>, get()),
  putDouble: call('putDouble', put<number>, get()),
  putString: call('putString', put<string>, get()),
  clear: call('clear', undefined, finished),
}) {}
