/*
 * Provides sample answers for SMS reading, biometrics, certificate pinning, screen protection, the
 * soft token and its widget, and `FhpService`. They perform no check and keep no state; a test
 * makes an operation fail by configuring a failure for it. Certificate pinning differs from the
 * rest: it replaces its method by hand and reports only a configured error.
 */
import { CertificatePinningService } from '@native/security/certificate-pinning';
import { FhpService } from '@native/security/fhp';
import { FingerprintAioService } from '@native/security/fingerprint-aio';
import { ScreenSecurityService } from '@native/security/screen-security';
import { SmsReadFeature } from '@native/security/sms-read';
import { SoftTokenFeature } from '@native/security/soft-token';
import { SoftTokenWidgetFeature } from '@native/security/soft-token-widget';
import { byHand, mock, outcomeOf } from './mock';

/**
 * The log line is written before the answer is worked out, so "sms received" appears even if the
 * configured answer is silent and no callback runs.
 */
export const smsRead = mock(
  SmsReadFeature,
  'SmsReadService',
  { startWatch: '<#>Your code is: 9470 XXXXXXXX', stopWatch: '' },
  { log: '[SMS READ MOCK]', says: { startWatch: 'sms received', stopWatch: 'sms watch stopped' } },
);

/**
 * Succeeds unless told otherwise. A configured `{ resultHasError: true, data: { code: -102 } }`
 * for `show` hands `{ code: -102 }` to the failure side, although the log still says "biometrics
 * validated".
 */
export const fingerprintAio = mock(
  FingerprintAioService,
  'FingerprintAioService',
  { show: '', isAvailable: 'finger', registerBiometricSecret: '', loadBiometricSecret: '' },
  {
    log: '[FINGERPRINT AIO MOCK]',
    says: {
      show: 'biometrics validated',
      isAvailable: 'biometrics are available',
      registerBiometricSecret: 'biometrics secret registered',
      loadBiometricSecret: 'biometrics with secret validated',
    },
  },
);

export const certificatePinning = mock(CertificatePinningService, 'CertificatePinningService', {
  /** A configured error stands for a certificate that doesn't match. */
  setCallbackCertificatePinningError: byHand((configured, report: (error: unknown) => void) => {
    // With nothing configured, or a value without `resultHasError`, this counts as a success and
    // `report` is never called.
    const { resultHasError, data } = outcomeOf(configured);
    // The error arrives once, five seconds after the callback is set. It was read at that moment,
    // so a later change of the configuration doesn't alter it.
    if (resultHasError) setTimeout(() => report(data), 5000);
  }),
});

export const fhp = mock(
  FhpService,
  'FhpService',
  {
    init: '',
    setLoginInfo: '',
    setSessionId: '',
    enableCapability: '',
    disableCapability: '',
    setSessionListener: '',
    setAttribute: '',
    setHeader: '',
    getCookies: 'cookies',
    setKeepAliveTimeout: '',
    stop: '',
  },
  { log: () => '[FHP MOCK]' },
);

export const screenSecurity = mock(
  ScreenSecurityService,
  'ScreenSecurityService',
  { enableScreenshot: '', disableScreenshot: '', enableBackgroundObfuscation: '', disableBackgroundObfuscation: '' },
  { log: 'SCREENSECURITY FEATURE MOCK' },
);

const offered = ['getTokenConfiguration', 'activateToken', 'getResponseOnly', 'getResponseFromChallenge', 'getSignature', 'getQrCode'];
const missing = ['getFingerprint', 'changeAuthMethod'];
/**
 * Pairs each name with whether it is offered, which `Object.fromEntries` turns into `{
 * getTokenConfiguration: true, …, changeAuthMethod: false }`. This shapes only the reported
 * configuration; it doesn't decide which methods the mock answers.
 */
const methods = [...offered, ...missing].map((method) => [method, offered.includes(method)] as const);
const qrCode = 'serialNumberSuffix=5274836&activationCode=647105926417350684175';

export const softToken = mock(
  SoftTokenFeature,
  'SoftTokenService',
  {
    getTokenConfiguration: {
      activeTokens: 0,
      supportedMethods: Object.fromEntries(methods),
      tokenUpdate: { isUpdating: false, newTokenId: '' },
    },
    activateToken: { description: '', code: 0 },
    deactivateToken: '',
    resetTokenPin: { pin: 7408 },
    getResponseOnly: { description: '7408', code: 0 },
    getDerivationCode: { description: '7091836254701938', code: 0 },
    changeAuthMethod: '',
    storageDelete: '',
    activateOnlineToken: '',
    challengeResponse: '',
    eSignature: '',
    sync: '',
    getQrCode: { description: qrCode, code: 0 },
  },
  {
    // As a function, `log` gives the whole line, without the method's name. Through `entries`, a
    // failure configured for `deactivateToken` also fails `getResponseOnly` and
    // `getDerivationCode`, and an entry under their own names is not read. With nothing
    // configured, each of them still gives its own sample.
    log: () => '[SOFT TOKEN MOCK]',
    entries: { resetTokenPin: 'getTokenConfiguration', getResponseOnly: 'deactivateToken', getDerivationCode: 'deactivateToken' },
  },
);

/**
 * The prefix ends in the subject of the sentence, so the words in `says` complete it: "Soft token
 * widget started successfully".
 */
export const softTokenWidget = mock(
  SoftTokenWidgetFeature,
  'SoftTokenWidgetService',
  { startPlugin: '', enableTokenOTP: '', disableTokenOTP: '' },
  {
    log: 'SOFT TOKEN WIDGET DATABASE FEATURE MOCK Soft token widget',
    says: {
      startPlugin: 'started successfully',
      enableTokenOTP: 'enabled successfully',
      disableTokenOTP: 'disabled successfully',
    },
  },
);
