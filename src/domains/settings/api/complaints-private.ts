/*
 * Reads complaints, the areas and fields needed to describe one, and their pdf, and sends updates
 * to them. The area reads share one answer model, a list of ComplaintsAreas, and differ in the
 * last part of the path that picks the product.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, post, whole } from '@framework/connection/api-service';
import { choices } from '@framework/models/model';
import {
  Complaint, ComplaintSearch, ComplaintUpdateRequest, ComplaintsAreas, ComplaintsFieldsRequest, ComplaintsFieldsResponse,
} from '../models/complaints';

/** The allowed values of path and query parameters. */
export const ComplaintsPrivateApiEnums = {
  GetComplaintsPrivateStatusEnum: choices(['OPEN', 'CLOSED', 'WORK_IN_PROCES']),
};

/**
 * getFields and getPdf are reads that need a body, so they are declared with post and an override
 * of 'GET'; keep the two together. The general getAreasSubareasServices is the one area read with
 * a fixed query, so its transaction code and type are set here and not by the caller.
 */
@Injectable({ providedIn: 'root' })
export class ComplaintsPrivateApi extends apiService({
  getAreasSubareasServicesAcccountTransaction: get('/private/v1/complaints/areas_subareas_services/acccount_transaction', many(ComplaintsAreas)),
  getAreasSubareasServicesAutoLeasing: get('/private/v1/complaints/areas_subareas_services/auto_leasing', many(ComplaintsAreas)),
  getAreasSubareasServicesCreditCard: get('/private/v1/complaints/areas_subareas_services/credit_card', many(ComplaintsAreas)),
  getAreasSubareasServicesCreditCardTransaction: get('/private/v1/complaints/areas_subareas_services/credit_card_transaction', many(ComplaintsAreas)),
  getAreasSubareasServicesLoan: get('/private/v1/complaints/areas_subareas_services/loan', many(ComplaintsAreas)),
  getAreasSubareasServicesPersonalResident: get('/private/v1/complaints/areas_subareas_services/personal_resident', many(ComplaintsAreas)),
  getAreasSubareasServices: get('/private/v1/complaints/areas_subareas_services', many(ComplaintsAreas), { fixedQuery: { transactionCode: 'GNCM', transactionType: 'G' } }),
  getFields: post('/private/v1/complaints/fields', ComplaintsFieldsRequest, ComplaintsFieldsResponse, { override: 'GET' }),
  getPdf: post('/private/v1/complaints/pdf', ComplaintSearch, file, { override: 'GET' }),
  postUpdateInfo: post('/private/v1/complaints/updateInfo', ComplaintUpdateRequest, whole),
  getComplaintsPrivate: get('/private/v1/complaints', many(Complaint), { query: ['page', 'status'] }),
}) {}
