/*
 * Builds riyal amounts for the examples. The display text has two decimals and no thousands
 * separators: 1234.5 becomes 1234.50.
 */
import { Amount } from '@domains/common/models/amount';

export const sar = (value: number) => new Amount({ value, currency: 'SAR', decimals: 2, display: value.toFixed(2) });
