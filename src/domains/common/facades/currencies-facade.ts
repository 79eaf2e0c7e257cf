/*
 * Fetches currencies and country-code data and keeps each answer in one shared, app-wide state.
 * Each load method passes its request to the inherited load together with the name of a state
 * field, and that name decides which holder the request belongs to.
 */
import { inject, Injectable } from '@angular/core';
import type { ApiCallOptions } from '@framework/connection/api-service';
import type { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { facade } from '@framework/core/state/facade';
import { CodeGetResponse } from '@framework/core/state/holder';
import { CurrenciesPrivateApi, CurrenciesV2PrivateApi } from '../api/currencies';

class CurrenciesState {
  currenciesResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
  countryCodeResponse = new CodeGetResponse<unknown>();
  /** The currencies in which an account can be opened. */
  currenciesAllowForOpeningResponse = new CodeGetResponse<KeyDescriptionResponse[]>();
}

@Injectable({ providedIn: 'root' })
export class CurrenciesFacade extends facade('CurrenciesFacade', CurrenciesState) {
  readonly #api = inject(CurrenciesPrivateApi);
  readonly #apiV2 = inject(CurrenciesV2PrivateApi);

  loadCurrencies(call?: Pick<ApiCallOptions, 'headers' | 'query'>): void {
    this.load('currenciesResponse', this.#api.getCurrenciesPrivate(call));
  }

  loadCountryCode(call: { readonly params: { readonly country_code: string } }): void {
    this.load('countryCodeResponse', this.#api.getCountryCode(call));
  }

  loadCurrenciesAllowForOpening(): void {
    this.load('currenciesAllowForOpeningResponse', this.#apiV2.getAllowForOpening());
  }

  resetResponses(): void {
    // Each field of the state is taken for a holder here, so a field added to CurrenciesState
    // without a clear() method would break this loop.
    for (const holder of Object.values({ ...this.state })) holder.clear();
  }
}
