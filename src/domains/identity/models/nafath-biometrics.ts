/*
 * Describes a biometric request and its status; `number` is text, so leading zeros in it would be
 * kept.
 */
import { boolean, enums, model, text } from '@framework/models/model';

export class NafathBiometricsNewRequestResponse extends model('NafathBiometricsNewRequestResponse', {
  number: text,
  transition: boolean,
}) {}

export class NafathBiometricsStatusResponse extends model('NafathBiometricsStatusResponse', {
  status: text,
}) {}
export const NafathBiometricsStatusResponseEnums = enums({
  Status: ['PENDING', 'SUCCESS', 'ERROR'],
});
