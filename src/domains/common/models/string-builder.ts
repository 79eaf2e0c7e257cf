/*
 * Declares a record without fields, as server-types.ts does under the same name.
 */
import { model } from '@framework/models/model';

export class StringBuilder extends model('StringBuilder', {}) {}
