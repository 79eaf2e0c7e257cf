/*
 * Declares the GET calls that read transfer purposes and reasons. Most answers are lists; the
 * default purpose of a beneficiary is a single record. The services keep no state, so callers hold
 * the answers.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { KeyListPurposesResponse, Purpose, PurposesRespone } from '../models/purpose';

/**
 * A single `Purpose`, not a list. `CommonFacade` turns a 404 from this call into an empty
 * `Purpose`, so that a missing default is no failure there.
 */
@Injectable({ providedIn: 'root' })
export class DefaultPurposesPrivateApi extends apiService({
  getDefaultPurposesPrivateByBeneficiaryId: get('/private/v1/default_purposes/{{beneficiaryId}}', Purpose),
}) {}

@Injectable({ providedIn: 'root' })
export class PurposesSndayTransfersPrivateApi extends apiService({
  getPurposesSndayTransfersPrivate: get('/private/v1/purposesSndayTransfers', many(Purpose)),
}) {}

@Injectable({ providedIn: 'root' })
export class ReasonsPrivateApi extends apiService({
  getReasonsPrivate: get('/private/v1/reasons', many(KeyDescriptionResponse)),
}) {}

@Injectable({ providedIn: 'root' })
export class ReasonsPublicApi extends apiService({
  getReasonsPublic: get('/public/v1/reasons', many(KeyDescriptionResponse)),
}) {}

/**
 * The two lists have different models, so their answers aren't interchangeable.
 */
@Injectable({ providedIn: 'root' })
export class PurposesPrivateApi extends apiService({
  getPersonalTransaction: get('/private/v1/purposes/personal_transaction', many(KeyListPurposesResponse)),
  getPurposesPrivate: get('/private/v1/purposes', many(PurposesRespone)),
}) {}
