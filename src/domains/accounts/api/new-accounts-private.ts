/*
 * Declares the calls for opening a further account: create, read and change a request, fetch its
 * PDF, and check. One model, NewAccountOpeningRequest, goes both ways in creating and changing.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, patch, post } from '@framework/connection/api-service';
import { CheckNewAccountOpeningResponse, NewAccountOpeningRequest } from '../models/new-accounts';

/**
 * getCheck takes no id and answers with a model of its own, so it can be asked before there is a
 * request.
 */
@Injectable({ providedIn: 'root' })
export class NewAccountsPrivateApi extends apiService({
  postNewAccountsPrivate: post('/private/v1/newAccounts', NewAccountOpeningRequest, NewAccountOpeningRequest),
  getNewAccountsPrivateById: get('/private/v1/newAccounts/{{id}}', NewAccountOpeningRequest),
  patchNewAccountsPrivateById: patch('/private/v1/newAccounts/{{id}}', NewAccountOpeningRequest, NewAccountOpeningRequest),
  getPdfById: get('/private/v1/newAccounts/{{id}}/pdf', file),
  getAlive: get('/private/v1/newAccounts/alive', many(NewAccountOpeningRequest)),
  getCheck: get('/private/v1/newAccounts/check', CheckNewAccountOpeningResponse),
}) {}
