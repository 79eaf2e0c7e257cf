/*
 * Gathers stateless helpers behind one root service. The track functions are built once as fields,
 * so their identity stays the same between calls. Date calls go straight to formatDate, and
 * deserializeModelObjProps hands each member to getDeserializedModel.
 */
import { Injectable } from '@angular/core';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { formatDate, type DateValue } from './dates';

/** What tells a list's row from the others: the first of these fields that is set, or else its place. */
const by =
  (...fields: string[]) =>
  (index: number, item: unknown): unknown =>
    fields.map((field) => (item as Record<string, unknown> | undefined)?.[field]).find(Boolean) ?? index;

@Injectable({ providedIn: 'root' })
export class CommonUtil {
  readonly trackByIdFn = by('id', 'billerId', 'acountId', 'aliasId');
  readonly trackByControlNameFn = by('controlName');
  readonly trackByCodeFn = by('code');
  readonly trackByKeyFn = by('key');
  readonly trackByValueFn = by('value');
  readonly trackByComplaintNumberFn = by('complaintNumber');
  readonly trackByFieldFn = by('fieldName');
  readonly trackByDailyLimitsFn = by('userSelectedLimit');
  readonly trackByUuidFn = by('uuid');
  readonly trackByItem = by();
  /**
   * A row without accountDetails falls back to its index.
   */
  readonly trackByIPSAccountDataIdFn = (index: number, item?: { accountDetails?: object }) => by('aliasId')(index, item?.accountDetails);

  /** Plain data in place of records. */
  getDeserializedModel(value: unknown): unknown {
    if (Array.isArray(value)) return value.map((element) => this.getDeserializedModel(element));
    // The instanceof test comes first because `in` throws on a primitive. A plain object without
    // json is returned as it is, so records deeper inside it stay records.
    return value instanceof Object && 'json' in value && typeof value.json === 'function' ? (value.json as () => unknown)() : value;
  }

  deserializeModelObjProps(value: object): Record<string, unknown> {
    return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, this.getDeserializedModel(member)]));
  }

  /** The key's Base64 text alone, in one line. */
  sanitizePublicKey(key: string): string {
    // The lazy match ends at the marker's own closing dashes; a greedy one could swallow key text
    // up to its first digit.
    return key.replace(/-{5}\D+?-{5}/g, '').replace(/[\r\n]/g, '');
  }

  getFormattedDate(date: DateValue, pattern: string): string {
    return formatDate(date, pattern);
  }

  getFormattedDateFormat(date: DateValue, inputPattern: string, outputPattern: string): string {
    // The output pattern goes before the input pattern here, the reverse of this method's own
    // order.
    return formatDate(date, outputPattern, inputPattern);
  }

  mapObject(names: Readonly<Record<string, string>>): KeyDescriptionResponse[] {
    // Integer-like keys come first, ascending, then the others as inserted.
    return Object.entries(names).map(([key, description]) => new KeyDescriptionResponse({ key, description }));
  }
}
