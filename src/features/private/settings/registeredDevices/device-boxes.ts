/*
 * Turns a removal into boxes, one for each device, and a device into its label and value rows;
 * without a removal or a device list the result is an empty array.
 */
import { type TrustedDevice, type TrustedDeviceTransaction } from '@domains/settings/models/user-settings';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/**
 * Each row is a pair, translation key first and value second. The main page reads them as row[0]
 * and row[1], so the order inside a pair matters.
 */
export const deviceRows = ({ nameDevice, registerTime, lastLogin }: TrustedDevice) =>
  [
    ['private.settings.registered_devices.device_name', nameDevice],
    ['private.settings.registered_devices.registered_on', registerTime],
    ['private.settings.registered_devices.last_login', lastLogin],
  ] as const;

/** The phones that a removal is about. */
export const deviceBoxes = (removal: TrustedDeviceTransaction | null | undefined): readonly RecordBox[] =>
  (removal?.trustedDevices ?? []).map((device) => ({ title: 'common.details', rows: deviceRows(device) }));
