const places = (currency: string) => (['KWD', 'BHD'].includes(currency) ? 3 : 2);

export interface Sum {
  readonly value: number;
  readonly currency: string;
}
export interface Amount extends Sum {
  readonly decimals: number;
  readonly display: string;
}

/** An `Amount` as every record holds it. */
export const amount = (value: number, currency = 'SAR', decimals = places(currency)): Amount => {
  const rounded = Number(value.toFixed(decimals));
  const display = rounded.toLocaleString('en-US', { minimumFractionDigits: decimals, maximumFractionDigits: decimals });
  return { value: rounded, currency, decimals, display };
};
/** The VAT on a fee. */
export const vatOn = ({ value, currency }: Sum) => amount(value * 0.15, currency);
export const currency = (code: string) => ({ currency: code, decimals: places(code) });

/** What one of each is worth in riyals. */
const rates: Readonly<Record<string, number>> = {
  ...{ SAR: 1, USD: 3.75, EUR: 4.1, GBP: 4.8, KWD: 12.2, BHD: 9.95, AED: 1.02 },
  ...{ EGP: 0.076, INR: 0.044, PKR: 0.0134, PHP: 0.065, BDT: 0.031 },
};
export const convert = (value: number, from: string, to: string) => (value * rates[from]) / rates[to];

/** Banks by the two digits that an IBAN names them with. The first one is this bank. */
export const banks: Readonly<Record<string, readonly [english: string, arabic: string]>> = {
  '99': ['This bank', 'هذا البنك'],
  '91': ['Harbour Bank', 'بنك المرفأ'],
  '92': ['Cedar Bank', 'بنك الأرز'],
  '93': ['Dune Bank', 'بنك الكثيب'],
};

/** The IBAN of an account number of 14 digits, with right check digits. */
export function iban(number: string, bank = '99'): string {
  const rest = `${bank}0000${number}`;
  const check = 98n - (BigInt(`${rest}281000`) % 97n);
  return `SA${String(check).padStart(2, '0')}${rest}`;
}
export const grouped = (text: string) => text.replace(/.{4}(?=.)/g, '$& ');
