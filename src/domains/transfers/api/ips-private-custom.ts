import { Injectable } from '@angular/core';
import { type Account, AccountEnums } from '@domains/accounts/models/account';
import { map, type Observable } from 'rxjs';
import type { IPSProxyAccount } from '../models/ips';
import { IpsPrivateApi } from './ips-private';

/** An account that payers can reach by an alias. */
export interface IpsProxyAccountEntry {
  /** The first alias, which carries the account's IBAN and name. */
  readonly accountDetails?: IPSProxyAccount;
  readonly aliases: readonly IPSProxyAccount[];
}

@Injectable({ providedIn: 'root' })
export class IpsPrivateApiCustom extends IpsPrivateApi {
  getActiveProxyInquirySarAccounts(): Observable<Account[]> {
    return this.getProxyInquirySarAccounts().pipe(
      map((accounts) => accounts.filter(({ status }) => status === AccountEnums.Status.ACTIVE)),
    );
  }

  getProxyInquiryAccountsMapped(call?: Parameters<IpsPrivateApi['getProxyInquiryAccounts']>[0]): Observable<IpsProxyAccountEntry[]> {
    return this.getProxyInquiryAccounts(call).pipe(
      map((accounts) => accounts.map(({ proxyAccountAliases: aliases = [] }) => ({ accountDetails: aliases[0], aliases }))),
    );
  }
}
