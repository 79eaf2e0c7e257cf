/*
 * Describes a biller, its services and the known biller ids. The MOI models export a Biller and
 * BillerEnums with the same fields and ids, so the import path decides which is meant, and a
 * change belongs in both.
 */
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { KeyServicePair } from '@domains/common/models/key-service-pair';

export class Biller extends model('Biller', {
  billerId: text,
  code: text,
  fullName: text,
  hasFeeService: boolean,
  hasPaymentService: boolean,
  hasVoucherService: boolean,
  id: text,
  rank: number,
  services: list(record(() => KeyServicePair)),
  shortName: text,
  type: text,
  voiceTag: text,
}) {}
export const BillerEnums = enums({
  // prettier-ignore
  Id: [
    'ALIEN_CONTROL', 'DRIVING_LICENSE', 'SAUDI_PASSPORTS', 'TRAFFIC_VIOLATIONS', 'MOTOR_VEHICLES', 'LABOR_IMPORTATION',
    'CIVIL_REGISTRATION', 'DEPORTATION_SENTENCES', 'DEPORTATION_CONTROL', 'CIVIL_DEFENCE', 'NONE',
  ],
});
