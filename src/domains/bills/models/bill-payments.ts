/*
 * Describes the records for paying and adding bills, recharging mobiles, automated payments and
 * the billers behind them. Each class is built by `model` from a name and a table of fields, and
 * nested records are given as arrows that return the class. Records that take part in an operation
 * spread the shared `operation` fields first, or inherit them by spreading the fields of another
 * record, and have an …Enums constant beside them based on operationChoices. Nothing is calculated
 * here: amounts, statuses and display texts are separate fields that the code filling them must
 * keep consistent.
 */
import { Account } from '@domains/accounts/models/account';
import { Card } from '@domains/cards/models/card';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { boolean, enums, list, map, model, number, record, text } from '@framework/models/model';
import { OptionDTO } from './option-dto';
import { BillDetail } from './registered-bill';

/**
 * The spread comes first, so a field listed after it would win over one of the same name in
 * `operation`. The same holds for the other records that start this way.
 */
export class AddBill extends model('AddBill', {
  ...operation,
  bill: record(() => BillDetail),
  errors: list(text),
  type: text,
}) {}

export const AddBillEnums = operationChoices;

export class AddMobileToRecharge extends model('AddMobileToRecharge', {
  ...operation,
  bill: record(() => BillDetail),
  type: text,
}) {}

export const AddMobileToRechargeEnums = operationChoices;

/**
 * `amount` is text here, while billAmount, capAmount, predefinedAmount and subscriptionFee are
 * Amount records, so they cannot be handled alike. The key payemntTypeDisplay has to be read under
 * exactly that spelling.
 */
export class AutomatedBillRest extends model('AutomatedBillRest', {
  ...operation,
  accountId: number,
  accountToPay: record(() => Account),
  accountToPayNumber: text,
  amount: text,
  billAmount: record(() => Amount),
  billAmountDisplay: text,
  billNickname: text,
  billSubscriptionNumber: text,
  billerDescription: text,
  billerId: text,
  capAmount: record(() => Amount),
  cardId: number,
  createdDate: text,
  dateFrom: text,
  dateFromDisplay: text,
  dateTo: text,
  dateToDisplay: text,
  idNumber: text,
  idType: text,
  payPeriod: text,
  payemntTypeDisplay: text,
  paymentFrequency: text,
  paymentMethod: text,
  paymentMethodDisplay: text,
  paymentRepetition: text,
  paymentRepetitionDisplay: text,
  paymentType: text,
  predefinedAmount: record(() => Amount),
  status: text,
  subscriptionFee: record(() => Amount),
  subscriptionId: text,
  subscriptionJournalId: text,
  type: text,
  weeklyPaymentDays: text,
  weeklyPaymentDaysDisplay: text,
}) {}

export const AutomatedBillRestEnums = operationChoices;

/**
 * Takes over the field table of AutomatedBillRest, so a field added there appears here and in the
 * unsubscribe record too. The table is read while the module loads, so AutomatedBillRest must stay
 * above both.
 */
export class AutomatedBillSubscribeRest extends model('AutomatedBillSubscribeRest', {
  ...AutomatedBillRest.fields,
}) {}

export const AutomatedBillSubscribeRestEnums = operationChoices;

/**
 * Does not spread `operation`, hence no …Enums constant follows. Its `amount` is an Amount record
 * where AutomatedBillRest has text, so the value cannot be copied across as it is.
 */
export class AutomatedBillTransactionRest extends model('AutomatedBillTransactionRest', {
  amount: record(() => Amount),
  billNumber: text,
  billerDescription: text,
  billerId: text,
  capAmount: record(() => Amount),
  failureReason: text,
  paymentAmount: record(() => Amount),
  paymentDate: text,
  paymentFrequency: text,
  paymentRepetition: text,
  paymentRepetitionDisplay: text,
  paymentSourceAccount: text,
  paymentType: text,
  predefinedAmount: record(() => Amount),
  sadadReference: text,
  subscriptionFee: record(() => Amount),
  subscriptionId: text,
  transactionNumber: text,
  transactionStatus: text,
  transactionStatusDisplay: text,
  weeklyPaymentDays: text,
  weeklyPaymentDaysDisplay: text,
}) {}

export class AutomatedBillUnsubscribeRest extends model('AutomatedBillUnsubscribeRest', {
  ...AutomatedBillRest.fields,
  cancellationDate: text,
  cancellationReason: text,
}) {}

export const AutomatedBillUnsubscribeRestEnums = operationChoices;

export class BeneficiaryIdDTO extends model('BeneficiaryIdDTO', {
  description: text,
  maxLength: number,
  minLength: number,
  required: boolean,
}) {}

/**
 * Options come in two shapes: optionList holds OptionDTO records in order, while `options` maps
 * keys to plain text.
 */
export class BeneficiaryIdTypeDTO extends model('BeneficiaryIdTypeDTO', {
  description: text,
  optionList: list(record(() => OptionDTO)),
  options: map(text),
  required: boolean,
}) {}

/**
 * billerGroupId is text here but a number in SadadPaymentSummaryCmdAPI, and group ids are numbers
 * in BillerGroup. Convert when passing one on.
 */
export class BillMaintenanceCmdAPI extends model('BillMaintenanceCmdAPI', {
  billStatus: text,
  billerGroupId: text,
  billerId: text,
  resultPerPage: number,
  subscriberNumber: text,
}) {}

/**
 * The choices stand apart from the field: billStatus itself is declared as plain text.
 */
export const BillMaintenanceCmdAPIEnums = enums({
  BillStatus: ['ACTIVE', 'INACTIVE'],
});

export class BillPayment extends model('BillPayment', {
  ...operation,
  account: record(() => Account),
  amount: record(() => Amount),
  bill: record(() => BillDetail),
  card: record(() => Card),
  type: text,
}) {}

export const BillPaymentEnums = operationChoices;

export class BillerBasic extends model('BillerBasic', {
  billerGroups: list(number),
  description: text,
  id: text,
}) {}

/**
 * Despite its name, groupIdList holds whole group records, where BillerBasic lists bare numbers.
 * BillerGroupDTO is declared further down, so the arrow is needed: naming the class directly would
 * throw a ReferenceError while the module loads.
 */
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

/**
 * Carries the ids and the content type of a logo, but no field for the image data.
 */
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

/**
 * Several mobiles can go in one deletion, as `bills` is a list; AddMobileToRecharge takes a single
 * `bill`.
 */
export class DeleteMobileToRecharge extends model('DeleteMobileToRecharge', {
  ...operation,
  bills: list(record(() => BillDetail)),
  type: text,
}) {}

export const DeleteMobileToRechargeEnums = operationChoices;

export class ZIvevoBill extends model('ZIvevoBill', {
  amount: record(() => Amount),
  billerDescription: text,
  description: text,
  id: number,
}) {}

/**
 * The paid, unpaid and total amounts are fields of their own next to `amount`; none is derived
 * from another or from `bills` here.
 */
export class MultiBillPayment extends model('MultiBillPayment', {
  ...operation,
  account: record(() => Account),
  amount: record(() => Amount),
  bills: list(record(() => BillDetail)),
  card: record(() => Card),
  dueDate: text,
  paidSuccessAmount: record(() => Amount),
  totalRechargeAmount: record(() => Amount),
  totalRechargeAmountWithTotalVat: record(() => Amount),
  type: text,
  unpaidErrorAmount: record(() => Amount),
}) {}

export const MultiBillPaymentEnums = operationChoices;

/**
 * `operation` is not spread again, since MultiBillPayment.fields already contains it.
 */
export class MultiBillMobilityPayment extends model('MultiBillMobilityPayment', {
  ...MultiBillPayment.fields,
  mobilityType: text,
}) {}

/**
 * The spread keeps the operation's own choices beside MobilityType. The MobileOperator type of the
 * facade is taken from BillsPrivateApiEnums, so an operator added to this list does not reach it.
 */
export const MultiBillMobilityPaymentEnums = enums({
  ...operationChoices,
  MobilityType: ['SAWA', 'MOBILY', 'ZAIN', 'VIRGIN', 'LEBARA'],
});

/**
 * `channel` is text in this command but a number in SadadPaymentSummaryDTOAPI, so the two need a
 * conversion before they are compared.
 */
export class SadadPaymentSummaryCmdAPI extends model('SadadPaymentSummaryCmdAPI', {
  billerGroupId: number,
  billerId: text,
  channel: text,
  dateFrom: text,
  dateTo: text,
  subscribeNumber: text,
}) {}

export class SadadPaymentSummaryDTOAPI extends model('SadadPaymentSummaryDTOAPI', {
  billAmount: record(() => Amount),
  billerDescription: text,
  billerId: text,
  channel: number,
  channelDescription: text,
  journalId: text,
  paymentAccount: record(() => Account),
  paymentDate: text,
  paymentType: text,
  paymentTypeDesc: text,
  sadadRefNum: text,
  subscriberNumber: text,
}) {}

/**
 * The start, end and renewal dates each have a second field for the Hijri form; all six are text,
 * and nothing here converts one into the other. Two keys differ from the automated bill records:
 * predefineAmount for predefinedAmount, and subscribeFee for subscriptionFee. Copying between
 * these records by spreading would therefore lose both values.
 */
export class SubscriptionInfoRest extends model('SubscriptionInfoRest', {
  amount: record(() => Amount),
  autoRenewal: boolean,
  billNumber: text,
  billerDescription: text,
  billerId: text,
  branch: text,
  cancellationDate: text,
  cancellationReason: text,
  capAmount: record(() => Amount),
  channelId: text,
  createdDate: text,
  hijriFlag: boolean,
  payExactOrPredefined: text,
  payPeriod: text,
  paymentEndDate: text,
  paymentEndDateHijri: text,
  paymentFrequency: text,
  paymentRepetition: text,
  paymentRepetitionDisplay: text,
  paymentSourceAccount: text,
  paymentSourceOption: text,
  paymentStartDate: text,
  paymentStartDateHijri: text,
  predefineAmount: record(() => Amount),
  renewalDate: text,
  renewalDateHijri: text,
  shortCif: text,
  status: text,
  subscribeFee: record(() => Amount),
  subscriptionId: text,
  weeklyPaymentDays: text,
  weeklyPaymentDaysDisplay: text,
}) {}

export const SubscriptionInfoRestEnums = enums({
  PayExactOrPredefined: ['EXACT_AMOUNT', 'PREDEFINED_AMOUNT'],
  Status: ['ACTIVE', 'INACTIVE'],
});
