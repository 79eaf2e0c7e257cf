import * as accountsAccount from '@domains/accounts/models/account';
import * as accountsAccountDetails from '@domains/accounts/models/account-details';
import * as accountsAccountStandingOrders from '@domains/accounts/models/account-standing-orders';
import * as accountsAccountType from '@domains/accounts/models/account-type';
import * as accountsAutoLease from '@domains/accounts/models/auto-lease';
import * as accountsBranchServices from '@domains/accounts/models/branch-services';
import * as accountsEStatementStamp from '@domains/accounts/models/e-statement-stamp';
import * as accountsEmergencyCash from '@domains/accounts/models/emergency-cash';
import * as accountsFinancing from '@domains/accounts/models/financing';
import * as accountsInvestmentAccount from '@domains/accounts/models/investment-account';
import * as accountsInvestments from '@domains/accounts/models/investments';
import * as accountsNewAccounts from '@domains/accounts/models/new-accounts';
import * as accountsNewPortfolioCashAccRest from '@domains/accounts/models/new-portfolio-cash-acc-rest';
import * as accountsOperations from '@domains/accounts/models/operations';
import * as accountsShareOffers from '@domains/accounts/models/share-offers';
import * as accountsTakaful from '@domains/accounts/models/takaful';
import * as billsAbsher from '@domains/bills/models/absher';
import * as billsBillPayments from '@domains/bills/models/bill-payments';
import * as billsEsalInvoices from '@domains/bills/models/esal-invoices';
import * as billsMoi from '@domains/bills/models/moi';
import * as billsOptionDto from '@domains/bills/models/option-dto';
import * as billsRegisteredBill from '@domains/bills/models/registered-bill';
import * as billsSadadAccount from '@domains/bills/models/sadad-account';
import * as billsSadadTransfer from '@domains/bills/models/sadad-transfer';
import * as cardsCard from '@domains/cards/models/card';
import * as cardsCardApplications from '@domains/cards/models/card-applications';
import * as cardsCardRequests from '@domains/cards/models/card-requests';
import * as cardsCardSecurity from '@domains/cards/models/card-security';
import * as cardsCreditCards from '@domains/cards/models/credit-cards';
import * as cardsDebitCards from '@domains/cards/models/debit-cards';
import * as commonAccountId from '@domains/common/models/account-id';
import * as commonAmount from '@domains/common/models/amount';
import * as commonBanners from '@domains/common/models/banners';
import * as commonContent from '@domains/common/models/content';
import * as commonCrossCurrencyDeal from '@domains/common/models/cross-currency-deal';
import * as commonCurrency from '@domains/common/models/currency';
import * as commonFee from '@domains/common/models/fee';
import * as commonKeyIntegerDescriptionResponse from '@domains/common/models/key-integer-description-response';
import * as commonLocations from '@domains/common/models/locations';
import * as commonPurpose from '@domains/common/models/purpose';
import * as commonRegion from '@domains/common/models/region';
import * as commonRegisterUserResponse from '@domains/common/models/register-user-response';
import * as commonServerErrors from '@domains/common/models/server-errors';
import * as commonServerTypes from '@domains/common/models/server-types';
import * as commonServerValues from '@domains/common/models/server-values';
import * as commonTerms from '@domains/common/models/terms';
import * as commonTermsConditionsVersionId from '@domains/common/models/terms-conditions-version-id';
import * as commonTransaction from '@domains/common/models/transaction';
import * as commonTransferOutput from '@domains/common/models/transfer-output';
import * as commonUnregisteredAccount from '@domains/common/models/unregistered-account';
import * as commonUpdateVisibilityRequest from '@domains/common/models/update-visibility-request';
import * as identityCheckId from '@domains/identity/models/check-id';
import * as identityCreateAccount from '@domains/identity/models/create-account';
import * as identityCreateUser from '@domains/identity/models/create-user';
import * as identityFinger from '@domains/identity/models/finger';
import * as identityForgotId from '@domains/identity/models/forgot-id';
import * as identityMfaValidation from '@domains/identity/models/mfa-validation';
import * as identityNafath from '@domains/identity/models/nafath';
import * as identityNafathBiometrics from '@domains/identity/models/nafath-biometrics';
import * as identityOnlineAccountOpening from '@domains/identity/models/online-account-opening';
import * as identityPinLogin from '@domains/identity/models/pin-login';
import * as identityPublicUser from '@domains/identity/models/public-user';
import * as identityRegister from '@domains/identity/models/register';
import * as identityRegisterUserRequest from '@domains/identity/models/register-user-request';
import * as identityResetPassword from '@domains/identity/models/reset-password';
import * as identityResources from '@domains/identity/models/resources';
import * as identityUser from '@domains/identity/models/user';
import * as identityUserDetails from '@domains/identity/models/user-details';
import * as identityUserDetailsValidationRequest from '@domains/identity/models/user-details-validation-request';
import * as identityVerification from '@domains/identity/models/verification';
import * as sendoraHouseLabor from '@domains/sendora/models/house-labor';
import * as sendoraMoneygram from '@domains/sendora/models/moneygram';
import * as sendoraSendora from '@domains/sendora/models/sendora';
import * as sendoraSendoraMgDynamicField from '@domains/sendora/models/sendora-mg-dynamic-field';
import * as sendoraSendoraTransactionInquiry from '@domains/sendora/models/sendora-transaction-inquiry';
import * as settingsCnc from '@domains/settings/models/cnc';
import * as settingsCncRegistrationTransaction from '@domains/settings/models/cnc-registration-transaction';
import * as settingsComplaintFollowUp from '@domains/settings/models/complaint-follow-up';
import * as settingsComplaints from '@domains/settings/models/complaints';
import * as settingsComplaintsRegistration from '@domains/settings/models/complaints-registration';
import * as settingsContactChannels from '@domains/settings/models/contact-channels';
import * as settingsCustomer from '@domains/settings/models/customer';
import * as settingsNotificationCenter from '@domains/settings/models/notification-center';
import * as settingsUserSettings from '@domains/settings/models/user-settings';
import * as transfersBeneficiary from '@domains/transfers/models/beneficiary';
import * as transfersBeneficiaryRequests from '@domains/transfers/models/beneficiary-requests';
import * as transfersCancellations from '@domains/transfers/models/cancellations';
import * as transfersDailyLimitTransfer from '@domains/transfers/models/daily-limit-transfer';
import * as transfersDonationBeneficiary from '@domains/transfers/models/donation-beneficiary';
import * as transfersFavourites from '@domains/transfers/models/favourites';
import * as transfersFee from '@domains/transfers/models/fee';
import * as transfersFeeInquiry from '@domains/transfers/models/fee-inquiry';
import * as transfersIps from '@domains/transfers/models/ips';
import * as transfersIpsTransfer from '@domains/transfers/models/ips-transfer';
import * as transfersLimits from '@domains/transfers/models/limits';
import * as transfersOwnTransfer from '@domains/transfers/models/own-transfer';
import * as transfersStandingOrders from '@domains/transfers/models/standing-orders';
import * as transfersTrackSwiftGpi from '@domains/transfers/models/track-swift-gpi';
import * as transfersTransfers from '@domains/transfers/models/transfers';
import * as coreApplicationRecords from '@framework/core/application/application-records';
import * as coreKeyDescription from '@framework/core/codes/key-description';
import * as coreSignInChoices from '@framework/core/login/sign-in-choices';
import * as coreSignInRecords from '@framework/core/login/sign-in-records';
import { encryptionTables } from '@framework/models/encrypted-fields';

/** Every record and group of choices by its name. It loads all of them, so no screen may import it. */
export const ApiModels = {
  ...accountsAccount,
  ...accountsAccountDetails,
  ...accountsAccountStandingOrders,
  ...accountsAccountType,
  ...accountsAutoLease,
  ...accountsBranchServices,
  ...accountsEStatementStamp,
  ...accountsEmergencyCash,
  ...accountsFinancing,
  ...accountsInvestmentAccount,
  ...accountsInvestments,
  ...accountsNewAccounts,
  ...accountsNewPortfolioCashAccRest,
  ...accountsOperations,
  ...accountsShareOffers,
  ...accountsTakaful,
  ...billsAbsher,
  ...billsBillPayments,
  ...billsEsalInvoices,
  ...billsMoi,
  ...billsOptionDto,
  ...billsRegisteredBill,
  ...billsSadadAccount,
  ...billsSadadTransfer,
  ...cardsCard,
  ...cardsCardApplications,
  ...cardsCardRequests,
  ...cardsCardSecurity,
  ...cardsCreditCards,
  ...cardsDebitCards,
  ...commonAccountId,
  ...commonAmount,
  ...commonBanners,
  ...commonContent,
  ...commonCrossCurrencyDeal,
  ...commonCurrency,
  ...commonFee,
  ...commonKeyIntegerDescriptionResponse,
  ...commonLocations,
  ...commonPurpose,
  ...commonRegion,
  ...commonRegisterUserResponse,
  ...commonServerErrors,
  ...commonServerTypes,
  ...commonServerValues,
  ...commonTerms,
  ...commonTermsConditionsVersionId,
  ...commonTransaction,
  ...commonTransferOutput,
  ...commonUnregisteredAccount,
  ...commonUpdateVisibilityRequest,
  ...identityCheckId,
  ...identityCreateAccount,
  ...identityCreateUser,
  ...identityFinger,
  ...identityForgotId,
  ...identityMfaValidation,
  ...identityNafath,
  ...identityNafathBiometrics,
  ...identityOnlineAccountOpening,
  ...identityPinLogin,
  ...identityPublicUser,
  ...identityRegister,
  ...identityRegisterUserRequest,
  ...identityResetPassword,
  ...identityResources,
  ...identityUser,
  ...identityUserDetails,
  ...identityUserDetailsValidationRequest,
  ...identityVerification,
  ...sendoraHouseLabor,
  ...sendoraMoneygram,
  ...sendoraSendora,
  ...sendoraSendoraMgDynamicField,
  ...sendoraSendoraTransactionInquiry,
  ...settingsCnc,
  ...settingsCncRegistrationTransaction,
  ...settingsComplaintFollowUp,
  ...settingsComplaints,
  ...settingsComplaintsRegistration,
  ...settingsContactChannels,
  ...settingsCustomer,
  ...settingsNotificationCenter,
  ...settingsUserSettings,
  ...transfersBeneficiary,
  ...transfersBeneficiaryRequests,
  ...transfersCancellations,
  ...transfersDailyLimitTransfer,
  ...transfersDonationBeneficiary,
  ...transfersFavourites,
  ...transfersFee,
  ...transfersFeeInquiry,
  ...transfersIps,
  ...transfersIpsTransfer,
  ...transfersLimits,
  ...transfersOwnTransfer,
  ...transfersStandingOrders,
  ...transfersTrackSwiftGpi,
  ...transfersTransfers,
  ...coreApplicationRecords,
  ...coreKeyDescription,
  ...coreSignInChoices,
  ...coreSignInRecords,
  ...encryptionTables(),
};
