import { enums, model, number, text } from '@framework/models/model';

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
