// The first page loads only these.
export * from './dashboard-flow-names';
export * from './public-flow-names';

/**
 * The names of every flow: what it is called, the address at which its module is loaded, and its steps. A flow that is reached
 * from another one stands inside that one's entry. The keys serve the code only.
 */
export const AccountsFlowNames = {
  home: { flowName: 'homeAccounts', moduleName: 'private/accounts/homeAccounts', steps: ['main'] },
  open_new_account: { flowName: 'openNewAccount', moduleName: 'private/accounts/openNewAccount', steps: ['main', 'confirm', 'summary'] },
  debit_card: { flowName: 'debitCard', moduleName: 'private/accounts/debitCard', steps: ['main', 'details'] },
  debit_card_issuance_master_card: {
    flowName: 'debitCardIssuanceMasterCard',
    moduleName: 'private/accounts/debitCardIssuanceMasterCard',
    steps: ['main', 'confirm', 'summary'],
  },
  account_transaction_history: {
    flowName: 'accountTransactionHistory',
    moduleName: 'private/accounts/accountTransactionHistory',
    steps: ['main', 'accounts', 'details', 'status', 'updateNickname'],
  },
  new_account_transaction_history: {
    flowName: 'newAccountTransactionHistory',
    moduleName: 'private/accounts/newAccountTransactionHistory',
    steps: ['main', 'accounts', 'details', 'updateNickname'],
  },
  incidents_complaints: {
    flowName: 'incidentsComplaints',
    moduleName: 'private/accounts/incidentsComplaints',
    steps: ['main', 'details', 'newComplaint', 'newComplaintDetails', 'confirm', 'summary'],
  },
  iban_letter_certificate: {
    flowName: 'ibanLetterCertificate',
    moduleName: 'private/accounts/ibanLetterCertificate',
    steps: ['main'],
    iban_letter: {
      flowName: 'ibanLetter',
      moduleName: 'private/accounts/ibanLetterCertificate/ibanLetter',
      steps: ['main', 'confirm', 'summary'],
    },
    iban_certificate: {
      flowName: 'ibanCertificate',
      moduleName: 'private/accounts/ibanLetterCertificate/ibanCertificate',
      steps: ['main', 'confirm', 'summary'],
    },
  },
  debit_card_stop_reissue: {
    flowName: 'debitCardStopReissue',
    moduleName: 'private/accounts/debitCardStopReissue',
    steps: ['main', 'reissueDetails', 'reissueConfirm', 'reissueSummary', 'stopDetails', 'stopConfirm', 'stopSummary'],
  },
} as const;

export const AtmWithdrawalFlowNames = {
  atmWithdrawal: {
    flowName: 'atmWithdrawal',
    moduleName: 'private/atmWithdrawal',
    steps: ['main', 'withdrawal', 'details', 'confirm', 'summary', 'unregisterConfirm', 'unregisterSummary'],
  },
  register: { flowName: 'atmWithdrawalRegister', moduleName: 'private/atmWithdrawal', steps: ['main', 'summary'] },
  pending: { flowName: 'atmWithdrawalPending', moduleName: 'private/atmWithdrawal', steps: ['main'] },
} as const;

export const TransfersFlowNames = {
  home: { flowName: 'transfersHome', moduleName: 'private/transfers/transfersHome', steps: ['main'] },
  self: { flowName: 'self', moduleName: 'private/transfers/self', steps: ['main', 'from', 'details', 'confirm', 'summary'] },
  kvb: { flowName: 'kvb', moduleName: 'private/transfers/kvb', steps: ['main', 'from', 'details', 'summary', 'confirm'] },
  local: { flowName: 'local', moduleName: 'private/transfers/local', steps: ['main', 'from', 'details', 'confirm', 'summary'] },
  international: {
    flowName: 'international',
    moduleName: 'private/transfers/international',
    steps: ['main', 'from', 'details', 'confirmation', 'summary'],
  },
  mobile: { flowName: 'mobile', moduleName: 'private/transfers/mobile', steps: ['main', 'from', 'confirm', 'summary'] },
  beneficiary_management: {
    flowName: 'beneficiary-management',
    moduleName: 'private/transfers/beneficiary-management',
    steps: ['main', 'infoBeneficiary', 'updateBeneficiaryNickname'],
  },
  standing_orders: {
    flowName: 'standingOrders',
    moduleName: 'private/transfers/standingOrders',
    steps: ['main'],
    self: {
      flowName: 'standingOrdersSelf',
      moduleName: 'private/transfers/standingOrders/self',
      steps: ['main', 'from', 'details', 'confirm', 'summary'],
    },
    management: {
      flowName: 'standingOrdersManagement',
      moduleName: 'private/transfers/standingOrders/management',
      steps: ['main', 'from', 'details', 'confirm', 'summary'],
    },
    kvb: {
      flowName: 'standingOrdersKvb',
      moduleName: 'private/transfers/standingOrders/kvb',
      steps: ['main', 'from', 'details', 'confirm', 'summary'],
    },
    local: {
      flowName: 'standingOrdersLocal',
      moduleName: 'private/transfers/standingOrders/local',
      steps: ['main', 'from', 'details', 'confirm', 'summary'],
    },
    international: {
      flowName: 'standingOrdersInternational',
      moduleName: 'private/transfers/standingOrders/international',
      steps: ['main', 'from', 'details', 'confirm', 'summary'],
    },
  },
  ips: {
    flowName: 'ips',
    moduleName: 'private/transfers/ips',
    steps: ['main'],
    ipsTransfer: {
      flowName: 'ipsTransfer',
      moduleName: 'private/transfers/ips/ipsTransfer',
      steps: ['main', 'details', 'confirm', 'summary'],
    },
    ipsProxyManagement: {
      flowName: 'ipsProxyManagement',
      moduleName: 'private/transfers/ips/ipsProxyManagement',
      steps: [
        'main',
        'management',
        'details',
        'deactivation',
        'deactivationConfirm',
        'deactivationReceipt',
        'registerAccount',
        'registerAccountDetails',
        'registerAccountConfirm',
        'registerAccountReceipt',
        'changeLimit',
        'changeLimitReceipt',
      ],
    },
  },
} as const;

export const SendoraFlowNames = {
  sendora_transfer: {
    flowName: 'sendoraTransfer',
    moduleName: 'private/transfers/sendora/sendoraTransfer',
    steps: ['main', 'from', 'details', 'confirm', 'summary', 'beneficiaryAdd', 'beneficiaryDelete', 'beneficiaryDeleteSuccess'],
  },
  sendora_transfer_amend: {
    flowName: 'sendoraTransferAmend',
    moduleName: 'private/transfers/sendora/sendoraTransferAmend',
    steps: ['details', 'confirm', 'summary'],
  },
  sendora_beneficiary_management: {
    flowName: 'sendoraBeneficiaryManagement',
    moduleName: 'private/transfers/sendora/sendoraBeneficiaryManagement',
    steps: ['details'],
    add_beneficiary: {
      flowName: 'addSendoraBeneficiary',
      moduleName: 'private/transfers/sendora/sendoraBeneficiaryManagement/addSendoraBeneficiary',
      steps: ['transaction', 'transactionMoneygram', 'confirm', 'receipt'],
    },
    delete_beneficiary: {
      flowName: 'deleteSendoraBeneficiary',
      moduleName: 'private/transfers/sendora/sendoraBeneficiaryManagement/deleteSendoraBeneficiary',
      steps: ['confirm', 'receipt'],
    },
  },
  sendora_transaction_history: {
    flowName: 'sendoraTransactionHistory',
    moduleName: 'private/transfers/sendora/sendoraTransactionHistory',
    steps: ['main', 'details', 'cancelDetails', 'cancelConfirm', 'cancelSummary', 'cancelMoneygramConfirm', 'cancelMoneygramSummary'],
  },
} as const;

export const BeneficiaryFlowNames = {
  kvb: {
    flowName: 'kvbBeneficiary',
    moduleName: 'private/beneficiaries/kvbBeneficiary',
    steps: ['beneficiaryAdd', 'beneficiaryAddConfirm', 'beneficiaryAddSummary', 'beneficiaryDelete', 'beneficiaryDeleteSuccess'],
  },
  local: {
    flowName: 'localBeneficiary',
    moduleName: 'private/beneficiaries/localBeneficiary',
    steps: ['beneficiaryAdd', 'beneficiaryDelete', 'beneficiaryAddConfirm', 'beneficiaryAddSuccess', 'beneficiaryDeleteSuccess'],
  },
  international: {
    flowName: 'internationalBeneficiary',
    moduleName: 'private/beneficiaries/internationalBeneficiary',
    steps: ['beneficiaryAdd', 'beneficiaryAddConfirm', 'beneficiaryAddSummary', 'beneficiaryDelete', 'beneficiaryDeleteSuccess'],
  },
} as const;

export const SadadFlowNames = {
  home: { flowName: 'sadadHome', moduleName: 'private/sadad/sadadHome', steps: ['main'] },
  sadad_payments: {
    flowName: 'sadadPayments',
    moduleName: 'private/sadad/sadadPayments',
    steps: ['main', 'editBill', 'updateBeneficiary', 'paymentsFrom', 'confirm', 'receipt'],
    add_bill: { flowName: 'addBill', moduleName: 'private/sadad/sadadPayments/addBill', steps: ['transaction', 'confirm', 'receipt'] },
  },
  one_time_sadad_payment: {
    flowName: 'oneTimeSadadPayment',
    moduleName: 'private/sadad/oneTimeSadadPayment',
    steps: ['main', 'payBill', 'from', 'confirm', 'summary'],
  },
  government_payments: {
    flowName: 'sadadGovernmentPayments',
    moduleName: 'private/sadad/sadadGovernmentPayments',
    steps: ['main', 'to', 'payFees', 'paySummary', 'refundConfirm', 'refundSummary'],
  },
  mobile_recharge: {
    flowName: 'sadadMobileRecharge',
    moduleName: 'private/sadad/sadadMobileRecharge',
    steps: ['main', 'from', 'confirm', 'delete', 'deleteSummary', 'summary', 'addMobile', 'addMobileConfirm', 'addMobileSummary'],
  },
  sadad_beneficiary_management: {
    flowName: 'sadadBeneficiaryManagement',
    moduleName: 'private/sadad/sadadBeneficiaryManagement',
    steps: ['main', 'editBill', 'editBeneficiary', 'deleteBill', 'deleteBillSuccess', 'deleteBeneficiary', 'deleteBeneficiarySuccess'],
    events: ['goToAddBeneficiary', 'confirmAddBeneficiary'],
    add_beneficiary: {
      flowName: 'addBeneficiary',
      moduleName: 'private/sadad/sadadBeneficiaryManagement/addBeneficiary',
      steps: ['transaction', 'confirm', 'receipt'],
    },
  },
  sadad_payment_history: { flowName: 'sadadPaymentHistory', moduleName: 'private/sadad/sadadPaymentHistory', steps: ['main'] },
  absher_activation: {
    flowName: 'sadadAbsherActivation',
    moduleName: 'private/sadad/sadadAbsherActivation',
    steps: ['main', 'confirm', 'summary'],
  },
} as const;

export const CreditCardFlowNames = {
  home: { flowName: 'Home', moduleName: 'private/creditCards/Home', steps: ['main'] },
  activate_card: { flowName: 'activateCard', moduleName: 'private/creditCards/activateCard', steps: ['main', 'confirm', 'summary'] },
  assign_view_pin: {
    flowName: 'assignViewPin',
    moduleName: 'private/creditCards/assignViewPin',
    steps: ['main', 'assignPin', 'confirmAssignPin', 'summaryAssignPin', 'confirmViewPin', 'summaryViewPin'],
  },
  change_limit: {
    flowName: 'changeLimit',
    moduleName: 'private/creditCards/changeLimit',
    steps: ['main', 'financialInformation', 'coreExpenses', 'livingExpenses', 'otherExpenses', 'details', 'confirm', 'summary'],
  },
  details: {
    flowName: 'details',
    moduleName: 'private/creditCards/details',
    steps: ['main', 'completedDetails', 'pendingDetails', 'underTransactionDetails'],
    tavoniTitle: { flowName: 'tavoniTitle', moduleName: 'private/creditCards/details', steps: ['main', 'confirm', 'summary'] },
  },
  stop_reissue: {
    flowName: 'cardStopReissue',
    moduleName: 'private/creditCards/cardStopReissue',
    steps: ['main', 'reissueDetails', 'reissueConfirm', 'reissueSummary', 'stopDetails', 'stopConfirm', 'stopSummary'],
  },
  eStatement: { flowName: 'eStatement', moduleName: 'private/creditCards/eStatement', steps: ['main', 'selectCreditCard'] },
  own_ccpayments: { flowName: 'ownPayments', moduleName: 'private/creditCards/ownPayments', steps: ['main', 'confirm', 'summary'] },
  installment_options: {
    flowName: 'installmentOptions',
    moduleName: 'private/creditCards/installmentOptions',
    steps: ['main', 'details', 'confirm', 'summary'],
  },
  apply_prepaid_card: {
    flowName: 'applyPrepaidCard',
    moduleName: 'private/creditCards/applyPrepaidCard',
    steps: ['main', 'selectAccount', 'confirm', 'summary'],
  },
  apply_track_credit_card: {
    flowName: 'applyTrackCreditCard',
    moduleName: 'private/creditCards/applyTrackCreditCard',
    steps: [
      'main',
      'financial',
      'coreExpenses',
      'livingExpenses',
      'otherExpenses',
      'selectAccount',
      'requestNewCard',
      'details',
      'confirm',
      'summary',
    ],
  },
  cash_advance: { flowName: 'cashAdvance', moduleName: 'private/creditCards/cashAdvance', steps: ['main', 'confirm', 'summary'] },
} as const;

export const SettingsFlowNames = {
  varenta_sms: {
    flowName: 'varentaSms',
    moduleName: 'private/settings/varentaSms',
    steps: ['main'],
    monthly_statement_preferences: {
      flowName: 'monthlyStatementPreferences',
      moduleName: 'private/settings/varentaSms/monthlyStatementPreferences',
      steps: ['transaction', 'confirm', 'receipt'],
    },
    marketing_sms: {
      flowName: 'marketingSms',
      moduleName: 'private/settings/varentaSms/marketingSms',
      steps: ['transaction', 'confirm', 'receipt'],
    },
    notification_status: { flowName: 'notificationStatus', moduleName: 'private/settings/varentaSms/notificationStatus', steps: ['main'] },
    address_verification: {
      flowName: 'addressVerification',
      moduleName: 'private/settings/varentaSms/addressVerification',
      steps: ['main'],
    },
  },
  fingerprint: {
    flowName: 'fingerprint',
    moduleName: 'private/settings/fingerprint',
    steps: ['main', 'activate', 'activateConfirm', 'activateSummary', 'deactivateConfirm', 'deactivateSummary'],
  },
  language: { flowName: 'language', moduleName: 'private/settings/language', steps: ['main'] },
  my_information: {
    flowName: 'myInformation',
    moduleName: 'private/settings/myInformation',
    steps: [
      'main',
      'personalInfo',
      'addCountry',
      'educationWork',
      'homeCountry',
      'financialDetails',
      'otp',
      'nafathError',
      'success',
      'customerCareError',
      'highRiskError',
      'generalError',
    ],
  },
  national_address: { flowName: 'nationalAddress', moduleName: 'private/settings/nationalAddress', steps: ['main', 'confirm', 'summary'] },
  notifications: {
    flowName: 'notifications',
    home: { flowName: 'home', moduleName: 'private/settings/notifications/home', steps: ['main'] },
    communication_preferences: {
      flowName: 'communicationPreferences',
      moduleName: 'private/settings/notifications/communicationPreferences',
      steps: ['main', 'details', 'confirm', 'summary'],
    },
    push_devices: {
      flowName: 'pushDevices',
      moduleName: 'private/settings/notifications/pushDevices',
      steps: ['main', 'activateConfirm', 'activateSummary', 'deactivateConfirm', 'deactivateSummary'],
    },
    history: { flowName: 'history', moduleName: 'private/settings/notifications/history', steps: ['transaction', 'details'] },
  },
  daily_limits_management: {
    flowName: 'dailyLimitsManagement',
    moduleName: 'private/settings/dailyLimitsManagement',
    steps: ['main', 'details', 'confirm', 'summary'],
  },
  update_id_expiry: { flowName: 'updateIdExpiry', moduleName: 'private/settings/updateIdExpiry', steps: ['main', 'confirm', 'summary'] },
  username_password: {
    flowName: 'usernamePasswordHome',
    moduleName: 'private/settings/usernamePasswordHome',
    steps: ['main'],
    change_user_id: {
      flowName: 'changeUserId',
      moduleName: 'private/settings/usernamePasswordHome/changeUserId',
      steps: ['transaction', 'confirm', 'summary'],
    },
    change_password: {
      flowName: 'changePassword',
      moduleName: 'private/settings/usernamePasswordHome/changePassword',
      steps: ['transaction', 'confirm', 'summary'],
    },
  },
  registered_devices: {
    flowName: 'registeredDevices',
    moduleName: 'private/settings/registeredDevices',
    steps: ['main', 'confirm', 'summary'],
  },
} as const;
