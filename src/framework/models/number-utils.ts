const arabicDigits = '٠١٢٣٤٥٦٧٨٩';

function formatted(value: number, language: string, separator: string) {
  try {
    return new Intl.NumberFormat(language).format(value);
  } catch {
    console.error(`NumberUtils: The get ${separator} separator fails because the language code ${language} is not valid.`);
    return new Intl.NumberFormat().format(value);
  }
}

export const NumberUtils = {
  isNumberEmpty: (value: unknown) => String(value ?? '') === '',
  getDecimalSeparator: (language: string) => (formatted(3.12, language, 'decimal')[1] === ',' ? ',' : '.'),
  getThousandSeparator: (language: string) => formatted(10000, language, 'thousand')[2],
  /** For whole numbers: digits after a decimal point would be grouped too. */
  getNumberWithThousand: (number: string, separator: string) => number.replace(/\B(?=(\d{3})+(?!\d))/g, () => separator),
  getNumberFromArabicNumber: (number: string | null | undefined) =>
    (number ?? '').replace(/[٠-٩]/g, (digit) => String(arabicDigits.indexOf(digit))),
};
