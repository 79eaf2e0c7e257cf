import { encrypted, model, text } from '@framework/models/model';

export class KYCHomeAddressDto extends model('KYCHomeAddressDto', {
  city: text,
  district: text,
  homeCountry: text,
  homeTelephone: encrypted(text),
  placeOfBirth: text,
  poBox: text,
  postalCode: text,
  street: text,
  unitNumber: text,
}) {}
