import { encryptionTables } from '@framework/models/encrypted-fields';
import * as accountsAccount from '@domains/accounts/models/account';
import * as accountsAccountTransactionDetailsType from '@domains/accounts/models/account-transaction-details-type';
import * as accountsAccountType from '@domains/accounts/models/account-type';
import * as accountsAccounts from '@domains/accounts/models/accounts';
import * as accountsCustomerDetails from '@domains/accounts/models/customer-details';
import * as accountsDriverDetailRest from '@domains/accounts/models/driver-detail-rest';
import * as accountsEStatementStamp from '@domains/accounts/models/e-statement-stamp';
import * as accountsEmergencyCash from '@domains/accounts/models/emergency-cash';
import * as accountsFundsDetails from '@domains/accounts/models/funds-details';
import * as accountsHeaderType from '@domains/accounts/models/header-type';
import * as accountsInvestmentAccount from '@domains/accounts/models/investment-account';
import * as accountsIpoCompanyInfoResponse from '@domains/accounts/models/ipo-company-info-response';
import * as accountsIpoInquiryNewResponse from '@domains/accounts/models/ipo-inquiry-new-response';
import * as accountsIpoInquiryNoRegisterResponse from '@domains/accounts/models/ipo-inquiry-no-register-response';
import * as accountsIpoInquiryRegisterResponse from '@domains/accounts/models/ipo-inquiry-register-response';
import * as accountsNewAccounts from '@domains/accounts/models/new-accounts';
import * as accountsOperations from '@domains/accounts/models/operations';
import * as accountsPricingDetails from '@domains/accounts/models/pricing-details';
import * as accountsVehicleDetailsRest from '@domains/accounts/models/vehicle-details-rest';
import * as accountsVelmoraSubscriptionResponse from '@domains/accounts/models/velmora-subscription-response';
import * as accountsWithoutOperation from '@domains/accounts/models/without-operation';
import * as billsAbsher from '@domains/bills/models/absher';
import * as billsBiller from '@domains/bills/models/biller';
import * as billsBills from '@domains/bills/models/bills';
import * as billsMoi from '@domains/bills/models/moi';
import * as billsPageSadadEsalInvoiceDetail from '@domains/bills/models/page-sadad-esal-invoice-detail';
import * as billsSadadEsalInvoiceDetail from '@domains/bills/models/sadad-esal-invoice-detail';
import * as billsSadadTransfer from '@domains/bills/models/sadad-transfer';
import * as billsService from '@domains/bills/models/service';
import * as billsWithoutOperation from '@domains/bills/models/without-operation';
import * as cardsBigMoney from '@domains/cards/models/big-money';
import * as cardsCard from '@domains/cards/models/card';
import * as cardsCardAvailablePaymentTypes from '@domains/cards/models/card-available-payment-types';
import * as cardsCardDetail from '@domains/cards/models/card-detail';
import * as cardsCards from '@domains/cards/models/cards';
import * as cardsDebitCard from '@domains/cards/models/debit-card';
import * as cardsPendingTransaction from '@domains/cards/models/pending-transaction';
import * as cardsWithoutOperation from '@domains/cards/models/without-operation';
import * as commonAbsher from '@domains/common/models/absher';
import * as commonAccountId from '@domains/common/models/account-id';
import * as commonAccounts from '@domains/common/models/accounts';
import * as commonAmount from '@domains/common/models/amount';
import * as commonBanners from '@domains/common/models/banners';
import * as commonBeneficiaries from '@domains/common/models/beneficiaries';
import * as commonBills from '@domains/common/models/bills';
import * as commonCards from '@domains/common/models/cards';
import * as commonCommon from '@domains/common/models/common';
import * as commonCommunicationProduct from '@domains/common/models/communication-product';
import * as commonComplaints from '@domains/common/models/complaints';
import * as commonComplaintsRegistration from '@domains/common/models/complaints-registration';
import * as commonCreateUser from '@domains/common/models/create-user';
import * as commonCreditCardApplicationSummaryReceipt from '@domains/common/models/credit-card-application-summary-receipt';
import * as commonCreditCardCreateApplication from '@domains/common/models/credit-card-create-application';
import * as commonCreditCardLendingProgramRest from '@domains/common/models/credit-card-lending-program-rest';
import * as commonCrossCurrencyDeal from '@domains/common/models/cross-currency-deal';
import * as commonCurrency from '@domains/common/models/currency';
import * as commonCurrencyUnit from '@domains/common/models/currency-unit';
import * as commonCustomer from '@domains/common/models/customer';
import * as commonDailyLimitTransfer from '@domains/common/models/daily-limit-transfer';
import * as commonDonationBeneficiary from '@domains/common/models/donation-beneficiary';
import * as commonEmergencyCash from '@domains/common/models/emergency-cash';
import * as commonFee from '@domains/common/models/fee';
import * as commonFeeDetailResponse from '@domains/common/models/fee-detail-response';
import * as commonFeeInquiryApi from '@domains/common/models/fee-inquiry-api';
import * as commonFeeRequests from '@domains/common/models/fee-requests';
import * as commonFineDetailsResponse from '@domains/common/models/fine-details-response';
import * as commonFinger from '@domains/common/models/finger';
import * as commonForgotId from '@domains/common/models/forgot-id';
import * as commonIps from '@domains/common/models/ips';
import * as commonIpsProxyAlias from '@domains/common/models/ips-proxy-alias';
import * as commonIpsProxyCustomerData from '@domains/common/models/ips-proxy-customer-data';
import * as commonIpsTransfer from '@domains/common/models/ips-transfer';
import * as commonKeyServicePair from '@domains/common/models/key-service-pair';
import * as commonKycHomeAddressDto from '@domains/common/models/kyc-home-address-dto';
import * as commonKycNationalAddressDto from '@domains/common/models/kyc-national-address-dto';
import * as commonLimits from '@domains/common/models/limits';
import * as commonLocalTime from '@domains/common/models/local-time';
import * as commonMoi from '@domains/common/models/moi';
import * as commonMoiRefundResult from '@domains/common/models/moi-refund-result';
import * as commonMoiRequestApi from '@domains/common/models/moi-request-api';
import * as commonMonthlyIncomes from '@domains/common/models/monthly-incomes';
import * as commonNafath from '@domains/common/models/nafath';
import * as commonNafathBiometrics from '@domains/common/models/nafath-biometrics';
import * as commonNewAccounts from '@domains/common/models/new-accounts';
import * as commonNewPortfolioCashAccRest from '@domains/common/models/new-portfolio-cash-acc-rest';
import * as commonNotificationCenter from '@domains/common/models/notification-center';
import * as commonOnlineAccountOpening from '@domains/common/models/online-account-opening';
import * as commonOptionDto from '@domains/common/models/option-dto';
import * as commonPageable from '@domains/common/models/pageable';
import * as commonPaymentParameter from '@domains/common/models/payment-parameter';
import * as commonPaymentParameterApi from '@domains/common/models/payment-parameter-api';
import * as commonPoBox from '@domains/common/models/po-box';
import * as commonPurpose from '@domains/common/models/purpose';
import * as commonPurposes from '@domains/common/models/purposes';
import * as commonRegister from '@domains/common/models/register';
import * as commonResetPassword from '@domains/common/models/reset-password';
import * as commonResources from '@domains/common/models/resources';
import * as commonRisAddSubscription from '@domains/common/models/ris-add-subscription';
import * as commonSadadEsalInvoiceResponse from '@domains/common/models/sadad-esal-invoice-response';
import * as commonSendora from '@domains/common/models/sendora';
import * as commonSendoraTransferReceipt from '@domains/common/models/sendora-transfer-receipt';
import * as commonSentenceResponse from '@domains/common/models/sentence-response';
import * as commonSort from '@domains/common/models/sort';
import * as commonStringBuilder from '@domains/common/models/string-builder';
import * as commonTerms from '@domains/common/models/terms';
import * as commonTermsConditionsVersionId from '@domains/common/models/terms-conditions-version-id';
import * as commonTrackSwiftGpiDetails from '@domains/common/models/track-swift-gpi-details';
import * as commonTransferOutput from '@domains/common/models/transfer-output';
import * as commonTransfers from '@domains/common/models/transfers';
import * as commonTrustedDevice from '@domains/common/models/trusted-device';
import * as commonUnregisteredAccount from '@domains/common/models/unregistered-account';
import * as commonUsers from '@domains/common/models/users';
import * as commonWassel from '@domains/common/models/wassel';
import * as commonWithoutOperation from '@domains/common/models/without-operation';
import * as identityDepositAccountCreation from '@domains/identity/models/deposit-account-creation';
import * as identityFinger from '@domains/identity/models/finger';
import * as identityForgotId from '@domains/identity/models/forgot-id';
import * as identityOnlineAccountOpening from '@domains/identity/models/online-account-opening';
import * as identityRegister from '@domains/identity/models/register';
import * as identityUsers from '@domains/identity/models/users';
import * as identityWithoutOperation from '@domains/identity/models/without-operation';
import * as sendoraMoneygram from '@domains/sendora/models/moneygram';
import * as sendoraSendora from '@domains/sendora/models/sendora';
import * as sendoraSendoraBeneficiary from '@domains/sendora/models/sendora-beneficiary';
import * as sendoraSendoraTransactionInquiry from '@domains/sendora/models/sendora-transaction-inquiry';
import * as sendoraSendoraTransfer from '@domains/sendora/models/sendora-transfer';
import * as sendoraWithoutOperation from '@domains/sendora/models/without-operation';
import * as settingsCnc from '@domains/settings/models/cnc';
import * as settingsCncRegistrationTransaction from '@domains/settings/models/cnc-registration-transaction';
import * as settingsCustomer from '@domains/settings/models/customer';
import * as settingsFinancialSettings from '@domains/settings/models/financial-settings';
import * as settingsHomeAdress from '@domains/settings/models/home-adress';
import * as settingsMyInformation from '@domains/settings/models/my-information';
import * as settingsNotificationCenter from '@domains/settings/models/notification-center';
import * as settingsSmsCurrentAndCreditAccount from '@domains/settings/models/sms-current-and-credit-account';
import * as settingsUsers from '@domains/settings/models/users';
import * as settingsWorkInformation from '@domains/settings/models/work-information';
import * as transfersAccounts from '@domains/transfers/models/accounts';
import * as transfersBeneficiaries from '@domains/transfers/models/beneficiaries';
import * as transfersBeneficiary from '@domains/transfers/models/beneficiary';
import * as transfersCapitalTransfer from '@domains/transfers/models/capital-transfer';
import * as transfersDailyLimitTransfer from '@domains/transfers/models/daily-limit-transfer';
import * as transfersDonationsTransfer from '@domains/transfers/models/donations-transfer';
import * as transfersIps from '@domains/transfers/models/ips';
import * as transfersIpsProxyAccount from '@domains/transfers/models/ips-proxy-account';
import * as transfersOwnTransfer from '@domains/transfers/models/own-transfer';
import * as transfersStandingOrders from '@domains/transfers/models/standing-orders';
import * as transfersStandingorders from '@domains/transfers/models/standingorders';
import * as transfersTransfer from '@domains/transfers/models/transfer';
import * as transfersTransfers from '@domains/transfers/models/transfers';
import * as transfersWithoutOperation from '@domains/transfers/models/without-operation';
import * as coreApplicationRecords from '@framework/core/application-records';
import * as coreKeyDescription from '@framework/core/key-description';
import * as coreSignInChoices from '@framework/core/sign-in-choices';
import * as coreSignInRecords from '@framework/core/sign-in-records';

/** Every record and group of choices by its name. It loads all of them, so no screen may import it. */
export const ApiModels = {
  ...accountsAccount,
  ...accountsAccountTransactionDetailsType,
  ...accountsAccountType,
  ...accountsAccounts,
  ...accountsCustomerDetails,
  ...accountsDriverDetailRest,
  ...accountsEStatementStamp,
  ...accountsEmergencyCash,
  ...accountsFundsDetails,
  ...accountsHeaderType,
  ...accountsInvestmentAccount,
  ...accountsIpoCompanyInfoResponse,
  ...accountsIpoInquiryNewResponse,
  ...accountsIpoInquiryNoRegisterResponse,
  ...accountsIpoInquiryRegisterResponse,
  ...accountsNewAccounts,
  ...accountsOperations,
  ...accountsPricingDetails,
  ...accountsVehicleDetailsRest,
  ...accountsVelmoraSubscriptionResponse,
  ...accountsWithoutOperation,
  ...billsAbsher,
  ...billsBiller,
  ...billsBills,
  ...billsMoi,
  ...billsPageSadadEsalInvoiceDetail,
  ...billsSadadEsalInvoiceDetail,
  ...billsSadadTransfer,
  ...billsService,
  ...billsWithoutOperation,
  ...cardsBigMoney,
  ...cardsCard,
  ...cardsCardAvailablePaymentTypes,
  ...cardsCardDetail,
  ...cardsCards,
  ...cardsDebitCard,
  ...cardsPendingTransaction,
  ...cardsWithoutOperation,
  ...commonAbsher,
  ...commonAccountId,
  ...commonAccounts,
  ...commonAmount,
  ...commonBanners,
  ...commonBeneficiaries,
  ...commonBills,
  ...commonCards,
  ...commonCommon,
  ...commonCommunicationProduct,
  ...commonComplaints,
  ...commonComplaintsRegistration,
  ...commonCreateUser,
  ...commonCreditCardApplicationSummaryReceipt,
  ...commonCreditCardCreateApplication,
  ...commonCreditCardLendingProgramRest,
  ...commonCrossCurrencyDeal,
  ...commonCurrency,
  ...commonCurrencyUnit,
  ...commonCustomer,
  ...commonDailyLimitTransfer,
  ...commonDonationBeneficiary,
  ...commonEmergencyCash,
  ...commonFee,
  ...commonFeeDetailResponse,
  ...commonFeeInquiryApi,
  ...commonFeeRequests,
  ...commonFineDetailsResponse,
  ...commonFinger,
  ...commonForgotId,
  ...commonIps,
  ...commonIpsProxyAlias,
  ...commonIpsProxyCustomerData,
  ...commonIpsTransfer,
  ...commonKeyServicePair,
  ...commonKycHomeAddressDto,
  ...commonKycNationalAddressDto,
  ...commonLimits,
  ...commonLocalTime,
  ...commonMoi,
  ...commonMoiRefundResult,
  ...commonMoiRequestApi,
  ...commonMonthlyIncomes,
  ...commonNafath,
  ...commonNafathBiometrics,
  ...commonNewAccounts,
  ...commonNewPortfolioCashAccRest,
  ...commonNotificationCenter,
  ...commonOnlineAccountOpening,
  ...commonOptionDto,
  ...commonPageable,
  ...commonPaymentParameter,
  ...commonPaymentParameterApi,
  ...commonPoBox,
  ...commonPurpose,
  ...commonPurposes,
  ...commonRegister,
  ...commonResetPassword,
  ...commonResources,
  ...commonRisAddSubscription,
  ...commonSadadEsalInvoiceResponse,
  ...commonSendora,
  ...commonSendoraTransferReceipt,
  ...commonSentenceResponse,
  ...commonSort,
  ...commonStringBuilder,
  ...commonTerms,
  ...commonTermsConditionsVersionId,
  ...commonTrackSwiftGpiDetails,
  ...commonTransferOutput,
  ...commonTransfers,
  ...commonTrustedDevice,
  ...commonUnregisteredAccount,
  ...commonUsers,
  ...commonWassel,
  ...commonWithoutOperation,
  ...identityDepositAccountCreation,
  ...identityFinger,
  ...identityForgotId,
  ...identityOnlineAccountOpening,
  ...identityRegister,
  ...identityUsers,
  ...identityWithoutOperation,
  ...sendoraMoneygram,
  ...sendoraSendora,
  ...sendoraSendoraBeneficiary,
  ...sendoraSendoraTransactionInquiry,
  ...sendoraSendoraTransfer,
  ...sendoraWithoutOperation,
  ...settingsCnc,
  ...settingsCncRegistrationTransaction,
  ...settingsCustomer,
  ...settingsFinancialSettings,
  ...settingsHomeAdress,
  ...settingsMyInformation,
  ...settingsNotificationCenter,
  ...settingsSmsCurrentAndCreditAccount,
  ...settingsUsers,
  ...settingsWorkInformation,
  ...transfersAccounts,
  ...transfersBeneficiaries,
  ...transfersBeneficiary,
  ...transfersCapitalTransfer,
  ...transfersDailyLimitTransfer,
  ...transfersDonationsTransfer,
  ...transfersIps,
  ...transfersIpsProxyAccount,
  ...transfersOwnTransfer,
  ...transfersStandingOrders,
  ...transfersStandingorders,
  ...transfersTransfer,
  ...transfersTransfers,
  ...transfersWithoutOperation,
  ...coreApplicationRecords,
  ...coreKeyDescription,
  ...coreSignInChoices,
  ...coreSignInRecords,
  ...encryptionTables(),
};
