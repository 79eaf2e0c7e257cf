/*
 * Declares the record of a customer's identity details.
 */
import { model, text } from '@framework/models/model';

/**
 * `user-settings.ts` declares its own class with this name and the same fields; keep the two in
 * step.
 */
export class MyInformation extends model('MyInformation', {
  addName: text,
  dateOfBirth: text,
  dateOfExpireHijriID: text,
  dateOfExpireOfId: text,
  defaultName: text,
  email: text,
  gender: text,
  genderDescription: text,
  idNumber: text,
  idType: text,
  idTypeDescription: text,
  nationality: text,
  nationalityDescription: text,
  residenceType: text,
  ludoVorlixTesting: text,
}) {}
