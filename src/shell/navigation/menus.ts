import { type MenuItem } from '@domains/identity/models/menu-item';
import { type RoleCode } from '@domains/identity/models/role-code';
import { type TextKey } from '@framework/i18n/text-key';
import {
  AccountsFlowNames as Accounts,
  AtmWithdrawalFlowNames as Atm,
  CreditCardFlowNames as Cards,
  DashboardFlowNames as Dashboard,
  SadadFlowNames as Sadad,
  SendoraFlowNames as Sendora,
  SettingsFlowNames as Settings,
  TransfersFlowNames as Transfers,
} from './flow-names';
import { type FlowName } from './start-flow-by-name';

type Roles = readonly RoleCode[];
const entry = <const Id extends string>(
  id: Id,
  icon: string,
  text: TextKey,
  hasRoles: Roles = [],
  hasAnyRoles: Roles = [],
  parentHasRoles: Roles = [],
): MenuItem<Id> => ({ id, icon, text, hasRoles, hasAnyRoles, parentHasRoles, parentHasAnyRoles: [] });

/** Flow, icon, text; the roles of which the customer needs all, those of which he needs one, and the menu's roles if not the usual ones. */
type Line = readonly [flow: { readonly flowName: FlowName }, icon: string, text: TextKey, all?: Roles, any?: Roles, menu?: Roles];
const menu = (menuRoles: Roles, ...lines: readonly Line[]): readonly MenuItem<FlowName>[] =>
  lines.map(([{ flowName }, icon, text, all, any, own = menuRoles]) => entry(flowName, icon, text, all, any, own));

export const SIDE_MENU_ITEMS = menu(
  ['FUNC_SND_TEMP_SETTINGS'],
  [Settings.my_information, 'myInformation', 'common.my_information', ['FUNC_SND_PORT1']],
  [Settings.update_id_expiry, 'userID', 'common.update_id_expiry', ['FUNC_SND_KYC_ID_EXPIRY_UPDATE']],
  [Settings.national_address, 'building2', 'common.national_address', ['FUNC_SND_NATADR']],
  [
    Sadad.absher_activation,
    'absherActivation',
    'common.absher_activation',
    ['FUNC_SND_ABSHERACT'],
    [],
    ['FUNC_SND_TEMP_SETTINGS', 'FUNC_SND_BIPT', 'FUNC_SND_SADAD'],
  ],
  [
    Settings.username_password,
    'userPassword',
    'common.username_password',
    ['FUNC_SND_ERPASSWORDSETTINGS'],
    ['FUNC_SND_CHGUID', 'FUNC_SND_CHGPWD'],
  ],
  [Settings.fingerprint, 'touchId', 'common.fingerprint', ['FUNC_SND_FINGER_PRINT']],
  [Settings.varenta_sms, 'hqbArc', 'common.varenta_sms', ['FUNC_SND_SMSALL']],
  [Settings.language, 'chat', 'common.language_settings', ['FUNC_SND_ALLOW_MULTILANGUAGE']],
  [Settings.notifications.home, 'bell', 'common.notifications', ['FUNC_SND_NOTCENTER']],
  [Settings.daily_limits_management, 'sliders', 'common.daily_limits_management', ['FUNC_SND_DAILY_LIMIT']],
  [Settings.registered_devices, 'iphone-homebutton', 'common.registered_devices', ['FUNC_SND_REGISTERED_DEVICES']],
);

export const FOOTER_MENU_ITEMS = menu(
  [],
  [Transfers.home, 'transfer', 'common.transfers', ['FUNC_SND_PORT11']],
  [Dashboard.dashboard, 'menuHome2', 'common.home'],
  [Sadad.sadad_payments, 'menuBills', 'common.my_bills', ['FUNC_SND_BIPT', 'FUNC_SND_SADAD']],
);

export const DASHBOARD_MENU_ITEMS = menu(
  [],
  [Transfers.home, 'transfers', 'private.dashboard.transfers', ['FUNC_SND_PORT11']],
  [Sadad.home, 'sadad', 'private.dashboard.sadad', ['FUNC_SND_BIPT', 'FUNC_SND_SADAD']],
  [Accounts.home, 'accountManagement', 'private.dashboard.account_management', ['FUNC_SND_RACCT']],
  [Atm.atmWithdrawal, 'atm', 'private.dashboard.atm_withdrawal', ['FUNC_SND_MADA'], [], ['FUNC_SND_RACCT']],
);

export const TRANSFERS_MENU_ITEMS = menu(
  ['FUNC_SND_PORT11'],
  [Transfers.self, 'account', 'private.transfers.home.my_accounts', ['FUNC_SND_FTSLF']],
  [Transfers.kvb, 'logoHqb', 'private.transfers.home.within_kvb', ['FUNC_SND_FTKVB']],
  [Transfers.local, 'saudiMap', 'private.transfers.home.local', ['FUNC_SND_FTSAR']],
  [Sendora.sendora_transfer, 'world', 'private.transfers.home.sendora', ['FUNC_SND_QTEW']],
  [Transfers.international, 'world', 'private.transfers.home.international', ['FUNC_SND_FTSWT']],
  [
    Transfers.beneficiary_management,
    'family',
    'private.transfers.home.beneficiary_management',
    ['FUNC_SND_QBNT'],
    ['FUNC_SND_NBVIEW', 'FUNC_SND_EBVIEW', 'FUNC_SND_LBVIEW', 'FUNC_SND_IBVIEW'],
  ],
  [Transfers.standing_orders, 'calendarAutomatedPayment', 'private.transfers.home.standing_orders', ['FUNC_SND_STANDING_ORDER']],
  [Transfers.ips, 'instantPaymentSystemTransfer', 'private.transfers.home.ips', [], ['FUNC_SND_IPS_PROXY_ACC', 'FUNC_SND_FTIPS']],
);

export const STANDING_ORDERS_MENU_ITEMS = menu(
  ['FUNC_SND_STANDING_ORDER'],
  [Transfers.standing_orders.self, 'account', 'private.transfers.standing_orders.home.self', ['FUNC_SND_STANDING_BETWEEN']],
  [
    Transfers.standing_orders.management,
    'calendarAutomatedPayment',
    'private.transfers.standing_orders.home.management',
    ['FUNC_SND_STANDING_MANAGEMENT'],
  ],
  [Transfers.standing_orders.kvb, 'logoHqb', 'private.transfers.standing_orders.home.kvb', ['FUNC_SND_STANDING_WITHIN']],
  [Transfers.standing_orders.local, 'saudiMap', 'private.transfers.standing_orders.home.local', ['FUNC_SND_STANDING_LOCAL']],
  [Transfers.standing_orders.international, 'world', 'private.transfers.standing_orders.home.international', ['FUNC_SND_STANDING_INTL']],
);

export const ACCOUNTS_MENU_ITEMS = menu(
  ['FUNC_SND_RACCT'],
  [Accounts.open_new_account, 'addBeneficiary', 'private.accounts.home.open_new_account', ['FUNC_SND_ADDACCNEW']],
  [Accounts.debit_card, 'atm2', 'private.accounts.home.debit_card', ['FUNC_SND_MADA']],
  [Cards.home, 'cardStatement', 'private.dashboard.credit_cards', ['FUNC_SND_PORT8']],
  [Accounts.debit_card_issuance_master_card, 'addCard', 'private.accounts.home.debit_card_issuance_master_card', ['FUNC_SND_NEWADDATM2']],
  [Accounts.account_transaction_history, 'transferClock', 'private.accounts.home.account_transaction_history', ['FUNC_SND_QTRI']],
  [Sendora.sendora_transaction_history, 'world', 'private.accounts.home.sendora_transaction_history', ['FUNC_SNDAY']],
  [
    Accounts.new_account_transaction_history,
    'transferClock',
    'private.accounts.home.new_account_transaction_history',
    ['FUNC_SND_ACCOUNT_STATEMENT'],
  ],
  [
    Accounts.incidents_complaints,
    'alertNotification',
    'private.accounts.home.incidents_complaints',
    ['FUNC_SND_NEWCOMPLAINTS', 'FUNC_SND_NEWCOMPLAINTS_TRANS'],
  ],
  [
    Accounts.debit_card_stop_reissue,
    'creditCardDeactivateStop',
    'private.accounts.home.stop_reissue_debit_card',
    [],
    ['FUNC_SND_SATM', 'FUNC_SND_REPLACEATM'],
  ],
  [
    Accounts.iban_letter_certificate,
    'ibanLetterBalanceCertificate',
    'private.accounts.home.iban_letter_balance_certificate',
    ['FUNC_SND_ESTATEMENT_STAMP'],
  ],
);

export const CREDIT_CARDS_MENU_ITEMS = menu(
  ['FUNC_SND_PORT8'],
  [Cards.details, 'cardStatement', 'private.credit_cards.home.details', ['FUNC_SND_CCPT']],
  [Cards.own_ccpayments, 'creditCardPayment', 'private.credit_cards.home.own_ccpayments', ['FUNC_SND_CCPYM']],
  [Cards.cash_advance, 'cashAdvance', 'private.credit_cards.home.cash_advance', ['FUNC_SND_CCCT']],
  [Cards.eStatement, 'creditCardEStatement', 'private.credit_cards.home.eStatement', ['FUNC_SND_ESTAT', 'FUNC_SND_ESTAT_CREDITACCDET']],
  [Cards.assign_view_pin, 'password2', 'private.credit_cards.home.assign', [], ['FUNC_SND_CCSACCP', 'FUNC_SND_CCSHOWPIN']],
  [Cards.change_limit, 'creditCardChangeLimit', 'private.credit_cards.home.change_card_limit', ['FUNC_SND_CCSUPDT']],
  [Cards.installment_options, 'creditCardInstallmentOptions', 'private.credit_cards.home.installment_options', ['FUNC_SND_CCSATIP']],
  [Cards.activate_card, 'creditCardActivate', 'private.credit_cards.home.activate_card', ['FUNC_SND_ACTCC']],
  [
    Cards.stop_reissue,
    'creditCardDeactivateStop',
    'private.credit_cards.home.stop_reissue',
    [],
    ['FUNC_SND_SATM', 'FUNC_SND_REPLACEATM'],
    ['FUNC_SND_RACCT'],
  ],
  [Cards.apply_track_credit_card, 'addCard', 'private.credit_cards.home.apply_track_card', ['FUNC_SND_NEW_AFCC']],
  [Cards.apply_prepaid_card, 'addCard', 'private.credit_cards.home.apply_for_prepaid_card', ['FUNC_SND_NEW_AFPC']],
);

export const SADAD_MENU_ITEMS = menu(
  ['FUNC_SND_BIPT', 'FUNC_SND_SADAD'],
  [Sadad.sadad_payments, 'absherMenuBills', 'private.sadad.home.sadad_payments', ['FUNC_SND_ABSHERACT']],
  [Sadad.one_time_sadad_payment, 'oneTimePayment', 'private.sadad.home.one_time_sadad_payment', ['FUNC_SND_SADADONE']],
  [Sadad.government_payments, 'governmentMoney', 'private.sadad.home.government_payments', ['FUNC_SND_SDMOI']],
  [Sadad.mobile_recharge, 'mobilePayment', 'private.sadad.home.mobile_recharge', ['FUNC_SND_SWPAY']],
  [Sadad.sadad_beneficiary_management, 'userAccountSettings', 'private.sadad.home.sadad_beneficiary_management', ['FUNC_SND_SADAD']],
  [Sadad.sadad_payment_history, 'paymentRequestHistory', 'private.sadad.home.payment_history', ['FUNC_SND_SDMOI']],
);

export const IBAN_LETTER_MENU_ITEMS = menu(
  ['FUNC_SND_ESTATEMENT_STAMP'],
  [Accounts.iban_letter_certificate.iban_letter, 'ibanLetter', 'private.accounts.iban_letter_certificate.home.iban_letter'],
  [
    Accounts.iban_letter_certificate.iban_certificate,
    'ibanCertificate',
    'private.accounts.iban_letter_certificate.home.issue_balance_certificate',
  ],
);

export const NOTIFICATIONS_MENU_ITEMS = menu(
  ['FUNC_SND_NOTCENTER'],
  [
    Settings.notifications.communication_preferences,
    'notificationCommunicationPreferences',
    'private.settings.notifications.home.communication_preferences',
    ['FUNC_SND_CNC_PREFERENCES_UPDATE'],
  ],
  [Settings.notifications.history, 'bell', 'private.settings.notifications.history_transaction.history_title', ['FUNC_SND_NOTHISTORY']],
  [
    Settings.notifications.push_devices,
    'notificationCommunicationPreferences',
    'private.settings.notifications.home.push_devices',
    ['FUNC_SND_NOTCENTER'],
  ],
);

export const VARENTA_SMS_MENU_ITEMS = menu(
  ['FUNC_SND_SMSALL'],
  [
    Settings.varenta_sms.monthly_statement_preferences,
    'listCalendar',
    'private.settings.varenta_sms.monthly_statement_preference',
    ['FUNC_SND_ESTAT'],
  ],
  [Settings.varenta_sms.address_verification, 'mailbox', 'private.settings.varenta_sms.address_verification', ['FUNC_SND_ESTAT']],
  [Settings.varenta_sms.marketing_sms, 'sms2', 'private.settings.varenta_sms.varenta_marketing_sms', ['FUNC_SND_CNC_PREF_UPD_MKT_SMS']],
  [Settings.varenta_sms.notification_status, 'alertNotification', 'private.settings.varenta_sms.notification_status'],
);

export const USERNAME_PASSWORD_MENU_ITEMS = menu(
  ['FUNC_SND_ERPASSWORDSETTINGS'],
  [
    Settings.username_password.change_password,
    'password2',
    'private.settings.username_password.change_password_title',
    ['FUNC_SND_CHGPWD'],
  ],
  [Settings.username_password.change_user_id, 'userId2', 'private.settings.username_password.change_username_title', ['FUNC_SND_CHGUID']],
);

/** The dashboard's "new card" offers what the card menu ends with. */
export const CREDIT_CARD_APPLY_MENU_ITEMS = CREDIT_CARDS_MENU_ITEMS.slice(-2);

const section = <const Id extends string>(id: Id, text: TextKey, role: RoleCode) =>
  entry(id, '', text, [role], [], ['FUNC_SND_PORT11', 'FUNC_SND_QBNT']);
/** Kinds of beneficiaries. */
export const BENEFICIARY_SECTION_ITEMS = [
  section('BANK', 'private.transfers.beneficiary_management.within_kvb_section', 'FUNC_SND_NBVIEW'),
  section('LOCAL', 'private.transfers.beneficiary_management.local_section', 'FUNC_SND_LBVIEW'),
  section('SENDORA', 'private.transfers.beneficiary_management.sendora_section', 'FUNC_SND_EBVIEW'),
  section('INTERNATIONAL', 'private.transfers.beneficiary_management.international_section', 'FUNC_SND_IBVIEW'),
] as const;

/** Not shown as a menu: an entry that stays says that the customer may use MoneyGram. */
export const SENDORA_HISTORY_ACTION_ITEMS = [
  entry(
    `${Sendora.sendora_transaction_history.flowName}_cancelMoneygramConfirm`,
    '',
    'private.transfers.sendora.sendora_transaction_history.label_cancel_transfer',
    ['FUNC_MGRAM_NEW'],
  ),
] as const;
