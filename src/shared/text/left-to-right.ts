/** For a number or a range inside plain text: Unicode isolates keep its order on Arabic pages too. */
export const leftToRight = (text: string | null | undefined) => `\u2066${text ?? ''}\u2069`;
/** A number in groups, such as a phone number, stays on one line. */
export const unbroken = (text: string) => text.replace(/(?<=[\d*]) (?=[\d*])/g, '\u00A0');
