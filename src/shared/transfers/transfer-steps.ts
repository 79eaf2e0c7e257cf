import { inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { LimitsFacade } from '@domains/transfers/facades/limits-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type Limit } from '@domains/transfers/models/limits';
import { type Transfer } from '@domains/transfers/models/transfers';
import { withState } from '@framework/core/transactions/transaction-road';

/** A flow's `first`. A banner bypasses the transfers menu, which resets the draft that another kind of transfer may have left. */
export function withFreshDraft(): () => 'main' {
  const transfers = inject(TransfersFacade);
  return () => {
    transfers.reset();
    return 'main';
  };
}

/** Asks for the day's limit of one kind of transfer. The holder is shared, so that of another kind is dropped first. */
export function dailyLimit(type: 'LOCAL' | 'INTERNATIONAL' | 'IPS' | 'SENDORA'): Signal<Limit | null | undefined> {
  const limits = inject(LimitsFacade);
  limits.resetResponses();
  limits.loadPrivateLimitsByType({ params: { type } });
  return toSignal(limits.privateLimitsByTypeResponse.value$);
}

/** What confirms or cancels a transfer: all of it, without the time that the bank has stamped on it. */
export function transferWithState(transfer: Transfer, state: string): Transfer {
  const body = withState(transfer, state);
  body.timestamp = '';
  return body;
}

/** The exits of a confirmation whose draft is the bank's answer. The first step reads from it that it was cancelled. */
export function cancellingExits(afterCancel: string) {
  const transfers = inject(TransfersFacade);
  const clear = () => (transfers.transfer.state = 'CANCELLED');
  return {
    back: { cancels: 'first', event: 'back', clear },
    cancel: { cancels: 'first', event: afterCancel, clear },
    main: 'main',
    from: 'from',
    details: 'details',
  } as const;
}

export const hasEnded = ({ state }: Transfer) => state === 'SUCCESS' || state === 'CANCELLED';
