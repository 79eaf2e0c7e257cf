/*
 * Declares the records for IPS aliases: accounts with their aliases, the transaction that changes
 * them, the customer's data and the lookup of an alias. A transaction carries a list of aliases,
 * each with its own action, so one request can register one alias and withdraw another.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { enums, list, model, number, record, text } from '@framework/models/model';

export class IPSProxyAccount extends model('IPSProxyAccount', {
  aliasId: number,
  aliasType: text,
  aliasValue: text,
  businessName: text,
  creationDate: text,
  currency: text,
  displayName: text,
  firstName: text,
  iban: text,
  index: number,
  lastName: text,
  regId: text,
  secondName: text,
  shortName: text,
  status: text,
}) {}
export const IPSProxyAccountEnums = enums({
  AliasType: ['MOBILE', 'EMAIL', 'NATID'],
});

/**
 * Customer data and aliases are declared further down, which works because the functions are
 * called later.
 */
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
/**
 * ActionOtpOut has the same values as the Action of a single alias below.
 */
export const IPSProxyAccountTransactionEnums = enums({
  ...operationChoices,
  ActionOtpOut: ['REG', 'MOD', 'DES', 'OTP_OUT'],
});

/**
 * Wraps the list in an object.
 */
export class IPSProxyAccountsWrapper extends model('IPSProxyAccountsWrapper', {
  proxyAccountAliases: list(record(() => IPSProxyAccount)),
}) {}

/**
 * Except for action, the fields are also found in IPSProxyAccount under the same names. The alias
 * form relies on this when it fills an alias from a stored account.
 */
export class IPSProxyAlias extends model('IPSProxyAlias', {
  action: text,
  aliasId: number,
  aliasType: text,
  aliasValue: text,
  creationDate: text,
}) {}
export const IPSProxyAliasEnums = enums({
  Action: ['REG', 'MOD', 'DES', 'OTP_OUT'],
  AliasType: ['MOBILE', 'EMAIL', 'NATID'],
});

export class IPSProxyCustomerData extends model('IPSProxyCustomerData', {
  email: text,
  firstName: text,
  fullNameAra: text,
  fullNameEng: text,
  idNumber: text,
  lastName: text,
  mobile: text,
  secondName: text,
}) {}

/**
 * The key accounttype is written without a capital, unlike its neighbours; use it as it stands.
 */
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
/**
 * The alias types are listed three times in this file, so extend them together.
 */
export const IPSProxyLookupEnums = enums({
  AliasType: ['MOBILE', 'EMAIL', 'NATID'],
});
