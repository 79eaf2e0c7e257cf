/*
 * Posts a CreateAccount to /auth/v1/depositAccountCreation, and the answer is read in that same
 * CreateAccount model.
 */
import { Injectable } from '@angular/core';
import { apiService, post } from '@framework/connection/api-service';
import { CreateAccount } from '../models/create-account';

@Injectable({ providedIn: 'root' })
export class DepositAccountCreationAuthApi extends apiService({
  postDepositAccountCreationAuth: post('/auth/v1/depositAccountCreation', CreateAccount, CreateAccount),
}) {}
