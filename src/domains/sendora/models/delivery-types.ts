/** How a remittance reaches its beneficiary. The bank writes MoneyGram's with a blank; only a quote has an underscore. */
export const MONEYGRAM_PICKUP = 'MONEYGRAM PICKUP';
export const MONEYGRAM_DEPOSIT = 'MONEYGRAM DDEPOSIT';
export const MONEYGRAM_COURIER = 'MONEYGRAM COURIER';

const oneOf =
  (...types: readonly string[]) =>
  (type: string | null | undefined): boolean =>
    types.includes(type ?? '');

export const isDeposit = oneOf('DDEPOSIT', 'XMDDEPOSIT');
export const isPickup = oneOf('PICKUP', 'XMPICKUP');
export const isCourier = oneOf('COURIER', 'DIRCOUR');
export const isMoneygram = oneOf(MONEYGRAM_PICKUP, MONEYGRAM_DEPOSIT, MONEYGRAM_COURIER);
/** For these MoneyGram sends its own list of the fields that it needs of a beneficiary. */
export const isMoneygramDynamic = oneOf(MONEYGRAM_DEPOSIT, MONEYGRAM_COURIER);
