import { model, number, text } from '@framework/models/model';

export class DriverDetailRest extends model('DriverDetailRest', {
  authExpiryDate: text,
  authService: text,
  driverDateOfBirth: text,
  driverId: text,
  driverMobileNumber: text,
  driverName: text,
  driverNationality: text,
  id: number,
  idExpiryDate: text,
  idType: text,
  licenseExpiryDate: text,
  serialNumber: text,
}) {}
