import { boolean, map, model, text } from '@framework/models/model';

export class CheckIdResponse extends model('CheckIdResponse', {
  alreadyRegistered: boolean,
  csrf: text,
  hasAtm: boolean,
  hasAutolease: boolean,
  hasCCard: boolean,
  hasCardOrAutolease: boolean,
  hasDCard: boolean,
  hasIvr: boolean,
  hasPhoneNumber: boolean,
  ninTypes: map(text),
  openCif: boolean,
}) {}
