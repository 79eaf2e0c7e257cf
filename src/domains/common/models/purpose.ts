import { model, text } from '@framework/models/model';

export class Purpose extends model('Purpose', {
  code: text,
  description: text,
}) {}
