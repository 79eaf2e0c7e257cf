import { CertificatePinningService } from '../certificate-pinning';
import { FhpService } from '../fhp';
import { FingerprintAioService } from '../fingerprint-aio';
import { SmsReadFeature } from '../sms-read';
import { byHand, mock, outcomeOf } from './mock';

export const smsRead = mock(
  SmsReadFeature,
  'SmsReadService',
  { startWatch: '<#>Your code is: 9470 XXXXXXXX', stopWatch: '' },
  { log: '[SMS READ MOCK]', says: { startWatch: 'sms received', stopWatch: 'sms watch stopped' } },
);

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
  /** A configured error is a server that failed the test. */
  setCallbackCertificatePinningError: byHand((configured, report: (error: unknown) => void) => {
    const { resultHasError, data } = outcomeOf(configured);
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
