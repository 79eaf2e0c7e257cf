import { afterNextRender, DestroyRef, ElementRef, inject, Injector } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type CodeGetResponse } from '@framework/core/state/holder';
import { filter, take } from 'rxjs';

/**
 * For a search form that fills the screen: answers what waits for a holder's next value, and then scrolls the search button to the
 * top, so that the results below it come into view.
 */
export function resultsRevealer(button: string): (holder: Pick<CodeGetResponse<unknown>, 'value' | 'value$'>) => void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const injector = inject(Injector);
  const destroyRef = inject(DestroyRef);
  return ({ value: before, value$ }) =>
    value$
      .pipe(
        filter((value) => value !== before),
        take(1),
        takeUntilDestroyed(destroyRef),
      )
      .subscribe(() => afterNextRender(() => host.querySelector(button)?.scrollIntoView({ block: 'start' }), { injector }));
}
