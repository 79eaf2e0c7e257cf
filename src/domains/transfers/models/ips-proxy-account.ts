/*
 * Declares an account with the alias that points to it; a class with the same name and fields
 * stands in the ips models, so change both together.
 */
import { enums, model, number, text } from '@framework/models/model';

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
