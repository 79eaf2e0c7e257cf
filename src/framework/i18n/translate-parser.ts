/*
 * Fills the placeholders of translated texts and adds formats for dates, decimals, amounts and
 * currency symbols to what ngx-translate does. A string is first scanned for placeholders with a
 * `|`, and their formatted values go into a copy of the parameters, named by the whole inside of
 * the placeholder. The base class then fills the text as if these were ordinary parameters. The
 * current language decides only about amounts whose style is not given as dot or comma.
 */
import { formatDate, getCurrencySymbol } from '@angular/common';
import { inject, Injectable } from '@angular/core';
import { NumberUtils } from '@framework/core/util/number-utils';
import { getValue, type InterpolateFunction, type InterpolationContext, TranslateDefaultParser } from '@ngx-translate/core';
import { CodeLanguageService } from './language';
import { type TextParams } from './text-key';

/**
 * The values are names of methods that are called through `this[...]`, so a renamed method has to
 * be renamed here too.
 */
const formatters = {
  date: 'getDateFormatted',
  decimal: 'getDecimalFormatted',
  symbol: 'getSymbolFormatted',
  amount: 'getAmountFormatted',
} as const;
export type TranslateFormat = keyof typeof formatters;

/** Fills placeholders, also those with a format after the path: `{{amount|decimal::2}}`. */
@Injectable()
export class ObrTranslateParser extends TranslateDefaultParser {
  readonly #languages = inject(CodeLanguageService);

  override interpolate(expression: string | InterpolateFunction, params?: TextParams, context?: InterpolationContext): string | undefined {
    if (typeof expression !== 'string') return super.interpolate(expression, params, context);
    const { newExpr, newParams } = this.checkTranslationFormatters(expression, params);
    return super.interpolate(newExpr, newParams, context);
  }

  /** Each formatted placeholder gets a parameter of its own: the caller's value stays as it is, and may show in two formats. */
  checkTranslationFormatters(expression: string, params?: TextParams): { newExpr: string; newParams?: TextParams } {
    const formatted: Record<string, string> = {};
    const newExpr = expression.replace(this.templateMatcher, (placeholder) => {
      const inside = placeholder.slice(2, -2);
      const [path, specification] = inside.split('|');
      if (specification === undefined) return placeholder;
      const [format, parameter] = specification.split('::') as [string, string?];
      const value: unknown = params && getValue(params, path);
      if (!this.isTranslateFormatEnum(format)) {
        console.error(`ObrTranslateParser: The format ${format} is not valid.`, placeholder);
      } else if (value === undefined || value === null) {
        console.error('ObrTranslateParser: The value is not valid.', placeholder);
      } else {
        // `{{a|decimal::2}}` with 12.5 stores 12.50 under `a|decimal::2`, where the base class
        // looks it up, since the placeholder stays in the text.
        formatted[inside] = this[formatters[format]](value, parameter);
        return placeholder;
      }
      return '';
    });
    return { newExpr, newParams: params && { ...params, ...formatted } };
  }

  isTranslateFormatEnum(name: string): name is TranslateFormat {
    // `hasOwn` keeps inherited names such as `constructor` from passing as formats.
    return Object.hasOwn(formatters, name);
  }

  getDateFormatted(value: unknown, pattern?: string): string {
    if (typeof value !== 'string' || !pattern) return '';
    // `Date` would read a day without a time as UTC, which is another day in some time zones.
    const date = new Date(/^\d{4}-\d\d-\d\d$/.test(value) ? `${value}T00:00` : value);
    // `formatDate` throws on an invalid date, hence the check. The fixed locale gives English
    // month names in every language.
    return Number.isNaN(date.getTime()) ? '' : formatDate(date, pattern, 'en-US');
  }

  getDecimalFormatted(value: unknown, places?: string): string {
    const number = typeof value === 'string' ? parseFloat(value) : value;
    const digits = parseInt(places ?? '', 10);
    // `!(digits >= 0)` also catches the NaN of a missing number of places, which `digits < 0`
    // would let through.
    if (typeof number !== 'number' || Number.isNaN(number) || !(digits >= 0)) return '';
    // 12.5 with 2 places: 1250 / 100 is 12.5 again, which splits into 12 and 5 and is padded to
    // 12.50.
    const [whole, fraction = ''] = String(Math.round(number * 10 ** digits) / 10 ** digits).split('.');
    return digits ? `${whole}.${fraction.padEnd(digits, '0')}` : whole;
  }

  getSymbolFormatted(value: unknown, width?: string): string {
    // eslint-disable-next-line @typescript-eslint/no-deprecated -- `Intl` has other symbols, which differ between web views
    return typeof value === 'string' ? getCurrencySymbol(value, width === 'wide' ? 'wide' : 'narrow') : '';
  }

  getAmountFormatted(value: unknown, style?: string): string {
    if (typeof value !== 'string') return '';
    const [whole, fraction] = value.split('.') as [string, string?];
    // Without a fraction the value goes back ungrouped: 9876543 stays as it is, while 9876543.215
    // becomes 9,876,543.215.
    if (fraction === undefined) return value;
    const byLanguage = NumberUtils.getDecimalSeparator(this.#languages.currentLanguageCode) === '.' ? 'dot' : 'comma';
    // The first character is the decimal mark, the second separates the thousands.
    const [mark, group] = (style === 'dot' || style === 'comma' ? style : byLanguage) === 'dot' ? '.,' : ',.';
    return `${NumberUtils.getNumberWithThousand(whole, group)}${mark}${fraction}`;
  }

  /** A value that isn't there shows nothing, rather than its placeholder or "null". */
  protected override formatValue(value: unknown, context?: InterpolationContext): string {
    return (value === null ? undefined : super.formatValue(value, context)) ?? '';
  }
}
