/*
 * Declares the calls to the bank's first version of the private account paths: accounts, their
 * movements, statements, cheque books, invoices and standing orders. The class has no methods of
 * its own; apiService turns a table into them, one operation for each key. An entry names the
 * verb, the path, the body model where the verb has one, and how the answer is read. A caller such
 * as AccountHistory passes params, query and body in one object and gets an Observable back.
 * Nothing is stored here, so what an answer means for the screens is decided in the facades.
 */
import { Injectable } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { UpdateVisibilityRequest } from '@domains/common/models/update-visibility-request';
import { SimpleStandingOrder, StandingOrders } from '@domains/transfers/models/standing-orders';
import { TrackSwiftGPIPaymentResponseDTO } from '@domains/transfers/models/track-swift-gpi';
import { apiService, file, get, many, paged, patch, post, raw, whole } from '@framework/connection/api-service';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { Account } from '../models/account';
import { AccountBankInfo, AccountBankRequest, AccountDetail, AccountEStatements, AccountNewStatement, AccountTransaction, InvoicesDetails, KeyNumberResponse, OrderChequeBookStatus, SearchAccountTransfersHistoryByDatePdfRequest, SearchAccountTransfersHistoryByDateRequest, SearchAccountTransfersHistoryByPeriodPdfRequest, SearchAccountTransfersHistoryByPeriodRequest, TrackSwiftGPIPaymentRequestDTO, UpdateAccountNicknameRequest, UpdateAccountTransactionDetailRequest, ZIvevoAccount, ZIvevoAccountTransaction } from '../models/account-details';
import { StandingOrdersFrequency, StandingOrdersPaymentHistory } from '../models/account-standing-orders';

/**
 * The names in double braces are filled from params: { id: 0, txId: 7 } turns the last-ten PDF
 * path into /private/v1/accounts/0/transactions/last_ten/7/pdf. Keep the keys in step with
 * AccountHistory, which picks the two searches by their key. Paths can't be derived from each
 * other: the statement has its id last, its PDF and XLS have it in the middle. The statement's
 * query also lists the paging values that go back to the bank for a further page.
 * getStandingordersPopulateAccountFrom is declared with post and a body, with GET as its override,
 * despite its name.
 */
@Injectable({ providedIn: 'root' })
export class AccountsPrivateApi extends apiService({
  getAccountsPrivate: get('/private/v1/accounts', many(Account), { query: ['getHidden'] }),
  getAccountsPrivateById: get('/private/v1/accounts/{{id}}', AccountDetail),
  patchPrimaryById: patch('/private/v1/accounts/{{id}}/primary', null, whole, { query: ['getHidden'], contentType: 'application/json' }),
  patchUpdateVisibilityById: patch('/private/v1/accounts/{{id}}/update_visibility', UpdateVisibilityRequest, whole),
  patchUpdateAccountNickname: patch('/private/v1/accounts/update_account_nickname', UpdateAccountNicknameRequest, whole),
  postBankInfo: post('/private/v1/accounts/bankInfo', AccountBankRequest, AccountBankInfo),
  getAssetsAndLiabilities: get('/private/v1/accounts/assets_and_liabilities', many(KeyNumberResponse)),
  getChequebooksChequebooksAccounts: get('/private/v1/accounts/chequebooks/chequebooks_accounts', many(Account)),
  getPeriods: get('/private/v1/accounts/periods', many(KeyDescriptionResponse)),
  getTransactionTypes: get('/private/v1/accounts/transaction_types', many(KeyDescriptionResponse)),
  getCategoryTypesById: get('/private/v1/accounts/{{id}}/category_types', many(KeyDescriptionResponse)),
  getTransactionsLastTenById: get('/private/v1/accounts/{{id}}/transactions/last_ten', many(AccountTransaction)),
  getTransactionsLastTenPdfById: get('/private/v1/accounts/{{id}}/transactions/last_ten/pdf', file),
  getTransactionsLastTenXlsById: get('/private/v1/accounts/{{id}}/transactions/last_ten/xls', file),
  getTransactionsLastTenPdfByIdAndTxId: get('/private/v1/accounts/{{id}}/transactions/last_ten/{{txId}}/pdf', file),
  getTransactionsSearchByDateById: get('/private/v1/accounts/{{id}}/transactions/search_by_date', paged(many(AccountTransaction)), { query: ['dateFrom', 'dateTo', 'amountFrom', 'amountTo', 'inOut', 'typeTrans', 'beneficiaryId', 'beneficiaryType', 'page', 'size'] }),
  postTransactionsSearchByDateById: post('/private/v1/accounts/{{id}}/transactions/search_by_date', SearchAccountTransfersHistoryByDateRequest, paged(many(AccountTransaction))),
  getTransactionsSearchByDatePdfById: get('/private/v1/accounts/{{id}}/transactions/search_by_date/pdf', file),
  postTransactionsSearchByDatePdfById: post('/private/v1/accounts/{{id}}/transactions/search_by_date/pdf', SearchAccountTransfersHistoryByDatePdfRequest, file),
  getTransactionsSearchByDateXlsById: get('/private/v1/accounts/{{id}}/transactions/search_by_date/xls', file),
  postTransactionsSearchByDateXlsById: post('/private/v1/accounts/{{id}}/transactions/search_by_date/xls', SearchAccountTransfersHistoryByDatePdfRequest, file),
  getTransactionsSearchByPeriodById: get('/private/v1/accounts/{{id}}/transactions/search_by_period', paged(many(AccountTransaction)), { query: ['period', 'amountFrom', 'amountTo', 'inOut', 'typeTrans', 'beneficiaryId', 'beneficiaryType', 'page', 'size'] }),
  postTransactionsSearchByPeriodById: post('/private/v1/accounts/{{id}}/transactions/search_by_period', SearchAccountTransfersHistoryByPeriodRequest, paged(many(AccountTransaction))),
  getTransactionsSearchByPeriodPdfById: get('/private/v1/accounts/{{id}}/transactions/search_by_period/pdf', file),
  postTransactionsSearchByPeriodPdfById: post('/private/v1/accounts/{{id}}/transactions/search_by_period/pdf', SearchAccountTransfersHistoryByPeriodPdfRequest, file),
  getTransactionsSearchByPeriodXlsById: get('/private/v1/accounts/{{id}}/transactions/search_by_period/xls', file),
  postTransactionsSearchByPeriodXlsById: post('/private/v1/accounts/{{id}}/transactions/search_by_period/xls', SearchAccountTransfersHistoryByPeriodPdfRequest, file),
  getTransactionsStatementPdfByIdAndTxId: get('/private/v1/accounts/{{id}}/transactions/statement/{{txId}}/pdf', file),
  getTransactionsPdfByTxId: get('/private/v1/accounts/transactions/{{txId}}/pdf', file),
  patchTransactionsUpdateDetailsById: patch('/private/v1/accounts/{{id}}/transactions/update_details', UpdateAccountTransactionDetailRequest, whole),
  postTrackSwiftGPI: post('/private/v1/accounts/trackSwiftGPI', TrackSwiftGPIPaymentRequestDTO, TrackSwiftGPIPaymentResponseDTO),
  getTrackSwiftGPIPdfByTransUTIReference: get('/private/v1/accounts/trackSwiftGPI/{{transUTIReference}}/pdf', file),
  getGetAccountStatementById: get('/private/v1/accounts/getAccountStatement/{{id}}', AccountNewStatement, { query: ['period', 'dateFrom', 'dateTo', 'amountFrom', 'amountTo', 'inOut', 'typeTrans', 'beneficiaryId', 'beneficiaryType', 'prevNextInd', 'startRecNo', 'lastRecNo', 'strtBal', 'endBal', 'moreTrxnFlag'] }),
  getGetAccountStatementPdfById: get('/private/v1/accounts/{{id}}/getAccountStatement/pdf', file),
  getGetAccountStatementXlsById: get('/private/v1/accounts/{{id}}/getAccountStatement/xls', file),
  getEstatementsById: get('/private/v1/accounts/{{id}}/estatements', paged(many(AccountEStatements))),
  getEstatementsByEStatementIdAndId: get('/private/v1/accounts/{{id}}/estatements/{{eStatementId}}', paged(AccountEStatements)),
  getEstatementsPdfByEStatementIdAndId: get('/private/v1/accounts/{{id}}/estatements/{{eStatementId}}/pdf', file),
  getChequebooksOrderPersonalizedById: get('/private/v1/accounts/{{id}}/chequebooks/order_personalized', raw),
  getChequebooksOrdersStatesById: get('/private/v1/accounts/{{id}}/chequebooks/orders_states', paged(many(OrderChequeBookStatus))),
  getInvoices: get('/private/v1/accounts/invoices', paged(many(InvoicesDetails))),
  getInvoicesPdfByInvoiceNumber: get('/private/v1/accounts/invoices/{{invoiceNumber}}/pdf', whole),
  getZivevo: get('/private/v1/accounts/zivevo', many(ZIvevoAccount)),
  postZivevoAmountGreaterThan: post('/private/v1/accounts/zivevo/amount_greater_than', Amount, many(ZIvevoAccount)),
  getTransactionsZivevoById: get('/private/v1/accounts/{{id}}/transactions/zivevo', many(ZIvevoAccountTransaction)),
  getStandingordersById: get('/private/v1/accounts/{{id}}/standingorders', many(StandingOrders)),
  getStandingordersByAccountIndexAndStandingOrdersIndex: get('/private/v1/accounts/{{accountIndex}}/standingorders/{{standingOrdersIndex}}', StandingOrders),
  getStandingordersPaymenthistoryByAccountIndexAndStandingOrdersIndex: get('/private/v1/accounts/{{accountIndex}}/standingorders/{{standingOrdersIndex}}/paymenthistory', StandingOrdersPaymentHistory),
  getStandingordersFrequencies: get('/private/v1/accounts/standingorders/frequencies', many(StandingOrdersFrequency)),
  getStandingordersPopulateAccountFrom: post('/private/v1/accounts/standingorders/populate_account_from', SimpleStandingOrder, SimpleStandingOrder, { override: 'GET' }),
}) {}
