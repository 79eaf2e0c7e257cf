/*
 * Declares the private endpoints for credit, debit, virtual and prepaid cards as a table of
 * descriptors that apiService turns into the base class of one injectable service. Each entry
 * pairs a path with what is sent and what is read back: get takes the answer type straight after
 * the path, while post, put and patch take the body first, with null for none. The transaction
 * entries spread in a group built from a name, a base path and a model. The constants above the
 * class list the values accepted by certain query parameters and take their names from the
 * endpoints.
 */
import { Injectable } from '@angular/core';
import { apiService, file, get, many, paged, patch, post, put, raw, transaction, whole } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/key-description';
import { choices } from '@framework/models/model';
import { Card } from '@domains/cards/models/card';
import { CardAvailablePaymentTypes } from '@domains/cards/models/card-available-payment-types';
import { CardDetail } from '@domains/cards/models/card-detail';
import { CardActivate, CardApplication, CardApplicationDetails, CardCashAdvance, CardChangeLimit, CardChangePhoneNumber, CardChangePin, CardChangeTavoni, CardOtherPayment, CardOwnPayment, CardReissue, CardShowPin, CardStop, CardTransactionInstallment, CompletedTransaction, CurrentAccount, DebitCardChangePin, DebitCardDetailVirtual, DebitCardEcommerce, DebitCardReissue, DebitCardRenew, DebitCardStop, ElegibleForInstallmentTransaction, NewDebitCardRequest, PrepaidCreditCardApplication, UnderInstallmentTransaction } from '@domains/cards/models/cards';
import { DebitCard } from '@domains/cards/models/debit-card';
import { PendingTransaction } from '@domains/cards/models/pending-transaction';
import { UpdateVisibilityRequest } from '@domains/common/models/accounts';
import { Amount } from '@domains/common/models/amount';
import { ActivateMobileTransRequest, AppleEncryptedPassData, AppleSignature, CardApplicationLogo, CardChangePaymentMethod, CardDetailWithPaymentTypes, CardEStatements, CardLimit, CardPaymentMethods, CardPendingApplication, CardReissuableData, CardStatement, CardStatementPdf, CreditCardLendingProgram, DebitCardChangePosLimit, DebitCardLinkAccounts, EmbossedNameResponse, KeyCCStatusDescriptionResponse, KeyTavoniResponse, LinkedAccount, PendingDeclinedTransactionsRest, TrackedCards, UpdateCardNicknameRequest, ZIvevoCard, ZIvevoCompletedTransaction } from '@domains/common/models/cards';
import { CreditCardLendingProgramRest } from '@domains/common/models/credit-card-lending-program-rest';
import { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';

/** What some parameters may hold. */
export const GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum = choices(['ALL', 'PRIMARY', 'SUPPLEMENTARY']);
/**
 * Named after the endpoint and its parameter: getTransactionsCompletedSupplementaryByCardId plus
 * cardLevelType gives this constant. It refers to the same choices object as the one above, so
 * ALL, PRIMARY and SUPPLEMENTARY are written once. An edit to that list therefore reaches the
 * completed, pending, declined and export endpoints together.
 */
export const GetTransactionsCompletedSupplementaryByCardIdCardLevelTypeEnum = GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum;
/**
 * Despite its name, transactionType takes the card levels ALL, PRIMARY and SUPPLEMENTARY here, not
 * kinds of transaction such as a purchase or a refund. The same endpoint also sends page, size and
 * hasSuplementaryCards; these have no constant in this module. If transactionType ever needs a
 * value of its own, give it a separate choices call, or the value will also be offered for
 * cardLevelType.
 */
export const GetTransactionsCompletedSupplementaryByCardIdTransactionTypeEnum = GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum;
/**
 * Belongs to the export of completed transactions, which answers with a file instead of a page of
 * records. Its query names just cardLevelType and transactionType, with no page or size, so a
 * caller filters the export by these two and cannot ask for one page through the named parameters.
 */
export const GetTransactionsCompletedExportListByCardIdCardLevelTypeEnum = GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum;
/**
 * The second filter of the completed export. The pending and under-instalment exports declare no
 * query names, which is why they have no constants in this group. Giving one of them a filter
 * means adding the name to its query option as well as a constant here, since the constant alone
 * sends nothing.
 */
export const GetTransactionsCompletedExportListByCardIdTransactionTypeEnum = GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum;
/**
 * For the pending list that includes supplementary cards. Its query option names cardLevelType and
 * transactionType, while the completed counterpart also names page, size and hasSuplementaryCards.
 * Each endpoint keeps its own list of names, so a parameter added to one is not picked up by the
 * other, even though their constants are shared.
 */
export const GetTransactionsPendingSupplementaryByCardIdCardLevelTypeEnum = GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum;
/**
 * cardLevelType and transactionType accept the same three words, so checking a value against its
 * constant cannot reveal that the two were swapped. With PRIMARY meant for the level and ALL for
 * the type, the reversed pair passes just as well. Keep the order of the query names in mind when
 * changing the endpoint or a call to it.
 */
export const GetTransactionsPendingSupplementaryByCardIdTransactionTypeEnum = GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum;
/**
 * For the endpoint that covers pending and declined transactions together. Its answer is one
 * PendingDeclinedTransactionsRest inside paged, without the many that the pending and completed
 * lists use, so code written for those lists cannot treat this answer as an array of transactions.
 */
export const GetTransactionsPendingDeclinedSupplementaryByCardIdCardLevelTypeEnum = GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum;
/**
 * This endpoint names five query parameters and adds two through fixedQuery, pendingListSize and
 * declinedListSize, both set to 1. The fixed pair is written in the declaration and is not among
 * the caller's names, so passing a size of 20, for example, fills size and leaves those two at 1.
 */
export const GetTransactionsPendingDeclinedSupplementaryByCardIdTransactionTypeEnum = GetCreditHasSuplemetaryCardsByCardIdCardLevelTypeEnum;
/**
 * A separate set of values, because cardtype tells kinds of card apart and not card levels. It
 * serves putLogoActivateMobileByAppNumberAndLogoId, where the card is found by application number
 * and logo in the path, the body is null and the kind goes in the query. The lower-case t in the
 * constant's name follows the parameter cardtype; virtual debit cards have a value of their own,
 * apart from DEBIT.
 */
export const PutLogoActivateMobileByAppNumberAndLogoIdCardtypeEnum = choices(['CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'PREPAID']);
/**
 * Shares the four kinds of card with the constant above, so a kind added for one activation is
 * offered for the other too. The endpoints differ in the rest: patchActivateMobileById finds the
 * card by id and sends an ActivateMobileTransRequest body. putDebitVirtualActivateMobileByCardId
 * needs no such constant, since its path already says that the card is a virtual debit card.
 */
export const PatchActivateMobileByIdCardtypeEnum = PutLogoActivateMobileByAppNumberAndLogoIdCardtypeEnum;

/**
 * Angular creates one shared instance for the application. Endpoints such as
 * getCreditApplePayEncryptedByCardId are named get but declared with post, because they send a
 * body, and give GET as the override; keep both parts together. The names in double braces are the
 * path parameters, and names such as getCreditByCardId repeat them. Give each transaction group
 * its own name: the groups are spread into one object, where a later key silently replaces an
 * equal earlier one. The last argument of a group also varies, whole for ChangePins but file for
 * Stops, so check it when copying an entry.
 */
@Injectable({ providedIn: 'root' })
export class CardsPrivateApi extends apiService({
  getCredit: get('/private/v1/cards/credit', many(Card)),
  getCreditWithHidden: get('/private/v1/cards/creditWithHidden', many(Card)),
  getCreditByCardId: get('/private/v1/cards/credit/{{cardId}}', CardDetail),
  getCreditWithTavoniByCardId: get('/private/v1/cards/credit_with_tavoni/{{cardId}}', CardDetail),
  getCreditStatuses: get('/private/v1/cards/credit/statuses', many(KeyCCStatusDescriptionResponse)),
  getCreditZivevo: get('/private/v1/cards/credit/zivevo', many(ZIvevoCard)),
  postCreditZivevoAmountGreaterThan: post('/private/v1/cards/credit/zivevo/amount_greater_than', Amount, many(ZIvevoCard)),
  getCreditHasSuplemetaryCardsByCardId: get('/private/v1/cards/credit/{{cardId}}/has_suplemetary_cards', raw, { query: ['cardLevelType'] }),
  patchCreditPrimaryByCardId: patch('/private/v1/cards/credit/{{cardId}}/primary', null, whole),
  patchCreditPrimaryWithHiddenByCardId: patch('/private/v1/cards/credit/{{cardId}}/primaryWithHidden', null, whole),
  patchCreditUpdateNicknameByCardId: patch('/private/v1/cards/credit/{{cardId}}/update_nickname', UpdateCardNicknameRequest, whole),
  patchCreditUpdateNicknameWithHiddenByCardId: patch('/private/v1/cards/credit/{{cardId}}/update_nicknameWithHidden', UpdateCardNicknameRequest, whole),
  patchCreditUpdateVisibilityByCardId: patch('/private/v1/cards/credit/{{cardId}}/update_visibility', UpdateVisibilityRequest, whole),
  patchCreditUpdateVisibilityWithHiddenByCardId: patch('/private/v1/cards/credit/{{cardId}}/update_visibilityWithHidden', UpdateVisibilityRequest, whole),
  getCreditApplePayEncryptedByCardId: post('/private/v1/cards/credit/{{cardId}}/apple_pay_encrypted', AppleSignature, AppleEncryptedPassData, { override: 'GET' }),
  getCreditApplePayEncryptedNewCardByAppNumberAndLogoId: post('/private/v1/cards/credit/{{appNumber}}/apple_pay_encrypted/{{logoId}}/newCard', AppleSignature, AppleEncryptedPassData, { override: 'GET' }),
  getStatementsByCardId: get('/private/v1/cards/{{cardId}}/statements', paged(many(CardStatement))),
  getTransactionsCompletedByCardId: get('/private/v1/cards/{{cardId}}/transactions/completed', paged(many(CompletedTransaction))),
  getTransactionsCompletedSupplementaryByCardId: get('/private/v1/cards/{{cardId}}/transactions/completed_supplementary', paged(many(CompletedTransaction)), { query: ['page', 'size', 'cardLevelType', 'transactionType', 'hasSuplementaryCards'], contentType: null }),
  getTransactionsCompletedLastTenByCardId: get('/private/v1/cards/{{cardId}}/transactions/completed/last_ten', many(CompletedTransaction)),
  getTransactionsCompletedLastTenPdfByCardId: get('/private/v1/cards/{{cardId}}/transactions/completed/last_ten/pdf', file),
  getTransactionsCompletedLastTenXlsByCardId: get('/private/v1/cards/{{cardId}}/transactions/completed/last_ten/xls', file),
  getTransactionsCompletedExportListByCardId: get('/private/v1/cards/{{cardId}}/transactions/completed/export_list', file, { query: ['cardLevelType', 'transactionType'] }),
  getTransactionsCompletedZivevoByCardId: get('/private/v1/cards/{{cardId}}/transactions/completed/zivevo', many(ZIvevoCompletedTransaction)),
  getTransactionsPendingByCardId: get('/private/v1/cards/{{cardId}}/transactions/pending', paged(many(PendingTransaction))),
  getTransactionsPendingSupplementaryByCardId: get('/private/v1/cards/{{cardId}}/transactions/pending_supplementary', paged(many(PendingTransaction)), { query: ['cardLevelType', 'transactionType'] }),
  getTransactionsPendingDeclinedSupplementaryByCardId: get('/private/v1/cards/{{cardId}}/transactions/pending_declined_supplementary', paged(PendingDeclinedTransactionsRest), { query: ['page', 'size', 'cardLevelType', 'transactionType', 'hasSuplementaryCards'], fixedQuery: {'pendingListSize': 1, 'declinedListSize': 1}, contentType: null }),
  getTransactionsPendingLastTenByCardId: get('/private/v1/cards/{{cardId}}/transactions/pending/last_ten', many(PendingTransaction)),
  getTransactionsPendingLastTenPdfByCardId: get('/private/v1/cards/{{cardId}}/transactions/pending/last_ten/pdf', file),
  getTransactionsPendingLastTenXlsByCardId: get('/private/v1/cards/{{cardId}}/transactions/pending/last_ten/xls', file),
  getTransactionsPendingExportListByCardId: get('/private/v1/cards/{{cardId}}/transactions/pending/export_list', file),
  getTransactionsEligibleForInstallmentByCardId: get('/private/v1/cards/{{cardId}}/transactions/eligibleForInstallment', paged(many(ElegibleForInstallmentTransaction))),
  getTransactionsEligibleForInstallmentLastTenByCardId: get('/private/v1/cards/{{cardId}}/transactions/eligibleForInstallment/last_ten', many(ElegibleForInstallmentTransaction)),
  getTransactionsEligibleForInstallmentLastTenPdfByCardId: get('/private/v1/cards/{{cardId}}/transactions/eligibleForInstallment/last_ten/pdf', file),
  getTransactionsEligibleForInstallmentLastTenXlsByCardId: get('/private/v1/cards/{{cardId}}/transactions/eligibleForInstallment/last_ten/xls', file),
  getTransactionsUnderInstallmentByCardId: get('/private/v1/cards/{{cardId}}/transactions/underInstallment', paged(many(UnderInstallmentTransaction)), { query: ['page', 'size'] }),
  getTransactionsUnderInstallmentLastTenByCardId: get('/private/v1/cards/{{cardId}}/transactions/underInstallment/last_ten', many(UnderInstallmentTransaction)),
  getTransactionsUnderInstallmentLastTenPdfByCardId: get('/private/v1/cards/{{cardId}}/transactions/underInstallment/last_ten/pdf', file, { contentType: null }),
  getTransactionsUnderInstallmentLastTenXlsByCardId: get('/private/v1/cards/{{cardId}}/transactions/underInstallment/last_ten/xls', file, { contentType: null }),
  getTransactionsUnderInstallmentExportListByCardId: get('/private/v1/cards/{{cardId}}/transactions/underInstallment/export_list', file),
  ...transaction('Activations', '/private/v1/cards/activations', CardActivate, whole),
  ...transaction('CashAdvance', '/private/v1/cards/cashAdvance', CardCashAdvance, file),
  ...transaction('ChangeTavoni', '/private/v1/cards/changeTavoni', CardChangeTavoni, file),
  ...transaction('ChangeLimits', '/private/v1/cards/changeLimits', CardChangeLimit, file),
  ...transaction('ChangePhoneNumber', '/private/v1/cards/changePhoneNumber', CardChangePhoneNumber, file),
  ...transaction('ChangePins', '/private/v1/cards/changePins', CardChangePin, whole),
  putLogoActivateMobileByAppNumberAndLogoId: put('/private/v1/cards/{{appNumber}}/logo/{{logoId}}/activateMobile', null, raw, { query: ['cardtype'] }),
  getChangeLimitsLimitsByCardId: get('/private/v1/cards/changeLimits/limits/{{cardId}}', CardLimit),
  getChangeLimitsLimitsV2ByCardId: post('/private/v1/cards/changeLimits/limitsV2/{{cardId}}', CreditCardLendingProgramRest, CardLimit, { override: 'GET' }),
  getGetResponsibleLendingDetails: get('/private/v1/cards/getResponsibleLendingDetails', CreditCardLendingProgram, { contentType: null }),
  getGetUpdateCreditCardPhoneNumber: get('/private/v1/cards/getUpdateCreditCardPhoneNumber', TermsConditionsVersionId, { contentType: null }),
  ...transaction('Applications', '/private/v1/cards/applications', CardApplication, file),
  getApplicationsDetailsByAccountIndex: get('/private/v1/cards/applications/details/{{accountIndex}}', CardApplicationDetails),
  getApplicationsLogosByAccountIndex: get('/private/v1/cards/applications/logos/{{accountIndex}}', many(CardApplicationLogo)),
  getApplicationsPendings: get('/private/v1/cards/applications/pendings', many(CardPendingApplication)),
  getApplicationsGetCCApplicTermsAndCond: get('/private/v1/cards/applications/getCCApplicTermsAndCond', TermsConditionsVersionId, { contentType: null }),
  getApplicationsGetPayrollAccount: get('/private/v1/cards/applications/getPayrollAccount', CurrentAccount, { contentType: null }),
  getApplicationsGetSIMAHForApplyCC: get('/private/v1/cards/applications/getSIMAHForApplyCC', TermsConditionsVersionId, { contentType: null }),
  getDebit: get('/private/v1/cards/debit', many(DebitCard)),
  getDebitHasCards: get('/private/v1/cards/debit/has_cards', raw),
  getDebitLimits: get('/private/v1/cards/debit/limits', many(Amount)),
  postDebitChangeLimit: post('/private/v1/cards/debit/changeLimit', DebitCardChangePosLimit, DebitCard),
  getDebitLinkedAccountsById: get('/private/v1/cards/debit/{{id}}/linkedAccounts', many(LinkedAccount)),
  postDebitLinkAccounts: post('/private/v1/cards/debit/linkAccounts', DebitCardLinkAccounts, many(LinkedAccount)),
  postDebitUpdateOfflineTransactionFlag: post('/private/v1/cards/debit/updateOfflineTransactionFlag', DebitCard, DebitCard),
  getDebitApplePayEncryptedByCardId: post('/private/v1/cards/debit/{{cardId}}/apple_pay_encrypted', AppleSignature, AppleEncryptedPassData, { override: 'GET' }),
  putDebitVirtualActivateMobileByCardId: put('/private/v1/cards/debit/virtual/{{cardId}}/activateMobile', null, whole),
  ...transaction('DebitChangePins', '/private/v1/cards/debit/changePins', DebitCardChangePin, whole),
  getDebitEcommerceAlive: get('/private/v1/cards/debit/ecommerce/alive', many(DebitCardEcommerce)),
  getDebitEcommercePdfById: get('/private/v1/cards/debit/ecommerce/{{id}}/pdf', file),
  getDebitEcommerceChangeStatusById: get('/private/v1/cards/debit/ecommerce/change/status/{{id}}', DebitCardEcommerce),
  patchDebitEcommerceChangeStatusById: patch('/private/v1/cards/debit/ecommerce/change/status/{{id}}', DebitCardEcommerce, DebitCardEcommerce),
  postDebitEcommerceChangeStatus: post('/private/v1/cards/debit/ecommerce/change/status', DebitCardEcommerce, DebitCardEcommerce),
  patchDebitEcommerceChangeDailyLimit: patch('/private/v1/cards/debit/ecommerce/change/dailyLimit', DebitCard, DebitCard),
  getDebitNewAlive: get('/private/v1/cards/debit/new/alive', many(NewDebitCardRequest)),
  getDebitNewEmbossedName: get('/private/v1/cards/debit/new/embossed_name', EmbossedNameResponse),
  getDebitNewById: get('/private/v1/cards/debit/new/{{id}}', NewDebitCardRequest),
  patchDebitNewById: patch('/private/v1/cards/debit/new/{{id}}', NewDebitCardRequest, NewDebitCardRequest),
  getDebitNewPdfByTransactionId: get('/private/v1/cards/debit/new/{{transactionId}}/pdf', file),
  postDebitNew: post('/private/v1/cards/debit/new', NewDebitCardRequest, NewDebitCardRequest),
  getDebitVirtualNewAlive: get('/private/v1/cards/debit/virtual/new/alive', many(NewDebitCardRequest)),
  getDebitVirtualNewEmbossedName: get('/private/v1/cards/debit/virtual/new/embossed_name', EmbossedNameResponse),
  getDebitVirtualNewById: get('/private/v1/cards/debit/virtual/new/{{id}}', NewDebitCardRequest),
  patchDebitVirtualNewById: patch('/private/v1/cards/debit/virtual/new/{{id}}', NewDebitCardRequest, NewDebitCardRequest),
  getDebitVirtualNewPdfByTransactionId: get('/private/v1/cards/debit/virtual/new/{{transactionId}}/pdf', file),
  postDebitVirtualNew: post('/private/v1/cards/debit/virtual/new', NewDebitCardRequest, NewDebitCardRequest),
  ...transaction('DebitVirtualDetails', '/private/v1/cards/debit/virtualDetails', DebitCardDetailVirtual, whole),
  ...transaction('DebitReissues', '/private/v1/cards/debit/reissues', DebitCardReissue, file),
  ...transaction('DebitRenews', '/private/v1/cards/debit/renews', DebitCardRenew, whole),
  ...transaction('DebitStops', '/private/v1/cards/debit/stops', DebitCardStop, file),
  getDebitStopsReasons: get('/private/v1/cards/debit/stops/reasons', many(KeyDescriptionResponse)),
  postEstatementsRegisterUser: post('/private/v1/cards/estatements/register_user', null, CardStatementPdf, { contentType: 'application/json' }),
  getEstatementsById: get('/private/v1/cards/{{id}}/estatements', paged(many(CardEStatements)), { query: ['page', 'size'] }),
  getEstatementsPdfByCardIdAndStatementId: get('/private/v1/cards/{{cardId}}/estatements/{{statementId}}/pdf', file, { contentType: null }),
  getTavoniTypes: get('/private/v1/cards/tavoniTypes', many(KeyTavoniResponse)),
  patchActivateMobileById: patch('/private/v1/cards/{{id}}/activateMobile', ActivateMobileTransRequest, whole, { query: ['cardtype'] }),
  getInstallmentPeriods: get('/private/v1/cards/installmentPeriods', many(KeyDescriptionResponse)),
  ...transaction('InstallmentPrograms', '/private/v1/cards/installmentPrograms', CardTransactionInstallment, file),
  ...transaction('OtherPayments', '/private/v1/cards/otherPayments', CardOtherPayment, file),
  ...transaction('OwnPayments', '/private/v1/cards/ownPayments', CardOwnPayment, file),
  getOwnPaymentsAvailablePaymentTypesById: get('/private/v1/cards/ownPayments/availablePaymentTypes/{{id}}', CardAvailablePaymentTypes),
  getOwnPaymentsCardDetailWithPaymentTypesById: get('/private/v1/cards/ownPayments/cardDetailWithPaymentTypes/{{id}}', CardDetailWithPaymentTypes),
  getPaymentMethods: get('/private/v1/cards/paymentMethods', many(CardPaymentMethods)),
  postPaymentMethods: post('/private/v1/cards/paymentMethods', CardChangePaymentMethod, CardDetail),
  ...transaction('PrepaidApplication', '/private/v1/cards/prepaid/application', PrepaidCreditCardApplication, file),
  getPrepaidApplicationEmbossedName: get('/private/v1/cards/prepaid/application/embossed_name', EmbossedNameResponse),
  getPrepaidApplicationStatusByApplicationNumber: get('/private/v1/cards/prepaid/application/status/{{applicationNumber}}', file),
  ...transaction('Reissues', '/private/v1/cards/reissues', CardReissue, file),
  getReissuesReissuableDataById: get('/private/v1/cards/reissues/reissuableData/{{id}}', CardReissuableData),
  ...transaction('ShowPins', '/private/v1/cards/showPins', CardShowPin, whole),
  ...transaction('Stops', '/private/v1/cards/stops', CardStop, file),
  getStopsReasons: get('/private/v1/cards/stops/reasons', raw),
  getTracked: get('/private/v1/cards/tracked', TrackedCards),
  getTransactionPendingPdf: get('/private/v1/cards/transaction/pending/pdf', file, { query: ['transactionDateStr', 'transactionTimeStr', 'amountSRStr', 'status', 'description'] }),
}) {}
