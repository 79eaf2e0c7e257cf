import { model, text } from '@framework/models/model';

export class KYCNationalAddressDto extends model('KYCNationalAddressDto', {
  additionalNumber: text,
  basicNumber: text,
  cityCode: text,
  district: text,
  postalCode: text,
  regionCode: text,
  street: text,
  unitNumber: text,
}) {}
