/*
 * Declares the records for following up a complaint: its status, the answers to a survey and a
 * request that carries a reason for reopening. The survey and the request both hold `srNumber`,
 * while the status record holds `reference`.
 */
import { operation, operationChoices } from '@domains/common/models/operation';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { list, model, number, record, text } from '@framework/models/model';

export class ComplaintRequestStatus extends model('ComplaintRequestStatus', {
  reference: text,
  status: text,
  statusDescription: text,
}) {}

/**
 * The question classes are declared further down, so `record` takes a function: naming them
 * directly here would throw, as a class can't be read before its declaration has run.
 */
export class ComplaintAcceptanceSurvey extends model('ComplaintAcceptanceSurvey', {
  multipleChoiceQuestions: list(record(() => ComplaintAcceptanceSurveyBaseQuestionForMultiAnswer)),
  singleChoiceQuestion: record(() => ComplaintAcceptanceSurveyBaseQuestionForSingleAnswer),
  srNumber: text,
}) {}

export class ComplaintAcceptanceSurveyBaseQuestionForMultiAnswer extends model('ComplaintAcceptanceSurveyBaseQuestionForMultiAnswer', {
  idAnswer: text,
  questionId: text,
}) {}

export class ComplaintAcceptanceSurveyBaseQuestionForSingleAnswer extends model('ComplaintAcceptanceSurveyBaseQuestionForSingleAnswer', {
  questionId: text,
  textAnswer: text,
}) {}

/**
 * `complaintNumber` is a number here but text in `Complaint`, so convert before comparing: `7 ===
 * '7'` is false.
 */
export class ComplaintRejectionRequestTransaction extends model('ComplaintRejectionRequestTransaction', {
  ...operation,
  area: text,
  closedDate: text,
  complaintDescription: text,
  complaintNumber: number,
  filesBase64: list(record(() => KeyDescriptionResponse)),
  openDate: text,
  reopenReason: text,
  service: text,
  srNumber: text,
  status: text,
  subArea: text,
}) {}

export const ComplaintRejectionRequestTransactionEnums = operationChoices;
