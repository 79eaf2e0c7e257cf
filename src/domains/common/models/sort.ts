/*
 * Describes an ordering by three separate flags, none derived from another here.
 */
import { boolean, model } from '@framework/models/model';

export class Sort extends model('Sort', {
  empty: boolean,
  sorted: boolean,
  unsorted: boolean,
}) {}
