/*
 * Checks when the outcome of a raised daily limit counts as known. A pending or missing state is
 * accepted if the answer names the number that is called, otherwise the change must fail with
 * UnknownOutcome. Each case runs once with an answered patch and once with a lost one.
 */
import { TestBed } from '@angular/core/testing';
import { UnknownOutcome } from '@framework/core/transactions/outcome';
import { firstValueFrom, of, throwError } from 'rxjs';
import { DailyLimitTransferPrivateApi } from '../api/daily-limit-transfer-private';
import { DailyLimitTransfer } from '../models/daily-limit-transfer';
import { DailyLimitsFacade } from './daily-limits-facade';

const callBack = { mobileNumber: '05******02' };

it.each<[name: string, answer: object, isKnown: boolean]>([
  ['pending, with the number that is called', { state: 'PENDING', callBack }, true],
  ['without a state, with the number', { callBack }, true],
  ['pending without a call', { state: 'PENDING' }, false],
])('a raised limit %s', async (_name, answer, isKnown) => {
  const record = () => of(new DailyLimitTransfer({ id: '1', ...answer }));
  // Stands for a lost connection. The facade then has to learn the outcome from the read, which
  // still answers.
  const lost = () => throwError(() => ({ status: 0 }));
  for (const patch of [record, lost]) {
    const api = { patchDailyLimitTransferPrivateById: patch, getDailyLimitTransferPrivateById: record };
    // The facade is a singleton, so without a reset the second pass would reuse the one built on
    // the first api.
    TestBed.resetTestingModule().configureTestingModule({ providers: [{ provide: DailyLimitTransferPrivateApi, useValue: api }] });
    const limits = TestBed.inject(DailyLimitsFacade);
    const changed = firstValueFrom(limits.patchDailyLimit({ body: new DailyLimitTransfer({ id: '1', state: 'SUCCESS' }) }));
    if (isKnown) expect(await changed).toMatchObject(answer);
    else await expect(changed).rejects.toBeInstanceOf(UnknownOutcome);
  }
});
