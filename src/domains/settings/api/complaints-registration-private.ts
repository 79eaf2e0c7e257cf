/*
 * Files a complaint and follows it up: create it, read or patch it by id, list those under alive
 * and download its pdf or attachment. The attachment's placeholder is transactionId, while the
 * other paths use id, so the params must be named to match.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, patch, post } from '@framework/connection/api-service';
import { ComplaintsRequestTransaction } from '../models/complaints-registration';

@Injectable({ providedIn: 'root' })
export class ComplaintsRegistrationPrivateApi extends apiService({
  getAlive: get('/private/v1/complaintsRegistration/alive', many(ComplaintsRequestTransaction)),
  getDownloadAttachmentByTransactionId: get('/private/v1/complaintsRegistration/downloadAttachment/{{transactionId}}', file),
  getPdfById: get('/private/v1/complaintsRegistration/{{id}}/pdf', file),
  getComplaintsRegistrationPrivateById: get('/private/v1/complaintsRegistration/{{id}}', ComplaintsRequestTransaction),
  patchComplaintsRegistrationPrivateById: patch('/private/v1/complaintsRegistration/{{id}}', ComplaintsRequestTransaction, ComplaintsRequestTransaction),
  postComplaintsRegistrationPrivate: post('/private/v1/complaintsRegistration', ComplaintsRequestTransaction, ComplaintsRequestTransaction),
}) {}
