/*
 * Holds the current OAuth token in one subject and derives its status from which fields are
 * filled, so no separate status can drift from the token. Setting a status works the other way
 * round: it blanks the fields that the status rules out. New tokens and state restored after a hot
 * reload both enter through `parse`.
 */
import { inject, Injectable } from '@angular/core';
import { HotReloadStateStore, type Reloadable } from '@framework/models/hot-reload';
import { BehaviorSubject } from 'rxjs';

const empty = { token_type: '', access_token: '', refresh_token: '', expires_in: 0, scope: '' };
export type OAuthToken = typeof empty;
export type TokenStatus = 'GONE' | 'ACTIVE' | 'REFRESH' | 'EXPIRED';

/** What a status takes away from the token. */
const lost: Partial<Record<TokenStatus, Partial<OAuthToken>>> = {
  GONE: empty,
  EXPIRED: { access_token: '', refresh_token: '' },
  REFRESH: { access_token: '' },
};

/** The last OAuth token, in memory only. */
@Injectable({ providedIn: 'root' })
export class OAuthTokenStore implements Reloadable {
  readonly tokenValue$ = new BehaviorSubject<Partial<OAuthToken>>({});

  constructor() {
    inject(HotReloadStateStore).addObject('oauth-token', this);
  }

  get status(): TokenStatus {
    const { token_type, refresh_token, access_token } = this.tokenValue$.value;
    // The order matters: without a refresh token the status is EXPIRED, even if an access token is
    // still there.
    return !token_type ? 'GONE' : !refresh_token ? 'EXPIRED' : !access_token ? 'REFRESH' : 'ACTIVE';
  }
  set status(status: TokenStatus) {
    // Later spreads win: REFRESH blanks only the access token and keeps the refresh token, while
    // ACTIVE has no entry in `lost` and takes nothing away.
    this.tokenValue$.next({ ...empty, ...this.tokenValue$.value, ...lost[status] });
  }

  /** A record without the four required values is no token. */
  parse(token: Partial<OAuthToken>) {
    const { token_type, access_token, refresh_token, expires_in, scope = '' } = token;
    // An incomplete record leaves the current token as it was, and subscribers hear nothing.
    if (token_type === undefined || access_token === undefined || refresh_token === undefined || expires_in === undefined) return;
    this.tokenValue$.next({ token_type, access_token, refresh_token, expires_in, scope });
  }

  updateToken(token: Partial<OAuthToken>) {
    this.parse(token);
  }

  json(): Partial<OAuthToken> {
    return { ...this.tokenValue$.value };
  }
  reset() {
    this.status = 'GONE';
  }
  getState() {
    return this.json();
  }
  setState(state: Partial<OAuthToken>) {
    this.updateToken(state);
  }
}
