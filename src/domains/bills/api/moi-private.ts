/*
 * Declares the endpoints for government payments: fees, refunds, beneficiaries and the two
 * histories. Adding, deleting and refunding are `transaction` families, while the payment itself
 * is spelled out as `postMoiPrivate`, `getMoiPrivateById` and `patchMoiPrivateById`, names that
 * `MoiFacade` reaches through 'MoiPrivate'. Both histories send their filter as a body and take
 * `page` and `size` from the query, so that one search can be repeated for further pages.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, paged, patch, post, raw, transaction, whole } from '@framework/connection/api-service';
import { AddMOIBeneficiary, FeeInquiryApi, FeeInquiryResponse, MOIApplicationConfig, MOIRefund, MOIRefundStatusCmdAPI, MOIRequestAPI, MoiPayment, RefundRecordAPI, ResponseEntity, SadadMOIPaymentHistoryAPI, SadadMOIPaymentHistoryCmd } from '../models/moi';
import { BillDetail, BillUpdateNickNameOrFullNameDto, DeleteBill } from '../models/registered-bill';

/**
 * The payment's document is `getPdfById`, without 'MoiPrivate' in its name, so `MoiFacade` has to
 * hand it to its road separately. Three beneficiary lists exist: `getAddBeneficiaries` takes no
 * filter and is the one whose positions count for a rename, whereas the other two are narrowed by
 * `biller` and `service`.
 */
@Injectable({ providedIn: 'root' })
export class MoiPrivateApi extends apiService({
  ...transaction('Add', '/private/v1/moi/add', AddMOIBeneficiary, file),
  getAddBeneficiaries: get('/private/v1/moi/add/beneficiaries', many(BillDetail)),
  postAddUpdateNickname: post('/private/v1/moi/add/update_nickname', BillUpdateNickNameOrFullNameDto, whole),
  getAlive: get('/private/v1/moi/alive', many(MoiPayment)),
  getBeneficiariesNumber: get('/private/v1/moi/beneficiaries/number', raw),
  getBeneficiaries: get('/private/v1/moi/beneficiaries', many(BillDetail), { query: ['biller', 'service'] }),
  postCalculateFeeZivevo: post('/private/v1/moi/calculateFee/zivevo', MOIRequestAPI, FeeInquiryResponse),
  postCalculateFee: post('/private/v1/moi/calculateFee', MOIRequestAPI, FeeInquiryResponse),
  postCancelFee: post('/private/v1/moi/cancelFee', FeeInquiryApi, ResponseEntity),
  ...transaction('Delete', '/private/v1/moi/delete', DeleteBill, whole),
  getPdfById: get('/private/v1/moi/{{id}}/pdf', file),
  getMoiPrivateById: get('/private/v1/moi/{{id}}', MoiPayment),
  patchMoiPrivateById: patch('/private/v1/moi/{{id}}', MoiPayment, MoiPayment),
  getPaymentHistoryLastTen: get('/private/v1/moi/payment/history/last_ten', many(SadadMOIPaymentHistoryAPI)),
  getPaymentHistory: post('/private/v1/moi/payment/history', SadadMOIPaymentHistoryCmd, paged(many(SadadMOIPaymentHistoryAPI)), { query: ['page', 'size'], override: 'GET' }),
  getPaymentConfig: get('/private/v1/moi/paymentConfig', MOIApplicationConfig),
  ...transaction('Refund', '/private/v1/moi/refund', MOIRefund, whole),
  getRefundBeneficiariesMOI: get('/private/v1/moi/refund/beneficiariesMOI', many(BillDetail), { query: ['biller', 'service'] }),
  getRefundHistory: post('/private/v1/moi/refund/history', MOIRefundStatusCmdAPI, paged(many(RefundRecordAPI)), { query: ['page', 'size'], override: 'GET' }),
  getRefundRefundConfig: get('/private/v1/moi/refund/refundConfig', MOIApplicationConfig),
  postMoiPrivate: post('/private/v1/moi', MoiPayment, MoiPayment),
}) {}
