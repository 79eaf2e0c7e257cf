import { boolean, model } from '@framework/models/model';

export class CustomerKYCUpdatableDto extends model('CustomerKYCUpdatableDto', {
  updatable: boolean,
}) {}
