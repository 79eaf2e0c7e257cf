import { enums, model, text } from '@framework/models/model';

export class BannerBasicRest extends model('BannerBasicRest', {
  contentType: text,
  id: text,
  keyFlow: text,
  name: text,
  url: text,
}) {}

export class BannerRequest extends model('BannerRequest', {
  bannerLocation: text,
  bannerPosition: text,
}) {}
export const BannerRequestEnums = enums({
  // prettier-ignore
  BannerLocation: [
    'HOME', 'LOGIN', 'ACCOUNTS', 'TRANSFERS', 'BILL_PAYMENT', 'CARDS', 'LEASE_FINANCE', 'SENDORA', 'INVESTMENT', 'IPO', 'PROFILE_SETTINGS',
    'NOTIFICATIONS', 'PFM', 'STANDING_ORDERS', 'NO_CARD_DASHBOARD', 'NEW_SNDAY_APP',
  ],
  BannerPosition: ['EDUCATIONAL', 'BANNER'],
});
