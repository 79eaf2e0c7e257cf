/** Formats a number for a language; for a code that no language has, as the phone does. */
function format(value: number, languageCode: string, what: string): string {
  try {
    return value.toLocaleString(languageCode);
  } catch {
    console.error(`NumberUtils: The get ${what} separator fails because the language code ${languageCode} is not valid.`);
    return value.toLocaleString();
  }
}

/** What numbers look like in a language. */
export const NumberUtils = {
  isNumberEmpty: (value: unknown): value is null | undefined | '' => value === null || value === undefined || String(value) === '',

  getDecimalSeparator: (languageCode: string) => (format(3.12, languageCode, 'decimal').indexOf(',') > 0 ? ',' : '.'),

  getThousandSeparator: (languageCode: string) => format(10000, languageCode, 'thousand')[2],

  /** For the whole part of a number: digits after a decimal separator would be grouped too. */
  getNumberWithThousand: (text: string, separator: string) => text.replace(/\B(?=(\d{3})+(?!\d))/g, () => separator),

  getNumberFromArabicNumber: (text: string | null | undefined) =>
    // Persian and Urdu ones too. The last four bits of each are its value.
    (text ?? '').replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 0xf)),
};
