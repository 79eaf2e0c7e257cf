/*
 * Declares the calls to the phone's cookie plug-in. Reading and setting hand back the answer under
 * one shared option, while the two removals answer with a sentence of their own.
 */
import { Injectable } from '@angular/core';
import { bare, says } from '@native/engine/answers';
import { later, nativeFeature, only } from '@native/engine/feature';
import { endings } from '@native/engine/log';

/**
 * The type is `unknown`, so callers have to check the answer's shape themselves.
 */
const asked = { answer: bare<unknown>() };

/** Cookies outside of the web view. */
@Injectable({ providedIn: 'root' })
export class CookiesService extends nativeFeature('window.Cookies', endings('[COOKIES FEATURE]'), {
  getCapabilities: later('getCapabilities', undefined, asked),
  setCookie: later('setCookie', only<unknown>, asked),
  getCookie: later('getCookie', only<unknown>, asked),
  getAllCookies: later('getAllCookies', only<unknown>, asked),
  removeCookie: later('removeCookie', only<unknown>, { answer: says('Success removing the Cookie') }),
  removeAllCookies: later('removeAllCookies', only<unknown>, { answer: says('Success removing all Cookies') }),
}) {}
