import { inject } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type DatedFee, FeeRequest } from '@domains/transfers/models/fee';
import { InquireLocalTransferType } from '@domains/transfers/models/ips-transfer';
import { catchError, map, type Observable, of, switchMap, tap } from 'rxjs';

export interface RailAndFees {
  readonly isInstant: boolean;
  readonly fees: readonly DatedFee[];
}

/**
 * Asks which rail the draft takes with an amount, then for that rail's fees; without an amount, for the regular ones.
 * The calls are silent: they start when the customer leaves the field, and the loader would swallow that tap.
 */
export function railAndFees(withoutRegularFees: () => void): (amount: Amount) => Observable<RailAndFees> {
  const transfers = inject(TransfersFacade);
  const ips = inject(IpsTransferFacade);
  const { accountFrom, beneficiary } = transfers.transfer;
  const { bankId, bankName, account: accountTo } = beneficiary ?? {};

  const isAvailable = (amount: Amount) => {
    if (!amount.value) return of(false);
    const body = new InquireLocalTransferType({ accountFrom, accountTo, amount, bankId, bankName, beneficiary });
    return ips.checkAvailability({ body, silent: true }).pipe(
      map(({ ipsEnabled }) => !!ipsEnabled),
      catchError((failure: unknown) => {
        // Who has no instant payments may be refused the check too. Without an answer there is nothing to go by.
        if (ips.userHasPermissions || !(failure as { status?: number }).status) throw failure;
        return of(false);
      }),
    );
  };
  const instantFees = (amount: Amount) => {
    ips.selectedAccount = accountFrom;
    ips.ipsBankAmountForm = { bankId, bankName, amount };
    return ips.loadFees({ silent: true });
  };
  const regularFees = (amount: Amount) =>
    transfers
      .loadFeesLocal({ body: new FeeRequest({ accountFrom: accountFrom?.id, amount, beneficiary }), silent: true })
      .pipe(tap({ error: withoutRegularFees }));

  return (amount) =>
    isAvailable(amount).pipe(
      switchMap((isInstant) => (isInstant ? instantFees : regularFees)(amount).pipe(map((fees) => ({ isInstant, fees })))),
    );
}
