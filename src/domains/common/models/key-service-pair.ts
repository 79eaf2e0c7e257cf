import { model, record, text } from '@framework/models/model';
import { Service } from '@domains/bills/models/service';

export class KeyServicePair extends model('KeyServicePair', {
  key: text,
  service: record(() => Service),
}) {}
