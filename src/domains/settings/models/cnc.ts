/*
 * Declares the record of one device and the channels set for it.
 */
import { boolean, list, model, text } from '@framework/models/model';

/**
 * `isPrimary` and `primary` are separate fields, as are `channels` and the `push` and `sms` flags;
 * nothing here links them.
 */
export class DeviceRest extends model('DeviceRest', {
  active: boolean,
  activeSince: text,
  category: text,
  channels: list(text),
  contactInformationId: text,
  deviceOs: text,
  deviceType: text,
  deviceUniqueId: text,
  deviceVersion: text,
  isPrimary: boolean,
  primary: boolean,
  push: boolean,
  shortName: text,
  sms: boolean,
  tags: list(text),
  targetAddress: text,
  targetAddressType: text,
  token: text,
  verified: boolean,
}) {}
