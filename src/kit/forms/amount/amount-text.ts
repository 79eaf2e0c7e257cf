import { NumberUtils } from '@framework/core/util/number-utils';

/**
 * Amounts travel as text, from the keypad to the request: floating point would round long ones.
 * The plain text of an amount has "." as decimal separator, whatever the language shows.
 */
export interface AmountStyle {
  readonly decimalSeparator: string;
  readonly thousandsSeparator: string;
}

/** The plain text of a number: never as a power of ten. */
export const plainNumber = (value: number) =>
  /e/.test(String(value)) ? value.toLocaleString('en', { useGrouping: false, maximumFractionDigits: 20 }) : String(value);

/**
 * What is left of a typed or pasted text: digits, a leading minus, one decimal separator with at most `decimals` digits after it.
 * It may be unfinished, like "12." or "-".
 */
export function cleanAmount(typed: string, style: AmountStyle, decimals: number, allowsMinus = true): string {
  let text = NumberUtils.getNumberFromArabicNumber(typed)
    .replaceAll('٬', '')
    .replaceAll('،', ',')
    .replaceAll('٫', style.decimalSeparator)
    .replace(/[^\d.,-]/g, '')
    .replace(allowsMinus ? /(?!^)-/g : /-/g, '');
  const separator = style.thousandsSeparator;
  const ungrouped = text.replaceAll(separator, '');
  // Another lone separator is taken for the decimal one, which the phone's keypad may not offer.
  const isThousands = /^-?[1-9]/.test(text) && text === NumberUtils.getNumberWithThousand(ungrouped, separator);
  if (isThousands || (text.includes('.') && text.includes(',')) || text.split(separator).length > 2) text = ungrouped;
  const [whole, fraction] = text.split(/[.,]/);
  const withoutZeros = whole.replace(/^(-?)0+(?=[1-9])/, '$1');
  return fraction === undefined || !decimals ? withoutZeros : `${withoutZeros}.${fraction.slice(0, decimals)}`;
}

/** Cuts the decimals, never rounds them. No text where there is no number. */
export function fitAmount(text: unknown, decimals: number): string {
  const [, minus, whole, fraction = ''] = /^(-?)0*(\d*)(?:[.,](\d*))?$/.exec(String(text ?? '')) ?? [];
  if (!/\d/.test(String(text)) || whole === undefined) return '';
  const kept = fraction.slice(0, decimals);
  return (/[1-9]/.test(whole + kept) ? minus : '') + (whole || '0') + (kept && `.${kept}`);
}

/** The same with all its decimals and the language's separator, as it is edited. */
export function editedAmount(text: unknown, decimals: number, { decimalSeparator }: Pick<AmountStyle, 'decimalSeparator'>): string {
  const [whole, fraction = ''] = fitAmount(text, decimals).split('.');
  return whole && (decimals ? whole + decimalSeparator + fraction.padEnd(decimals, '0') : whole);
}

/** As it is read: with groups of thousands, if asked for. */
export function shownAmount(text: unknown, decimals: number, style: AmountStyle, isGrouped: boolean): string {
  const [whole, ...fraction] = editedAmount(text, decimals, style).split(style.decimalSeparator);
  return [isGrouped ? NumberUtils.getNumberWithThousand(whole, style.thousandsSeparator) : whole, ...fraction].join(style.decimalSeparator);
}
