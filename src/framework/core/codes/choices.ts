/** Choices that travel under their own names. */
const named = <const N extends string>(...names: N[]) => Object.fromEntries(names.map((name) => [name, name])) as { readonly [K in N]: K };
type ValueOf<T> = T[keyof T];

export const LoginMethod = { LOGIN: 'LOGIN', FASTLOGIN: 'FASTLOGIN', DEBIT_CARD: 'ATM', CREDIT_CARD: 'CCARD', PHONE: 'IVR' } as const;
export type LoginMethod = ValueOf<typeof LoginMethod>;

export const MfaType = /* @__PURE__ */ named('TOKEN', 'OTP', 'FINGERPRINT', 'NONE');
export type MfaType = keyof typeof MfaType;

export const TransactionSearchType = { PERIOD: 'period', DATE: 'date' } as const;
export type TransactionSearchType = ValueOf<typeof TransactionSearchType>;

export const TransactionSearchPeriod = /* @__PURE__ */ named(
  'TODAY',
  'YESTERDAY',
  'LAST_7_DAYS',
  'LAST_30_DAYS',
  'LAST_60_DAYS',
  'LAST_90_DAYS',
);
export type TransactionSearchPeriod = keyof typeof TransactionSearchPeriod;

export const TransactionDirection = /* @__PURE__ */ named('ALL', 'OUT', 'IN');
export type TransactionDirection = keyof typeof TransactionDirection;

export const StatementViewType = { STATEMENT: 'statement', TRANSACTION_HISTORY: 'transaction-history' } as const;
export type StatementViewType = ValueOf<typeof StatementViewType>;

export const HistoryBeneficiaryType = { BANK: 'BANK', INTERNATIONAL: 'INTERNATIONAL', KVB: 'KVB', INT: 'INTL' } as const;
export type HistoryBeneficiaryType = ValueOf<typeof HistoryBeneficiaryType>;

/** A movement with this code can be tracked abroad. */
export const TransactionPromoCode = { SF: 'SF' } as const;

export const KycErrorCode = { USER_BLACKLISTED: 4021, ID_EXPIRED_DATE: 4022 } as const;
export const YesNoFlag = { NO: 'N', YES: 'Y' } as const;
export type YesNoFlag = ValueOf<typeof YesNoFlag>;
export const OnboardingYesNoFlag = { TRUE: 'Y', FALSE: 'N' } as const;
export const KycPreferredLanguage = { ENGLISH: '01', ARABIC: '03' } as const;
export const KycLanguageCode = { ENGLISH: 'en', ARABIC: 'ar' } as const;
export const KycVerificationSource = { TAHAQOQ: 'tahaqoq', ELM: 'elm' } as const;

export const RecoveryType = /* @__PURE__ */ named('PASSWORD', 'USER');
export type RecoveryType = keyof typeof RecoveryType;

/** What the identity check of registration and recovery found. */
export const RecoveryIdResult = {
  OPEN_CIF: 1,
  NOT_REGISTERED: 2,
  ATM: 3,
  IVR: 4,
  CARD_OR_AUTOLEASE: 5,
  ALREADY_REGISTER: 6,
} as const;
export type RecoveryIdResult = ValueOf<typeof RecoveryIdResult>;

/** What the identity check of a newcomer found. */
export const OnboardingInitType = {
  E_WALLET_DISABLED: 1,
  NO_CIF_NO_CREDENTIALS: 2,
  HAS_CREDENTIALS: 3,
  CIF_NO_CREDENTIALS: 4,
} as const;
export type OnboardingInitType = ValueOf<typeof OnboardingInitType>;

export const TermsType = {
  .../* @__PURE__ */ named(
    'LOGIN',
    'REGISTRATION',
    'GENERIC',
    'TOKENS',
    'OLP_REGISTRATION',
    'CREDIT_CARDS',
    'PFTOPUP_TC',
    'PFTOPUP_PN',
    'PFTOPUP_SIMAH',
    'PREPAID_CARD',
    'TRANSFERS',
    'BILLPAYMENTS',
    'AUTHLETTER',
    'FATCA',
    'ONLINE_ACCOUNT_OPENING',
  ),
  SENDORA_ONBOARDING: 'SND_ONBOARDING',
} as const;
export type TermsType = ValueOf<typeof TermsType>;

/** Kinds of the fields that the server describes for complaints. */
export const FieldDataType = /* @__PURE__ */ named('NUMBER', 'NUMERIC', 'VARCHAR', 'DATE', 'DATETIME', 'BOOLEAN');
export type FieldDataType = keyof typeof FieldDataType;

export const MobilePlatform = { Android: 'android', iOs: 'ios' } as const;
export const DeviceOsType = { ANDROID: 'android', IOS: 'ios', HARMONYOS: 'harmonyos' } as const;

export const CreditCardStatus = {
  OPEN01: 'OPEN_01',
  OPEN02: 'OPEN_02',
  CLOSED: 'CLOSED',
  STOLEN: 'STOLEN',
  LOST: 'LOST',
  RESTRICTED: 'RESTRICTED',
} as const;
export type CreditCardStatus = ValueOf<typeof CreditCardStatus>;
