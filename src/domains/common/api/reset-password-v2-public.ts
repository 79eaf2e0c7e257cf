/*
 * Posts an identity check for a password reset, with `CheckIdRequestNew` as the model sent and
 * `CheckIdResponseNew` as the one answered.
 */
import { Injectable } from '@angular/core';
import { apiService, post } from '@framework/connection/api-service';
import { CheckIdRequestNew, CheckIdResponseNew } from '@domains/common/models/check-id';

@Injectable({ providedIn: 'root' })
export class ResetPasswordV2PublicApi extends apiService({
  postId: post('/public/v2/resetPassword/id', CheckIdRequestNew, CheckIdResponseNew),
}) {}
