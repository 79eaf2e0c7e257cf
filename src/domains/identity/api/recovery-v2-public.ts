/*
 * Checks an ID for two v2 flows, forgotten ID and password reset. Both classes offer postId with
 * the same models, so the injected class alone decides which path is called.
 */
import { Injectable } from '@angular/core';
import { apiService, post } from '@framework/connection/api-service';
import { CheckIdRequestNew, CheckIdResponseNew } from '../models/check-id';

@Injectable({ providedIn: 'root' })
export class ForgotIdV2PublicApi extends apiService({
  postId: post('/public/v2/forgotId/id', CheckIdRequestNew, CheckIdResponseNew),
}) {}

@Injectable({ providedIn: 'root' })
export class ResetPasswordV2PublicApi extends apiService({
  postId: post('/public/v2/resetPassword/id', CheckIdRequestNew, CheckIdResponseNew),
}) {}
