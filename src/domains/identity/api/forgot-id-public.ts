/*
 * Declares two POST calls for checking an ID; their request models differ, but both are answered
 * with a CheckIdResponse.
 */
import { Injectable } from '@angular/core';
import { apiService, post } from '@framework/connection/api-service';
import { CheckIdFromNinTypeRequest, CheckIdRequest, CheckIdResponse } from '../models/forgot-id';

@Injectable({ providedIn: 'root' })
export class ForgotIdPublicApi extends apiService({
  postChooseType: post('/public/v1/forgotId/chooseType', CheckIdFromNinTypeRequest, CheckIdResponse),
  postId: post('/public/v1/forgotId/id', CheckIdRequest, CheckIdResponse),
}) {}
