/** What a deployment sets: addresses and telephone numbers. All values here are invented. */
export const DEPLOYMENT = {
  api: {
    production: 'https://api.bank.example/sndapi',
  },
  phones: {
    callCentre: '+966000000000',
    customerCare: '0000000000',
  },
  pages: {
    accountOpening: 'https://account-opening.example.com',
    corporateLogin: 'https://corporate.example.com/login',
    callUs: 'https://www.example.com/en/call-us',
    sendoraCentres: {
      en: 'https://www.example.com/en/branches?type=sendora',
      ar: 'https://www.example.com/ar/branches?type=sendora',
    },
    nationalAddress: {
      en: 'https://post.example.com/en/national-address',
      ar: 'https://post.example.com/ar/national-address',
    },
  },
  fraudProtection: {
    /** Who the bank is to the vendor of the SDK. */
    customer: { vendor: 'vendor', android: 'a', ios: 'i', product: 'bank', testSuffix: '-tst' },
    collectors: {
      test: 'https://fraud-test.bank.example/api/fl',
      production: 'https://fraud.bank.example/api/fl',
    },
    identification: 'https://id.vendor.example/id.html',
  },
  appStores: {
    google: 'https://play.example.com/store/apps/details?id=bank',
    apple: 'https://apps.example.com/bank',
  },
  nafathStores: {
    google: 'https://play.example.com/store/apps/details?id=nafath',
    apple: 'https://apps.example.com/nafath',
    huawei: 'https://appgallery.example.com/nafath',
  },
} as const;

/** Back ends for tests, which the shipped app doesn't know. */
export const TEST_BACK_ENDS = {
  localMock: 'http://127.0.0.1:9090/wlkapi',
  onlineMock: 'http://mock.bank.example/sndapi',
  development: 'http://dev.bank.example/sndapi',
  internalTest: 'http://qa.bank.example/sndapi',
  externalTest: 'https://qa-external.bank.example/sndapi',
  acceptance: 'https://uat.bank.example/sndapi',
} as const;
