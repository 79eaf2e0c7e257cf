import { DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type CodeGetResponse } from '@framework/core/state/holder';
import { revealer } from '@shared/page/scroll-into-view';
import { filter, take } from 'rxjs';

/**
 * For a search form that fills the screen: answers what waits for a holder's next value, and then scrolls the search button to the
 * top, so that the results below it come into view.
 */
export function resultsRevealer(button: string): (holder: Pick<CodeGetResponse<unknown>, 'value' | 'value$'>) => void {
  const reveal = revealer(button, 'start');
  const destroyRef = inject(DestroyRef);
  return ({ value: before, value$ }) =>
    value$
      .pipe(
        filter((value) => value !== before),
        take(1),
        takeUntilDestroyed(destroyRef),
      )
      .subscribe(reveal);
}
