/*
 * Runs the web-page check against a fake in-app browser whose events come from one subject. The
 * helper starts the check at once, and its stubs answer synchronously, so the window is already
 * open and listened to when it returns. Tests then send browser events and compare three results:
 * what the caller heard, what the holder keeps and whether the window was closed.
 */
import { TestBed } from '@angular/core/testing';
import { type BrowserEvent, InAppBrowserService } from '@native/apps/in-app-browser';
import { filter, of, Subject, throwError } from 'rxjs';
import { NafathPublicApi } from '../api/nafath-public';
import { NafathFacade } from './nafath-facade';

const PAGE = 'https://nafath.example/check';

function start({ address = PAGE, opens = true } = {}) {
  const events = new Subject<BrowserEvent>();
  // Closing sends an exit event, which would read as a customer's cancellation if the facade were
  // still listening.
  const window = { close: vi.fn(() => events.next({ type: 'exit' })) };
  const open = vi.fn(() => (opens ? of({ data: window }) : throwError(() => new Error('blocked'))));
  const addEventListener = (_: unknown, type: string) => events.pipe(filter((event) => event.type === type));
  TestBed.configureTestingModule({
    providers: [
      { provide: NafathPublicApi, useValue: { postLocation: () => of({ redirectURLString: address }) } },
      { provide: InAppBrowserService, useValue: { open, addEventListener } },
    ],
  });
  const nafath = TestBed.inject(NafathFacade);
  const heard: unknown[] = [];
  const refusals: unknown[] = [];
  // Subscribed before the check begins, so that an error set during the synchronous start isn't
  // overlooked.
  nafath.nafathSuccessResponse.errorNotNull$.subscribe((event) => refusals.push(event));
  const check = nafath.doNafath().subscribe({ next: (answer) => heard.push(answer), error: () => heard.push('failed') });
  return { nafath, events, window, open, check, heard, refusals };
}

describe('the Nafath window', () => {
  it.each<[BrowserEvent, boolean | 'failed']>([
    [{ type: 'loadstart', url: `${PAGE}?a=1&result=OK#end` }, true],
    [{ type: 'loadstart', url: `${PAGE}?result=REJECTED` }, 'failed'],
    [{ type: 'loaderror', url: PAGE }, 'failed'],
    [{ type: 'exit' }, false],
  ])('ends with %o as %s, whatever came before and comes after', (event, outcome) => {
    const { nafath, events, window, heard, refusals } = start();
    // None of these addresses holds a result: no query, an empty value, and a query without that
    // parameter. The window has to stay open through them.
    for (const url of [PAGE, `${PAGE}?result=`, `${PAGE}#?x`]) events.next({ type: 'loadstart', url });
    events.next(event);
    expect(heard).toEqual([outcome]);
    // A refusal stores the very event that caused it.
    expect(refusals).toEqual(outcome === 'failed' ? [event] : []);
    expect(nafath.nafathSuccessResponse.value).toBe(outcome === 'failed' ? undefined : outcome);
    expect(window.close).toHaveBeenCalledOnce();
    expect(events.observed).toBe(false);
  });

  it('is closed, and no longer heard, when the caller leaves', () => {
    const { nafath, events, window, check } = start();
    // Leaving closes the window, but the exit that follows must not be stored as false.
    check.unsubscribe();
    expect(window.close).toHaveBeenCalledOnce();
    expect(events.observed).toBe(false);
    expect(nafath.nafathSuccessResponse.value).toBeUndefined();
  });

  it('stays shut without an address', () => {
    const { open, heard, refusals } = start({ address: '' });
    expect([heard, refusals]).toEqual([['failed'], []]);
    expect(open).not.toHaveBeenCalled();
  });

  // The caller hears a failure, yet the holder gets no error, since that is kept for events from
  // the page.
  it('is no refusal when it can not open', () => {
    const { heard, refusals } = start({ opens: false });
    expect([heard, refusals]).toEqual([['failed'], []]);
  });
});
