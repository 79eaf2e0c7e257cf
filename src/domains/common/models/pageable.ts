/*
 * Describes a page by offset, number and size, with its ordering nested as a Sort record.
 */
import { boolean, model, number, record } from '@framework/models/model';
import { Sort } from './sort';

export class Pageable extends model('Pageable', {
  offset: number,
  pageNumber: number,
  pageSize: number,
  paged: boolean,
  sort: record(() => Sort),
  unpaged: boolean,
}) {}
