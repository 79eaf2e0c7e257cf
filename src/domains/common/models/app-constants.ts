import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { DEPLOYMENT } from '@framework/core/config/deployment';
import { type TextKey } from '@framework/i18n/text-key';
import { Amount } from './amount';

/** As a debit card's limit this value means "up to the account's balance". */
export const MAX_AMOUNT = 99_999_999_999;
/** The delivery code of e-statements. A customer who has it can change the delivery only at a branch. */
export const DEFAULT_STATEMENT_DELIVERY_CODE = '2';
export const MOBILE_RECHARGE_PAYMENT_TYPE = 'RCHG';

// Pages of the bank's web sites.
export const ACCOUNT_OPENING_URL = DEPLOYMENT.pages.accountOpening;
export const CORPORATE_LOGIN_URL = DEPLOYMENT.pages.corporateLogin;
export const CALL_US_URL = DEPLOYMENT.pages.callUs;

// Keys of the device's storage. The last three are fields of a user's entry under `FINGERPRINT_USERS_KEY`.
export const FIRST_OPENED_AT_KEY = 'firstTimeApplicationOpenedAt';
export const FINGERPRINT_USERS_KEY = 'fingerprintUsers';
export const FINGER_TOKEN_KEY = 'fingerToken';
export const PREFERRED_MFA_METHOD_KEY = 'preferedMfaLoginMethod';
export const FINGERPRINT_POPUP_PROPOSED_KEY = 'fingerprintPopupProposed';

export const MfaMethod = { OTP: 'OTP', BIOMETRIC: 'BIOMETRIC', TOKEN: 'TOKEN' } as const;
export type MfaMethod = keyof typeof MfaMethod;

/** The descriptions are keys of texts. */
export const APP_LANGUAGES = [
  new KeyDescriptionResponse({ key: 'en', description: 'common.languages.english' satisfies TextKey }),
  new KeyDescriptionResponse({ key: 'ar', description: 'common.languages.arabic' satisfies TextKey }),
];

/** Until noon by the phone's clock. */
export const isMorning = (): boolean => new Date().getHours() < 12;

/** `value` is parsed as a number; the default `display` keeps it as it was written. */
export function createAmount(value = '0', currency = SAR_CURRENCY, decimals = 2, display = `${currency} ${value}`): Amount {
  return new Amount({ value: parseFloat(value), currency, decimals, display });
}
