export const DAY = 86_400_000;
const ZONE = 3 * 3_600_000;

/** A moment as the bank writes it: by its own clock, without a zone. */
export const stamp = (at = Date.now()) => new Date(at + ZONE).toISOString().slice(0, 19);
export const daysAgo = (days: number) => stamp(Date.now() - days * DAY);
/** The day of a stamp: 2024-03-05. */
export const dayOf = (at: string) => at.slice(0, 10);

/** A stamp for the screens that show a date as it is sent: 05/03/2024, by the Gregorian or the Hijri calendar, or with its time. */
export const dayText = (at: string) => dayOf(at).split('-').reverse().join('/');
export const momentText = (at: string) => `${dayText(at)} ${at.slice(11, 16)}`;
const HIJRI = new Intl.DateTimeFormat('en-GB-u-ca-islamic-umalqura', {
  day: '2-digit',
  month: '2-digit',
  year: 'numeric',
  timeZone: 'UTC',
});
export const hijriText = (at: string) => HIJRI.format(new Date(dayOf(at))).slice(0, 10);
