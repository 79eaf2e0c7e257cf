import { Injectable } from '@angular/core';
import { Account } from '@domains/accounts/models/account';
import { apiService, file, get, many, patch, post, transaction } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { choices } from '@framework/models/model';
import { IPSProxyAccountTransaction, IPSProxyAccountsWrapper, IPSProxyCustomerData, IPSProxyLookup } from '../models/ips';

/** The allowed values of path and query parameters. */
export const GetProxyLookupAliasTypeEnum = choices(['MOBILE', 'EMAIL', 'NATID']);
export const GetProxyManageByIdAndPathPathEnum = choices(['register', 'modify', 'deactivate']);
export const PatchProxyManageByIdAndPathPathEnum = GetProxyManageByIdAndPathPathEnum;
export const GetProxyManagePdfByIdAndPathPathEnum = GetProxyManageByIdAndPathPathEnum;
export const PostProxyManageByPathPathEnum = GetProxyManageByIdAndPathPathEnum;

@Injectable({ providedIn: 'root' })
export class IpsPrivateApi extends apiService({
  getProxyDesactivationReasons: get('/private/v1/ips/proxy/desactivation/reasons', many(KeyDescriptionResponse), { contentType: null }),
  getProxyInquiryAccounts: get('/private/v1/ips/proxy/inquiry/accounts', many(IPSProxyAccountsWrapper)),
  getProxyInquiryCustomerData: get('/private/v1/ips/proxy/inquiry/customer/data', IPSProxyCustomerData),
  getProxyInquirySarAccounts: get('/private/v1/ips/proxy/inquiry/sar/accounts', many(Account)),
  getProxyLookup: get('/private/v1/ips/proxy/lookup', IPSProxyLookup, { query: ['aliasType'] }),
  ...transaction('ProxyManage', '/private/v1/ips/proxy/manage', IPSProxyAccountTransaction, file),
  getProxyManageByIdAndPath: get('/private/v1/ips/proxy/manage/{{id}}/{{path}}', IPSProxyAccountTransaction),
  patchProxyManageByIdAndPath: patch('/private/v1/ips/proxy/manage/{{id}}/{{path}}', IPSProxyAccountTransaction, IPSProxyAccountTransaction),
  getProxyManagePdfByIdAndPath: get('/private/v1/ips/proxy/manage/{{id}}/pdf/{{path}}', file),
  postProxyManageByPath: post('/private/v1/ips/proxy/manage/{{path}}', IPSProxyAccountTransaction, IPSProxyAccountTransaction),
}) {}
