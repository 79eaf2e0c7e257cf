/*
 * Opens the review screen of Google, Apple or Huawei through `window.RateUs`. Google and Apple
 * answer a fixed text, whereas Huawei's result is handed on as a code that can be compared with
 * `HuaweiReviewResult`.
 */
import { Injectable } from '@angular/core';
import { fixed } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import type { LogForm } from '@native/engine/log';

/**
 * Strings, because the Huawei call turns the plug-in's result into a string before it answers.
 */
export const HuaweiReviewResult = {
  APP_NOT_RELEASED_ON_APPGALLERY: '101',
  RATING_SUBMITTED_SUCCESSFULLY: '102',
  COMMENT_SUBMITTED_SUCCESSFULLY: '103',
  ERROR_WITH_HUAWEI_ID_SIGN_IN: '104',
  POPUP_DISPLAY_CONDITIONS_NOT_MET: '105',
  COMMENTING_FUNCTION_DISABLED: '106',
  IN_APP_COMMENTING_SERVICE_NOT_SUPPORTED: '107',
  COMMENT_CANCELED_BY_USER: '108',
} as const;

const form: LogForm = (operation) => ({ prefix: `[RATE US FEATURE] - ${operation}` });
/**
 * Says no more than that showing was tried; the text serves as both the answer and the log entry.
 */
const shown = (store: string) => `${store} native in app rate us screen has been tried to be shown successfully`;
const log = (store: string) => ({ done: shown(store), failed: `${store} native in app rate error:` });
const review = (store: string) => ({ answer: fixed(shown(store)), log: log(store) });

/** Asks for a review in the phone's store. */
@Injectable({ providedIn: 'root' })
export class RateUsService extends nativeFeature('window.RateUs', form, {
  launchGoogleReview: call('launchGoogleReview', undefined, review('Google')),
  launchAppleReview: call('launchAppleReview', undefined, review('Apple')),
  launchHuaweiReview: call('launchHuaweiReview', undefined, {
    // A result of 102 is answered as code `'102'`.
    answer: (result: unknown, operation) => ({ code: String(result), operation }),
    // A number is a result of the store, so 105 fails with code `'105'`. Anything else becomes
    // `'500'`, and `data` keeps the original value in both cases.
    failure: (data, operation) => ({ data, code: typeof data === 'number' ? String(data) : '500', operation }),
    log: log('Huawei'),
  }),
}) {}
