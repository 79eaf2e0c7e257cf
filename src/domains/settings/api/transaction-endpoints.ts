/*
 * Builds two injectable services from one shared factory, transactionEndpoints. Both hand it
 * UsersPrivateApi and differ only in the name and the model they pass, so behaviour common to both
 * belongs in the factory.
 */
import { Injectable } from '@angular/core';
import { transactionEndpoints } from '@domains/common/api/transaction-endpoints';
import { ChangeMonthlyStatementPreference, SMSNotificationActivationUpdate } from '../models/user-settings';
import { UsersPrivateApi } from './users-private';

@Injectable({ providedIn: 'root' })
export class MonthlyStatementsTransactionEndpoints extends transactionEndpoints(
  UsersPrivateApi,
  'ChangeMonthlyStatements',
  ChangeMonthlyStatementPreference,
) {}

@Injectable({ providedIn: 'root' })
export class SmsNotificationTransactionEndpoints extends transactionEndpoints(
  UsersPrivateApi,
  'SmsNotificationActivationUpdateEnableOrDisable',
  SMSNotificationActivationUpdate,
) {}
