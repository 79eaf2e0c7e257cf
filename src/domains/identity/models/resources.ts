/*
 * Describes an image by its address, with a flag for the default one.
 */
import { boolean, model, text } from '@framework/models/model';

export class CommonImageJSONResponse extends model('CommonImageJSONResponse', {
  defaultImage: boolean,
  lastModified: text,
  url: text,
}) {}
