/*
 * Declares two POST calls under /auth/v1/common, generateIVR and inquireIVR; both send a
 * RegisterUserRequest and read a RegisterUserResponse, so only the path tells them apart.
 */
import { Injectable } from '@angular/core';
import { RegisterUserResponse } from '@domains/common/models/register-user-response';
import { apiService, post } from '@framework/connection/api-service';
import { RegisterUserRequest } from '../models/register-user-request';

@Injectable({ providedIn: 'root' })
export class CommonAuthApi extends apiService({
  postGenerateIVR: post('/auth/v1/common/generateIVR', RegisterUserRequest, RegisterUserResponse),
  postInquireIVR: post('/auth/v1/common/inquireIVR', RegisterUserRequest, RegisterUserResponse),
}) {}
