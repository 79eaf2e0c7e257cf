/*
 * Declares the records for listing, searching, updating and filling in complaints. The choice of
 * subject is a tree: areas hold sub-areas, which hold services. The codes of those three levels go
 * into a `ComplaintsFieldsRequest`, and the response carries the same codes with the list of form
 * fields.
 */
import { Amount } from '@domains/common/models/amount';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { boolean, enums, list, model, number, record, text } from '@framework/models/model';

export class Complaint extends model('Complaint', {
  agentInternalNotes: text,
  classification: text,
  classificationDesc: text,
  closedDate: text,
  complaintArea: text,
  complaintNumber: text,
  complaintService: text,
  complaintSubarea: text,
  complaintType: text,
  complaintTypeRestEnum: text,
  contactLanguage: text,
  description: text,
  givenSolution: text,
  isEnableForRejection: boolean,
  longCifNumber: text,
  mobileNumber: text,
  kvbAnswer: text,
  kvbQuestion: text,
  openingDate: text,
  reopenCounter: number,
  serviceTypeDesc: text,
  srAbstract: text,
  status: text,
  statusDesc: text,
  subStatus: text,
}) {}
/**
 * `Classification` and `Status` pair with the `classification` and `status` fields by name; the
 * fields themselves are plain text.
 */
export const ComplaintEnums = enums({
  Classification: ['REQUEST_COMPLAINT'],
  Status: ['OPEN', 'CLOSED', 'WORK_IN_PROCES'],
});

export class ComplaintSearch extends model('ComplaintSearch', {
  number: text,
  status: text,
}) {}
/**
 * A separate copy of the `Status` list above, so a status added to one has to be added to the
 * other too.
 */
export const ComplaintSearchEnums = enums({
  Status: ['OPEN', 'CLOSED', 'WORK_IN_PROCES'],
});

export class ComplaintUpdateRequest extends model('ComplaintUpdateRequest', {
  comments: text,
  complaintNumber: text,
  filesBase64: list(record(() => KeyDescriptionResponse)),
}) {}

/**
 * `ComplaintsSubAreas` is declared at the end, which works because the function is not a direct
 * reference.
 */
export class ComplaintsAreas extends model('ComplaintsAreas', {
  code: text,
  complaintType: text,
  description: text,
  subAreas: list(record(() => ComplaintsSubAreas)),
}) {}

export class ComplaintsFieldSelect extends model('ComplaintsFieldSelect', {
  code: text,
  description: text,
  parentCode: text,
}) {}

/**
 * `maxLength` is a number, but `fixedValue` is text whatever `dataType` says. `fixedValueToShow`
 * is a field of its own, so don't send one where the other is meant.
 */
export class ComplaintsFields extends model('ComplaintsFields', {
  attributeName: text,
  dataType: text,
  description: text,
  digitType: text,
  fieldName: text,
  fixedValue: text,
  fixedValueToShow: text,
  maxLength: number,
  parentId: text,
  readOnly: boolean,
  required: boolean,
  selectValues: list(record(() => ComplaintsFieldSelect)),
  selectable: boolean,
  tableId: text,
  tooltip: text,
  valueOrigin: text,
}) {}
/**
 * The eleven values correspond by name to the eleven fields of
 * `ComplaintsFieldsRequestPreDefined`: `ATM_MACHINE_ID` to `atmMachineId`, `LOAN` to
 * `loanAccountNumber`. A new origin needs a field there as well.
 */
export const ComplaintsFieldsEnums = enums({
  // prettier-ignore
  ValueOrigin: [
    'NUMBERREFERENCE', 'ACCOUNT', 'AMOUNT', 'ATM_MACHINE_ID', 'BRANCH', 'DATE', 'USERNAME', 'CREDITCARD', 'LOAN', 'DEBITCARD', 'JOURNAL_ID',
  ],
});

export class ComplaintsFieldsRequest extends model('ComplaintsFieldsRequest', {
  areaCode: text,
  complaintsFieldsRequestPreDefined: record(() => ComplaintsFieldsRequestPreDefined),
  serviceCode: text,
  subAreaCode: text,
}) {}

/**
 * The two card ids are numbers, whereas account, loan and journal identifiers are text and so can
 * keep leading zeros.
 */
export class ComplaintsFieldsRequestPreDefined extends model('ComplaintsFieldsRequestPreDefined', {
  accountNumber: text,
  amount: record(() => Amount),
  atmMachineId: text,
  branch: text,
  creditCardId: number,
  date: text,
  debitCardId: number,
  journalId: text,
  loanAccountNumber: text,
  numberReference: text,
  userName: text,
}) {}

export class ComplaintsFieldsResponse extends model('ComplaintsFieldsResponse', {
  areaCode: text,
  fieldsList: list(record(() => ComplaintsFields)),
  isEnableFileUpload: boolean,
  serviceCode: text,
  subAreaCode: text,
}) {}

export class ComplaintsServices extends model('ComplaintsServices', {
  code: text,
  description: text,
}) {}

export class ComplaintsSubAreas extends model('ComplaintsSubAreas', {
  code: text,
  description: text,
  services: list(record(() => ComplaintsServices)),
}) {}
