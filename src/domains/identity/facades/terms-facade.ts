import { ErrorHandler, inject, Injectable } from '@angular/core';
import { TermsPublicApi } from '@domains/common/api/content';
import { TermsAndConditionsRequest, type TermsAndConditionsResponse } from '@domains/common/models/terms';
import { AppService } from '@framework/core/application/app-service';
import { facade } from '@framework/core/state/facade';
import { ownFailure, raise } from '@framework/core/state/failures';
import { CodeGetResponse } from '@framework/core/state/holder';
import { CodeLanguageService } from '@framework/i18n/language';
import { SystemBrowserFeature } from '@native/apps/system-browser';
import { defer, type Observable, of, type Subscription, switchMap, tap, throwError } from 'rxjs';

class TermsState {
  termsResponse = new CodeGetResponse<TermsAndConditionsResponse>();
  /** By purpose and language, as in "LOGIN-en". */
  termsResponses: Record<string, TermsAndConditionsResponse> = {};
}

/** The documents that a customer agrees to. The address of each is kept for each language, until the next logout. */
@Injectable({ providedIn: 'root' })
export class TermsFacade extends facade('TermsFacade', TermsState) {
  readonly #api = inject(TermsPublicApi);
  readonly #app = inject(AppService);
  readonly #languages = inject(CodeLanguageService);
  readonly #browser = inject(SystemBrowserFeature);
  #opening?: Subscription;

  /** For screens that follow the holder, which has the last document asked for, whatever its purpose. */
  loadTerms(purpose: string): void {
    this.load('termsResponse', this.getTerms(purpose));
  }

  requestTerms(purpose: string): void {
    this.load('termsResponse', this.#ask(purpose));
  }

  /** The document of this purpose and no other. */
  getTerms(purpose: string): Observable<TermsAndConditionsResponse> {
    return defer(() => {
      const known = this.state.termsResponses[this.#keyOf(purpose)];
      return known ? of(known) : this.#ask(purpose);
    });
  }

  /** Shows the document outside of the app, once for all taps until then. */
  openTerms(purpose: string): void {
    if (this.#opening && !this.#opening.closed) return;
    const opened = this.getTerms(purpose).pipe(
      switchMap(({ termsAndConditionsUrl: url }) => (url ? this.#browser.open(url) : throwError(() => ownFailure('common.no_document')))),
    );
    this.#opening = opened.subscribe({ error: (failure) => raise(failure, this.injector.get(ErrorHandler)) });
  }

  #keyOf(purpose: string): string {
    return `${purpose}-${this.#languages.currentLanguageCode}`;
  }

  #ask(purpose: string): Observable<TermsAndConditionsResponse> {
    return defer(() => {
      const { termsResponses } = this.state;
      const key = this.#keyOf(purpose);
      this.#app.forceRefreshApplication();
      return this.#api
        .postTermsPublic({ body: new TermsAndConditionsRequest({ purpose }) })
        .pipe(tap((answer) => answer.termsAndConditionsUrl && (termsResponses[key] = answer)));
    });
  }
}
