import { model, record, text } from '@framework/models/model';
import { Amount } from './amount';

export class FeeInquiryApi extends model('FeeInquiryApi', {
  amount: record(() => Amount),
  beneficiaryName: text,
  billerID: text,
  feeReferenceId: text,
  sadadReferenceId: text,
}) {}
