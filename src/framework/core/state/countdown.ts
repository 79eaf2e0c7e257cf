import { concat, defer, distinctUntilChanged, EMPTY, interval, map, type Observable, of, type Subscription, takeWhile } from 'rxjs';
import type { CodeGetResponse } from './holder';

/**
 * The whole seconds that are left: the first at once, 0 as the last. It goes by the clock, because a phone that sleeps
 * stops timers. Without a number of seconds there is nothing to wait for.
 */
export function countdown(seconds: number | undefined): Observable<number> {
  if (seconds === undefined) return EMPTY;
  return defer(() => {
    const end = Date.now() + seconds * 1000;
    const left = interval(1000).pipe(map(() => Math.max(0, Math.round((end - Date.now()) / 1000))));
    return concat(of(seconds), left);
  }).pipe(
    distinctUntilChanged(),
    takeWhile((left) => left > 0, true),
  );
}

/** Counts down in a holder. A new start ends the one before. */
export class HolderCountdown {
  #running?: Subscription;

  constructor(private readonly holder: () => CodeGetResponse<number>) {}

  /** Milliseconds; the customer sees whole seconds. */
  start(cooldown: number | undefined): void {
    this.holder().clear();
    this.stop();
    this.#running = countdown(cooldown === undefined ? undefined : Math.floor(cooldown / 1000)).subscribe((left) =>
      this.holder().set(left),
    );
  }

  stop(): void {
    this.#running?.unsubscribe();
  }
}
