/*
 * Declares the GET calls that read income choices, one injectable service for each resource and,
 * where both exist, for each version and each private or public side. The calls keep no state; a
 * caller picks the service, and the answer comes back as a list of the model named in `many`.
 * Where a path holds a name in double braces, the caller must pass a value of that name in
 * `params`.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { KeyIntegerDescriptionResponse } from '../models/key-integer-description-response';

/**
 * Additional income has its own resource here, apart from the monthly additional incomes below, so
 * the two lists are fetched separately.
 */
@Injectable({ providedIn: 'root' })
export class AdditionalIncomePrivateApi extends apiService({
  getAdditionalIncomePrivate: get('/private/v1/additional_income', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class MonthlyAdditionalIncomesPrivateApi extends apiService({
  getMonthlyAdditionalIncomesPrivate: get('/private/v1/monthly_additional_incomes', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class MonthlyAdditionalIncomesPublicApi extends apiService({
  getMonthlyAdditionalIncomesPublic: get('/public/v1/monthly_additional_incomes', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class MonthlyIncomePaymentMethodPublicApi extends apiService({
  getMonthlyIncomePaymentMethodPublic: get('/public/v1/monthly_income_payment_method', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesV2PrivateApi extends apiService({
  getMonthlyIncomesV2Private: get('/private/v2/monthly_incomes', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesV2PublicApi extends apiService({
  getMonthlyIncomesV2Public: get('/public/v2/monthly_incomes', many(KeyDescriptionResponse), { contentType: null }),
}) {}

/**
 * Two forms of one resource: with `params: { occupationCode }` the code becomes the last part of
 * the path, and without it the whole list is asked for.
 */
@Injectable({ providedIn: 'root' })
export class MonthlyIncomesInformationPrivateApi extends apiService({
  getMonthlyIncomesInformationPrivateByOccupationCode: get('/private/v1/monthly_incomes_information/{{occupationCode}}', many(KeyDescriptionResponse), { contentType: null }),
  getMonthlyIncomesInformationPrivate: get('/private/v1/monthly_incomes_information', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class MonthlyIncomesInformationV2PrivateApi extends apiService({
  getMonthlyIncomesInformationV2PrivateByOccupationCode: get('/private/v2/monthly_incomes_information/{{occupationCode}}', many(KeyDescriptionResponse), { contentType: null }),
  getMonthlyIncomesInformationV2Private: get('/private/v2/monthly_incomes_information', many(KeyDescriptionResponse), { contentType: null }),
}) {}

/**
 * Both forms answer with the same model, so a caller can keep either answer in the same place.
 */
@Injectable({ providedIn: 'root' })
export class MonthlyIncomesInformationV2PublicApi extends apiService({
  getMonthlyIncomesInformationV2PublicByOccupationCode: get('/public/v2/monthly_incomes_information/{{occupationCode}}', many(KeyDescriptionResponse), { contentType: null }),
  getMonthlyIncomesInformationV2Public: get('/public/v2/monthly_incomes_information', many(KeyDescriptionResponse), { contentType: null }),
}) {}

/**
 * The two answers differ in model: the list for one employment status has `KeyDescriptionResponse`
 * items, the whole list has `KeyIntegerDescriptionResponse` items. They can't share a typed holder
 * without a conversion.
 */
@Injectable({ providedIn: 'root' })
export class MonthlyIncomesPrivateApi extends apiService({
  getMonthlyIncomesPrivateByEmpStatus: get('/private/v1/monthly_incomes/{{empStatus}}', many(KeyDescriptionResponse), { contentType: null }),
  getMonthlyIncomesPrivate: get('/private/v1/monthly_incomes', many(KeyIntegerDescriptionResponse), { contentType: null }),
}) {}
