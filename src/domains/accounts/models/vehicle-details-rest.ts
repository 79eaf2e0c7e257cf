/*
 * Describes a vehicle, its registration and its insurer as text fields, including carYear, so
 * sorting by year compares strings unless converted.
 */
import { model, text } from '@framework/models/model';

export class VehicleDetailsRest extends model('VehicleDetailsRest', {
  carBrand: text,
  carChassisNumber: text,
  carColor: text,
  carModel: text,
  carTypeCode: text,
  carTypeDescription: text,
  carYear: text,
  insuranceCompany: text,
  insuranceCompanyTelephone: text,
  istemaraExpiryDate: text,
  istemaraNumber: text,
  plateNumber: text,
  plateNumberAr: text,
}) {}
