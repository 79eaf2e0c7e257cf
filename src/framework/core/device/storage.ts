import { Injectable } from '@angular/core';

/** Keeps texts and plain records on the device. A rejected promise means that the store failed. */
@Injectable({ providedIn: 'root' })
export class CodeStorageService {
  async getItem<T = unknown>(key: string): Promise<T | null> {
    const stored = localStorage.getItem(key);
    if (stored === null) return null;
    try {
      return JSON.parse(stored) as T;
    } catch {
      // Not JSON: other code stored plain text under this key.
      return stored as T;
    }
  }

  async setItem(key: string, value: unknown): Promise<void> {
    localStorage.setItem(key, JSON.stringify(value ?? null));
  }

  async removeItem(key: string): Promise<void> {
    localStorage.removeItem(key);
  }
}
