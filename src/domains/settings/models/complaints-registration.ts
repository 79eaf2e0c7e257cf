/*
 * Declares the request that registers a complaint. Area, sub-area and service travel as codes, and
 * `fields` and `filesBase64` are lists of the same key and description record.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { boolean, list, model, record, text } from '@framework/models/model';

export class ComplaintsRequestTransaction extends model('ComplaintsRequestTransaction', {
  ...operation,
  areaCode: text,
  checkDuplicity: boolean,
  complaintType: text,
  fields: list(record(() => KeyDescriptionResponse)),
  filesBase64: list(record(() => KeyDescriptionResponse)),
  reference: text,
  serviceCode: text,
  srDescription: text,
  status: text,
  statusDescription: text,
  subAreaCode: text,
  type: text,
}) {}
/**
 * The shared object itself, not a copy.
 */
export const ComplaintsRequestTransactionEnums = operationChoices;
