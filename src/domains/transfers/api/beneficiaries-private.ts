import { Injectable } from '@angular/core';
import { apiService, file, get, many, patch, post, transaction, whole } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { choices } from '@framework/models/model';
import { Beneficiary } from '../models/beneficiary';
import { ActivationCallbackTransRequest, BeneficiaryAddCmd, BeneficiaryBankDetails, BeneficiaryBankName, BeneficiaryCountryDto, BeneficiaryListOperationRequest, BeneficiaryUpdateNickNameRequest, CustomerAddressType } from '../models/beneficiary-requests';

/** The allowed values of path and query parameters. */
export const GetBeneficiariesPrivateByTypeTypeEnum = choices(['BANK', 'LOCAL', 'INTERNATIONAL', 'CHARITY', 'SENDORA', 'P2P', 'IPS']);

@Injectable({ providedIn: 'root' })
export class BeneficiariesPrivateApi extends apiService({
  ...transaction('Activate', '/private/v1/beneficiaries/activate', BeneficiaryListOperationRequest, whole),
  postActivationCallback: post('/private/v1/beneficiaries/activation_callback', ActivationCallbackTransRequest, ActivationCallbackTransRequest),
  ...transaction('Add', '/private/v1/beneficiaries/add', BeneficiaryAddCmd, file),
  getBankName: post('/private/v1/beneficiaries/bank_name', BeneficiaryBankName, BeneficiaryBankName, { contentType: null, override: 'GET' }),
  getBeneficiaryCurrenciesByIsoCountryCode: get('/private/v1/beneficiaries/beneficiary_currencies/{{isoCountryCode}}', many(KeyDescriptionResponse), { contentType: null }),
  getCountries: get('/private/v1/beneficiaries/countries', many(BeneficiaryCountryDto), { contentType: null }),
  ...transaction('Delete', '/private/v1/beneficiaries/delete', BeneficiaryListOperationRequest, whole),
  getIpsBanks: get('/private/v1/beneficiaries/ips_banks', many(KeyDescriptionResponse), { contentType: null }),
  getLocalBanks: get('/private/v1/beneficiaries/local_banks', many(KeyDescriptionResponse), { contentType: null }),
  getMatchingBanks: get('/private/v1/beneficiaries/matching_banks', many(BeneficiaryBankDetails), { query: ['popupateBankDataType', 'accountNumber', 'swiftbic', 'bankRouteCode', 'beneficiaryCountry'], retries: 2 }),
  getRemitterData: get('/private/v1/beneficiaries/remitter_data', CustomerAddressType, { contentType: null }),
  getBeneficiariesPrivateByType: get('/private/v1/beneficiaries/{{type}}', many(Beneficiary), { query: ['cacheable'] }),
  getUpdateNicknameAlive: get('/private/v1/beneficiaries/update_nickname/alive', many(BeneficiaryUpdateNickNameRequest)),
  getUpdateNicknamePdfById: get('/private/v1/beneficiaries/update_nickname/{{id}}/pdf', whole),
  getUpdateNicknameById: get('/private/v1/beneficiaries/update_nickname/{{id}}', BeneficiaryUpdateNickNameRequest),
  patchUpdateNicknameById: patch('/private/v1/beneficiaries/update_nickname/{{id}}', BeneficiaryUpdateNickNameRequest, BeneficiaryListOperationRequest),
  postUpdateNicknameUpdatePost: post('/private/v1/beneficiaries/update_nickname/updatePost', BeneficiaryUpdateNickNameRequest, BeneficiaryUpdateNickNameRequest),
  postUpdateNickname: post('/private/v1/beneficiaries/update_nickname', BeneficiaryUpdateNickNameRequest, BeneficiaryUpdateNickNameRequest),
}) {}
