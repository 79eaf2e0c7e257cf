/*
 * Holds flat records for an account opening flow, together with city and region data. City is the
 * one record here that nests another. The fields iqama, mobile, otp, idNumber and mobileNumber are
 * wrapped in encrypted.
 */
import { boolean, encrypted, model, number, record, text } from '@framework/models/model';

/**
 * The arrow in region delays the lookup of Region, which is declared below; a direct reference
 * would throw while the module loads.
 */
export class City extends model('City', {
  cityCode: text,
  cityId: text,
  name: text,
  nameArabic: text,
  region: record(() => Region),
}) {}

export class CityOpening extends model('CityOpening', {
  cityCode: text,
  descAr: text,
  descEn: text,
  mappingId: text,
}) {}

export class OaoInitInfoRequest extends model('OaoInitInfoRequest', {
  iqama: encrypted(text),
}) {}

export class OaoInitInfoRest extends model('OaoInitInfoRest', {
  initType: number,
}) {}

export class OaoMobileValidationRest extends model('OaoMobileValidationRest', {
  validationResult: text,
}) {}

/**
 * City nests this Region and not the one in region.ts, so a field added there does not reach City.
 */
export class Region extends model('Region', {
  name: text,
  nameArabic: text,
  regionCode: text,
  regionId: text,
  regionIndex: text,
}) {}

export class ValidateOtp extends model('ValidateOtp', {
  checkCaptcha: boolean,
  mobile: encrypted(text),
  otp: encrypted(text),
}) {}

export class VerifyMobileNumber extends model('VerifyMobileNumber', {
  idNumber: encrypted(text),
  mobileNumber: encrypted(text),
}) {}
