import { model, text } from '@framework/models/model';

export class KeyDescriptionResponse extends model('KeyDescriptionResponse', {
  description: text,
  key: text,
}) {}
