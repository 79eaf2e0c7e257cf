/*
 * Keeps a list of registered devices for each customer and answers the requests that show,
 * register, rank and remove them. The handlers change the list and its entries in place, so a
 * change shows in later requests. Registration adds the phone only at confirmation, then passes it
 * to the same helper that the request for a new primary device uses.
 */
import { refuse } from '../../routes/answers.ts';
import type { Json } from '../../server/contract.ts';
import { daysAgo } from '../../values/dates.ts';
import { domain, perCustomer, type Call } from '../../routes/routes.ts';
import { transactions } from '../../routes/transactions.ts';

const device = (deviceUniqueId: string, deviceType: string, deviceVersion: string, days: number, primary: boolean): Json => ({
  ...{ deviceUniqueId, deviceType, deviceVersion, activeSince: daysAgo(days), primary },
  ...{ active: true, push: true, sms: true, channels: ['SMS', 'PUSH'] },
});

/** The phone in hand isn't among them at first. */
export const pushDevices = perCustomer(({ accounts }) =>
  accounts === 'empty' ? [] : [device('pixel-9', 'Pixel 9', 'Android 15', 320, true), device('ipad-air', 'iPad Air', 'iOS 18', 95, false)],
);

/**
 * Returns the entry of the list itself, not a copy, so callers can change it or look up its
 * position.
 */
const named = (call: Call): Json =>
  pushDevices(call).find(({ deviceUniqueId }) => deviceUniqueId === call.query.get('pushId')) ??
  refuse(404, 'UNKNOWN_DEVICE', `no device has the push id ${call.query.get('pushId')}`);

function makePrimary(call: Call, primary: Json) {
  // Compares objects, not ids, so `primary` must be an entry of this very list. The others lose
  // the mark in the same pass.
  for (const one of pushDevices(call)) one.primary = one === primary;
}

export default domain(
  transactions('/private/v1/cncRegistrationTransaction', {
    state: 'READY',
    create: (_call, { pushId }) => void (pushId || refuse(400, 'NO_PUSH_ID', 'a device was registered without its push id')),
    confirm(call, { pushId }) {
      const devices = pushDevices(call);
      // A phone that registers again keeps its entry, so no push id is added twice here.
      if (!devices.some(({ deviceUniqueId }) => deviceUniqueId === pushId))
        devices.push(device(pushId, call.session.phone.name || 'Phone', '', 0, false));
      makePrimary(
        call,
        devices.find(({ deviceUniqueId }) => deviceUniqueId === pushId),
      );
    },
  }),
  {
    'GET /private/v1/cnc/retrieveDeviceList': (call) => pushDevices(call).map((one) => ({ ...one, isPrimary: one.primary })),
    'POST /private/v1/cnc/makePrimary': (call) => {
      makePrimary(call, named(call));
      return {};
    },
    'POST /private/v1/cnc/makeNonPrimary': (call) => {
      named(call).primary = false;
      return {};
    },
    'POST /private/v1/cnc/deactivateDevice': (call) => {
      // An unknown id is refused within `named`. Otherwise `indexOf` would give -1, and `splice`
      // would remove the last device.
      pushDevices(call).splice(pushDevices(call).indexOf(named(call)), 1);
      return {};
    },
  },
);
