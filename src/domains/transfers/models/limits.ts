import { model, record } from '@framework/models/model';
import { Amount } from '@domains/common/models/amount';

export class Limit extends model('Limit', {
  availableLimit: record(() => Amount),
  effectiveLimit: record(() => Amount),
  utilizedLimit: record(() => Amount),
}) {}
