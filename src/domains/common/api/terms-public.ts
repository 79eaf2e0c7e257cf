/*
 * Fetches terms and conditions by a POST to a public address, since the choice of terms travels in
 * the body as `TermsAndConditionsRequest`.
 */
import { Injectable } from '@angular/core';
import { apiService, post } from '@framework/connection/api-service';
import { TermsAndConditionsRequest, TermsAndConditionsResponse } from '@domains/common/models/terms';

@Injectable({ providedIn: 'root' })
export class TermsPublicApi extends apiService({
  postTermsPublic: post('/public/v1/terms', TermsAndConditionsRequest, TermsAndConditionsResponse),
}) {}
