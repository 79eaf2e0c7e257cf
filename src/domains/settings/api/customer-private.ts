/*
 * Covers the update of a customer's KYC information as a transaction, from the checks before it to
 * its pdf. The checks tell whether the data may be updated, whether an occupation is high risk and
 * whether the KYC data and mobile number are valid. CustomerKYCInformationDto then carries the
 * data through the posts and the patch.
 */
import { Injectable } from '@angular/core';
import { Transaction } from '@domains/common/models/transaction';
import { apiService, file, get, many, patch, post, raw, whole } from '@framework/connection/api-service';
import { CustomerKYCInformationDto, CustomerKYCUpdatableDto, ValidateKYCDataDto } from '../models/customer';

/**
 * Reading by id answers with a Transaction, although patching the same path answers with a
 * CustomerKYCInformationDto, so the two results aren't interchangeable. Likewise inquery takes the
 * same body as manage and update but answers whole instead of with the model. The occupation for
 * the high-risk check goes in the query.
 */
@Injectable({ providedIn: 'root' })
export class CustomerPrivateApi extends apiService({
  getKycUpdateCustomerKYCinfoAlive: get('/private/v1/customer/kyc/updateCustomerKYCinfo/alive', many(CustomerKYCInformationDto)),
  getKycUpdateCustomerKYCinfoCheckUpdatable: get('/private/v1/customer/kyc/updateCustomerKYCinfo/checkUpdatable', CustomerKYCUpdatableDto, { contentType: null }),
  getKycUpdateCustomerKYCinfoCheckHighRisk: get('/private/v1/customer/kyc/updateCustomerKYCinfo/check_high_risk', raw, { query: ['occupation'] }),
  getKycUpdateCustomerKYCinfoData: get('/private/v1/customer/kyc/updateCustomerKYCinfo/data', CustomerKYCInformationDto),
  getKycUpdateCustomerKYCinfoPdfById: get('/private/v1/customer/kyc/updateCustomerKYCinfo/{{id}}/pdf', file),
  getKycUpdateCustomerKYCinfoById: get('/private/v1/customer/kyc/updateCustomerKYCinfo/{{id}}', Transaction),
  patchKycUpdateCustomerKYCinfoById: patch('/private/v1/customer/kyc/updateCustomerKYCinfo/{{id}}', CustomerKYCInformationDto, CustomerKYCInformationDto, { contentType: 'application/json' }),
  postKycUpdateCustomerKYCinfoInquery: post('/private/v1/customer/kyc/updateCustomerKYCinfo/inquery', CustomerKYCInformationDto, whole),
  postKycUpdateCustomerKYCinfoManage: post('/private/v1/customer/kyc/updateCustomerKYCinfo/manage', CustomerKYCInformationDto, CustomerKYCInformationDto),
  postKycUpdateCustomerKYCinfoUpdate: post('/private/v1/customer/kyc/updateCustomerKYCinfo/update', CustomerKYCInformationDto, CustomerKYCInformationDto),
  postKycUpdateCustomerKYCinfo: post('/private/v1/customer/kyc/updateCustomerKYCinfo', CustomerKYCInformationDto, CustomerKYCInformationDto),
  getKycUpdateCustomerKYCinfoValidateCustomerKYC: get('/private/v1/customer/kyc/updateCustomerKYCinfo/validateCustomerKYC', ValidateKYCDataDto),
  getKycUpdateCustomerKYCinfoValidateMobileNumber: get('/private/v1/customer/kyc/updateCustomerKYCinfo/validateMobileNumber', raw),
}) {}
