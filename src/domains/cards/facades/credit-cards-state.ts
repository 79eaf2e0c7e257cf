/*
 * Defines the one state that the classes making up `CreditCardsFacade` share, with the small types
 * for what is kept there between screens. Answers sit in `CodeGetResponse` holders, which loads
 * and transactions fill, while plain fields keep what was chosen, typed or worked out.
 * `CardList.resetResponses` walks the keys of the state object and clears the holders among them,
 * so a new holder has to be a field created here to be included.
 */
import type { Account } from '@domains/accounts/models/account';
import type { TermsConditionsVersionId } from '@domains/common/models/terms-conditions-version-id';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { CodeGetResponse } from '@framework/core/state/holder';
import type { Card } from '../models/card';
import type * as Applications from '../models/card-applications';
import type * as Credit from '../models/credit-cards';

/** The row of the card details that the customer opened. One of the three is set. */
export interface OpenedTransaction {
  /**
   * There is no separate tag for the kind of row: readers find it by testing which field is not
   * null.
   */
  readonly completed: Credit.CompletedTransaction | null;
  readonly pending: Credit.PendingTransaction | null;
  readonly underInstallment: Credit.UnderInstallmentTransaction | null;
}

/** Monthly amounts by kind. Those that the bank has on file come as a total only. */
export type Expenses = Readonly<Partial<Record<string, number>>> & { readonly total: number };

/**
 * Kept apart from `Expenses`, whose values must all be numbers.
 */
export interface RestOfExpenses {
  readonly numberOfDependents?: string;
  readonly residenceType?: string;
}

export interface OwnPaymentFormValues {
  readonly account: Account | null;
  readonly card: Card | null;
  /** The kind of payment. */
  readonly details: string | null;
  readonly detailsOther: number | undefined;
}

/**
 * The names of the enum's members, not their values. `Applications` is imported as a type only,
 * which is enough for `keyof typeof`, so the models are not loaded at run time for this.
 */
export type PrintedName = keyof typeof Applications.PrepaidCreditCardApplicationEnums.PrintedNameOnCardEnum;

export interface PrintedNameChoice {
  readonly text: string;
  readonly value: PrintedName;
}

export interface ChosenProduct {
  readonly card: Applications.CardApplicationLogo;
  readonly productName: string;
}

/** What stood in the application form at the last Proceed. */
export interface SavedApplication {
  readonly namePrintedOnCard: string;
  readonly middleNameInput: PrintedName;
  /**
   * This and the other optional fields may be missing from a saved form, so a reader needs a
   * fallback for each. The printed name, its form and the delivery method are required.
   */
  readonly paymentMethod?: Credit.CardPaymentMethods;
  readonly poBox?: string;
  readonly educationLevel?: string;
  readonly city?: string;
  readonly occupation?: string;
  readonly deliveryMethod: string;
}

/**
 * Holders and plain fields are told apart by `instanceof`, not by name. `cards` is a holder
 * without the usual ending, while `previousCardCashAdvanceResponse` has the ending but is a plain
 * record, which `resetResponse` leaves alone.
 */
export class CreditCardsFacadeState {
  /**
   * The list as it was loaded, with closed and hidden cards. `activeCards$` and `visibleCards`
   * filter it anew with each value.
   */
  cards = new CodeGetResponse<Card[]>();
  cardsByIdResponse = new CodeGetResponse<Credit.CardDetail>();
  /**
   * Filled by the load of the card's detail and also by a change of its payment method.
   */
  creditTavoniResponse = new CodeGetResponse<Credit.CardDetail>();
  hasMoreCardsResponse = new CodeGetResponse<unknown>();
  hasCardsResponse = new CodeGetResponse<unknown>();
  /**
   * The card that methods of `CardList` use when they are given none. With null or undefined they
   * end without a request.
   */
  selectedCard: Card | null | undefined = undefined;
  selectedAccount: Account | undefined = undefined;
  /** Whether the selected card has supplementary cards. */
  hasMoreCards = false;
  /**
   * Set this and `transactionTypeValue` through the facade's setters, which clear the transaction
   * lists first. Written here directly, they would leave the rows of the card or filter before in
   * place.
   */
  selectedCardDetail?: Credit.CardDetail;
  transactionTypeValue?: string;

  /**
   * This and the next two lists belong to one card and one filter, so `resetTransactions` clears
   * them together. They are read page by page, and pages still under way are dropped with them.
   */
  completedTransactionsResponse = new CodeGetResponse<Credit.CompletedTransaction[]>();
  pendingTransactionsResponse = new CodeGetResponse<Credit.PendingTransaction[]>();
  underTransactionsResponse = new CodeGetResponse<Credit.UnderInstallmentTransaction[]>();
  transactionPendingPdf = new CodeGetResponse<Blob>();
  cardsEstatementsResponse = new CodeGetResponse<Credit.CardEStatements[]>();
  cardEStatementsPdf = new CodeGetResponse<Blob>();
  transactionsEligibleForInstallmentResponse = new CodeGetResponse<Credit.ElegibleForInstallmentTransaction[]>();
  /**
   * Has the same type as `underTransactionsResponse` but is not among the lists that
   * `resetTransactions` clears.
   */
  transactionsUnderInstallmentResponse = new CodeGetResponse<Credit.UnderInstallmentTransaction[]>();
  creditCardDetailsTransaction: OpenedTransaction | undefined = undefined;

  postChangePinsResponse = new CodeGetResponse<Credit.CardChangePin>();
  /**
   * The answer can carry the PIN itself, so the reset at a logout has to reach this holder.
   */
  postShowPinResponse = new CodeGetResponse<Credit.CardShowPin>();
  cardActivationResponse = new CodeGetResponse<Credit.CardActivate>();
  postCreditLimitsResponse = new CodeGetResponse<Credit.CardLimit>();
  postChangeLimitResponse = new CodeGetResponse<Credit.CardChangeLimit>();
  pdfDataResponse = new CodeGetResponse<Blob>();
  tavoniTypesResponse = new CodeGetResponse<Credit.KeyTavoniResponse[]>();
  cardChangeTavoniResponse = new CodeGetResponse<Credit.CardChangeTavoni>();
  getChangeTavoniPdfByIdResponse = new CodeGetResponse<Blob>();
  assignOrView: string | undefined = undefined;
  selectedCardLendingProgram: Applications.CreditCardLendingProgramRest | undefined = undefined;
  coreExpenses: Expenses | undefined = undefined;
  /**
   * The total is stored beside the amounts, so changing an amount calls for a new total. Insurance
   * of 0.1 and housing of 0.2 give 0.3, with no rounding error.
   */
  liveExpenses: Expenses | undefined = undefined;
  otherExpenses: Expenses | undefined = undefined;
  restOfExpenses: RestOfExpenses | undefined = undefined;
  /** The declaration that the bank has on file is still to be loaded. */
  financialInformationFirstRun: boolean | undefined = undefined;

  cardCashAdvanceResponse = new CodeGetResponse<Credit.CardCashAdvance>();
  /**
   * The receipt has its own holder, so loading it does not replace the transaction.
   */
  cardCashAdvancePdfResponse = new CodeGetResponse<Blob>();
  cardStopResponse = new CodeGetResponse<Credit.CardStop>();
  cardStopReasonsResponse = new CodeGetResponse<string[]>();
  cardReissueResponse = new CodeGetResponse<Credit.CardReissue>();
  previousCardCashAdvanceResponse: Credit.CardCashAdvance | undefined = undefined;

  cardDetailWithPaymentTypesResponse = new CodeGetResponse<Credit.CardDetailWithPaymentTypes>();
  cardOwnPaymentResponse = new CodeGetResponse<Credit.CardOwnPayment>();
  cardOwnPaymentPdfResponse = new CodeGetResponse<Blob>();
  installmentProgramsResponse = new CodeGetResponse<Credit.CardTransactionInstallment>();
  installmentProgramsPdfResponse = new CodeGetResponse<Blob>();
  /** For the card details. */
  paymentMethodResponse = new CodeGetResponse<Credit.CardPaymentMethods[]>();
  /** For the application form. */
  paymentMethodsResponse = new CodeGetResponse<Credit.CardPaymentMethods[]>();
  /**
   * Becomes null whenever `resetTransactions` runs, hence also when another card detail or
   * transaction type is set.
   */
  cardOwnPaymentFormValues: OwnPaymentFormValues | null | undefined = undefined;
  installmentTransaction: Credit.ElegibleForInstallmentTransaction | Credit.UnderInstallmentTransaction | undefined = undefined;
  cardTransactionInstallment: Credit.CardTransactionInstallment | undefined = undefined;

  pendingApplicationResponse = new CodeGetResponse<Applications.CardPendingApplication[]>();
  trackedApplicationResponse = new CodeGetResponse<Applications.TrackedCards>();
  payrollAccountResponse = new CodeGetResponse<Applications.CurrentAccount>();
  applicationDetailsByIdResponse = new CodeGetResponse<Applications.CardApplicationDetails>();
  embossedNameResponse = new CodeGetResponse<Applications.EmbossedNameResponse>();
  cardApplicationLogoByIdResponse = new CodeGetResponse<Applications.CardApplicationLogo[]>();
  creditCardTypeByLogoIdResponse = new CodeGetResponse<Blob>();
  termsConditionsVersionSIMAHResponse = new CodeGetResponse<TermsConditionsVersionId>();
  citiesCCResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  getApplicationsByIdResponse = new CodeGetResponse<Applications.CardApplication>();
  applicationsPdfByIdResponse = new CodeGetResponse<Blob>();
  /** Only ever holds an error. */
  postPrepaidApplicationResponse = new CodeGetResponse<Applications.PrepaidCreditCardApplication>();
  getPrepaidApplicationByIdResponse = new CodeGetResponse<Applications.PrepaidCreditCardApplication>();
  getPrepaidApplicationPdfByIdResponse = new CodeGetResponse<Blob>();
  /**
   * The forms in which the name can be printed. With lengths of 12, 21 and 14 characters NONE,
   * FULL and INITIAL are offered; with 21, 22 and 22 only NONE is.
   */
  embossedData: readonly PrintedNameChoice[] = [];
  /**
   * Concerns the form NONE, which stays on offer even when it does not fit: at 25 characters it is
   * listed and this flag is set.
   */
  embossedNameTooLong = false;
  embossedName: string | undefined = undefined;
  printedNameOnCard: PrintedName | undefined = undefined;
  /** The customer has nothing to track, so the tracking screen was skipped. */
  pendingTrackedLength: boolean | undefined = undefined;
  cardApplicationLogoById: Applications.CardApplicationLogo[] | undefined = undefined;
  cardApplicationDetails: Applications.CardApplicationDetails | undefined = undefined;
  imageCard: ChosenProduct | undefined = undefined;
  savedDataApplication: SavedApplication | undefined = undefined;
}
