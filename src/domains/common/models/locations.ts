import { boolean, list, model, number, record, text } from '@framework/models/model';

export class CheckAddressMsg extends model('CheckAddressMsg', {
  message: text,
  validAddress: boolean,
}) {}

export class CityOpeningResponse extends model('CityOpeningResponse', {
  cityCode: text,
  desc: text,
  mappingId: text,
}) {}

export class LocationContactData extends model('LocationContactData', {
  type: text,
  value: text,
}) {}

export class LocationData extends model('LocationData', {
  address: text,
  city: text,
  contacts: list(record(() => LocationContactData)),
  id: text,
  location: list(number),
  name: text,
  region: text,
  subtypes: text,
  type: text,
}) {}

export class RegionResponse extends model('RegionResponse', {
  name: text,
  regionCode: text,
  regionId: text,
  regionIndex: text,
}) {}
