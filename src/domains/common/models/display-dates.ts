import { DATE_FORMAT, formatDate } from '@framework/core/util/dates';

/** Rewrites these dates of a record as the customer reads them. A missing one becomes the empty text. */
export const displayDates =
  <const K extends string>(...fields: K[]) =>
  <T extends Partial<Record<K, string>>>(record: T): T =>
    Object.assign(record, Object.fromEntries(fields.map((field) => [field, formatDate(record[field], DATE_FORMAT)])));
