import { choices } from '@framework/models/model';

export const DEFAULT_PAGINATION = { page: 0, size: 10 } as const;
export const TransactionSearchType = { PERIOD: 'period', DATE: 'date' } as const;
export const TransactionSearchPeriod = choices(['TODAY', 'YESTERDAY', 'LAST_7_DAYS', 'LAST_30_DAYS', 'LAST_60_DAYS', 'LAST_90_DAYS']);
export const TransactionDirection = choices(['ALL', 'OUT', 'IN']);
export const StatementViewType = { STATEMENT: 'statement', TRANSACTION_HISTORY: 'transaction-history' } as const;
export const HistoryBeneficiaryType = { BANK: 'BANK', INTERNATIONAL: 'INTERNATIONAL', KVB: 'KVB', INT: 'INTL' } as const;
/** With a reference of its own, such a movement can be tracked by SWIFT gpi. */
export const TransactionPromoCode = { SF: 'SF' } as const;
