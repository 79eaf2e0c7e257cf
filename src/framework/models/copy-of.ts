import { type AnyModel, type Json, make, type ModelBase } from './model';

/** A deep copy with some fields replaced. A field given as `undefined` is emptied. */
export const copyOf = <T extends ModelBase>(record: T, changes?: Json<T>): T =>
  make(record.constructor as unknown as AnyModel, { ...record.json(), ...(changes as object) }) as T;
