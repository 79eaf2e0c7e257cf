/*
 * Maps the attribution plug-in onto streams through one table. `initSdk` and
 * `registerOnAppOpenAttribution` are marked as staying, because their data can arrive repeatedly,
 * while `registerDeepLink` hands the caller's own listener to the plug-in. The other operations
 * share one fixed answer. `stop` is called `Stop` in the plug-in but keeps its lower-case name as
 * the operation.
 */
import { Injectable } from '@angular/core';
import { fixed, says } from '@native/engine/answers';
import { call, direct, first, nativeFeature, only } from '@native/engine/feature';
import { actions } from '@native/engine/log';

export const AppsflyerResultType = { failure: 'failure', success: 'success' } as const;
/**
 * Numbered by position: `FOUND` is 0, `NOT_FOUND` 1 and `ERROR` 2, so changing the order changes
 * the values.
 */
export enum AppsflyerDeepLinkStatus {
  FOUND,
  NOT_FOUND,
  ERROR,
}

const finished = { answer: fixed('action done successfully') };

/** Through which advertisement or link a customer came. */
@Injectable({ providedIn: 'root' })
export class AppsflyerService extends nativeFeature(
  'window.plugins.appsFlyer',
  actions('[APPSFLYER FEATURE]', 'action done successfully.'),
  {
    /** Data may come again and again. */
    initSdk: call('initSdk', first<unknown>, { answer: says('Success getting the Appsflyer data from initSDK'), stays: true }),
    startSdk: direct('startSdk', undefined, finished),
    anonymizeUser: call('anonymizeUser', first<boolean>, finished),
    setAppUserId: direct('setAppUserId', only<string>, finished),
    stop: direct('Stop', only<boolean>, { operation: 'stop', ...finished }),
    registerOnAppOpenAttribution: call('registerOnAppOpenAttribution', undefined, {
      answer: says('Success getting the Appsflyer data from direct link'),
      stays: true,
    }),
    registerDeepLink: direct('registerDeepLink', only<(link: unknown) => void>, finished),
    setOneLinkCustomDomains: call('setOneLinkCustomDomains', first<readonly string[]>, finished),
    enableTCFDataCollection: call('enableTCFDataCollection', first<boolean>, finished),
  },
) {}
