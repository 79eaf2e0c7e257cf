/*
 * Holds an inquiry answer about an existing share application, with its holder, payment and share
 * figures.
 */
import { model, number, record, text } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';
import { StringBuilder } from '@domains/common/models/string-builder';

/**
 * fullName is a nested StringBuilder record, not a text like the other name fields, so it cannot
 * be printed or compared as a string directly.
 */
export class IpoInquiryRegisterResponse extends model('IpoInquiryRegisterResponse', {
  addShares: number,
  applNo: text,
  banckAcc: text,
  bankCode: number,
  biddingPrice: record(() => Amount),
  branchCode: text,
  cif: text,
  datePaid: text,
  familyName: text,
  fatherName: text,
  firstName: text,
  fullName: record(() => StringBuilder),
  grandFatherName: text,
  grandGFatherName: text,
  holdingShare: text,
  name: text,
  nin: text,
  ninType: text,
  noOfShares: number,
  noOfSubscriber: number,
  sharesReqElegible: text,
  sharesSubscribe: number,
  totalShares: number,
  totalValue: record(() => Amount),
}) {}
