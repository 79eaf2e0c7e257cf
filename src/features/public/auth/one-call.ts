import { DestroyRef, ErrorHandler, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { raise } from '@framework/core/failures';
import { type Observable, type Subscription } from 'rxjs';

/**
 * For a button that sends something: while its call is under way, another press does nothing, so that a wrong password never
 * counts twice. Leaving the page ends the call. Failures reach the application's handler.
 */
export function oneCall(): <T>(call: () => Observable<T>, next: (answer: T) => void) => void {
  const destroyRef = inject(DestroyRef);
  const errors = inject(ErrorHandler);
  let underWay: Subscription | undefined;
  return (call, next) => {
    if (underWay && !underWay.closed) return;
    underWay = call()
      .pipe(takeUntilDestroyed(destroyRef))
      .subscribe({ next, error: (failure) => raise(failure, errors) });
  };
}
