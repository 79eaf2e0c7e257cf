/*
 * Declares the HTTP calls for transfers as one table, from which `apiService` builds the base of
 * an injectable client. Each entry gives a method its verb, its path with placeholders in double
 * braces, and the model of its answer. Posts and patches name the model of the body before that of
 * the answer.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, paged, patch, post } from '@framework/connection/api-service';
import { choices } from '@framework/models/model';
import {
  FinancialTransaction, RecentTransfer, RecentTransferResponse, TransactionInquiryDropdownValues, TransactionInquirySearchByDate,
  TransactionInquirySearchByPeriod, Transfer,
} from '../models/transfers';

/** The allowed values of path and query parameters. */
export const GetTransfersPrivateByIdAndPathPathEnum = choices(['local', 'ips', 'sendora', 'proxy']);
/**
 * This and the two below are the same object as the one above, so a value added there is at once
 * allowed for reading, patching, receipts and posting.
 */
export const PatchTransfersPrivateByIdAndPathPathEnum = GetTransfersPrivateByIdAndPathPathEnum;
export const GetPdfByIdAndPathPathEnum = GetTransfersPrivateByIdAndPathPathEnum;
export const PostTransfersPrivateByPathPathEnum = GetTransfersPrivateByIdAndPathPathEnum;

/**
 * A key of the table is the name under which facades call the request, and its placeholders are
 * filled from `params`. The two inquiry searches are posts because their criteria are a body
 * model, and they carry the override 'GET'.
 */
@Injectable({ providedIn: 'root' })
export class TransfersPrivateApi extends apiService({
  getAlive: get('/private/v1/transfers/alive', many(Transfer)),
  getTransfersPrivateByIdAndPath: get('/private/v1/transfers/{{id}}/{{path}}', Transfer),
  patchTransfersPrivateByIdAndPath: patch('/private/v1/transfers/{{id}}/{{path}}', Transfer, Transfer),
  getPdfByIdAndPath: get('/private/v1/transfers/{{id}}/pdf/{{path}}', file),
  getPdfById: get('/private/v1/transfers/{{id}}/pdf', file),
  getTransfersPrivateById: get('/private/v1/transfers/{{id}}', Transfer),
  patchTransfersPrivateById: patch('/private/v1/transfers/{{id}}', Transfer, Transfer),
  postTransfersPrivateByPath: post('/private/v1/transfers/{{path}}', Transfer, Transfer),
  getRecentSearch: get('/private/v1/transfers/recent/search', many(RecentTransfer)),
  getRecentByTransferIndex: get('/private/v1/transfers/recent/{{transferIndex}}', RecentTransferResponse, { contentType: null }),
  getTransactionInquiryDropdownValues: get('/private/v1/transfers/transactionInquiry/dropdownValues', TransactionInquiryDropdownValues),
  getTransactionInquirySearchByDate: post('/private/v1/transfers/transactionInquiry/search_by_date', TransactionInquirySearchByDate, paged(many(FinancialTransaction)), { override: 'GET' }),
  getTransactionInquirySearchByPeriod: post('/private/v1/transfers/transactionInquiry/search_by_period', TransactionInquirySearchByPeriod, paged(many(FinancialTransaction)), { override: 'GET' }),
  postTransfersPrivate: post('/private/v1/transfers', Transfer, Transfer),
}) {}
