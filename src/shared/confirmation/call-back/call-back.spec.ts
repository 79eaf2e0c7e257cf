import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { CallBack, type CallAnswer } from './call-back';
import { IvrVerificationService, provideIvrVerification } from './ivr-verification-service';

const handleError = vi.fn();
beforeEach(() => {
  vi.useFakeTimers();
  TestBed.configureTestingModule({ providers: [provideIvrVerification(), { provide: ErrorHandler, useValue: { handleError } }] });
});
afterEach(() => vi.useRealTimers());

describe('IvrVerificationService', () => {
  const listen = () => {
    const heard: (number | null)[] = [];
    TestBed.inject(IvrVerificationService).confirmFreezeTime$.subscribe((left) => heard.push(left));
    return heard;
  };

  it('counts down to 1, then nothing; new times begin anew, for whoever comes later too', () => {
    const times = TestBed.inject(IvrVerificationService);
    const heard = listen();
    expect(heard).toEqual([]);
    times.setTimes({ callMeTime: 30, confirmTime: 3 });
    vi.advanceTimersByTime(1000);
    times.setTimes({ confirmTime: 2 });
    vi.advanceTimersByTime(5000);
    expect(heard).toEqual([3, 2, 2, 1, null]);
    expect(listen()).toEqual([2]);
  });

  it.each([0, undefined])('waits for nothing with the time %s', (confirmTime) => {
    TestBed.inject(IvrVerificationService).setTimes({ confirmTime });
    expect(listen()).toEqual([null]);
  });
});

it('orders calls and asks until the bank knows of one, a request at a time', () => {
  const answers: Subject<CallAnswer>[] = [];
  const request = vi.fn((_ordered?: CallAnswer) => answers[answers.push(new Subject()) - 1]);
  const answer = (record: CallAnswer) => answers.at(-1)!.next(record);
  const confirmed = vi.fn();
  const times: unknown[] = [];
  TestBed.inject(IvrVerificationService).freezeTime$.subscribe(({ callMeTime }) => times.push(callMeTime));
  const call = TestBed.runInInjectionContext(() => new CallBack({ order: () => request(), ask: request, confirmed }));

  call.order();
  call.order();
  expect(call.isShown()).toBe(false);
  answer({ ivrTimer: 30, mobileNumber: '966501' });
  expect([call.isShown(), call.phoneNumber()]).toEqual([true, '966501']);
  call.ask();
  call.order();
  answers.at(-1)!.error('offline');
  call.ask();
  answer({ ivrTimer: 20, ivrStatus: 'PENDING' });
  call.ask();
  answer({ ivrStatus: 'CONFIRMED' });
  vi.runOnlyPendingTimers();

  const asked = { ivrTimer: 30, mobileNumber: '966501' };
  expect(request.mock.calls).toEqual([[], [asked], [asked], [asked]]);
  expect([times, confirmed.mock.calls, handleError.mock.calls]).toEqual([[30, 20], [[{ ivrStatus: 'CONFIRMED' }]], [['offline']]]);
});
