import { InjectionToken } from '@angular/core';
import { type Account } from '@domains/accounts/models/account';
import { type Currency } from '@domains/common/models/currency';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import {
  type IntlStandingOrder,
  type LocalStandingOrder,
  type OwnStandingOrder,
  type StandingOrder,
} from '@domains/transfers/models/standing-orders';
import { type Asked } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { type AccountChecks } from '@shared/pickers/account-picker';
import { type Observable } from 'rxjs';

export type NewOrder = OwnStandingOrder | StandingOrder | LocalStandingOrder | IntlStandingOrder;
export type OrderFee = Pick<NewOrder, 'feeAmount' | 'feeWithoutVAT' | 'vatAmount'>;
/** What the details step adds to the draft. */
export type OrderEntries = OrderFee & Pick<NewOrder, 'alreadyExecuted' | 'amount' | 'startDate' | 'endDate' | 'frequencyTransfer'>;

export interface FeeQuestion {
  readonly frequency: string;
  readonly currency?: string;
}

type FieldTexts = readonly [label: TextKey, placeholder: TextKey];

/** All that sets the pages of one kind of new order apart: between own accounts, within the bank, local or international. */
export interface OrderKind<T extends NewOrder = NewOrder> {
  readonly titles: Readonly<Record<'flow' | 'to' | 'from' | 'details', TextKey>>;

  readonly to: {
    /** Loads what the steps offer. Streams are taken after it. */
    open(): void;
    /** Without them the money goes to one of the customer's accounts. */
    readonly beneficiaries?: {
      readonly type: 'kvb' | 'local' | 'international';
      source(): Asked;
      list(): Observable<readonly Beneficiary[]>;
    };
    box(order: T): RecordBox;
  };

  readonly from: {
    readonly draft: () => { accountFrom?: Account };
    readonly source: () => Asked;
    readonly accounts: () => Observable<readonly Account[]>;
    /** Where there is none to choose, the customer is told how to activate one of these. */
    readonly passive?: Observable<readonly Account[]>;
    readonly none?: TextKey;
    readonly checks?: () => AccountChecks;
  };

  readonly amount: {
    readonly texts: FieldTexts;
    /** The amount is in the currency of one of these. */
    readonly sides: () => readonly ({ readonly currency?: Currency } | undefined)[];
    /** Stands in place of a choice. */
    readonly currencyText?: TextKey;
    readonly showsSingleCurrency?: true;
  };

  /** Orders between own accounts have none. */
  readonly purpose?: { readonly texts: FieldTexts; readonly row: TextKey };

  readonly fee: {
    /** Which figure the row "Fee" shows. */
    readonly shown: 'feeAmount' | 'feeWithoutVAT';
    readonly dependsOnCurrency?: true;
    ask(question: FeeQuestion): Observable<OrderFee>;
  };

  readonly transaction: {
    create(entries: OrderEntries): Observable<T>;
    held(): T | null | undefined;
    change(call: { readonly params: { readonly id: string }; readonly body: T }): Observable<T>;
    receipt(): Observable<Blob>;
  };

  readonly success: { readonly lines: readonly TextKey[]; readonly reference: TextKey };
}

export const ORDER_KIND = new InjectionToken<OrderKind>('ORDER_KIND');
