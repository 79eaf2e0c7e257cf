import { TestBed } from '@angular/core/testing';
import { Connection } from '@framework/connection/connection';
import { of } from 'rxjs';
import { IpsPrivateApiCustom } from './ips-private-custom';

it('tells the accounts that payers can reach, also one without an alias', () => {
  const json = [{ proxyAccountAliases: [{ aliasId: 1 }, { aliasId: 2 }] }, { proxyAccountAliases: [] }, {}];
  TestBed.configureTestingModule({ providers: [{ provide: Connection, useValue: { request: () => of({ json }) } }] });
  const heard: unknown[] = [];
  TestBed.inject(IpsPrivateApiCustom)
    .getProxyInquiryAccountsMapped()
    .subscribe((accounts) => heard.push(...accounts.map(({ accountDetails, aliases }) => [accountDetails?.aliasId, aliases.length])));
  expect(heard).toEqual([
    [1, 2],
    [undefined, 0],
    [undefined, 0],
  ]);
});
