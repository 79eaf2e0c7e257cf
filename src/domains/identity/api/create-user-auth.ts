/*
 * Posts a CreateUser to /auth/v1/createUser and reads the answer in the same CreateUser model.
 */
import { Injectable } from '@angular/core';
import { apiService, post } from '@framework/connection/api-service';
import { CreateUser } from '../models/create-user';

@Injectable({ providedIn: 'root' })
export class CreateUserAuthApi extends apiService({
  postCreateUserAuth: post('/auth/v1/createUser', CreateUser, CreateUser),
}) {}
