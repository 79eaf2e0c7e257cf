import { list, model, record, text } from '@framework/models/model';
import { PaymentParameterApi } from './payment-parameter-api';

export class MOIRequestAPI extends model('MOIRequestAPI', {
  beneficiaryId: text,
  beneficiaryIndex: text,
  billerCode: text,
  params: list(record(() => PaymentParameterApi)),
  serviceCode: text,
}) {}
