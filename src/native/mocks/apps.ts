import { ShareFeature } from '../share';
import { mock } from './mock';

export const share = mock(
  ShareFeature,
  'ShareService',
  { shareWithOptions: { completed: true, app: 'Whatsapp' }, shareViaEmail: 'OK', canShareVia: 'OK', shareViaWhatsApp: 'OK' },
  { log: '[SHARE MOCK]', says: { shareWithOptions: 'sharing resource', shareViaEmail: 'sharing via email' } },
);
