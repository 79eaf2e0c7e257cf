/*
 * Creates dates on a chosen calendar and writes them as text or JSON. A date made here keeps a
 * reference to this service, and its own toString() and toJSON() come back to the methods of the
 * same name below. Both use one config, merged when the service is made.
 */
import { inject, Injectable } from '@angular/core';
import { type ZuiCalendarType } from './calendars';
import { type ZuiDate, type ZuiDateSource, ZuiGregorianDate, ZuiHijriDate, ZuiUmmalquraDate } from './date';
import { DEFAULT_DATE_CONFIG, ZUI_DATE_CONFIG, type ZuiDateConfig } from './date-config';

const kinds = { gregorian: ZuiGregorianDate, ummalqura: ZuiUmmalquraDate, hijri: ZuiHijriDate };

/** Makes the kit's dates and their texts. */
@Injectable({ providedIn: 'root' })
export class ZuiDateService {
  /**
   * Spreading null adds nothing, so without a provider the defaults stand. A key given as
   * undefined would replace its default.
   */
  readonly #config: ZuiDateConfig = { ...DEFAULT_DATE_CONFIG, ...inject(ZUI_DATE_CONFIG, { optional: true }) };

  getDateConfig(): ZuiDateConfig {
    return this.#config;
  }

  /** Today without a source. */
  create(type: ZuiCalendarType, source?: ZuiDateSource): ZuiDate {
    return new kinds[type](this, source);
  }

  createGregorianDate(source?: ZuiDateSource): ZuiGregorianDate {
    return new ZuiGregorianDate(this, source);
  }

  createUmmalquraDate(source?: ZuiDateSource): ZuiUmmalquraDate {
    return new ZuiUmmalquraDate(this, source);
  }

  createHijriDate(source?: ZuiDateSource): ZuiHijriDate {
    return new ZuiHijriDate(this, source);
  }

  formatDate<T>(date: ZuiDate, converter: (date: ZuiDate) => T): T {
    return converter(date);
  }

  /** Nothing for a day that doesn't exist. */
  toString(date?: ZuiDate | null): string {
    // The date's own converter goes before that of the app. Neither may call date.toString(),
    // which leads back here without end.
    return date?.getValid() ? (date.toStringConverter ?? this.#config.toStringConverter)(date) : '';
  }

  toJSON(date?: ZuiDate | null): string | null {
    return date?.getValid() ? (date.toJSONConverter ?? this.#config.toJSONConverter)(date) : null;
  }
}
