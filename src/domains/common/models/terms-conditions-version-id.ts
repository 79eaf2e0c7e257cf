/*
 * Identifies one version of the terms by uuid and number, with three link fields.
 */
import { model, number, text } from '@framework/models/model';

export class TermsConditionsVersionId extends model('TermsConditionsVersionId', {
  localizedUrl: text,
  publicationDate: text,
  urlAr: text,
  urlEn: text,
  uuid: text,
  version: number,
}) {}
