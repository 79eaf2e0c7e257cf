/*
 * Declares the GET calls that read cities, countries, regions and residences, one injectable
 * service for each resource and side. They take no path values and keep no state. The answers are
 * lists of keys with descriptions, except for the regions, which have a model of their own, and
 * the FATCA countries, which come without a model.
 */
import { Injectable } from '@angular/core';
import { apiService, get, many, raw } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { Region } from '../models/region';

@Injectable({ providedIn: 'root' })
export class CitiesCcPrivateApi extends apiService({
  getCitiesCcPrivate: get('/private/v1/cities_cc', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class CitiesPrivateApi extends apiService({
  getCitiesPrivate: get('/private/v1/cities', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class CountriesPrivateApi extends apiService({
  getCountriesPrivate: get('/private/v1/countries', many(KeyDescriptionResponse), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class CountriesPublicApi extends apiService({
  getCountriesPublic: get('/public/v1/countries', many(KeyDescriptionResponse), { contentType: null }),
}) {}

/**
 * No model describes this answer: `CommonFacade` treats it as an object of names by country code
 * and turns it into a list itself.
 */
@Injectable({ providedIn: 'root' })
export class FatcaCountriesPrivateApi extends apiService({
  getFatcaCountriesPrivate: get('/private/v1/fatca_countries', raw, { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class RegionsPrivateApi extends apiService({
  getRegionsPrivate: get('/private/v1/regions', many(Region), { contentType: null }),
}) {}

@Injectable({ providedIn: 'root' })
export class ResidencesPrivateApi extends apiService({
  getResidencesPrivate: get('/private/v1/residences', many(KeyDescriptionResponse), { contentType: null }),
}) {}
