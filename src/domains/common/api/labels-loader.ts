import { inject, Injectable } from '@angular/core';
import { apiService, get, raw } from '@framework/connection/api-service';
import { LoginFacade } from '@framework/core/login/login';
import { hasStatus } from '@framework/core/state/failures';
import { EXTRA_LANGUAGES } from '@framework/i18n/language';
import { catchError, map, type Observable, of } from 'rxjs';

/** Labels load in the background, so a slow label service blocks no screen. */
const quietly = { contentType: 'application/json; charset=UTF-8', silent: true } as const;

@Injectable({ providedIn: 'root' })
class LabelsApi extends apiService({
  getLabelsPublic: get('/public/v1/labels', raw, quietly),
  getUsersLabelsPrivate: get('/private/v1/users/labels', raw, { ...quietly, query: ['code'] }),
}) {}

export interface Label {
  readonly key: string;
  readonly value: string;
  readonly module: 'app';
}

export interface Labels {
  readonly etag?: string;
  readonly labels: readonly Label[];
}

const isMainLanguage = (name: string) => name === 'en' || name === 'ar';
const isLanguage = (name: string) => isMainLanguage(name) || EXTRA_LANGUAGES.some(({ code }) => code === name.toLowerCase());

/** Flattens the bank's label tree. A member named by a language code is a text; any other member is a subsection. */
export function* labelsOf(tree: object, language: string, key = ''): Generator<Label> {
  for (const [name, value] of Object.entries(tree) as [string, unknown][]) {
    if (isLanguage(name)) {
      if (name === language && typeof value === 'string') yield { key, value, module: 'app' };
    } else if (value && typeof value === 'object') {
      yield* labelsOf(value, language, key ? `${key}.${name}` : name);
    }
  }
}

@Injectable({ providedIn: 'root' })
export class LabelsLoader {
  readonly #api = inject(LabelsApi);
  readonly #login = inject(LoginFacade);

  /** Answers nothing when the bank has no newer labels than those with this ETag. */
  loadLabels(language: string, etag?: string): Observable<Labels | null> {
    const headers = { 'If-None-Match': etag };
    const answer =
      !this.#login.logged.value && isMainLanguage(language)
        ? this.#api.getLabelsPublic$Response({ headers })
        : this.#api.getUsersLabelsPrivate$Response({ headers, query: { code: language.toLowerCase() } });
    return answer.pipe(
      // The answer is a text that holds JSON itself.
      map(({ headers, json }) => ({ etag: headers['etag'], labels: [...labelsOf(JSON.parse(json as string) as Parameters<typeof labelsOf>[0], language)] })),
      catchError((failure: unknown) => {
        if (hasStatus(failure, 304)) return of(null);
        throw failure;
      }),
    );
  }
}
