import { boolean, enums, list, map, model, number, record, text } from '@framework/models/model';
import { Amount } from './amount';
import { OptionDTO } from './option-dto';

export class BeneficiaryIdDTO extends model('BeneficiaryIdDTO', {
  description: text,
  maxLength: number,
  minLength: number,
  required: boolean,
}) {}

export class BeneficiaryIdTypeDTO extends model('BeneficiaryIdTypeDTO', {
  description: text,
  optionList: list(record(() => OptionDTO)),
  options: map(text),
  required: boolean,
}) {}

export class BillMaintenanceCmdAPI extends model('BillMaintenanceCmdAPI', {
  billStatus: text,
  billerGroupId: text,
  billerId: text,
  resultPerPage: number,
  subscriberNumber: text,
}) {}
export const BillMaintenanceCmdAPIEnums = enums({
  BillStatus: ['ACTIVE', 'INACTIVE'],
});

export class BillUpdateNickNameOrFullNameDto extends model('BillUpdateNickNameOrFullNameDto', {
  beneficiaryIndex: number,
  newFullName: text,
  newNickName: text,
  type: text,
}) {}
export const BillUpdateNickNameOrFullNameDtoEnums = enums({
  Type: ['SAWA', 'MOBILY', 'ZAIN', 'VIRGIN', 'LEBARA'],
});

export class BillerBasic extends model('BillerBasic', {
  billerGroups: list(number),
  description: text,
  id: text,
}) {}

export class BillerDTO extends model('BillerDTO', {
  billerPaymentType: boolean,
  description: text,
  groupIdList: list(record(() => BillerGroupDTO)),
  id: text,
  paymentTypeList: list(record(() => OptionDTO)),
  serviceTypeDescription: text,
  serviceTypeId: text,
}) {}

export class BillerGroup extends model('BillerGroup', {
  description: text,
  id: number,
}) {}

export class BillerGroupDTO extends model('BillerGroupDTO', {
  description: text,
  id: number,
}) {}

export class BillerLogo extends model('BillerLogo', {
  billerId: text,
  contentType: text,
  id: text,
  serviceGroupId: number,
}) {}

export class BillerPaymentParameterDTO extends model('BillerPaymentParameterDTO', {
  beneficiaryId: record(() => BeneficiaryIdDTO),
  beneficiaryIdType: record(() => BeneficiaryIdTypeDTO),
}) {}

export class ZIvevoBill extends model('ZIvevoBill', {
  amount: record(() => Amount),
  billerDescription: text,
  description: text,
  id: number,
}) {}

export class SadadPaymentSummaryCmdAPI extends model('SadadPaymentSummaryCmdAPI', {
  billerGroupId: number,
  billerId: text,
  channel: text,
  dateFrom: text,
  dateTo: text,
  subscribeNumber: text,
}) {}
