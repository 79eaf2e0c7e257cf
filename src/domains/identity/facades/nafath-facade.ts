import { inject, Injectable } from '@angular/core';
import { facade } from '@framework/core/state/facade';
import { unexpected } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import {
  type BrowserEvent,
  type BrowserReference,
  InAppBrowserEventType,
  InAppBrowserService,
  InAppBrowserTarget,
} from '@native/apps/in-app-browser';
import { defer, filter, finalize, map, merge, type Observable, switchMap, take, tap } from 'rxjs';
import { NafathPublicApi } from '../api/nafath-public';
import { type NafathRedirectionResponse } from '../models/nafath';

export const NAFATH_RESULT_PARAM = 'result';
export const NAFATH_RESULT_OK = 'OK';

const { LOADSTART, LOADERROR, EXIT } = InAppBrowserEventType;

const resultOf = ({ url = '' }: BrowserEvent) => new URLSearchParams(/\?([^#]*)/.exec(url)?.[1]).get(NAFATH_RESULT_PARAM);

class NafathState {
  nafathUrlResponse = new CodeGetResponse<string>();
  /** Its error is the browser's event of a refusal or of a page that didn't load, and never a window that couldn't open. */
  nafathSuccessResponse = new CodeGetResponse<boolean>();
}

/** Has a customer confirm their identity on the web page of Nafath, the national identity service. */
@Injectable({ providedIn: 'root' })
export class NafathFacade extends facade('NafathFacade', NafathState, { keepAtLogout: true }) {
  readonly #api = inject(NafathPublicApi);
  readonly #browser = inject(InAppBrowserService);

  /** Answers true for a confirmed identity and false when the customer closed the window. Anything else fails. */
  doNafath(): Observable<boolean> {
    return this.loadNafathURLRequest().pipe(switchMap(({ redirectURLString = '' }) => this.openNafathUrlAsObservable(redirectURLString)));
  }

  loadNafathURLRequest(): Observable<NafathRedirectionResponse> {
    return defer(() => {
      const { nafathUrlResponse } = this.state;
      nafathUrlResponse.clearError();
      return this.#api.postLocation().pipe(
        tap(({ redirectURLString }) => {
          if (!redirectURLString) throw unexpected();
          nafathUrlResponse.set(redirectURLString);
        }),
        tap({ error: (failure) => nafathUrlResponse.setError(failure) }),
      );
    });
  }

  /** The window closes with the first result, or when the caller leaves. */
  openNafathUrlAsObservable(url: string): Observable<boolean> {
    return this.#browser.open(url, InAppBrowserTarget.BLANK).pipe(
      take(1),
      switchMap(({ data: window }) => this.#outcomeIn(window)),
    );
  }

  #outcomeIn(window: BrowserReference): Observable<boolean> {
    const { nafathSuccessResponse } = this.state;
    const events = (type: InAppBrowserEventType) => this.#browser.addEventListener(window, type);
    const refused = (event: BrowserEvent): never => {
      nafathSuccessResponse.setError(event);
      throw event;
    };
    nafathSuccessResponse.clear();
    return merge(
      events(LOADSTART).pipe(
        filter((event) => !!resultOf(event)),
        map((event) => resultOf(event) === NAFATH_RESULT_OK || refused(event)),
      ),
      events(LOADERROR).pipe(map(refused)),
      events(EXIT).pipe(map(() => false)),
    ).pipe(
      take(1),
      tap((isConfirmed) => nafathSuccessResponse.set(isConfirmed)),
      finalize(() => window.close()),
    );
  }
}
