import { TestBed } from '@angular/core/testing';
import { UsersPrivateApi } from '@domains/settings/api/users-private';
import { UsersV2PrivateApi } from '@domains/settings/api/users-v2-private';
import { KycIdInformation } from '@domains/settings/models/user-settings';
import { API_CONFIG } from '@framework/connection/api-config';
import { SessionEnd } from '@framework/connection/session-end';
import { MfaAuthApi } from '@framework/core/login/sign-in-api';
import { of, throwError } from 'rxjs';
import { UsersPublicApi } from '../api/users-public';
import type { MenuItem } from '../models/menu-item';
import type { RoleCode } from '../models/role-code';
import { User } from '../models/user';
import { UserFacade } from './user-facade';

const [A, B, C] = ['FUNC_SND_SADAD', 'FUNC_SND_FTIPS', 'FUNC_SND_PORT11'] satisfies RoleCode[];
type Roles = readonly RoleCode[];

describe('UserFacade', () => {
  let users: UserFacade;
  const api = { getUsersPrivate: vi.fn() };
  const kyc = { getKycidInformation: vi.fn() };
  const signIn = (user: ConstructorParameters<typeof User>[0]) => {
    api.getUsersPrivate.mockReturnValue(of(new User(user)));
    users.loadUserData();
  };

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        { provide: API_CONFIG, useValue: { prefix: '' } },
        { provide: UsersPrivateApi, useValue: api },
        { provide: UsersV2PrivateApi, useValue: kyc },
        { provide: UsersPublicApi, useValue: {} },
        { provide: MfaAuthApi, useValue: {} },
      ],
    });
    users = TestBed.inject(UserFacade);
  });

  it('stays signed in for the screens when a later reading fails', () => {
    signIn({ fullName: 'Amina', roles: A });
    api.getUsersPrivate.mockReturnValue(throwError(() => 'lost'));
    users.loadUserData();
    expect(users.userDataResponse.value?.fullName).toBe('Amina');
  });

  it.each<[string, all: Roles, any: Roles, menuAll: Roles, menuAny: Roles, shown: boolean]>([
    ['no role', [], [], [], [], true],
    ['all that the entry wants', [A, B], [], [], [], true],
    ['one of them missing', [A, C], [], [], [], false],
    ['one that the menu wants missing', [A], [], [C], [], false],
    ['one of several', [], [C, B], [], [], true],
    ['one of several, by the menu', [], [C], [], [A], true],
    ['none of several', [], [C], [], [], false],
  ])('filters menus: %s', (_, hasRoles, hasAnyRoles, parentHasRoles, parentHasAnyRoles, shown) => {
    const item = { id: 'kvb', hasRoles, hasAnyRoles, parentHasRoles, parentHasAnyRoles } as unknown as MenuItem;
    const asksNothing = ![hasRoles, hasAnyRoles, parentHasRoles, parentHasAnyRoles].flat().length;
    expect(users.filterMenuItems([item]).length).toBe(asksNothing ? 1 : 0);
    signIn({ roles: `${A}, ${B}` });
    expect(users.filterMenuItems([item]).length).toBe(shown ? 1 : 0);
    expect([users.userHasAllRoles([]), users.userhasAnyRole([])]).toEqual([true, false]);
  });

  it('knows the roles before it tells of the user, and forgets both at a logout', () => {
    const seen: unknown[] = [];
    users.userDataResponse.value$.subscribe((user) => seen.push([user?.lastLogin, users.userHasAllRoles([A])]));
    signIn({ roles: A, lastLogin: '2026-03-05T14:07' });
    expect(seen).toEqual([['05/03/2026 2:07 PM', true]]);
    TestBed.inject(SessionEnd).next();
    expect([users.userInfo, users.userDataResponse.value, users.userHasAllRoles([A])]).toEqual([undefined, undefined, false]);
    signIn({ roles: B });
    expect(users.userDataResponse.value?.lastLogin).toBe('');
    expect(seen.length).toBe(1);
  });

  it('knows Saudi nationals by their document', () => {
    kyc.getKycidInformation.mockReturnValueOnce(throwError(() => 'refused'));
    users.loadKycidInformation();
    expect(users.isSaudi).toBe(false);
    for (const [idType, isSaudi] of Object.entries({ '41': true, '01': true, '02': false })) {
      kyc.getKycidInformation.mockReturnValueOnce(of(new KycIdInformation({ idType })));
      users.loadKycidInformation();
      expect(users.isSaudi).toBe(isSaudi);
    }
  });
});
