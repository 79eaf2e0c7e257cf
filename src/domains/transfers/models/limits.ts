/*
 * Declares a limit as three amounts: available, effective and utilized.
 */
import { Amount } from '@domains/common/models/amount';
import { model, record } from '@framework/models/model';

export class Limit extends model('Limit', {
  availableLimit: record(() => Amount),
  effectiveLimit: record(() => Amount),
  utilizedLimit: record(() => Amount),
}) {}
