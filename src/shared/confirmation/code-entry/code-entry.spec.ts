import { createEnvironmentInjector, EnvironmentInjector, ErrorHandler, runInInjectionContext } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SmsReadFeature } from '@native/security/sms-read';
import { NEVER, of, Subject, throwError } from 'rxjs';
import { CodeEntry, codeField } from './code-entry';

describe('CodeEntry', () => {
  const handleError = vi.fn();
  const [send, check, accepted] = [vi.fn(), vi.fn(), vi.fn()];
  let messages: Subject<{ data: { msg: string } }>;
  let stopped: number;
  let wait: number;
  let screen: EnvironmentInjector;
  let entry: CodeEntry;
  let field: ReturnType<typeof codeField>;

  const type = (code: string, time = 300) => {
    field.value = code;
    vi.advanceTimersByTime(time);
  };
  const checked = () => check.mock.calls.map(([code]) => code);

  beforeEach(() => {
    vi.useFakeTimers();
    vi.resetAllMocks();
    vi.spyOn(console, 'debug').mockReturnValue();
    [messages, stopped, wait] = [new Subject(), 0, 0];
    const reader = {
      isSupported: () => true,
      startSmsWatch: () => messages,
      stopSmsWatch: () => of(stopped++),
      parseSmsToOtp: (text: string) => (/\d{4}/.test(text) ? of(/\d{4}/.exec(text)![0]) : throwError(() => 'no code')),
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: ErrorHandler, useValue: { handleError } },
        { provide: SmsReadFeature, useValue: reader },
      ],
    });
    screen = createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
    entry = runInInjectionContext(screen, () => {
      field = codeField('sms');
      return new CodeEntry({ field, send, wait: () => wait, check, accepted });
    });
  });
  afterEach(() => vi.useRealTimers());

  it('checks four digits once, when they have settled, and again if they are typed anew; the field is closed meanwhile', () => {
    const answer = new Subject();
    check.mockReturnValue(answer);
    for (const code of ['1', '123', '1234', '1235', '1234']) type(code, 299);
    expect(checked()).toEqual([]);
    vi.advanceTimersByTime(1);
    expect([checked(), field.disabled]).toEqual([['1234'], true]);
    answer.next({});
    vi.advanceTimersByTime(1000);
    expect([checked(), field.disabled, field.value, accepted.mock.calls.length]).toEqual([['1234'], false, '1234', 1]);
    for (const code of ['', '1', '12', '123', '1234']) type(code, 50);
    vi.advanceTimersByTime(300);
    expect(checked()).toEqual(['1234', '1234']);
  });

  it('empties the field after a refusal, which is told once, and takes the same digits again', () => {
    check.mockReturnValue(throwError(() => 'wrong'));
    type('1234');
    expect([field.value, field.disabled]).toEqual(['', false]);
    type('1234');
    expect(checked()).toEqual(['1234', '1234']);
    vi.advanceTimersByTime(1);
    expect([accepted.mock.calls.length, handleError.mock.calls]).toEqual([0, [['wrong'], ['wrong']]]);
  });

  it('sends another code only after the wait, one at a time', () => {
    send.mockReturnValue(NEVER);
    wait = 25;
    entry.resend();
    expect(send).not.toHaveBeenCalled();
    wait = 0;
    entry.resend();
    entry.resend();
    expect(send).toHaveBeenCalledTimes(1);
  });

  it('says whether the phone has read a code, and after a refused one reads once more, then only what is sent again', () => {
    check.mockReturnValue(throwError(() => 'wrong'));
    send.mockReturnValue(NEVER);
    const read = (msg: string) => {
      messages.next({ data: { msg } });
      expect(messages.observed).toBe(false);
      vi.advanceTimersByTime(300);
      return [field.value, messages.observed];
    };
    entry.listen();
    expect(read('Purchase SAR 84.50, card 4411')).toEqual(['', true]);
    expect(read('Your parcel is in locker 4821')).toEqual(['', false]);
    entry.resend();
    expect(read('Call 920001234')).toEqual(['', false]);
    type('4411');
    expect(check.mock.calls).toEqual([
      ['4411', true],
      ['4821', true],
      ['9200', true],
      ['4411', false],
    ]);
  });

  it('takes the code from one SMS at a time, and none after leaving', () => {
    check.mockReturnValue(NEVER);
    send.mockReturnValue(NEVER);
    entry.listen();
    entry.resend();
    messages.next({ data: { msg: 'No code here' } });
    expect(messages.observed).toBe(false);
    entry.listen();
    messages.next({ data: { msg: 'Your code is 5678.' } });
    vi.advanceTimersByTime(300);
    expect([checked(), handleError.mock.calls]).toEqual([['5678'], []]);
    entry.listen();
    const before = stopped;
    screen.destroy();
    expect([messages.observed, stopped - before, vi.getTimerCount()]).toEqual([false, 1, 0]);
  });
});
