/*
 * Declares the Nafath calls. Both POSTs give a NafathRedirectionResponse, but postLocation has no
 * body model and is marked as JSON, whereas postCallback takes a form and must stay URL-encoded;
 * the two GETs are answered raw.
 */
import { Injectable } from '@angular/core';
import { apiService, form, get, post, raw } from '@framework/connection/api-service';
import { NafathRedirectionResponse } from '../models/nafath';

@Injectable({ providedIn: 'root' })
export class NafathPublicApi extends apiService({
  postLocation: post('/public/v1/nafath/location', null, NafathRedirectionResponse, { contentType: 'application/json' }),
  postCallback: post('/public/v1/nafath/callback', form, NafathRedirectionResponse, { contentType: 'application/x-www-form-urlencoded' }),
  getTest: get('/public/v1/nafath/test', raw, { contentType: null }),
  getNafathPublic: get('/public/v1/nafath', raw, { contentType: null }),
}) {}
