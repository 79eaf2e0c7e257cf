import { AppLinksService } from '@native/apps/app-links';
import { CalendarService } from '@native/apps/calendar';
import { ClipboardService } from '@native/apps/clipboard';
import { ContactsService } from '@native/apps/contacts';
import { EmailComposerService } from '@native/apps/email-composer';
import { InterAppCommunicationService } from '@native/apps/inter-app-communication';
import { ShareFeature } from '@native/apps/share';
import { SiriShortcutsService } from '@native/apps/siri-shortcuts';
import { SystemBrowserService } from '@native/apps/system-browser-service';
import { ThreeDeeTouchService } from '@native/apps/three-dee-touch';
import { WatchConnectivityService } from '@native/apps/watch-connectivity';
import { byHand, mock, outcomeOf } from './mock';

/** Milliseconds until the mock fires an incoming call from another app. */
const LISTENED = 5000;

export const share = mock(
  ShareFeature,
  'ShareService',
  { shareWithOptions: { completed: true, app: 'Whatsapp' }, shareViaEmail: 'OK', canShareVia: 'OK', shareViaWhatsApp: 'OK' },
  { log: '[SHARE MOCK]', says: { shareWithOptions: 'sharing resource', shareViaEmail: 'sharing via email' } },
);

export const systemBrowser = mock(
  SystemBrowserService,
  'SystemBrowserService',
  {
    open: byHand((configured, ok: () => void, fail: (error: unknown) => void, url?: string) => {
      if (!url) return fail('Incorrect number of arguments');
      const { resultHasError, data } = outcomeOf(configured);
      if (resultHasError) return fail(data ?? 'Generic error');
      window.open(url, '_blank', 'noopener');
      ok();
    }),
  },
  { log: '[SYSTEM BROWSER FEATURE MOCK]' },
);

export const emailComposer = mock(
  EmailComposerService,
  'EmailComposerService',
  {
    open: '',
    addAlias: '',
    hasAccount: { hasAccount: true },
    hasClient: { hasClient: true },
    getClients: ['MockEmailApp1', 'MockEmailApp2'],
    hasPermission: { hasPermission: true },
    requestPermission: { hasPermission: true },
  },
  { log: (method) => `EMAIL COMPOSER FEATURE MOCK ${method} operation executed`, throws: true },
);

export const calendar = mock(
  CalendarService,
  'CalendarService',
  { requestReadWritePermission: '', createEventInteractivelyWithOptions: 'MOCK-HASH-CODE' },
  { log: '[CALENDAR MOCK]' },
);

export const clipboard = mock(
  ClipboardService,
  'ClipboardService',
  { copy: '', paste: 'text previously copied', clear: '' },
  { log: (method) => `CLIPBOARD FEATURE MOCK ${method} operation successful`, throws: true },
);

export const appLinks = mock(
  AppLinksService,
  'AppLinksService',
  { setAppLinksCallbackListener: { url: 'https://www.example.com/link' } },
  { delay: LISTENED },
);

const launched = (app: unknown) => app;
export const interAppCommunication = mock(
  InterAppCommunicationService,
  'InterAppCommunicationService',
  {
    isAppInstalled: '',
    launchApp: launched,
    launchAppOrFallbackUrl: launched,
    setCallbackListener: {
      parameters: 'key1=value1',
      callingIdentifier: 'com.example.other',
      scheme: 'myappUrlScheme',
      url: 'myappUrlScheme://?key1=value1&key2=value2',
    },
  },
  { log: '[INTERAPP COMMUNICATION FEATURE MOCK]', delay: { setCallbackListener: LISTENED } },
);

const shortcut = (name: string, persistentIdentifier: string, uuid: string) => ({ invocationPhrase: name, persistentIdentifier, uuid });
export const siriShortcuts = mock(
  SiriShortcutsService,
  'SiriShortcutsService',
  {
    donate: '',
    present: '',
    remove: '',
    removeAll: '',
    getActivatedShortcut: { title: 'shortcut', userInfo: { info: 'test' }, persistentIdentifier: 'test-action' },
    getShortcuts: [shortcut('open test action', 'test-action', '1234567890'), shortcut('open test action 2', 'test-action2', '0987654321')],
  },
  {
    log: 'SIRI SHORTCUTS FEATURE MOCK',
    says: {
      donate: 'shortcut donated to Siri',
      present: 'shortcut presented to the user',
      remove: 'shortcuts removed based on identifiers',
      removeAll: 'all shortcuts removed',
      getActivatedShortcut: 'Got the current clicked user activity',
      getShortcuts: 'Got all shortcuts',
    },
  },
);

export const threeDeeTouch = mock(
  ThreeDeeTouchService,
  'ThreeDeeTouchService',
  {
    isAvailable: true,
    setThreeDeeTouchCallbackListener: { type: 'transfermoney', title: 'Local Transfer', subtitle: 'Local subtitle' },
    configureQuickActions: '',
  },
  {
    log: '[QR THREE DEE TOUCH FEATURE MOCK]',
    says: { isAvailable: 'isAvailable?', setThreeDeeTouchCallbackListener: 'added successcfully setThreeDeeTouchCallbackListener' },
    delay: { setThreeDeeTouchCallbackListener: LISTENED },
  },
);

export const watchConnectivity = mock(
  WatchConnectivityService,
  'WatchConnectivityService',
  {
    setMessageReceiverCallback: { key: 'data' },
    sendMessage: '',
    checkWatchStatus: { status: 200, message: 'Watch connectivity available' },
  },
  { log: '[WATCHCONNECTIVITY MOCK]', delay: { setMessageReceiverCallback: LISTENED } },
);

const people = ['Amal', 'Badr', 'Celine'].map((name, i) => ({
  id: String(i + 1),
  name,
  emails: [`${name.toLowerCase()}@example.com`],
  phones: [`+96650000000${i + 1}`],
}));
export const contacts = mock(
  ContactsService,
  'ContactsService',
  { available: 'Contacts permission granted.', getContacts: people, createContact: people, addToExisting: people },
  { log: '[CONTACTS FEATURE MOCK]' },
);
