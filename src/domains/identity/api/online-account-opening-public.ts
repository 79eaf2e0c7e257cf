/*
 * Declares the v1 calls for opening an account online. GET calls supply the choices for a form,
 * such as cities, regions and wealth levels, while OnlineAccountOpening is the model that runs
 * through most of the form's own steps. Party info, risk and the bare path take that model and
 * return it, and retrieve_session and handle_iam_error return it without being sent one. The class
 * holds no application data itself, so callers carry the model from one call to the next.
 */
import { Injectable } from '@angular/core';
import { Region } from '@domains/common/models/region';
import { apiService, get, many, post, raw, whole } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import {
  City, CityOpening, OaoInitInfoRequest, OaoInitInfoRest, OaoMobileValidationRest, OnlineAccountOpening, VerifyMobileNumber,
} from '../models/online-account-opening';

/**
 * Values named in double braces become part of the path: a regionID of 7 asks for .../cities/7.
 * The two city calls give different models, City for the full list and CityOpening for one region.
 * The GETs set contentType to null and the POSTs to JSON, except getCountries, getRetrieveSession
 * and postOnlineAccountOpeningPublic, which pass no options and so take the defaults of
 * apiService.
 */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningPublicApi extends apiService({
  getAllCities: get('/public/v1/online_account_opening/all-cities', many(City), { contentType: null }),
  postBlacklist: post('/public/v1/online_account_opening/blacklist', OnlineAccountOpening, whole, { contentType: 'application/json' }),
  getCitiesByRegionID: get('/public/v1/online_account_opening/cities/{{regionID}}', many(CityOpening), { contentType: null }),
  getCountries: get('/public/v1/online_account_opening/countries', many(KeyDescriptionResponse)),
  getEducationLevels: get('/public/v1/online_account_opening/education_levels', many(KeyDescriptionResponse), { contentType: null }),
  getFatcaLink: get('/public/v1/online_account_opening/fatca-link', raw, { contentType: null }),
  postHandleIamError: post('/public/v1/online_account_opening/handle_iam_error', null, OnlineAccountOpening, { contentType: 'application/json' }),
  postInitInfo: post('/public/v1/online_account_opening/init_info', OaoInitInfoRequest, OaoInitInfoRest, { contentType: 'application/json' }),
  getProofMainIncome: get('/public/v1/online_account_opening/proof_main_income', many(KeyDescriptionResponse), { contentType: null }),
  getRegions: get('/public/v1/online_account_opening/regions', many(Region), { contentType: null }),
  getRequestOTPByMobile: get('/public/v1/online_account_opening/requestOTP/{{mobile}}', whole, { contentType: null }),
  postRetrievePartyInfo: post('/public/v1/online_account_opening/retrieve_party_info', OnlineAccountOpening, OnlineAccountOpening, { contentType: 'application/json' }),
  getRetrieveSession: get('/public/v1/online_account_opening/retrieve_session', OnlineAccountOpening),
  postRisk: post('/public/v1/online_account_opening/risk', OnlineAccountOpening, OnlineAccountOpening, { contentType: 'application/json' }),
  postSaveApplication: post('/public/v1/online_account_opening/save_application', OnlineAccountOpening, whole, { contentType: 'application/json' }),
  postOnlineAccountOpeningPublic: post('/public/v1/online_account_opening', OnlineAccountOpening, OnlineAccountOpening),
  postValidatePreliminaryForm: post('/public/v1/online_account_opening/validate-preliminary-form', OnlineAccountOpening, raw, { contentType: 'application/json' }),
  postValidateMobileNumber: post('/public/v1/online_account_opening/validateMobileNumber', VerifyMobileNumber, OaoMobileValidationRest, { contentType: 'application/json' }),
  getValidateOTPByOtp: get('/public/v1/online_account_opening/validateOTP/{{otp}}', raw, { contentType: null }),
  postValidateFinalInput: post('/public/v1/online_account_opening/validate_final_input', OnlineAccountOpening, raw, { contentType: 'application/json' }),
  getWealthLevels: get('/public/v1/online_account_opening/wealth_levels', many(KeyDescriptionResponse), { contentType: null }),
  getWealthLevelsKyc: get('/public/v1/online_account_opening/wealth_levels_kyc', many(KeyDescriptionResponse), { contentType: null }),
}) {}
