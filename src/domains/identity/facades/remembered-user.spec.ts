/*
 * Checks what the service writes to the storage, what it reads back, and that broken storage or
 * unusable text ends in null instead of an error.
 */
import { TestBed } from '@angular/core/testing';
import { CodeStorageService } from '@framework/core/device/storage';
import { User } from '../models/user';
import { RememberedUserService } from './remembered-user';
import { UserFingerprintDataService } from './user-fingerprint-data';

const KEY = 'user';

describe('RememberedUserService', () => {
  const users = { username: '' };
  // A function, so that a test can still override providers before the first injection.
  const remembered = () => TestBed.inject(RememberedUserService);
  const storage = new CodeStorageService();

  beforeEach(() => {
    localStorage.clear();
    vi.spyOn(console, 'warn').mockReturnValue();
    TestBed.configureTestingModule({ providers: [{ provide: UserFingerprintDataService, useValue: users }] });
  });

  it('keeps of a customer what the login needs, and nothing else', async () => {
    const greeted = { userName: 'Sara.A', firstName: 'Sara', id: '77', fullLogin: true };
    await remembered().remember(new User({ ...greeted, idNumber: '1000000001', roles: 'A,B' }));
    await storage.setItem('77', 'picture');
    const stored = JSON.parse((await storage.getItem<string>(KEY))!);
    // All 19 members are written, but only four have a value: idNumber and roles were given and
    // end up null.
    expect([Object.keys(stored).length, Object.values(stored).filter((value) => value !== null)]).toEqual([
      19,
      ['Sara', true, '77', 'Sara.A'],
    ]);
    expect(await remembered().read()).toMatchObject({ ...greeted, avatar: 'picture' });
    expect(users.username).toBe('Sara.A');
  });

  it('knows nobody, and fails nobody, where the storage fails', async () => {
    const broken = () => Promise.reject(new Error('blocked'));
    TestBed.overrideProvider(CodeStorageService, { useValue: { getItem: broken, setItem: broken, removeItem: broken } });
    await remembered().remember(new User({ userName: 'Sara.A' }));
    expect(await remembered().read()).toBeNull();
  });

  // The first fails to parse, the second and last parse to something that is no object, and {}
  // lacks a userName. Each time read() answers null and removes the entry.
  it.each(['no json', '"text"', '{}', 'null'])('takes away what it can not use: %s', async (text) => {
    await storage.setItem(KEY, text);
    expect([await remembered().read(), await storage.getItem(KEY)]).toEqual([null, null]);
  });
});
