/*
 * Describes one page of SadadEsalInvoiceDetail records, with its position, its totals and the sort
 * order.
 */
import { boolean, list, model, number, record } from '@framework/models/model';
import { Pageable } from '@domains/common/models/pageable';
import { Sort } from '@domains/common/models/sort';
import { SadadEsalInvoiceDetail } from './sadad-esal-invoice-detail';

/**
 * The field called number takes the imported number type; numberOfElements concerns this page,
 * totalElements the whole result.
 */
export class PageSadadEsalInvoiceDetail extends model('PageSadadEsalInvoiceDetail', {
  content: list(record(() => SadadEsalInvoiceDetail)),
  empty: boolean,
  first: boolean,
  last: boolean,
  number: number,
  numberOfElements: number,
  pageable: record(() => Pageable),
  size: number,
  sort: record(() => Sort),
  totalElements: number,
  totalPages: number,
}) {}
