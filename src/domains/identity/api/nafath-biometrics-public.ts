/*
 * Uses one path for two calls: the GET reads a status and names 'force' and '_dob' as query
 * parameters, while the POST declares no body model and returns a new request.
 */
import { Injectable } from '@angular/core';
import { apiService, get, post } from '@framework/connection/api-service';
import { NafathBiometricsNewRequestResponse, NafathBiometricsStatusResponse } from '../models/nafath-biometrics';

@Injectable({ providedIn: 'root' })
export class NafathBiometricsPublicApi extends apiService({
  getNafathBiometricsPublic: get('/public/v1/nafath-biometrics', NafathBiometricsStatusResponse, { query: ['force', '_dob'], silent: true }),
  postNafathBiometricsPublic: post('/public/v1/nafath-biometrics', null, NafathBiometricsNewRequestResponse),
}) {}
