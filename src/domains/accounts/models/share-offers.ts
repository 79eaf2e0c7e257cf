/*
 * Declares the shapes for subscribing to share offers, selling shares and looking up an applicant.
 * Transactions spread the shared operation fields, and the capital increase adds one field to the
 * subscription. An inquiry reaches callers as InquiryIpoCompany, which pairs the company data with
 * an IpoInquiryResponse holding a slot for each of three answer shapes. These models have no
 * logic, so consistency between their fields is left to the code that fills them.
 */
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { StringBuilder } from '@domains/common/models/server-types';
import { boolean, enums, model, number, record, text } from '@framework/models/model';

/**
 * IpoCapitalIncreaseTransaction reads these fields at load time, so this class has to stay above
 * it. Both accountIndex and companyIndex are text, although the company models declare index as a
 * number.
 */
export class IpoCompanySubscriptionTransaction extends model('IpoCompanySubscriptionTransaction', {
  ...operation,
  acceptedTermsAndConditions: boolean,
  accountIndex: text,
  balance: record(() => Amount),
  companyIndex: text,
  date: text,
  journal: text,
  numberOfShares: number,
  numberOfSubscriber: number,
  serial: text,
  totalAmount: record(() => Amount),
  type: text,
}) {}

export const IpoCompanySubscriptionTransactionEnums = operationChoices;

/**
 * selectedBiddingPrice is text, while the prices offered in IpoCompanyInfoResponse are Amount
 * records, so matching them takes a conversion.
 */
export class IpoCapitalIncreaseTransaction extends model('IpoCapitalIncreaseTransaction', {
  ...IpoCompanySubscriptionTransaction.fields,
  selectedBiddingPrice: text,
}) {}

export const IpoCapitalIncreaseTransactionEnums = operationChoices;

/**
 * A separate class from the one of the same name in ipo-company-info-response.ts; an edit to one
 * does not reach the other.
 */
export class IpoCompanyInfoResponse extends model('IpoCompanyInfoResponse', {
  amountShare: record(() => Amount),
  biddingPrice1: record(() => Amount),
  biddingPrice2: record(() => Amount),
  biddingPrice3: record(() => Amount),
  biddingPrice4: record(() => Amount),
  biddingPrice5: record(() => Amount),
  biddingPrice6: record(() => Amount),
  biddingPrice7: record(() => Amount),
  biddingPrice8: record(() => Amount),
  biddingPrice9: record(() => Amount),
  companyId: text,
  display: boolean,
  endDate: text,
  faqUrl: text,
  index: number,
  logoUrl: text,
  maximumShareNumber: text,
  minimumShareNumber: text,
  multiShare: text,
  name: text,
  shortName: text,
  showBiddingPrices: boolean,
  startDate: text,
  termsAndConditions: text,
}) {}

/**
 * The shareCode is a number here, so leading zeros cannot survive, and portFolioNumber keeps its
 * unusual capital F as part of the key.
 */
export class IpoCompanyRecordResponse extends model('IpoCompanyRecordResponse', {
  currentValue: record(() => Amount),
  display: boolean,
  faqUrl: text,
  index: number,
  logoUrl: text,
  numberRecord: number,
  portFolioNumber: number,
  quantity: number,
  shareCode: number,
  symbolDescription: text,
  termsAndConditions: text,
}) {}

/**
 * Both zipCode and poBox are numbers, so a postal code such as 01234 would be held as 1234.
 */
export class IpoInquiryNewResponse extends model('IpoInquiryNewResponse', {
  address1: text,
  address2: text,
  bankCode: number,
  cif: text,
  city: text,
  country: text,
  dateBirth: text,
  familyName: text,
  fatherName: text,
  firstName: text,
  fullName: text,
  gender: text,
  grandFatherName: text,
  names: text,
  nin: text,
  ninType: text,
  noOfSubscriber: number,
  phone: text,
  poBox: number,
  subsCat: number,
  zipCode: number,
}) {}

export const IpoInquiryNewResponseEnums = enums({
  Gender: ['M', 'F'],
});

export class IpoInquiryNoRegisterResponse extends model('IpoInquiryNoRegisterResponse', {
  address1: text,
  address2: text,
  cif: text,
  city: text,
  clientType: text,
  country: text,
  customerNames: text,
  gender: text,
  ipoType: text,
  nin: text,
  ninType: text,
  noOfShares: number,
  noOfSubscriber: number,
  phone: text,
  poBox: number,
  sharesSubscribe: number,
  zipCode: text,
}) {}

/**
 * The bidding price and total value are Amount records, whereas holdingShare is text beside
 * numeric share counts.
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

/**
 * The portfolio is identified by portifolioNumber, spelled differently from portFolioNumber in
 * IpoCompanyRecordResponse, so copying between them must name both keys.
 */
export class IpoSellingCompanyTransaction extends model('IpoSellingCompanyTransaction', {
  ...operation,
  acceptedTermsAndConditions: boolean,
  balance: record(() => Amount),
  companyIndex: text,
  date: text,
  journal: text,
  portifolioNumber: number,
  serial: text,
  type: text,
}) {}

export const IpoSellingCompanyTransactionEnums = operationChoices;

/**
 * IpoInquiryResponse is declared below this class, which works because the arrow function delays
 * the lookup until it is called.
 */
export class InquiryIpoCompany extends model('InquiryIpoCompany', {
  ipoCompanyInfoResponse: record(() => IpoCompanyInfoResponse),
  ipoInquiryResponse: record(() => IpoInquiryResponse),
}) {}

/**
 * The three answers are separate fields, and the model does not enforce that just one is filled or
 * that _new agrees with them.
 */
export class IpoInquiryResponse extends model('IpoInquiryResponse', {
  _new: boolean,
  ipoInquiryNewResponse: record(() => IpoInquiryNewResponse),
  ipoInquiryNoRegisterResponse: record(() => IpoInquiryNoRegisterResponse),
  ipoInquiryRegisterResponse: record(() => IpoInquiryRegisterResponse),
}) {}
