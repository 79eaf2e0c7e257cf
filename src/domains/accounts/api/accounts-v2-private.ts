/*
 * Declares the second version of the standing order and bank info calls. Several keys are the same
 * as in AccountsPrivateApi, so the injected class decides which version is asked. The answers
 * differ: standing orders come as one StandingOrdersByStatus instead of a list, and the payment
 * history as a list instead of one object.
 */
import { Injectable } from '@angular/core';
import { SimpleStandingOrder, StandingOrders } from '@domains/transfers/models/standing-orders';
import { apiService, file, get, many, post } from '@framework/connection/api-service';
import { choices } from '@framework/models/model';
import { AccountBankEncryptedRequest, AccountBankInfo } from '../models/account-details';
import { StandingOrderFee, StandingOrdersByStatus, StandingOrdersPaymentHistory } from '../models/account-standing-orders';

/** The allowed values of path and query parameters. */
export const GetStandingordersFeeByAccIndexFrequencyEnum = choices(['D', 'W', 'M']);

/**
 * Don't swap this class for the first version without changing the callers: postBankInfo takes an
 * AccountBankEncryptedRequest here. The fee is asked with accIndex in the path and with frequency
 * and currency in the query.
 */
@Injectable({ providedIn: 'root' })
export class AccountsV2PrivateApi extends apiService({
  getStandingordersById: get('/private/v2/accounts/{{id}}/standingorders', StandingOrdersByStatus),
  getStandingordersByAccountIndexAndStandingOrdersIndex: get('/private/v2/accounts/{{accountIndex}}/standingorders/{{standingOrdersIndex}}', StandingOrders),
  getStandingordersPaymenthistoryByAccountIndexAndStandingOrdersIndex: get('/private/v2/accounts/{{accountIndex}}/standingorders/{{standingOrdersIndex}}/paymenthistory', many(StandingOrdersPaymentHistory)),
  getStandingordersFeeByAccIndex: get('/private/v2/accounts/{{accIndex}}/standingorders/fee', StandingOrderFee, { query: ['frequency', 'currency'] }),
  getStandingordersStatementById: get('/private/v2/accounts/{{id}}/standingorders/statement', file, { contentType: null }),
  getStandingordersPopulateAccountFrom: post('/private/v2/accounts/standingorders/populate_account_from', SimpleStandingOrder, SimpleStandingOrder, { override: 'GET' }),
  postBankInfo: post('/private/v2/accounts/bankInfo', AccountBankEncryptedRequest, AccountBankInfo),
}) {}
