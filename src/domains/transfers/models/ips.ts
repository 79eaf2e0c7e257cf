import { enums, list, model, record, text } from '@framework/models/model';
import { IPSProxyAlias } from '@domains/common/models/ips-proxy-alias';
import { IPSProxyCustomerData } from '@domains/common/models/ips-proxy-customer-data';
import { operation, operationChoices } from '@domains/common/models/operation';

export class IPSProxyAccountTransaction extends model('IPSProxyAccountTransaction', {
  ...operation,
  actionOtpOut: text,
  customerData: record(() => IPSProxyCustomerData),
  description: text,
  displayName: text,
  iban: text,
  proxyAlias: list(record(() => IPSProxyAlias)),
  reasonOtpOut: text,
  shortName: text,
  type: text,
}) {}
export const IPSProxyAccountTransactionEnums = enums({
  ...operationChoices,
  ActionOtpOut: ['REG', 'MOD', 'DES', 'OTP_OUT'],
});

export class IPSProxyLookup extends model('IPSProxyLookup', {
  accountName: text,
  accountNumber: text,
  accounttype: text,
  aliasReference: text,
  aliasType: text,
  displayName: text,
  participantCode: text,
  registrationId: text,
  requestId: text,
}) {}
export const IPSProxyLookupEnums = enums({
  AliasType: ['MOBILE', 'EMAIL', 'NATID'],
});
