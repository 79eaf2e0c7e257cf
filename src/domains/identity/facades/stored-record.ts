import { type CodeStorageService } from '@framework/core/device/storage';

/** A record that the device keeps as JSON text. What can't be read, or is no record, counts as none. */
export async function readRecord<T extends object>(storage: CodeStorageService, key: string): Promise<T | null> {
  try {
    const text = await storage.getItem(key);
    const value: unknown = typeof text === 'string' ? JSON.parse(text) : text;
    return value instanceof Object && !Array.isArray(value) ? (value as T) : null;
  } catch (error) {
    console.warn(`What the device keeps as "${key}" can not be read.`, error);
    return null;
  }
}
