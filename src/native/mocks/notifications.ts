/*
 * Provides sample answers for push, rich push, local, geofence and country notifications. Nothing
 * is scheduled, stored or received: a call logs a line and gets its configured answer or its
 * sample. The two push mocks draw their identifier from the same helper, and the local ones share
 * a single notification object.
 */
import { CountryNotificationsService } from '@native/notifications/country-notifications';
import { GeofencesFeature } from '@native/notifications/geofences';
import { LocalNotificationService, LocalNotificationType } from '@native/notifications/local-notification';
import { PushEventType, PushNotificationsFeature, PushRegistrationType } from '@native/notifications/push-notifications';
import { RichPushNotificationsKvbService, RichPushPlatform } from '@native/notifications/rich-push-notifications-kvb';
import { byHand, mock } from './mock';

/**
 * Picks one of two identifiers with equal chance at each call, so registering again may bring a
 * different one or the same.
 */
const pushId = () => (Math.random() < 0.5 ? '482913' : '730651');

export const pushNotifications = mock(
  PushNotificationsFeature,
  'PushnotificationsService',
  {
    initialize: '',
    requestPermissions: '',
    // A function, so that each registration draws anew; a plain object would fix the identifier
    // when the module loads. A configured answer replaces the whole object and isn't merged with
    // it.
    register: () => ({ regid: pushId(), registrationType: PushRegistrationType.FCM, event: PushEventType.registered }),
    unregister: 'unregistered',
    registerCategories: 'Categories registered',
    createChannel: '',
  },
  { log: '[TSR PUSH MOCKS]' },
);

export const richPushNotificationsKvb = mock(
  RichPushNotificationsKvbService,
  'RichPushNotificationsKvbService',
  {
    initialize: '',
    requestPermissions: '',
    // The same draw as for plain push, but under other field names: `token` and `platform` instead
    // of `regid` and `registrationType`.
    register: () => ({ token: pushId(), platform: RichPushPlatform.FCM }),
    unregister: '',
    registerCategories: '',
  },
  { log: 'BANK RICH PUSH FEATURE MOCK' },
);

/**
 * The same object is the answer of `getDefaults`, the only item of the lists and the argument of
 * event handlers. It is passed on without a copy, so a change made by one receiver shows up in the
 * others.
 */
const notification = {
  actionGroupId: null,
  actions: [],
  attachments: [],
  autoClear: true,
  badge: null,
  channel: null,
  color: null,
  data: null,
  defaults: 0,
  foreground: false,
  group: null,
  groupSummary: false,
  icon: null,
  id: 0,
  launch: true,
  led: {},
  lockscreen: true,
  mediaSession: null,
  number: 0,
  priority: 0,
  progressBar: false,
  showWhen: true,
  silent: false,
  smallIcon: 'res://icon',
  sound: true,
  sticky: false,
  summary: null,
  text: '',
  title: '',
  trigger: { type: 'calendar' },
  vibrate: false,
  wakeup: true,
};
const all = [notification];
/**
 * Taken from the notification, so the lists of identifiers, here `[0]`, agree with the lists of
 * objects.
 */
const ids = [notification.id];

/**
 * The methods don't affect one another: after `cancelAll`, `getAll` still lists the notification.
 * `on` calls its handler once, before it returns, whichever event was asked for.
 */
export const localNotification = mock(
  LocalNotificationService,
  '',
  {
    addActionGroup: 'OK',
    cancel: 'OK',
    cancelAll: 'OK',
    clear: 'OK',
    clearAll: 'OK',
    get: all,
    getAll: all,
    getScheduled: all,
    getTriggered: all,
    getIds: ids,
    getScheduledIds: ids,
    getTriggeredIds: ids,
    getType: LocalNotificationType.triggered,
    hasPermission: true,
    requestPermission: true,
    isPresent: true,
    isTriggered: true,
    isScheduled: false,
    schedule: true,
    update: true,
    on: byHand((_, _event, handler: (event: object) => void) => handler(notification)),
    un: '',
    getDefaults: notification,
    setDefaults: '',
  },
  { log: '[LOCALNOTIFICATION FEATURE MOCK]' },
);

/**
 * The number keeps the entries apart: `message(2, …)` has the title "notificationTitle2" and the
 * message "notificationMessage2".
 */
const message = (number: number, data: object) => ({
  notificationTitle: `notificationTitle${number}`,
  notificationMessage: `notificationMessage${number}`,
  data,
});

export const geofences = mock(
  GeofencesFeature,
  'GeofencesService',
  {
    configure: '',
    addGeofences: '',
    deleteAllGeofences: '',
    getNotificationHistory: {
      Notifications: [
        message(1, { idPromo: 2, idLocation: 4, idPartner: 4 }),
        message(2, { idPromo: 111, idLocation: 222, idPartner: 333 }),
      ],
    },
    deleteGeofence: '',
    deactivateService: '',
    requestPermission: true,
  },
  {
    log: 'GEOFENCE FEATURE MOCK',
    says: {
      configure: 'CONFIGURE',
      addGeofences: 'ADD GEOFENCES',
      deleteAllGeofences: 'DELETE ALL GEOFENCES',
      getNotificationHistory: 'GET NOTIFICATION HISTORY',
      deleteGeofence: 'DELETE A GEOFENCE',
      deactivateService: 'DEACTIVATE GEOFENCE SERVICE',
      requestPermission: 'requesting current location permission...',
    },
  },
);

/**
 * The words follow the prefix after a space, so saving logs "[COUNTRY NOTIFICATIONS FEATURE]
 * [MOCK] [SAVE]".
 */
export const countryNotifications = mock(
  CountryNotificationsService,
  'CountryNotificationsService',
  { configure: '', saveLocationsNotifications: '' },
  { log: '[COUNTRY NOTIFICATIONS FEATURE] [MOCK]', says: { configure: '[CONFIGURE]', saveLocationsNotifications: '[SAVE]' } },
);
