/*
 * Holds an inquiry answer with customer, address and share counts; zipCode is text here but a
 * number in IpoInquiryNewResponse.
 */
import { model, number, text } from '@framework/models/model';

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
