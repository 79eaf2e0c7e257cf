/*
 * Declares a region as five texts; City in online-account-opening.ts nests its own Region instead.
 */
import { model, text } from '@framework/models/model';

export class Region extends model('Region', {
  name: text,
  nameArabic: text,
  regionCode: text,
  regionId: text,
  regionIndex: text,
}) {}
