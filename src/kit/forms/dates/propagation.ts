/*
 * Copies a picked day from one calendar's property of an owner to another's, converted on the way,
 * and then tells the owner. Choosing by calendar type only calls the owner's own methods, so the
 * owner decides what they do.
 */
import { type ZuiCalendarType } from './calendars';
import { type ZuiDate, type ZuiDateRange } from './date';

/**
 * An object that keeps the picked day separately for each calendar. The kit's own fields don't need this: their model holds one value and converts it.
 */
export type ZuiDatepickerOwner = Record<`${ZuiCalendarType}Date`, ZuiDate | ZuiDateRange | null | undefined> &
  Record<`${ZuiCalendarType}DateIsChanged` | `propagateDateTo${'Ummalqura' | 'Greg' | 'Hijri'}`, () => void> & {
    readonly calendarType: ZuiCalendarType;
  };

function propagate(owner: ZuiDatepickerOwner, source: ZuiDatepickerOwner['gregorianDate'], to: ZuiCalendarType): void {
  // Without a source the target keeps its day and hears nothing.
  if (!source) return;
  owner[`${to}Date`] = source.on(to);
  // Called after the write, so that the owner already finds the new day.
  owner[`${to}DateIsChanged`]();
}

export const propagateGregorianToUmmalqura = (owner: ZuiDatepickerOwner) => propagate(owner, owner.gregorianDate, 'ummalqura');
export const propagateGregorianToHijri = (owner: ZuiDatepickerOwner) => propagate(owner, owner.gregorianDate, 'hijri');
/**
 * The Umm al-Qura day goes first; the Hijri one counts only when that is null or undefined.
 */
export const propagateIslamicToGregorian = (owner: ZuiDatepickerOwner) =>
  propagate(owner, owner.ummalquraDate ?? owner.hijriDate, 'gregorian');

export function propagateDateByCalendarType(owner: ZuiDatepickerOwner): void {
  if (owner.calendarType === 'gregorian') owner.propagateDateToUmmalqura();
  if (owner.calendarType === 'ummalqura') owner.propagateDateToGreg();
  if (owner.calendarType === 'hijri') owner.propagateDateToHijri();
}
