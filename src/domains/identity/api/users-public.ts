/*
 * Reads a PublicUser by id, and posts a Username to is_free, whose answer is taken raw.
 */
import { Injectable } from '@angular/core';
import { apiService, get, post, raw } from '@framework/connection/api-service';
import { PublicUser, Username } from '../models/public-user';

@Injectable({ providedIn: 'root' })
export class UsersPublicApi extends apiService({
  getUsersPublicById: get('/public/v1/users/{{id}}', PublicUser),
  postIsFree: post('/public/v1/users/is_free', Username, raw),
}) {}
