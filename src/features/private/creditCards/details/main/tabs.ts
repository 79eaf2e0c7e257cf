/*
 * Describes the transaction lists of a credit card as data, so that a view can treat them alike.
 * An entry starts its load on the facade and returns the response holder to watch, turns a row
 * into display facts and says whether that row opens. Kind and step belong together: the kind
 * names the slot for the opened row, and the step must be the one that shows that slot.
 */
import { type CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type OpenedTransaction } from '@domains/cards/facades/credit-cards-state';
import { type CodeGetResponse } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { type RowKind } from '@shared/cards/card-rows';

export type TabName = 'C' | 'P' | 'U';

export interface Tab<T = unknown> extends RowKind<T> {
  /** Asks for the first page unless the list is held, and answers its holder. */
  readonly load: (cards: CreditCardsFacade) => CodeGetResponse<T[]>;
  /** Where the facade keeps an opened row, and the step that shows it. */
  readonly kind: keyof OpenedTransaction;
  readonly step: string;
}

/** The view hands a tab no other rows than those that it has loaded itself. */
const tab = <T>(definition: Tab<T>) => definition as Tab;

const TEXTS = 'private.credit_cards.details';
/**
 * Picks the unit for a count: 3 gives the plural key and 1 the singular. Zero, or the NaN that
 * Number makes of a missing count, fails both tests and leaves the number without a unit.
 */
const monthsOf = (count: number): TextKey | undefined => (count > 1 ? `${TEXTS}.months` : count === 1 ? `${TEXTS}.month` : undefined);

/**
 * The Record type makes the compiler ask for an entry when a name is added to TabName.
 */
export const TABS: Readonly<Record<TabName, Tab>> = {
  C: tab({
    load: (cards) => {
      cards.loadCompletedTransactions();
      return cards.completedTransactionsResponse;
    },
    facts: (row) => ({
      above: row.transactionDescription,
      name: row.merchant,
      amount: row.amount,
      remarks: [{ text: row.date }, { text: row.postingDate }],
    }),
    // The double negation turns a missing flag into false, so such a row stays closed.
    opens: (row) => !!row.hasComplaints,
    kind: 'completed',
    step: 'completedDetails',
  }),
  P: tab({
    load: (cards) => {
      cards.preparePendingTransactions(true);
      return cards.pendingTransactionsResponse;
    },
    facts: (row) => ({
      name: row.merchant,
      amount: row.amountSR,
      remarks: [{ text: row.transactionDate }, { text: row.statusDescription, tone: 'bad' }],
    }),
    opens: () => true,
    hasArrow: true,
    none: `${TEXTS}.pending_not_found`,
    kind: 'pending',
    step: 'pendingDetails',
  }),
  U: tab({
    load: (cards) => {
      cards.loadUnderTransactions();
      return cards.underTransactionsResponse;
    },
    // The count is shown as it came; only the choice of its unit needs it as a number.
    facts: ({ transactionDate, nextInstallment, numbersOfInstallment: count }) => ({
      name: transactionDate,
      amount: nextInstallment,
      remarks: [{ text: count, unit: monthsOf(Number(count)) }],
    }),
    opens: () => true,
    none: `${TEXTS}.under_transactions_not_found`,
    kind: 'underInstallment',
    step: 'underTransactionDetails',
  }),
};
