/*
 * Turns errors into small entries and keeps the last ten, both in a subject that others can follow
 * and in the device's storage. The list is undefined until the stored one has been read, and stays
 * so where the environment switches monitoring off. addError goes by that and drops what comes
 * earlier.
 */
import { inject, Injectable } from '@angular/core';
import { ConnectionResponse } from '@framework/connection/response';
import { CodeStorageService } from '@framework/core/device/storage';
import { BehaviorSubject } from 'rxjs';
import { environment } from '../environment/environment';

export interface ErrorEntry {
  readonly message: string;
  readonly date: string;
  readonly stack?: string;
  readonly value: string;
}

const STORAGE_KEY = 'appErrorMonitoringId';
const KEPT = 10;

/** Keeps the newest errors on the device for testers. The shipped app keeps none. */
@Injectable({ providedIn: 'root' })
export class ErrorMonitoringService {
  readonly #storage = inject(CodeStorageService);
  readonly #errors = new BehaviorSubject<readonly ErrorEntry[] | undefined>(undefined);
  readonly errors$ = this.#errors.asObservable();

  constructor() {
    if (environment.errorMonitoring) void this.#load();
  }

  addError(error: unknown): void {
    if (this.#errors.value) this.#keep([...this.#errors.value, entryOf(error)]);
  }

  async #load(): Promise<void> {
    const stored = await this.#storage.getItem(STORAGE_KEY).catch(() => null);
    this.#keep(read(stored));
  }

  #keep(errors: readonly ErrorEntry[]): void {
    // Newer entries stand at the end, so an eleventh pushes out the first.
    const kept = errors.slice(-KEPT);
    this.#errors.next(kept);
    // A failed write is ignored; the list in memory has already been published.
    this.#storage.setItem(STORAGE_KEY, JSON.stringify(kept)).catch(() => undefined);
  }
}

function read(stored: unknown): readonly ErrorEntry[] {
  try {
    // A missing item arrives as null, becomes the text 'null' and parses to null again, which is
    // no array and gives an empty list.
    const list: unknown = JSON.parse(String(stored));
    // One malformed entry discards the whole stored list.
    return Array.isArray(list) && list.every(isEntry) ? (list as ErrorEntry[]) : [];
  } catch {
    return [];
  }
}

const isEntry = (entry: Partial<ErrorEntry> | null) => [entry?.message, entry?.date].every((text) => text && typeof text === 'string');

function entryOf(error: unknown): ErrorEntry {
  const date = localTime(new Date());
  if (error instanceof ConnectionResponse) {
    const { status, statusText, request } = error;
    return { message: `${status}: ${statusText}`, date, value: `${status}: ${request.url}` };
  }
  // Null and undefined can be thrown too, and destructuring them would fail. Null gives the
  // message 'Unknown' and the value 'null'.
  const { message, stack } = (error ?? {}) as Partial<Error>;
  return { message: message || 'Unknown', date, ...(stack && { stack }), value: String(error) };
}

/** As 2026-01-05 09:04:07. */
function localTime(now: Date): string {
  const two = (n: number) => String(n).padStart(2, '0');
  // getMonth counts from 0, so January is 0 + 1 and becomes '01'.
  const day = [now.getFullYear(), two(now.getMonth() + 1), two(now.getDate())].join('-');
  return `${day} ${[now.getHours(), now.getMinutes(), now.getSeconds()].map(two).join(':')}`;
}
