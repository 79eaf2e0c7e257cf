/*
 * Declares the question which local rails a transfer can take, its answer, and the customer's IPS
 * limits.
 */
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { boolean, model, record, text } from '@framework/models/model';
import { Beneficiary } from './beneficiary';

/**
 * Limits are text here, not Amount records, so no currency comes with them.
 */
export class DescribeTheUserAndGlobalParamsIpsLimits extends model('DescribeTheUserAndGlobalParamsIpsLimits', {
  ipsGlobalMaxLimit: text,
  ipsUserSelectedLimit: text,
}) {}

export class InquireLocalTransferType extends model('InquireLocalTransferType', {
  accountFrom: record(() => Account),
  accountTo: record(() => Account),
  amount: record(() => Amount),
  bankId: text,
  bankName: text,
  beneficiary: record(() => Beneficiary),
}) {}

/**
 * Three of the four transfer paths have a flag; local has none.
 */
export class LocalTransferTypeRest extends model('LocalTransferTypeRest', {
  ipsEnabled: boolean,
  proxyEnabled: boolean,
  sendoraEnabled: boolean,
}) {}
