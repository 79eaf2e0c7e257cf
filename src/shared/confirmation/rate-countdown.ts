import { type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { countdown } from '@framework/core/state/countdown';
import { concat, map, of, Subject, switchMap, timer } from 'rxjs';

/** The seconds for which an exchange rate holds, down to 0. A second later it has expired, which is null. */
export function rateCountdown(): { readonly left: Signal<number | null | undefined>; start(seconds: number | undefined): void } {
  const starts = new Subject<number | undefined>();
  const left$ = starts.pipe(
    switchMap((seconds) => (seconds === undefined ? of(undefined) : concat(countdown(seconds), timer(1000).pipe(map(() => null))))),
  );
  return { left: toSignal(left$), start: (seconds) => starts.next(seconds) };
}
