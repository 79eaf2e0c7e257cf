import { iconFiles } from '@kit/foundation/icon/icon-names';
import { IconName } from './icon-name';

const FILES = iconFiles(Object.values(IconName), 'i-', {
  addCard: 'i-creditcard-add',
  menuHome2: 'i-menu-home',
  userAccountSettings: 'i-user-accounts-settings',
  building2: 'i-building',
  password2: 'i-password',
  userId2: 'i-user-id',
  share: 'share-square',
  refresh: 'i-sync_2',
  shareExternal: 'i-share-alt',
  copyToClipboard: 'i-clone',
  cashAdvance: 'i-cash-history',
  creditCardDeactivateStop: 'i-creditcard-deactivate',
  ibanLetterBalanceCertificate: 'i-letter-of-guarantee',
  ibanCertificate: 'i-iban-balance',
  cardDeactivate: 'i-creditcard-deactivate',
  creditCardEStatement: 'i-estatement',
  bell: 'i-alert',
  creditCardActivate: 'i-creditcard-activate',
  creditCardChangeLimit: 'i-creditcard-limit-topup',
  notificationCommunicationPreferences: 'i-alert',
  creditCardPayment: 'i-pay-cards',
  creditCardInstallmentOptions: 'i-money-bags',
  instantPaymentSystemTransfer: 'i-hand-money',
  sliders: 'sliders-h',
  location: 'location',
  'iphone-homebutton': 'iphone-homebutton',
  docPlainText: 'doc-plaintext',
});

/** Registered at start-up. An icon with the name of one of the kit's replaces that one throughout the app. */
export const CUSTOM_ICONS = Object.entries(FILES).map(([name, file]) => ({ name, url: `assets/icons/${file}.svg` }));
