import { AdjustRecordClass, AdjustService } from '@native/analytics/adjust';
import { AdvertisementService } from '@native/analytics/advertisement';
import { AppsflyerDeepLinkStatus, AppsflyerResultType, AppsflyerService } from '@native/analytics/appsflyer';
import { HuaweiReviewResult, RateUsService } from '@native/analytics/rate-us';
import { setMock } from '@native/engine/feature-base';
import { mock } from './mock';

/** The constructor arguments of the SDK's classes. Their mocks keep these, and every setter does nothing. */
const FIELDS: Readonly<Record<string, readonly string[]>> = {
  AdjustConfig: ['token', 'environment'],
  AdjustEvent: ['eventToken'],
  AdjustPlayStoreSubscription: ['price', 'currency', 'sku', 'orderId', 'signature', 'purchaseToken'],
  AdjustAppStoreSubscription: ['price', 'currency', 'transactionId', 'receipt'],
};
setMock(AdjustRecordClass, ({ objectWindowMockPath }) => {
  const fields = FIELDS[objectWindowMockPath];
  return class {
    constructor(...values: unknown[]) {
      const kept = Object.fromEntries(fields.map((field, i) => [field, values[i]]));
      return new Proxy(kept, { get: (target, name: string) => target[name] ?? (() => undefined) });
    }
  };
});

export const adjust = mock(
  AdjustService,
  '',
  {
    create: '',
    appWillOpenUrl: '',
    addSessionCallbackParameter: '',
    addSessionPartnerParameter: '',
    removeSessionCallbackParameter: '',
    resetSessionPartnerParameters: '',
    trackEvent: '',
    setOfflineMode: '',
    setEnabled: '',
    isEnabled: true,
    getIdfa: 'idfa',
    getGoogleAdId: 'googleAdId',
    getAdid: 'adid',
    setPushToken: '',
    getAttribution: {
      adgroup: 'adgroup',
      adid: 'adid',
      campaign: 'campaign',
      clickLabel: 'clickLabel',
      creative: 'creative',
      network: 'network',
      trackerName: 'trackerName',
      trackerToken: 'trackerToken',
    },
    getSdkVersion: '4.23.0',
    requestTrackingAuthorizationWithCompletionHandler: 0,
    trackAppStoreSubscription: '',
    trackPlayStoreSubscription: '',
    disableThirdPartySharing: '',
  },
  { log: (method) => `ADJUST FEATURE MOCK ${method} operation successful` },
);

const link = (isDeferred: boolean) => ({
  data: { data: { campaign: 'deeplinkData1', deep_link_subl: 'deeplinkData2' } },
  type: AppsflyerResultType.success,
  isDeferred,
  status: AppsflyerResultType.success,
  deepLinkStatus: AppsflyerDeepLinkStatus.FOUND,
});
const time = '2024-06-17 15:19:46.266';

export const appsflyer = mock(
  AppsflyerService,
  'AppsflyerService',
  {
    initSdk: {
      operation: 'initSdk',
      code: '200',
      data: {
        status: 'success',
        type: 'onInstallConversionDataLoaded',
        data: {
          af_qr: 'true',
          deep_link_sub1: 'onboarding',
          click_time: time,
          install_time: time,
          is_incentivized: 'false',
          is_retargeting: 'false',
          af_status: 'Non-organic',
          shortlink: 'sample',
          cost_cents_USD: '0',
          campaign: 'sample campaign',
          CB_preload_equal_priority_enabled: false,
          deep_link_value: 'internalLink',
          af_pmod_lookback_window: '1d',
          af_click_lookback: '7d',
          media_source: 'QR_code',
          orig_cost: '0.0',
          match_type: 'probabilistic',
          retargeting_conversion_type: 'none',
        },
      },
    },
    registerOnAppOpenAttribution: { operation: 'registerOnAppOpenAttribution', code: '200', data: link(false) },
    registerDeepLink: link(true),
    setOneLinkCustomDomains: '',
    anonymizeUser: '',
    enableTCFDataCollection: '',
    startSdk: '',
    setAppUserId: '',
    Stop: '',
  },
  { log: '[APPSFLYER MOCK]' },
);

export const advertisement = mock(AdvertisementService, 'AdvertisementService', {
  getIdfa: '6D92078A-8246-4BA4-AE5B-76104861E7DC',
  getGoogleAdId: '38400000-8cf0-41bd-b23e-10b96e40000d',
  requestPermissions: 'You are granted to get IDFA',
});

export const rateUs = mock(
  RateUsService,
  'RateUsService',
  { launchGoogleReview: '', launchAppleReview: '', launchHuaweiReview: HuaweiReviewResult.RATING_SUBMITTED_SUCCESSFULLY },
  { log: () => '[RATE US MOCK]' },
);
