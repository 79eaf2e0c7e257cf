/*
 * Loads the beneficiaries twice through a fake connection, first with success and then with a
 * failure, and checks which active ones remain on show and how many notices reach the
 * `ErrorHandler`.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { of, throwError } from 'rxjs';
import { SendoraFacade } from './sendora-facade';

/**
 * The decisive code stands second, so the search has to look past the first detail.
 */
const noBeneficiary = { json: { details: [{ code: 'other' }, { code: 'sendora.transfer.noBeneficiaryRegistered' }] } };

afterEach(() => vi.useRealTimers());

it.each([
  ['says that there is nobody empties the list, without a notice', noBeneficiary, [], 0],
  ['says anything else keeps the list, with a notice', { json: { details: 'none' } }, ['1'], 1],
])('a failure that %s', (_, failure, active, notices) => {
  vi.useFakeTimers();
  const [request, handleError] = [vi.fn(), vi.fn()];
  TestBed.configureTestingModule({
    providers: [
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: { request } },
      { provide: ErrorHandler, useValue: { handleError } },
    ],
  });
  const sendora = TestBed.inject(SendoraFacade);
  let shown: unknown;
  // Subscribed before the first load, so `shown` ends up with the latest list that was emitted.
  sendora.activeSendoraBeneficiaries.subscribe((list) => (shown = list.map(({ recipientId }) => recipientId)));

  request.mockReturnValue(
    of({
      json: [
        { recipientId: '1', status: 'A' },
        { recipientId: '2', status: 'I' },
      ],
    }),
  );
  sendora.loadSendoraBeneficiaries();
  request.mockReturnValue(throwError(() => failure));
  // `true` forces a second request although a list is already there.
  sendora.loadSendoraBeneficiaries(true);
  // Lets everything that waits on a timer happen before the notices are counted.
  vi.runAllTimers();

  expect(shown).toEqual(active);
  expect(handleError).toHaveBeenCalledTimes(notices);
});
