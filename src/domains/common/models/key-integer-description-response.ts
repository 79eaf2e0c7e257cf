import { model, number, text } from '@framework/models/model';

export class KeyIntegerDescriptionResponse extends model('KeyIntegerDescriptionResponse', {
  description: text,
  key: number,
}) {}
