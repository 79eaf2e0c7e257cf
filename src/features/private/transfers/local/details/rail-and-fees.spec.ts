/*
 * Runs railAndFees against stub facades whose availability check fails in each row, and separates
 * the failure that falls back to the regular rail from those that reach the caller unchanged. The
 * permission flag and the status of the failure decide the outcome.
 */
import { TestBed } from '@angular/core/testing';
import { Amount } from '@domains/common/models/amount';
import { IpsTransferFacade } from '@domains/transfers/facades/ips-transfer-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { Transfer } from '@domains/transfers/models/transfers';
import { ownFailure } from '@framework/core/state/failures';
import { firstValueFrom, of, throwError } from 'rxjs';
import { railAndFees } from './rail-and-fees';

const REFUSED = { status: 403, json: { message: 'Not allowed.' } };
const OFFLINE = ownFailure('common.no_connection');

it.each([
  ['refused to somebody without instant payments', false, REFUSED, 'the regular rail'],
  ['refused to somebody with them', true, REFUSED, 'a failure'],
  ['lost on its way', false, { status: 0, ...OFFLINE }, 'a failure'],
  ['never sent', false, OFFLINE, 'a failure'],
])('a check of the instant rail that is %s', async (_name, userHasPermissions, failure, outcome) => {
  // The factory rethrows the very object of the row, which lets toBe compare by identity below.
  const ips = { userHasPermissions, checkAvailability: () => throwError(() => failure) };
  const transfers = { transfer: new Transfer(), loadFeesLocal: () => of([]) };
  TestBed.configureTestingModule({
    providers: [
      { provide: IpsTransferFacade, useValue: ips },
      { provide: TransfersFacade, useValue: transfers },
    ],
  });
  // railAndFees injects its facades, so it has to run in an injection context; the function it
  // returns needs none.
  const ask = TestBed.runInInjectionContext(() => railAndFees(() => undefined));
  // The amount must not be zero, or the check would be skipped and nothing would fail.
  const answer = firstValueFrom(ask(new Amount({ value: 100 })));
  if (outcome === 'a failure') await expect(answer).rejects.toBe(failure);
  else expect(await answer).toEqual({ isInstant: false, fees: [] });
});
