/*
 * Reaches version 2 of the beneficiary resource. The post takes a `SendoraBeneficiaryRequestV`,
 * while reading and patching work with `SendoraBeneficiaryRequest`, so a caller has to convert its
 * record before the post.
 */
import { Injectable } from '@angular/core';
import { apiService, get, patch, post } from '@framework/connection/api-service';
import { SendoraBeneficiaryRequest, SendoraBeneficiaryRequestV } from '../models/sendora';

@Injectable({ providedIn: 'root' })
export class SendoraV2PrivateApi extends apiService({
  postBeneficiaries: post('/private/v2/sendora/beneficiaries', SendoraBeneficiaryRequestV, SendoraBeneficiaryRequest),
  getBeneficiariesById: get('/private/v2/sendora/beneficiaries/{{id}}', SendoraBeneficiaryRequest),
  patchBeneficiariesById: patch('/private/v2/sendora/beneficiaries/{{id}}', SendoraBeneficiaryRequest, SendoraBeneficiaryRequest),
}) {}
