/*
 * Checks the editing of alias rows in IpsProxyManagementFacade: which changes would be sent,
 * whether they may be sent, and how many rows fit. The connection gives no answers, and the
 * customer's data comes from a subject, so a test decides when it arrives. Most cases start from
 * stored aliases, edit the rows and compare the resulting list of changes.
 */
import { TestBed } from '@angular/core/testing';
import { Account } from '@domains/accounts/models/account';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { ApplicationService } from '@framework/core/application/application';
import { NEVER, Subject } from 'rxjs';
import { IpsPrivateApiCustom } from '../api/ips-private-custom';
import { IPSProxyAccount, IPSProxyCustomerData } from '../models/ips';
import { IpsProxyManagementFacade } from './ips-proxy-management-facade';

let aliases: IpsProxyManagementFacade;
let customerData: Subject<IPSProxyCustomerData>;

beforeEach(() => {
  // New for each test, and silent until a test calls `next`, which allows for data that arrives
  // late.
  customerData = new Subject();
  TestBed.configureTestingModule({
    providers: [
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: { request: () => NEVER } },
      { provide: IpsPrivateApiCustom, useValue: { getProxyInquiryCustomerData: () => customerData } },
    ],
  });
  aliases = TestBed.inject(IpsProxyManagementFacade);
});

/** All propose the same row number. */
const modify = (...stored: [aliasType: string, aliasValue: string][]) =>
  aliases.initializeModification({
    aliases: stored.map(([aliasType, aliasValue], i) => new IPSProxyAccount({ aliasType, aliasValue, aliasId: i + 1, index: 5 })),
  });
/**
 * Writes each change as action, type and value, such as 'DES NATID 10'. Trimming matters for an
 * emptied row, which becomes 'DES EMAIL'.
 */
const diff = () => aliases.aliasDiff().map(({ action, aliasType, aliasValue }) => `${action} ${aliasType} ${aliasValue}`.trim());

it.each<[what: string, edit: () => unknown, sent: string[], canBeSent: boolean]>([
  ['an empty new row', () => aliases.addPhone(), [], false],
  ['the ID number off', () => aliases.toggleIdNumber(false), ['DES NATID 10'], false],
  ['the ID number off and on, twice', () => [false, true, true].forEach((on) => aliases.toggleIdNumber(on)), [], false],
  ['a new row that is deleted', () => aliases.deleteAlias(aliases.addEmail('new@mail')), [], false],
  [
    'a changed row that is deleted',
    () => {
      // Changed first and deleted afterwards, the row must be sent once, as a withdrawal and not
      // also as a change.
      aliases.formAccountPhones[0].aliasValue = '9662';
      aliases.deleteAlias(aliases.formAccountPhones[0]);
    },
    ['DES MOBILE 9662'],
    true,
  ],
  [
    'one added, one changed, one emptied',
    () => {
      // The edits are made in another order than the expected one, which shows that the changes
      // are sorted by action.
      aliases.addPhone('9663');
      aliases.formAccountPhones[0].aliasValue = '9662';
      aliases.formAccountEmails[0].aliasValue = null;
    },
    ['DES EMAIL', 'MOD MOBILE 9662', 'REG MOBILE 9663'],
    true,
  ],
])('%s', (_, edit, sent, canBeSent) => {
  modify(['NATID', '10'], ['MOBILE', '9661'], ['EMAIL', 'old@mail']);
  edit();
  expect([diff(), aliases.areAliasValid]).toEqual([sent, canBeSent]);
});

it('gives each row a field of its own, whatever numbers the bank proposes', () => {
  modify(['MOBILE', '9661'], ['MOBILE', '9662']);
  aliases.addPhone();
  // Both stored aliases propose number 5 and the new row proposes none, yet three rows must give
  // three different names.
  expect(new Set(aliases.formAccountPhones.map(({ controlName }) => controlName)).size).toBe(3);
});

it('takes the ID number when it comes after the switch', () => {
  aliases.initializeRegistration(new Account());
  // The number is still unknown here, so the new row is empty until the customer's data arrives.
  aliases.toggleIdNumber(true);
  customerData.next(new IPSProxyCustomerData({ idNumber: '10' }));
  expect(diff()).toEqual(['REG NATID 10']);
});

it('keeps to the limits of application information, also after a reset', () => {
  // The phone limit of 2 is taken as given, while 0 for e-mails falls back to the default of 6.
  TestBed.inject(ApplicationService).applicationResponse.set({ ipsMaxMobileProxies: 2, ipsMaxEmailProxies: 0 });
  aliases.reset();
  modify(['MOBILE', '9661'], ['MOBILE', '9662']);
  expect([aliases.addPhone(), aliases.canAddPhone, aliases.maxEmails]).toEqual([undefined, false, 6]);
  // The stored row is marked and not removed, but it no longer takes up a place, so one of the two
  // is free again.
  aliases.deleteAlias(aliases.formAccountPhones[0]);
  expect(aliases.canAddPhone).toBe(true);
});
