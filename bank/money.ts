const decimals = (currency: string) => (currency === 'KWD' || currency === 'BHD' ? 3 : 2);

/** An `Amount` as every record holds it. */
export const amount = (value: number, currency = 'SAR') => {
  const places = decimals(currency);
  const rounded = Number(value.toFixed(places));
  const display = rounded.toLocaleString('en-US', { minimumFractionDigits: places, maximumFractionDigits: places });
  return { value: rounded, currency, decimals: places, display };
};
export const currency = (code: string) => ({ currency: code, decimals: decimals(code) });

/** What one of each is worth in riyals. */
const rates: Readonly<Record<string, number>> = { SAR: 1, USD: 3.75, EUR: 4.1, GBP: 4.8, KWD: 12.2 };
export const convert = (value: number, from: string, to: string) => (value * rates[from]) / rates[to];
