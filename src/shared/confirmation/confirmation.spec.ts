import { createEnvironmentInjector, EnvironmentInjector, ErrorHandler, runInInjectionContext, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ownFailure } from '@framework/core/state/failures';
import { MfaFacade } from '@framework/core/transactions/mfa';
import { AlreadyExecuted, UnknownOutcome } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { EMPTY, NEVER, type Observable, of, Subject, throwError } from 'rxjs';
import { provideIvrVerification } from './call-back/ivr-verification-service';
import { type Confirmable, confirmation, type ConfirmationOptions, type Exit } from './confirmation';

type Options = Partial<ConfirmationOptions<Confirmable, string>> & Record<string, unknown>;

/** What happened, in order: requests, events, questions for a code, notices. */
let log: string[];
let page: EnvironmentInjector;
const asking = signal(false);
const pending = signal<object | null>(null);
let codeArrives: boolean;

beforeEach(() => {
  vi.useFakeTimers();
  log = [];
  asking.set(false);
  pending.set(null);
  codeArrives = true;
  TestBed.configureTestingModule({
    providers: [
      provideIvrVerification(),
      { provide: ErrorHandler, useValue: { handleError: () => log.push('notice') } },
      { provide: FlowFacade, useValue: { sendEvent: ({ name }: { name: string }) => log.push(name), silent: false } },
      {
        provide: MfaFacade,
        useValue: {
          asking,
          pending,
          reset: () => pending.set(null),
          getMfa: (read?: boolean) => {
            log.push(read ? 'read code' : 'send code');
            if (codeArrives) pending.set({});
          },
        },
      },
    ],
  });
});
afterEach(() => vi.useRealTimers());

function open(options: Options = {}) {
  page = createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
  const send = (options['send'] ?? (() => NEVER)) as (record: Confirmable, state: string) => Observable<Confirmable>;
  return runInInjectionContext(page, () =>
    confirmation({
      transaction: { id: 'a', state: 'READY' },
      done: 'done',
      exits: {},
      ...options,
      send: (record: Confirmable, state: string) => {
        log.push(`${state} ${record.id}`);
        return send(record, state);
      },
    }),
  );
}
async function settled() {
  await vi.runOnlyPendingTimersAsync();
  return log.splice(0).join(', ');
}
const refused = throwError(() => 'refused');
const offline = throwError(() => ownFailure('common.no_connection'));

describe('what follows an answer to the confirmation', () => {
  it.each<[string, Confirmable | 'refused', Options, followed: string, canRepeat: boolean]>([
    ['success', { state: 'SUCCESS' }, {}, 'SUCCESS a, done', false],
    ['no state', {}, {}, 'SUCCESS a, done', false],
    ['a refusal', 'refused', {}, 'SUCCESS a, notice', false],
    ['a refusal that allows another try', 'refused', { afterFailure: 'on' }, 'SUCCESS a, notice', true],
    [
      'a refusal that leads back',
      'refused',
      {
        afterFailure: 'back',
        exits: { back: { cancels: 'first', event: 'back' } },
        send: (_: unknown, state: string) => (state === 'SUCCESS' ? refused : of({})),
      },
      'SUCCESS a, CANCELLED a, back, notice',
      false,
    ],
    ['no network, so that nothing was sent', 'refused', { send: () => offline }, 'SUCCESS a, notice', true],
    [
      'no network, where a refusal leads back',
      'refused',
      { afterFailure: 'back', exits: { back: 'back' }, send: () => offline },
      'SUCCESS a, notice',
      true,
    ],
    ['FAILED', { state: 'FAILED' }, {}, 'SUCCESS a, notice', false],
    ['FAILED where the receipt explains it', { state: 'FAILED' }, { failedIsAnswer: true }, 'SUCCESS a, done', false],
    ['MFA', { state: 'MFA' }, {}, 'SUCCESS a, send code', true],
    ['a call for a page without call-backs', { validationType: 'IVR', state: 'PENDING' }, {}, 'SUCCESS a, notice', false],
    ['a call that needs no answer any more', { validationType: 'IVR', state: 'SUCCESS' }, {}, 'SUCCESS a, done', false],
    ['a call that the last page tells of', { validationType: 'IVR' }, { callBack: 'told by the last page' }, 'SUCCESS a, done', false],
  ])('%s', async (_, answer, options, followed, canRepeat) => {
    const it = open({ send: () => (answer === 'refused' ? refused : of(answer)), ...options });
    it.confirm();
    it.confirm();
    expect(await settled()).toBe(followed);
    expect(!it.isConfirmOff()).toBe(canRepeat);
  });

  it('an event with data, after work that takes its time and may fail', async () => {
    const done = vi.fn().mockRejectedValueOnce('full').mockResolvedValueOnce({ name: 'receipt', data: 1 });
    for (const followed of ['SUCCESS a, notice', 'SUCCESS a, receipt']) {
      open({ done, send: () => of({ id: 'a' }) }).confirm();
      expect(await settled()).toBe(followed);
    }
  });

  it('a call, asked for until the bank knows of it', async () => {
    const answers: Record<string, Confirmable> = {
      SUCCESS: { validationType: 'IVR', mobileNumber: '1' },
      IVR_CALLME_AGAIN: { validationType: 'IVR', mobileNumber: '2' },
      IVR_STATUS: { ivrStatus: 'PENDING' },
    };
    for (const [callBack, number] of [['answered', '1'] as const, ['ordered', '2'] as const]) {
      answers['IVR_STATUS'] = { ivrStatus: 'PENDING' };
      const it = open({ callBack, send: (_: unknown, state: string) => of(answers[state]) });
      it.confirm();
      expect(await settled()).toBe(callBack === 'answered' ? 'SUCCESS a' : 'SUCCESS a, IVR_CALLME_AGAIN a');
      expect([it.call?.isShown(), it.call?.phoneNumber()]).toEqual([true, number]);
      it.call?.ask();
      expect(await settled()).toBe('IVR_STATUS a');
      answers['IVR_STATUS'] = { ivrStatus: 'CONFIRMED' };
      it.call?.ask();
      expect(await settled()).toBe('IVR_STATUS a, done');
    }
  });
});

describe('a call', () => {
  it('sends the latest answer in each round, and ends when the transaction fails', async () => {
    const sent: unknown[] = [];
    const send = ({ ivrTimer }: Confirmable) =>
      of({ id: 'a', validationType: 'IVR', ivrTimer: sent.push(ivrTimer), state: sent.length < 4 ? 'PENDING' : 'FAILED' });
    const it = open({ callBack: 'answered', send });
    for (const press of [() => it.confirm(), () => it.call?.order(), () => it.call?.ask(), () => it.call?.ask()]) {
      press();
      await vi.advanceTimersByTimeAsync(0);
    }
    expect(sent).toEqual([undefined, 1, 2, 3]);
    expect([await settled(), it.call?.isShown()]).toEqual(['SUCCESS a, IVR_CALLME_AGAIN a, IVR_STATUS a, IVR_STATUS a, notice', false]);
  });

  it('that is not expected can be cancelled', async () => {
    const it = open({ send: () => of({ validationType: 'IVR' }), exits: { cancel: { cancels: 'first', event: 'finish' } } });
    it.confirm();
    await settled();
    void it.leave('cancel');
    expect(await settled()).toBe('CANCELLED a, finish');
  });
});

describe('after an unknown outcome', () => {
  const exits = { back: { cancels: 'first', event: (ok: boolean) => (ok ? 'back' : undefined) }, edit: 'edit' } as const;
  const rate = { seconds: () => undefined, renew: () => of({ id: 'b', state: 'MFA' }) };

  it.each([
    // What the record reads as then, and what follows Confirm, Back, Edit and Refresh.
    ['SUCCESS', 'done', 'done', 'done', 'done'],
    ['READY', 'SUCCESS a, done', 'CANCELLED a, back', 'edit', 'send code'],
    ['MFA', 'send code', 'CANCELLED a, back', 'edit', 'send code'],
    ['FAILED', 'notice', 'back', 'edit', 'send code'],
    ['unreadable', 'notice', 'back, notice', 'edit, notice', 'notice'],
  ])('every way on reads the record first: %s', async (state, ...followed) => {
    const lookUp = (): Observable<Confirmable> => (state === 'unreadable' ? lost : of({ id: 'a', state }));
    const lost = throwError(() => new UnknownOutcome(lookUp));
    const seen = [];
    for (const way of ['confirm', 'back', 'edit', 'renew']) {
      const it = open({ exits, rate, send: vi.fn().mockReturnValueOnce(lost).mockReturnValue(of({})) });
      it.confirm();
      expect([await settled(), it.isConfirmOff()]).toEqual(['SUCCESS a, notice', false]);
      void (way === 'confirm' || way === 'renew' ? it[way]() : it.leave(way));
      await vi.advanceTimersByTimeAsync(0);
      seen.push(await settled());
    }
    expect(seen).toEqual(followed);
  });

  it('a page that stays after all is not confirmed without a new code', async () => {
    const lost = throwError(() => new UnknownOutcome(() => of({ id: 'a', state: 'MFA' })));
    const it = open({ exits, transaction: { id: 'a', state: 'MFA' }, send: vi.fn().mockReturnValueOnce(lost).mockReturnValue(refused) });
    it.confirm();
    await settled();
    void it.leave('back');
    await vi.advanceTimersByTimeAsync(0);
    expect([await settled(), it.isConfirmOff(), it.isCodeMissing()]).toEqual(['CANCELLED a, notice', true, true]);
  });

  it('Confirm stays off where there is nothing to read, and the customer may leave', async () => {
    const it = open({ transaction: undefined, request: () => throwError(() => ({ status: 0 })), afterFailure: 'on', exits });
    it.confirm();
    expect([await settled(), it.isConfirmOff()]).toEqual(['notice', true]);
    void it.leave('back');
    expect(await settled()).toBe('back');
  });

  it('a cancellation that comes too late leads to the last page, or is told if the page is gone', async () => {
    const send = () => throwError(() => new AlreadyExecuted(() => ({ id: 'a', state: 'SUCCESS' })));
    for (const [cancels, followed] of [['first', 'CANCELLED a, done'] as const, ['meanwhile', 'CANCELLED a, back, notice'] as const]) {
      void open({ send, exits: { back: { cancels, event: 'back' } } }).leave('back');
      expect(await settled()).toBe(followed);
    }
  });
});

describe('an exit', () => {
  const clear = (cancelled: boolean) => log.push(`clear ${cancelled}`);
  it.each<[string, string | Exit, accepted: string, refused: string]>([
    ['with a name alone', 'main', 'main', 'main'],
    [
      'that waits and leaves either way',
      { cancels: 'first', event: 'back', clear },
      'CANCELLED a, clear true, back',
      'CANCELLED a, clear false, back, notice',
    ],
    [
      'that leaves at once',
      { cancels: 'meanwhile', event: 'back', clear },
      'CANCELLED a, clear true, back',
      'CANCELLED a, clear true, back, notice',
    ],
    ['that stays if refused', { cancels: 'first', event: (ok) => (ok ? 'back' : undefined) }, 'CANCELLED a, back', 'CANCELLED a, notice'],
    ['that stays', { cancels: 'first' }, 'CANCELLED a', 'CANCELLED a, notice'],
  ])('%s', async (_, exit, accepted, whenRefused) => {
    for (const [answer, followed] of [[of({}), accepted] as const, [refused, whenRefused] as const]) {
      void open({ exits: { exit }, send: () => answer }).leave('exit');
      expect(await settled()).toBe(followed);
    }
  });

  it('does nothing while the transaction is confirmed, and changes nothing if no answer comes', async () => {
    const answer = new Subject<Confirmable>();
    const it = open({ exits: { back: { cancels: 'first', event: 'back' } }, send: () => answer });
    it.confirm();
    void it.leave('back');
    expect(await settled()).toBe('SUCCESS a');
    answer.complete();
    expect([await settled(), it.isConfirmOff()]).toEqual(['', false]);
  });

  it('sends nothing without a transaction, nor for one that is confirmed', async () => {
    const exits = { back: { cancels: 'first', event: 'back' } as const };
    const without = open({ transaction: () => EMPTY, exits });
    without.confirm();
    void without.leave('back');
    expect(await settled()).toBe('back');
    const confirmed = open({ exits, send: () => of({}) });
    confirmed.confirm();
    await settled();
    void confirmed.leave('back');
    expect(await settled()).toBe('back');
  });
});

describe('the transaction', () => {
  it('is created on opening, which may be refused', async () => {
    const it = open({ transaction: () => of({ id: 'b', state: 'MFA' }), code: 'read' });
    expect([await settled(), it.record()?.id]).toEqual(['read code', 'b']);
    open({ transaction: () => refused });
    expect(await settled()).toBe('notice');
    open({ transaction: () => refused, refused: 'finish' });
    expect(await settled()).toBe('finish, notice');
  });

  it('is not confirmed before it is known whether it needs a code, nor before it is read where that is needed', async () => {
    const read = new Subject<Confirmable>();
    const it = open({ transaction: { id: 'a', state: 'MFA' }, read: () => read, needsRead: true });
    expect([await settled(), it.isConfirmOff()]).toEqual(['', true]);
    read.next({ id: 'a', state: 'MFA' });
    asking.set(true);
    expect([await settled(), it.isConfirmOff()]).toEqual(['send code', true]);
    asking.set(false);
    expect(it.isConfirmOff()).toBe(false);
  });

  it('can be asked for again where nothing can be confirmed without the answer', async () => {
    const creations = [refused, of({ id: 'b', state: 'READY' })];
    const readings = [refused, of({}), of({ id: 'b', state: 'READY' })];
    const it = open({ transaction: () => creations.shift()!, read: () => readings.shift()!, needsRead: true });
    for (const notice of ['notice', 'notice', '']) {
      expect([await settled(), it.isConfirmOff(), it.opening.settled()]).toEqual([notice, true, false]);
      it.opening.ask();
    }
    expect([it.isConfirmOff(), it.opening.settled()]).toEqual([false, true]);
  });

  it('is never confirmed without the code that it waits for, unless the page asks for none', async () => {
    codeArrives = false;
    const it = open({ transaction: { id: 'a', state: 'MFA' } });
    it.confirm();
    expect([await settled(), it.isConfirmOff(), it.isCodeMissing()]).toEqual(['send code', true, true]);
    codeArrives = true;
    it.askForCode();
    it.confirm();
    expect([await settled(), it.isCodeMissing()]).toEqual(['send code, SUCCESS a', false]);

    open({ transaction: { id: 'a', state: 'MFA' }, code: 'none' }).confirm();
    expect(await settled()).toBe('SUCCESS a');
  });

  it('is not made a second time when the request is answered MFA', async () => {
    const request = vi.fn(() => of({ id: 'new', state: 'MFA' }));
    const it = open({ transaction: undefined, request, send: () => of({ state: 'SUCCESS' }) });
    it.confirm();
    expect(await settled()).toBe('send code');
    it.confirm();
    expect([await settled(), request.mock.calls.length]).toEqual(['SUCCESS new, done', 1]);
  });

  it('is never another one', async () => {
    const it = open({ read: () => of({ id: 'z', state: 'MFA' }) });
    expect([await settled(), it.record()?.id]).toEqual(['', 'a']);
  });

  it('is read before each Confirm, which stays on if that fails, and may be left meanwhile', async () => {
    const [first, second] = [new Subject<Confirmable>(), new Subject<Confirmable>()];
    const readFirst = vi.fn().mockReturnValueOnce(refused).mockReturnValueOnce(first).mockReturnValueOnce(second);
    const it = open({ readFirst, exits: { back: 'back' } });
    it.confirm();
    expect([await settled(), it.isConfirmOff()]).toEqual(['notice', false]);
    it.confirm();
    it.confirm();
    expect(it.isBusy()).toBe(true);
    void it.leave('back');
    expect(it.isBusy()).toBe(false);
    first.next({ id: 'a' });
    expect(await settled()).toBe('back');
  });

  it('gets a new exchange rate, for which it is another one, also if the old one was refused', async () => {
    const rate = { seconds: () => 2, renew: () => of({ id: 'b', state: 'MFA' }) };
    const it = open({ transaction: { id: 'a', state: 'MFA' }, rate, send: vi.fn().mockReturnValueOnce(refused).mockReturnValue(NEVER) });
    it.confirm();
    const seen = [it.rateLeft()];
    for (let second = 0; second < 3; second++) {
      await vi.advanceTimersByTimeAsync(1000);
      seen.push(it.rateLeft());
    }
    expect(seen).toEqual([2, 1, 0, null]);
    void it.renew();
    await vi.advanceTimersByTimeAsync(0);
    expect([it.rateLeft(), it.isConfirmOff()]).toEqual([2, false]);
    it.confirm();
    expect(await settled()).toBe('send code, SUCCESS a, notice, send code, SUCCESS b');
  });

  it('leaves nothing behind; what confirms it goes on, and a late refusal is told', async () => {
    const answer = new Subject<Confirmable>();
    const it = open({ send: () => answer, rate: { seconds: () => 60, renew: () => NEVER } });
    it.confirm();
    page.destroy();
    expect([vi.getTimerCount(), answer.observed]).toEqual([0, true]);
    answer.error('refused');
    expect(await settled()).toBe('SUCCESS a, notice');
  });

  it('may begin with Confirm', async () => {
    const request = vi.fn(() => of({ id: 'new' }));
    const it = runInInjectionContext(TestBed.inject(EnvironmentInjector), () =>
      confirmation({ request, done: ({ id }) => `done ${id}`, exits: { cancel: { cancels: 'first', event: 'cancel' } } }),
    );
    expect(it.isConfirmOff()).toBe(false);
    it.confirm();
    void it.leave('cancel');
    expect(await settled()).toBe('done new');
  });
});
