/*
 * Declares the public registration calls: two ID checks and a reference lookup. The checks are
 * answered in different models, RegisterCheckIdResponse for chooseType and
 * RegisterCheckIdResponseNew for id, so their results need separate handling.
 */
import { Injectable } from '@angular/core';
import { apiService, get, post } from '@framework/connection/api-service';
import {
  EnrollmentReferenceResponse, RegisterCheckIdFromNinTypeRequest, RegisterCheckIdRequest, RegisterCheckIdResponse,
  RegisterCheckIdResponseNew,
} from '../models/register';

@Injectable({ providedIn: 'root' })
export class RegisterPublicApi extends apiService({
  postChooseType: post('/public/v1/register/chooseType', RegisterCheckIdFromNinTypeRequest, RegisterCheckIdResponse),
  postId: post('/public/v1/register/id', RegisterCheckIdRequest, RegisterCheckIdResponseNew),
  getReference: get('/public/v1/register/reference', EnrollmentReferenceResponse),
}) {}
