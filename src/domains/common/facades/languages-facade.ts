/*
 * Reads the customer's language and the languages on offer, turns them into choices for radio
 * buttons, and carries a change of language to both the app and the bank. Loading the buttons also
 * fills the two language codes in the state. The change sends one of them as the previous
 * language, so the buttons have to be loaded first.
 */
import { inject, Injectable } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import type { UserDetails } from '@domains/identity/models/user-details';
import { FavouriteLanguageChangeRequest, type LanguageDetailsRest } from '@domains/settings/models/user-settings';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { lookedUpChange } from '@framework/core/transactions/outcome';
import { CodeLanguageService } from '@framework/i18n/language';
import { forkJoin, map, type Observable } from 'rxjs';

export const LanguageCode = { English: 'en', Arab: 'ar' } as const;
/** Where a language's name stands, by the language of the app. */
export const LanguageNameField = { English: 'english', Arab: 'arabic' } as const;

export interface LanguageChoice {
  readonly text?: string;
  readonly value?: string;
  readonly disabled: boolean;
}

class LanguagesState {
  availableLanguagesResponse = new CodeGetResponse<readonly LanguageDetailsRest[]>();
  radioDataContentResponse = new CodeGetResponse<readonly LanguageChoice[]>();
  /** As the bank wrote it. */
  userLanguage?: string;
  defaultLanguageCode?: string;
}

/** In which language the bank speaks to the customer. */
@Injectable({ providedIn: 'root' })
export class LanguagesFacade extends facade('LanguagesFacade', LanguagesState) {
  readonly #users = inject(UserFacade);
  readonly #language = inject(CodeLanguageService);
  /**
   * The second function reads the user's details again and gives true if the bank now holds the
   * requested language, otherwise undefined rather than false. Only the bank's code is lowered:
   * 'AR' matches a requested 'ar', but a requested 'AR' would match nothing, so callers pass lower
   * case.
   */
  readonly #tellBank = lookedUpChange<FavouriteLanguageChangeRequest, unknown>(
    (body) => this.#users.setLanguage({ headers: {}, body }),
    ({ newFavouriteLanguageId }) =>
      this.loadUserDetails().pipe(map(({ languageCode }) => languageCode?.toLowerCase() === newFavouriteLanguageId || undefined)),
  );

  get userLanguage(): string | undefined {
    return this.state.userLanguage;
  }
  get defaultLanguageCode(): string | undefined {
    return this.state.defaultLanguageCode;
  }

  loadLangRadioButtons(): void {
    // forkJoin waits for both requests to complete, so neither the state nor the choices change
    // when one of them fails.
    const choices = forkJoin([this.loadUserDetails(), this.loadUserAvailableLangs()]).pipe(
      map(([{ languageCode }, languages]) => {
        this.state.userLanguage = languageCode;
        // 'AR' becomes 'ar', and a missing or empty code becomes 'en'.
        this.state.defaultLanguageCode = languageCode?.toLowerCase() || LanguageCode.English;
        this.state.availableLanguagesResponse.set(languages);
        // The name is picked at loading time, so choices already built keep their texts when the
        // app's language changes.
        const name = this.#language.currentLanguageCode === LanguageCode.Arab ? LanguageNameField.Arab : LanguageNameField.English;
        // Values are in lower case so that they can equal defaultLanguageCode. A language without
        // an enable flag counts as disabled.
        return languages.map((language) => ({
          text: language[name],
          value: language.code?.toLowerCase(),
          disabled: !language.enable,
        }));
      }),
    );
    this.load('radioDataContentResponse', choices, { clear: 'nothing', failure: 'raised' });
  }

  /** The app switches at once; the bank is told when the caller subscribes. */
  postPreferedLang(code: string): Observable<unknown> {
    this.#language.currentLanguageCode = code;
    // The previous language goes out as the bank wrote it, and is undefined before the radio
    // buttons have been loaded.
    const body = new FavouriteLanguageChangeRequest({ newFavouriteLanguageId: code, previousFavouriteLanguageId: this.userLanguage });
    return this.#tellBank(body);
  }

  loadUserDetails(): Observable<UserDetails> {
    return this.#users.getUserDetails();
  }

  loadUserAvailableLangs(): Observable<readonly LanguageDetailsRest[]> {
    return this.#users.loadAvalaibleLanguages();
  }
}
