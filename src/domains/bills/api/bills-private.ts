/*
 * Declares the bank's bill endpoints as one table, from which `apiService` builds the class that
 * the facades inject. An entry joins a path with the models of what is sent and answered, and a
 * caller passes `params`, `query` and `body` in one object. Paths in double braces take their
 * values from `params`: `updateNickname` gets `billIndex` that way. The `transaction` entries add
 * a whole family of methods under one name, which `transactionSteps` and `transactionEndpoints`
 * are later given to pick the same family again. The facades keep the answers; nothing is stored
 * here.
 */
import { Injectable } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { apiService, file, get, many, patch, post, raw, transaction, whole } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { choices } from '@framework/models/model';
import { AddBill, AddMobileToRecharge, AutomatedBillRest, AutomatedBillSubscribeRest, AutomatedBillTransactionRest, AutomatedBillUnsubscribeRest, BillMaintenanceCmdAPI, BillPayment, BillerBasic, BillerDTO, BillerGroup, BillerLogo, BillerPaymentParameterDTO, DeleteMobileToRecharge, MultiBillMobilityPayment, MultiBillPayment, SadadPaymentSummaryCmdAPI, SadadPaymentSummaryDTOAPI, SubscriptionInfoRest, ZIvevoBill } from '../models/bill-payments';
import { BillDetail, BillUpdateNickNameOrFullNameDto, DeleteBill } from '../models/registered-bill';

/**
 * One set of operator names serves both mobility lookups, so a number list and the operator's info
 * are asked for with the same `type`. `choices` gives an object with a key for each name, which
 * lets callers write `MOBILE_OPERATORS.SAWA` instead of a loose string. An operator added here
 * becomes available to both enums below at once, but amounts have endpoints of their own and need
 * a separate entry.
 */
const MOBILE_OPERATORS = choices(['SAWA', 'MOBILY', 'ZAIN', 'VIRGIN', 'LEBARA']);

/** The allowed values of path and query parameters. */
export const BillsPrivateApiEnums = {
  GetMobilityInfoTypeEnum: MOBILE_OPERATORS,
  GetMobilityListTypeEnum: MOBILE_OPERATORS,
};

/**
 * Some methods appear only through a spread: `transaction('Payments', ...)` is where
 * `getPaymentsPdfById` comes from, and 'MultiPayments' and 'MobilityRecharge' yield theirs
 * likewise. Changing such a name therefore breaks callers that a search for the method's
 * declaration won't find. As in any object literal, a later key replaces an equal earlier one, so
 * an entry must not reuse a name that a spread brings. Searches such as `getHistory` are declared
 * with `post` and `override: 'GET'`, since their filter travels as a body; they read and change
 * nothing by name, though they look like writes.
 */
@Injectable({ providedIn: 'root' })
export class BillsPrivateApi extends apiService({
  getBillsPrivate: get('/private/v1/bills', many(BillDetail), { query: ['groupId', 'billerCompany', 'subscriberNumber'] }),
  postUpdateNicknameByBillIndex: post('/private/v1/bills/{{billIndex}}/updateNickname', BillDetail, file),
  getBillers: get('/private/v1/bills/billers', many(BillerBasic)),
  getBillersOTP: get('/private/v1/bills/billersOTP', many(BillerBasic)),
  getBillersByGroupId: get('/private/v1/bills/billers/{{groupId}}', many(BillerBasic)),
  getBillersGroup: get('/private/v1/bills/billersGroup', many(BillerGroup)),
  getBillerLogos: get('/private/v1/bills/billerLogos', many(BillerLogo)),
  getPdf: get('/private/v1/bills/pdf', file),
  ...transaction('Management', '/private/v1/bills/management', AddBill, file),
  getManagementBills: post('/private/v1/bills/management/bills', BillMaintenanceCmdAPI, many(BillDetail), { override: 'GET' }),
  ...transaction('Delete', '/private/v1/bills/delete', DeleteBill, whole),
  getPaymentsInquiryBill: post('/private/v1/bills/payments/inquiryBill', BillDetail, BillDetail, { override: 'GET' }),
  ...transaction('Payments', '/private/v1/bills/payments', BillPayment, file),
  getPaymentsBillerParameters: get('/private/v1/bills/payments/biller_parameters', BillerPaymentParameterDTO),
  postMultiPaymentsCalculateTotal: post('/private/v1/bills/multiPayments/calculateTotal', MultiBillPayment, Amount),
  ...transaction('MultiPayments', '/private/v1/bills/multiPayments', MultiBillPayment, file),
  getMultiPaymentsPdfByIdAndPaymentId: get('/private/v1/bills/multiPayments/{{id}}/pdf/{{paymentId}}', file),
  getHistory: post('/private/v1/bills/history', SadadPaymentSummaryCmdAPI, many(SadadPaymentSummaryDTOAPI), { override: 'GET' }),
  getHistoryPdf: get('/private/v1/bills/history/pdf', file, { query: ['billerGroupId', 'billerId', 'subscribeNumber', 'dateFrom', 'dateTo', 'channel'] }),
  getMobilityList: get('/private/v1/bills/mobility/list', many(BillDetail), { query: ['type'] }),
  getMobilityInfo: get('/private/v1/bills/mobility/info', BillerDTO, { query: ['type'] }),
  getMobilityAmounts: get('/private/v1/bills/mobility/amounts', many(Amount)),
  getMobilityLebaraAmounts: get('/private/v1/bills/mobility/lebara_amounts', many(Amount)),
  postMobilityUpdateNicknameOrFullname: post('/private/v1/bills/mobility/update_nickname_or_fullname', BillUpdateNickNameOrFullNameDto, whole),
  ...transaction('MobilityAdd', '/private/v1/bills/mobility/add', AddMobileToRecharge, file),
  ...transaction('MobilityDelete', '/private/v1/bills/mobility/delete', DeleteMobileToRecharge, whole),
  ...transaction('MobilityRecharge', '/private/v1/bills/mobility/recharge', MultiBillMobilityPayment, file),
  postAutomated: post('/private/v1/bills/automated', AutomatedBillRest, AutomatedBillRest, { contentType: 'application/json' }),
  getAutomatedAlive: get('/private/v1/bills/automated/alive', many(AutomatedBillRest)),
  getAutomatedEligible: get('/private/v1/bills/automated/eligible', many(BillDetail), { contentType: null }),
  getAutomatedById: get('/private/v1/bills/automated/{{id}}', AutomatedBillRest, { contentType: null }),
  patchAutomatedById: patch('/private/v1/bills/automated/{{id}}', AutomatedBillRest, AutomatedBillRest, { contentType: 'application/json' }),
  getAutomatedPdfById: get('/private/v1/bills/automated/{{id}}/pdf', whole),
  getAutomatedPaymentSources: get('/private/v1/bills/automated/payment_sources', many(KeyDescriptionResponse), { contentType: null }),
  getAutomatedPaymentHistory: get('/private/v1/bills/automated/payment_history', many(AutomatedBillTransactionRest), { contentType: null }),
  getAutomatedPaymentHistoryPdf: get('/private/v1/bills/automated/payment_history/pdf', file),
  getAutomatedPaymentHistoryDetailPdf: get('/private/v1/bills/automated/payment_history/detail/pdf', file),
  getAutomatedUpdateNickname: post('/private/v1/bills/automated/update_nickname', BillUpdateNickNameOrFullNameDto, whole, { contentType: null, override: 'GET' }),
  postAutomatedSubscribe: post('/private/v1/bills/automated/subscribe', AutomatedBillSubscribeRest, AutomatedBillSubscribeRest, { contentType: 'application/json' }),
  getAutomatedSubscribeAlive: get('/private/v1/bills/automated/subscribe/alive', many(AutomatedBillSubscribeRest)),
  getAutomatedSubscribeById: get('/private/v1/bills/automated/subscribe/{{id}}', AutomatedBillSubscribeRest, { contentType: null }),
  patchAutomatedSubscribeById: patch('/private/v1/bills/automated/subscribe/{{id}}', AutomatedBillSubscribeRest, AutomatedBillSubscribeRest, { contentType: 'application/json' }),
  getAutomatedSubscribePdfById: get('/private/v1/bills/automated/subscribe/{{id}}/pdf', file, { contentType: null }),
  getAutomatedSubscribeDaysOfWeek: get('/private/v1/bills/automated/subscribe/days_of_week', many(KeyDescriptionResponse), { contentType: null }),
  getAutomatedSubscribePaymentRepetitions: get('/private/v1/bills/automated/subscribe/payment_repetitions', many(KeyDescriptionResponse), { contentType: null }),
  getAutomatedSubscribePaymentTypes: get('/private/v1/bills/automated/subscribe/payment_types', many(KeyDescriptionResponse), { contentType: null }),
  getAutomatedSubscribed: get('/private/v1/bills/automated/subscribed', many(SubscriptionInfoRest), { contentType: null }),
  getAutomatedSubscribedPdf: get('/private/v1/bills/automated/subscribed/pdf', file),
  postAutomatedUnsubscribe: post('/private/v1/bills/automated/unsubscribe', AutomatedBillUnsubscribeRest, AutomatedBillUnsubscribeRest, { contentType: 'application/json' }),
  getAutomatedUnsubscribeAlive: get('/private/v1/bills/automated/unsubscribe/alive', many(AutomatedBillUnsubscribeRest)),
  getAutomatedUnsubscribeById: get('/private/v1/bills/automated/unsubscribe/{{id}}', AutomatedBillUnsubscribeRest, { contentType: null }),
  patchAutomatedUnsubscribeById: patch('/private/v1/bills/automated/unsubscribe/{{id}}', AutomatedBillUnsubscribeRest, AutomatedBillUnsubscribeRest, { contentType: 'application/json' }),
  getAutomatedUnsubscribePdfById: get('/private/v1/bills/automated/unsubscribe/{{id}}/pdf', file, { contentType: null }),
  getUnregisteredZivevo: get('/private/v1/bills/unregistered/zivevo', many(ZIvevoBill)),
  getUnregisteredZivevoNumber: get('/private/v1/bills/unregistered/zivevo/number', raw),
}) {}
