/*
 * Describes one device of a user; TrustedDeviceListResponse collects them.
 */
import { boolean, model, text } from '@framework/models/model';

export class TrustedDevice extends model('TrustedDevice', {
  currentDevice: boolean,
  lastLogin: text,
  nameDevice: text,
  registerTime: text,
  uuid: text,
}) {}
