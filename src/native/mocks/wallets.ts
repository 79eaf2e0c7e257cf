/*
 * Canned answers for the wallets, the payment feature and the card reader, for use in place of
 * their plug-ins. `pass` builds the Apple passes, and `mock` ties each feature class to its table
 * of answers by method name. The tables are constants: adding a card changes nothing in the lists
 * that `getPasses` returns.
 */
import { AppleWalletFeature, type WalletPass } from '@native/wallets/apple-wallet';
import { CreditCardReaderService } from '@native/wallets/credit-card-reader';
import { HyperpayService } from '@native/wallets/hyperpay';
import { PassesService } from '@native/wallets/passes';
import { SamsungCardBrand, SamsungCardStatus, SamsungWalletService } from '@native/wallets/samsung-wallet';
import { mock } from './mock';

/**
 * Builds one Apple pass from its id and its place. The sum is made before it joins the text:
 * `pass(1, true, …)` ends its `primaryAccountIdentifier` in 34 (33 + 1), `pass(3, false, …)` in 44
 * (41 + 3). Keep ids distinct across both lists, since the URL, the device account identifier and
 * the account number suffix (`482011` for id 1) are built from them.
 */
const pass = (id: number, remote: boolean, localizedDescription: string, digits: string): WalletPass => ({
  localizedName: remote ? 'Test USER' : 'Test USER loca',
  localizedDescription,
  deviceAccountNumberSuffix: `48201${id}`,
  primaryAccountIdentifier: `r342354353452435435542352${remote ? 33 + id : 41 + id}`,
  primaryAccountNumberSuffix: digits,
  organizationName: 'BANK',
  relevantDate: '2018/11/13',
  passURL: `https://www.example.com/passes/${id}`,
  remotePass: String(remote),
  deviceName: 'My iPhone',
  deviceAccountIdentifier: String(id),
});

/**
 * The signature text has 17 characters; five copies make 85, cut to 80 before `btoa` turns them
 * into 108. Delays are set by method here, and `startAddPaymentPass` has no entry of its own.
 */
export const appleWallet = mock(
  AppleWalletFeature,
  'AppleWalletService',
  {
    available: true,
    canAddCard: true,
    startAddPaymentPass: {
      certificateSubCA: btoa('sample certificate of an authority'),
      certificateLeaf: btoa('sample certificate of a phone'),
      nonce: btoa('sample'),
      nonceSignature: btoa('sample signature '.repeat(5).slice(0, 80)),
    },
    completeAddPaymentPass: {},
    getPasses: {
      remote: [pass(1, true, 'mocked card into wallet', '4661'), pass(2, true, 'mocked card into wallet', '4887')],
      local: [pass(3, false, 'mocked card 1 into wallet', '4611'), pass(4, false, 'mocked card 2 into wallet', '4817')],
    },
    hasPairedWatch: true,
  },
  { delay: { available: 500, canAddCard: 500, completeAddPaymentPass: 2000, getPasses: 500, hasPairedWatch: 500 } },
);

export const passes = mock(PassesService, 'PassesService', { isAvailable: true, addPassToWallet: 'Added' });

/**
 * One delay of 500 is given for the whole feature, where `appleWallet` sets them by method.
 * Statuses and brands come from the feature's own enums, so a renamed member fails to compile
 * here.
 */
export const samsungWallet = mock(
  SamsungWalletService,
  'SamsungWalletService',
  {
    initialize: '',
    available: '',
    getWalletInfo: {
      deviceId: '1234-5678-9012-3456',
      walletUserId: 'sample user',
      deviceSerialNum: 'sample serial number',
      walletDMId: 'sample wallet',
    },
    getPasses: [
      { cardId: '1', cardStatus: SamsungCardStatus.ACTIVE, cardBrand: SamsungCardBrand.AMERICANEXPRESS },
      { cardId: '2', cardStatus: SamsungCardStatus.DISPOSED, cardBrand: SamsungCardBrand.MASTERCARD },
      { cardId: '1', cardStatus: SamsungCardStatus.PENDING_ACTIVATION, cardBrand: SamsungCardBrand.VISA },
    ],
    addPaymentPass: '',
    activateSamsungPayApp: '',
    updateSamsungPayApp: '',
  },
  { log: 'SAMSUNG WALLET FEATURE MOCK', delay: 500 },
);

export const hyperpay = mock(HyperpayService, 'HyperpayService', { start: '/success/url' }, { log: '[HYPERPAY FEATURE MOCK]' });

export const creditCardReader = mock(
  CreditCardReaderService,
  'CreditcardReaderService',
  { scanCard: '' },
  { log: '[CREDITCARD READER MOCK]', says: { scanCard: 'scan Card' } },
);
