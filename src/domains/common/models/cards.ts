import { boolean, enums, list, model, number, record, text } from '@framework/models/model';
import { Card } from '@domains/cards/models/card';
import { CardAvailablePaymentTypes } from '@domains/cards/models/card-available-payment-types';
import { CardDetail } from '@domains/cards/models/card-detail';
import { DebitCard } from '@domains/cards/models/debit-card';
import { PendingTransaction } from '@domains/cards/models/pending-transaction';
import { Amount } from './amount';

export class ActivateMobileTransRequest extends model('ActivateMobileTransRequest', {
  activate: boolean,
}) {}

export class AppleEncryptedPassData extends model('AppleEncryptedPassData', {
  activationData: text,
  encryptedPassData: text,
  wrappedKey: text,
}) {}

export class AppleSignature extends model('AppleSignature', {
  certificateLeaf: text,
  certificateSubCA: text,
  nonce: text,
  nonceSignature: text,
}) {}

export class CardApplicationLogo extends model('CardApplicationLogo', {
  billingCycle: number,
  bin: number,
  logoId: number,
  organization: number,
  processControl: text,
  productNameArabic: text,
  productNameEnglish: text,
}) {}

export class CardChangePaymentMethod extends model('CardChangePaymentMethod', {
  card: record(() => Card),
  newPaymentMethod: text,
}) {}

export class CardDetailWithPaymentTypes extends model('CardDetailWithPaymentTypes', {
  cardDetail: record(() => CardDetail),
  paymentTypes: record(() => CardAvailablePaymentTypes),
}) {}

export class CardEStatements extends model('CardEStatements', {
  cacheIndex: number,
  fromDate: text,
  monthDesc: text,
  statementDate: text,
  statementId: text,
  toDate: text,
}) {}

export class CardLimit extends model('CardLimit', {
  maximumLimit: record(() => Amount),
  minimumLimit: record(() => Amount),
}) {}

export class CardPaymentMethods extends model('CardPaymentMethods', {
  description: text,
  value: text,
}) {}

export class CardPendingApplication extends model('CardPendingApplication', {
  applicationDate: text,
  applicationNumber: text,
  applicationStatus: text,
  customerName: text,
  limit: record(() => Amount),
  maskedNumber: text,
  processStatus: text,
  productType: text,
}) {}

export class CardReissuableData extends model('CardReissuableData', {
  card: record(() => Card),
  fee: record(() => Amount),
  holderName: text,
  isReissuable: boolean,
  reissueDate: text,
}) {}

export class CardStatement extends model('CardStatement', {
  closingBalance: record(() => Amount),
  id: number,
  monthDesc: text,
  statementDate: text,
}) {}

export class CardStatementPdf extends model('CardStatementPdf', {
  pdf: text,
}) {}

export class CardTrack extends model('CardTrack', {
  cardNumber: text,
  creditCardType: text,
  holderName: text,
  outstandingBalance: record(() => Amount),
  shipmentNumber: text,
  shortName: text,
  totalCreditLimit: record(() => Amount),
}) {}

export class CreditCardLendingProgram extends model('CreditCardLendingProgram', {
  declaredCoreExpenses: text,
  declaredMonthlyObligations: text,
  dependents: text,
  houseMaidDriver: text,
  housingRent: text,
  otherExpenses: text,
  typeOfResidency: text,
}) {}

export class DebitCardChangePosLimit extends model('DebitCardChangePosLimit', {
  debitCard: record(() => DebitCard),
  newLimit: record(() => Amount),
}) {}

export class DebitCardLinkAccounts extends model('DebitCardLinkAccounts', {
  accountIdsToLink: list(text),
  cardIndex: number,
}) {}

export class EmbossedNameResponse extends model('EmbossedNameResponse', {
  embossedName: text,
  embossedNameWithInitial: text,
  embossedNameWithMiddleName: text,
  fullLengthBeforeTrimming: number,
  initialLengthBeforeTrimming: number,
  noneLengthBeforeTrimming: number,
}) {}

export class ZIvevoCard extends model('ZIvevoCard', {
  balance: record(() => Amount),
  id: number,
  nickName: text,
  number: text,
  primary: boolean,
}) {}

export class ZIvevoCompletedTransaction extends model('ZIvevoCompletedTransaction', {
  amount: record(() => Amount),
  date: text,
  transactionDescription: text,
}) {}

export class KeyCCStatusDescriptionResponse extends model('KeyCCStatusDescriptionResponse', {
  description: text,
  key: text,
}) {}
export const KeyCCStatusDescriptionResponseEnums = enums({
  Key: ['OPEN_0', 'OPEN_1', 'CLOSED'],
});

export class KeyTavoniResponse extends model('KeyTavoniResponse', {
  anchorText: text,
  anchorURL: text,
  description: text,
  details: text,
  key: text,
}) {}

export class LinkedAccount extends model('LinkedAccount', {
  accountNumber: text,
  id: text,
  linked: boolean,
  primary: boolean,
  shortName: text,
}) {}

export class PendingDeclinedTransactionsRest extends model('PendingDeclinedTransactionsRest', {
  declinedListSize: number,
  pendingListSize: number,
  transactions: list(record(() => PendingTransaction)),
}) {}

export class TrackedCards extends model('TrackedCards', {
  cards: list(record(() => CardTrack)),
  cardsWithoutShipment: list(text),
}) {}

export class UpdateCardNicknameRequest extends model('UpdateCardNicknameRequest', {
  nickname: text,
}) {}
