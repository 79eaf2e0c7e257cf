import type { FlowName } from '@shell/navigation/start-flow-by-name';

/** The flow behind each key that a banner may have. */
export const BannerFlowKeys = {
  SND_TRANSFERS_MY_ACCS: 'self',
  SND_TRANSFERS_WITHIN_KVB: 'kvb',
  SND_TRANSFERS_LOCAL: 'local',
  SND_TRANSFERS_SENDORA: 'sendoraTransfer',
  SND_TRANSFERS_INTERNATIONAL: 'international',
  SND_TRANSFERS_BEN_MANAGEMENT: 'beneficiary-management',
  SND_SADAD_PAYMENTS: 'sadadPayments',
  SND_SADAD_ONE_TIME_PAYMENTS: 'oneTimeSadadPayment',
  SND_SADAD_GOVERNMENT_PAYMENTS: 'sadadGovernmentPayments',
  SND_SADAD_MOBILE_RECHARGE: 'sadadMobileRecharge',
  SND_SADAD_BEN_MANAGEMENT: 'sadadBeneficiaryManagement',
  SND_SADAD_PAYMENT_HISTORY: 'sadadPaymentHistory',
  SND_SADAD_ABSHER_ACTIVATION: 'sadadAbsherActivation',
  SND_ACCOUNTS_NEW_ACCOUNT: 'openNewAccount',
  SND_ACCOUNTS_DEBIT_CARD: 'debitCard',
  SND_ACCOUNTS_ACC_TRANSAC_HIST: 'accountTransactionHistory',
  SND_ACCOUNTS_NEW_ACC_TRANSAC_HIST: 'newAccountTransactionHistory',
  SND_ACCOUNTS_INCIDENT_COMPLAINTS: 'incidentsComplaints',
  SND_ATM_WITHDRAWAL: 'atmWithdrawal',
  SND_SETTINGS_VARENTA_SMS: 'varentaSms',
  SND_SETTINGS_FINGERPRINT: 'fingerprint',
  SND_SETTINGS_LANGUAGE: 'language',
  SND_SETTINGS_MY_INFORMATION: 'myInformation',
  SND_SETTINGS_NATIONAL_ADDRESS: 'nationalAddress',
  SND_SETTINGS_UPDATE_ID_EXP: 'updateIdExpiry',
  SND_SETTINGS_USERNAME_PW: 'usernamePasswordHome',
} as const satisfies Readonly<Record<string, FlowName>>;

/** A transfer from person to person has no flow: such a banner only shows its picture. */
const WITHOUT_FLOW = 'SND_TRANSFERS_P2P_TRANSFER';

const isKnown = (key: string): key is keyof typeof BannerFlowKeys => Object.hasOwn(BannerFlowKeys, key);

/** A key that the app doesn't know leads to the remittance. */
export function flowOfBanner(key = ''): FlowName | undefined {
  if (key === WITHOUT_FLOW) return undefined;
  return isKnown(key) ? BannerFlowKeys[key] : 'sendoraTransfer';
}
