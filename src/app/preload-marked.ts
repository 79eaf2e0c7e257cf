import { Injectable } from '@angular/core';
import { type PreloadingStrategy, type Route } from '@angular/router';
import { catchError, EMPTY, type Observable, switchMap, timer } from 'rxjs';

/** Milliseconds that the first page has for itself. */
const HEAD_START = 1000;

/** Fetches in good time what nearly every customer opens. */
@Injectable({ providedIn: 'root' })
export class PreloadMarked implements PreloadingStrategy {
  preload({ data }: Route, load: () => Observable<unknown>): Observable<unknown> {
    if (!data?.['preload']) return EMPTY;
    return timer(HEAD_START).pipe(
      switchMap(load),
      catchError((failure) => {
        // Nobody waits for it yet, and the router fetches it again on navigation.
        console.debug('[PreloadMarked]', failure);
        return EMPTY;
      }),
    );
  }
}
