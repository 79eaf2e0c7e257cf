/** The first page of a list. */
export const DEFAULT_PAGINATION = { size: 10, page: 0 } as const;
export const SAR_CURRENCY = 'SAR';
export const CREDIT_CARD_PIN_TRANSACTION = { type: 'CREATE_CREDITCARD_PIN' } as const;

/** The server marks a selected bill so when its biller must be updated before the bill can be paid. */
export const UPDATE_BENEFICIARY_KEY = 'C0001';

export const NO_ADDITIONAL_INCOME = 'none';
export const ERROR_FULL_NAME_NOT_FOUND = 'ERROR_FULL_NAME_NOT_FOUND';

/** Keys that begin with the prefix are sources of wealth to choose from; the one for details isn't. */
export const ADDITIONAL_WEALTH_PREFIX = 'additionalWealth';
export const ADDITIONAL_WEALTH_DETAILS = 'additionalWealthDetails';
export const NO_ADDITIONAL_WEALTH = 'additionalWealthNone';

export const HOUSE_LABOUR_OCCUPATIONS = { LABOURER: '32', DRIVER: '57', DOOR_KEEPER: '59', CLEANER: '65', HOUSE_MAID: '72' } as const;
export const NON_WORKING_EMPLOYMENT_STATUSES = { RETIRED: '4', UNEMPLOYED: '5', STUDENT: '6', HOUSE_WIFE: '8' } as const;

export const IPS_IBAN_INQUIRY_TYPE = 'IBAN';
export const IPS_ALIAS_INQUIRY_TYPES = ['EMAIL', 'MOBILE', 'NATID'] as const;
