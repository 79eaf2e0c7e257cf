/*
 * Keeps what the pages need to know about the types of daily limit, and builds the box and the
 * note they show. A row's transType is the key into one map, and the title, the description and
 * the guarded flag come from the entry found there. The main page also uses that lookup to leave
 * out rows of a type it doesn't know.
 */
import { type Amount } from '@domains/common/models/amount';
import { type DailyLimitsForWithinTransfersIPSAndToBeneficiary } from '@domains/transfers/models/daily-limit-transfer';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { type TextKey } from '@framework/i18n/text-key';
import { type Note } from '@shared/confirmation/dear-note/dear-note';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { withDecimals } from '@shared/display/amount-item/with-decimals';

export type LimitRow = DailyLimitsForWithinTransfersIPSAndToBeneficiary;

/**
 * The values are compared with the transType of the rows, so they must equal the bank's codes
 * exactly.
 */
export const DAILY_LIMITS_TYPES = { withingYourProducts: 'KVB', toBeneficiary: 'BENEFICIARY', ipsLimit: 'IPS' } as const;

interface LimitKind {
  readonly title: TextKey;
  readonly description?: TextKey;
  /** The customer is told the maximum, and a raise is activated by a call. */
  readonly isGuarded?: true;
}

/**
 * Keyed by string or undefined so that a missing row or type can be looked up without a check and
 * simply finds nothing.
 */
const KINDS = new Map<string | undefined, LimitKind>([
  [
    DAILY_LIMITS_TYPES.withingYourProducts,
    {
      title: 'private.settings.daily_limits_management.withing_your_products',
      description: 'private.settings.daily_limits_management.withing_your_products_desc',
      isGuarded: true,
    },
  ],
  [
    DAILY_LIMITS_TYPES.toBeneficiary,
    {
      title: 'private.settings.daily_limits_management.to_beneficiary',
      description: 'private.settings.daily_limits_management.to_beneficiary_desc',
      isGuarded: true,
    },
  ],
  [DAILY_LIMITS_TYPES.ipsLimit, { title: 'private.settings.daily_limits_management.ips_limit' }],
]);

export const kindOfLimit = (row: LimitRow | undefined): LimitKind | undefined => KINDS.get(row?.transType);

/**
 * The limit is passed apart from the row because the pages differ: the main page shows the one in
 * force, the confirm and summary pages the one in the response.
 */
export const limitBox = (row: LimitRow | undefined, limit: Amount | undefined): RecordBox<'details'> => ({
  title: kindOfLimit(row)?.title,
  step: 'details',
  rows: [['private.settings.daily_limits_management.limit', withDecimals(limit)]],
});

export function maximumNote(row: LimitRow | undefined): Note | undefined {
  const most = row?.globalMaxLimit;
  // No note for a missing maximum, an unknown type or a type without the guarded flag, such as
  // IPS.
  if (!most || !kindOfLimit(row)?.isGuarded) return undefined;
  // A maximum with value 50000, no display and currency 'USD' reads '50000 USD'. A display text,
  // where there is one, takes the place of the bare number.
  const value = `${most.display ?? most.value} ${most.currency ?? SAR_CURRENCY}`;
  return { kind: 'hasWarning', lines: [{ label: 'private.settings.daily_limits_management.maximum_limit', separator: ' ', value }] };
}
