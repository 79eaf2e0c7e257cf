export const DAY = 86_400_000;
const ZONE = 3 * 3_600_000;

/** A moment as the bank writes it: by its own clock, without a zone. */
export const stamp = (at = Date.now()) => new Date(at + ZONE).toISOString().slice(0, 19);
export const daysAgo = (days: number) => stamp(Date.now() - days * DAY);
