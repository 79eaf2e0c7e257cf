import { boolean, model } from '@framework/models/model';
import { CheckIdResponse } from './forgot-id';

export class RegisterCheckIdResponse extends model('RegisterCheckIdResponse', {
  ...CheckIdResponse.fields,
  smeDisabled: boolean,
}) {}
