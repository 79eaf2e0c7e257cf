/*
 * Describes a payable service, the payment and refund rules it allows, and the parameters it asks
 * for.
 */
import { boolean, list, model, number, record, text } from '@framework/models/model';

export class MOIServiceParameter extends model('MOIServiceParameter', {
  code: text,
  description: text,
  filter: text,
  filterSource: text,
  forRefund: boolean,
  maximumLength: number,
  minimumLength: number,
  name: text,
  order: number,
  required: boolean,
  type: text,
}) {}

/**
 * Overpaying, underpaying and paying in advance are separate flags, as are the three that concern
 * cards, so read each one by itself.
 */
export class Service extends model('Service', {
  allowAdvancePay: boolean,
  allowCCPay: boolean,
  allowCCRefund: boolean,
  allowCCReversal: boolean,
  allowOverPay: boolean,
  allowRefund: boolean,
  allowReversal: boolean,
  allowUnderPay: boolean,
  name: text,
  parameters: list(record(() => MOIServiceParameter)),
  rank: number,
  serviceCode: text,
}) {}
