/*
 * Canned answers for the storage features, for use in place of their native plug-ins. Each export
 * hands `mock` a feature class and a table from method name to answer, some with log words or a
 * delay. The tables hold no state: a value written with `setItem` doesn't come back from
 * `getItem`, which answers with its fixed object. Where a fixed value isn't enough, `byHand` takes
 * a function that gets the call's arguments and settles the callbacks itself.
 */
import { AppDirectoriesService } from '@native/storage/app-directories';
import { CookiesService } from '@native/storage/cookies';
import { FileManagerFeature } from '@native/storage/file-manager';
import { FileOpenerFeature } from '@native/storage/file-opener';
import { NativeStorageService } from '@native/storage/native-storage';
import { SecureShareService } from '@native/storage/secure-share';
import { SqliteDatabaseFeature } from '@native/storage/sqlite-database';
import { answer, byHand, mock, outcomeOf } from './mock';

/** The wrapper answers by itself while mocks are on. */
export const fileManager = mock(FileManagerFeature, '', {});

/**
 * The plug-in takes both callbacks inside one object, after the URL and the type, so `open` is
 * answered by hand: the configured outcome goes to `answer` together with the two callbacks.
 */
export const fileOpener = mock(
  FileOpenerFeature,
  'FileOpenerService',
  {
    open: byHand((configured, _url, _type, callbacks: { success: () => void; error: () => void }) =>
      answer(outcomeOf(configured), callbacks.success, callbacks.error),
    ),
  },
  { log: () => '[FILE OPENER FEATURE] file opened successfully' },
);

/**
 * Shared by three answers below, so the cookie that is set, the one that is read and the one in
 * the list agree.
 */
const cookie = { domain: 'www.example.com', path: '/', name: 'myCookie', value: 'valueOfCookie' };
export const cookies = mock(
  CookiesService,
  '',
  {
    getCapabilities: { cookies: true, _cached: true },
    setCookie: cookie,
    getCookie: cookie,
    getAllCookies: [cookie],
    removeCookie: true,
    removeAllCookies: true,
  },
  { log: '[COOKIES FEATURE MOCK]', delay: 200 },
);

export const nativeStorage = mock(
  NativeStorageService,
  'NativeStorageService',
  {
    setItem: 'mock value set',
    getItem: { test: 'test' },
    getString: 'mock value get',
    getBoolean: true,
    getDouble: 5.25,
    getInt: 525,
    keys: ['key1_mock', 'key2_mock'],
    initWithSuiteName: '',
    remove: '',
    putBoolean: 'mock value set',
    putInt: 'mock integer value set',
    putDouble: 'mock double value set',
    putString: 'mock string value set',
    setItemWithPassword: 'mock value with password set',
    getItemWithPassword: { test: 'test' },
    clear: '',
  },
  { log: '[NATIVE STORAGE MOCK]' },
);

/**
 * The log words are a function here because they name the method, as in `[APP DIRECTORIES MOCK]
 * cleanInternalDataFile operation successful`.
 */
export const appDirectories = mock(
  AppDirectoriesService,
  'AppDirectoriesService',
  { cleanInternalDataDirectory: '', cleanInternalDataFile: '' },
  { log: (method) => `[APP DIRECTORIES MOCK] ${method} operation successful` },
);

export const secureShare = mock(
  SecureShareService,
  'SecureShareService',
  { getRemoteSharedData: 'testRemoteData', getSharedData: 'testSharedData', setSharedData: 'OK', removeSharedData: 'OK' },
  { log: 'SECURE SHARE FEATURE MOCK' },
);

/** Browsers no longer have a database that could stand in. */
export const sqliteDatabase = mock(SqliteDatabaseFeature, '', {
  openDatabase: byHand((_, _database, _ok, fail: (error: unknown) => void) => fail('This browser has no SQL database.')),
});
