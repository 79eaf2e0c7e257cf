/*
 * Checks how `ZuiLoaderService` counts the operations it waits for, through the flags it emits and
 * the backdrop in the document. Each test gets a new service and starts with the single flag
 * false, which the subject delivers on subscribing.
 */
import { TestBed } from '@angular/core/testing';
import { BehaviorSubject, Subject, type Subscription } from 'rxjs';
// The service fetches this late. Here it is there before a test begins, however busy the machine.
import '../overlay/overlay';
import { ZuiLoaderService } from './loader.service';

describe('ZuiLoaderService', () => {
  const flags: boolean[] = [];
  let loader: ZuiLoaderService;
  const backdrop = () => document.querySelector('.zui-loader__backDrop');

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [ZuiLoaderService] });
    loader = TestBed.inject(ZuiLoaderService);
    flags.length = 0;
    loader.isLoading$.subscribe((flag) => flags.push(flag));
  });

  it('covers the screen until the last operation ends', async () => {
    const operations = [new Subject<void>(), new Subject<void>()];
    operations.forEach((operation) => loader.waitFor(operation.subscribe()));
    operations[0].complete();
    expect(flags.at(-1)).toBe(true);
    // The flag changes at once, but the overlay service arrives through a promise, so the backdrop
    // has to be polled for. Its removal below is synchronous and needs no polling.
    await expect.poll(backdrop).not.toBeNull();
    operations[1].complete();
    expect([flags.at(-1), !!backdrop()]).toEqual([false, false]);
  });

  it('waits for the first false value', () => {
    const busy = new BehaviorSubject(true);
    loader.waitForIsLoading(busy);
    expect(flags).toEqual([false, true]);
    busy.next(false);
    expect(flags).toEqual([false, true, false]);
  });

  it('refuses what is no subscription, and is done at once with one that has ended', () => {
    expect(() => loader.waitFor(undefined as unknown as Subscription)).toThrow("undefined isn't subscription type");
    const ended = new Subject<void>().subscribe();
    ended.unsubscribe();
    // Adding a teardown to a closed subscription runs it immediately, so the flag goes to true and
    // back to false within this call.
    loader.waitFor(ended);
    expect(flags).toEqual([false, true, false]);
  });
});
