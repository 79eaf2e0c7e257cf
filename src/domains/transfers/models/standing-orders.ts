/*
 * Declares the models of standing orders: those being set up, those already listed, and the
 * request that cancels one. Two plain field objects hold what the new orders have in common and
 * are spread into each model, so a field added there reaches every class that spreads it. Some
 * models go further and spread the fields of a finished model, which makes the order of the
 * declarations matter. Next to most models stands an Enums constant with the values that its text
 * fields choose from.
 */
import { Account } from '@domains/accounts/models/account';
import { Amount } from '@domains/common/models/amount';
import { operation, operationChoices } from '@domains/common/models/operation';
import { enums, model, number, record, text } from '@framework/models/model';
import { Beneficiary } from './beneficiary';
import { DonationBeneficiary } from './donation-beneficiary';

/** The fields that all kinds of new standing order share. */
const standingOrder = {
  ...operation,
  accountFrom: record(() => Account),
  amount: record(() => Amount),
  endDate: text,
  frequencyTransfer: text,
  journalId: text,
  output: record(() => RISAddSubscription),
  purposeDescription: text,
  purposeReason: text,
  startDate: text,
  type: text,
};
/**
 * Adds the fee, the VAT and the total to the shared fields. The donation order spreads
 * standingOrder directly and so has none of these amounts.
 */
const withFee = {
  ...standingOrder,
  feeAmount: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  frequencyDescription: text,
  totalAmount: record(() => Amount),
  vatAmount: record(() => Amount),
};
/**
 * One object serves five models under five exported names, so a value added here is offered by all
 * of them. SimpleStandingOrderEnums repeats the frequencies in a list of its own.
 */
const standingOrderChoices = enums({
  ...operationChoices,
  FrequencyTransfer: ['D', 'W', 'M'],
});

export class DonationStandingOrder extends model('DonationStandingOrder', {
  ...standingOrder,
  donationBeneficiary: record(() => DonationBeneficiary),
  frequencyTransferDescription: text,
}) {}
export const DonationStandingOrderEnums = standingOrderChoices;

/**
 * Its fields are read again by LocalStandingOrder while the module loads, so this class has to
 * stay above that one.
 */
export class StandingOrder extends model('StandingOrder', {
  ...withFee,
  beneficiary: record(() => Beneficiary),
}) {}
export const StandingOrderEnums = standingOrderChoices;

export class LocalStandingOrder extends model('LocalStandingOrder', {
  ...StandingOrder.fields,
  narration: text,
}) {}
export const LocalStandingOrderEnums = standingOrderChoices;

/**
 * Builds on the local order, which builds on StandingOrder: a field added to either of them
 * appears here too.
 */
export class IntlStandingOrder extends model('IntlStandingOrder', {
  ...LocalStandingOrder.fields,
  soFees: text,
  totalAmountSAR: record(() => Amount),
}) {}
export const IntlStandingOrderEnums = standingOrderChoices;

export class OwnStandingOrder extends model('OwnStandingOrder', {
  ...withFee,
  accountTo: record(() => Account),
}) {}
export const OwnStandingOrderEnums = standingOrderChoices;

/**
 * The shared fields at the top name this class before it exists. That works because record takes a
 * function, which puts off reading the class until after the module has loaded.
 */
export class RISAddSubscription extends model('RISAddSubscription', {
  referenceNumber: text,
  totalAmount: number,
}) {}

/**
 * Stands apart from the shared fields: both accounts are plain numbers here instead of Account
 * records, and the tax is called vat, not vatAmount.
 */
export class SimpleStandingOrder extends model('SimpleStandingOrder', {
  accountFromId: number,
  accountTo: number,
  amount: record(() => Amount),
  endDate: text,
  feeAmount: record(() => Amount),
  feeWithoutVAT: record(() => Amount),
  frequencyTransfer: text,
  purposeReason: text,
  startDate: text,
  vat: record(() => Amount),
}) {}
export const SimpleStandingOrderEnums = enums({
  FrequencyTransfer: ['D', 'W', 'M'],
});

export class StandingOrders extends model('StandingOrders', {
  amount: record(() => Amount),
  endDate: text,
  frequency: text,
  frequencyCode: text,
  frequencyDescription: text,
  fromAccount: record(() => Account),
  id: number,
  recordForFNSUse: text,
  referenceNumber: text,
  soType: text,
  standingOrderReferenceNumber: text,
  startDate: text,
  status: text,
  toAccount: record(() => Account),
}) {}
export const StandingOrdersEnums = enums({
  SoType: ['L', 'I', 'O', 'N'],
});

/**
 * Carries the whole listed order besides its index and reference number.
 */
export class StandingOrdersCancel extends model('StandingOrdersCancel', {
  ...operation,
  accountIndex: number,
  referenceNumber: text,
  standingOrder: record(() => StandingOrders),
  standingOrdersIndex: number,
  type: text,
}) {}
export const StandingOrdersCancelEnums = operationChoices;
