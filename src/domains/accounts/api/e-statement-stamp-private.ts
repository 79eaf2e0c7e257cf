/*
 * Declares the calls for stamped e-statements, from creating a request to fetching its PDF.
 * EStatementStamp is both what is sent and what comes back, so an answer can be held in the same
 * model as the request.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, patch, post } from '@framework/connection/api-service';
import { EStatementStamp } from '../models/e-statement-stamp';

/**
 * The two PDF operations have different paths and take transactionId, where reading and changing a
 * request take id.
 */
@Injectable({ providedIn: 'root' })
export class EStatementStampPrivateApi extends apiService({
  postEStatementStampPrivate: post('/private/v1/eStatementStamp', EStatementStamp, EStatementStamp, { contentType: 'application/json' }),
  getEStatementStampPrivateById: get('/private/v1/eStatementStamp/{{id}}', EStatementStamp),
  patchEStatementStampPrivateById: patch('/private/v1/eStatementStamp/{{id}}', EStatementStamp, EStatementStamp),
  getPdfByTransactionId: get('/private/v1/eStatementStamp/{{transactionId}}/pdf', file),
  getDownloadPDFByTransactionId: get('/private/v1/eStatementStamp/{{transactionId}}/downloadPDF', file),
  getAlive: get('/private/v1/eStatementStamp/alive', many(EStatementStamp)),
}) {}
