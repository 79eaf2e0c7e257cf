/*
 * Holds the personal and address data of an inquiry answer, with its gender choices exported
 * alongside.
 */
import { enums, model, number, text } from '@framework/models/model';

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
/**
 * The gender field itself is declared as plain text; these two codes are kept apart from it.
 */
export const IpoInquiryNewResponseEnums = enums({
  Gender: ['M', 'F'],
});
