import { InjectionToken } from '@angular/core';
import { type Routes } from '@angular/router';
import { type BankBeneficiaries } from '@domains/transfers/facades/bank-beneficiaries';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import {
  type ActivationCallbackTransRequest,
  type BeneficiaryAddCmd,
  type BeneficiaryListOperationRequest,
} from '@domains/transfers/models/beneficiary-requests';
import { type TextKey } from '@framework/i18n/text-key';
import { type Exit } from '@shared/confirmation/confirmation';
import { onceCancelled } from '@shared/confirmation/once-cancelled';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';
import { type Observable } from 'rxjs';

/** What adding and deleting have in common. */
interface Transaction<T> {
  readonly title: TextKey;
  readonly success: TextKey;
  readonly confirm: () => Observable<T>;
  readonly cancel: () => Observable<T>;
  readonly exits: Readonly<Record<'back' | 'cancel', string | Exit>>;
}

interface Adding extends Transaction<BeneficiaryAddCmd> {
  /** Every Edit link takes the exit `back`. */
  readonly boxes: (record: BeneficiaryAddCmd) => readonly RecordBox<'back'>[];
  /** Reads the transaction again when its confirmation opens. */
  readonly read?: (id: string) => Observable<BeneficiaryAddCmd>;
  /** The step of the receipt. */
  readonly done: string;
  /** Back on the receipt resets the facade as Finish does. Otherwise the next form opens filled. */
  readonly backResets?: true;
}

interface Activating {
  /** Takes `phoneNumber` and `seconds`. */
  readonly text: TextKey;
  /** The receipt orders its call when this list has arrived; without one, at once. */
  readonly loadList?: () => void;
  readonly call: (added: BeneficiaryAddCmd, list: readonly Beneficiary[]) => Observable<ActivationCallbackTransRequest>;
}

interface Deleting extends Transaction<BeneficiaryListOperationRequest> {
  readonly warning: TextKey;
  readonly create: () => Observable<BeneficiaryListOperationRequest>;
  readonly loadList: () => void;
  readonly box: (beneficiary: Beneficiary) => RecordBox<never>;
  /** In place of the box's own, on the last page. */
  readonly deletedTitle?: TextKey;
  /** Whether the page asks for the code that the transaction waits for. */
  readonly asksCode?: true;
}

/** All that sets the pages of one kind of beneficiary apart: at this bank, at another one of the country, or abroad. */
export interface BeneficiaryKind {
  readonly facade: BankBeneficiaries;
  readonly add: Adding;
  readonly activate: Activating;
  readonly delete: Deleting;
}

export const BENEFICIARY_KIND = new InjectionToken<BeneficiaryKind>('BENEFICIARY_KIND');

/** The routes of a flow whose shared pages show this kind. `kind` may inject what it needs. */
export const ofKind = (kind: () => BeneficiaryKind, routes: Routes): Routes => [
  { path: '', providers: [{ provide: BENEFICIARY_KIND, useFactory: kind }], children: routes },
];

/** The first step of each kind's flow. */
export const addOrDelete = ({
  isAddBeneficiary,
  isDeleteBeneficiary,
}: { isAddBeneficiary?: boolean; isDeleteBeneficiary?: boolean } = {}) =>
  isDeleteBeneficiary && !isAddBeneficiary ? 'beneficiaryDelete' : 'beneficiaryAdd';

/** Cancels, and leaves with a fresh facade whatever the bank answers. */
export const leavesAnyway = (facade: BankBeneficiaries, event: string): Exit => ({ cancels: 'first', event, clear: () => facade.reset() });

/** Ends the flow with a fresh facade, or stays if the bank refuses to cancel. */
export const leavesIfCancelled = (facade: BankBeneficiaries): Exit => ({
  ...onceCancelled('finish'),
  clear: (cancelled) => cancelled && facade.reset(),
});

/** A saved beneficiary in the words of a kind. */
export const detailsBox =
  (words: 'kvb' | 'international') =>
  ({ nickName, account, name, status, bankName }: Beneficiary): RecordBox<never> => ({
    title: `private.transfers.${words}.beneficiary_details`,
    rows: [
      [`private.transfers.${words}.short_name`, nickName],
      [`private.transfers.${words}.account_number`, account?.number],
      [`private.transfers.${words}.full_name`, name],
      [`private.transfers.${words}.status`, status],
      [`private.transfers.${words}.bank`, bankName],
    ],
  });
