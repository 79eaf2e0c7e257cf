import { encryptionTables } from '@framework/models/encrypted-fields';
import * as accountsAccount from '@domains/accounts/models/account';
import * as accountsAccountType from '@domains/accounts/models/account-type';
import * as accountsAccounts from '@domains/accounts/models/accounts';
import * as accountsEStatementStamp from '@domains/accounts/models/e-statement-stamp';
import * as accountsEmergencyCash from '@domains/accounts/models/emergency-cash';
import * as accountsInvestmentAccount from '@domains/accounts/models/investment-account';
import * as accountsNewAccounts from '@domains/accounts/models/new-accounts';
import * as accountsNewPortfolioCashAccRest from '@domains/accounts/models/new-portfolio-cash-acc-rest';
import * as accountsOperations from '@domains/accounts/models/operations';
import * as accountsWithoutOperation from '@domains/accounts/models/without-operation';
import * as billsAbsher from '@domains/bills/models/absher';
import * as billsBill from '@domains/bills/models/bill';
import * as billsBills from '@domains/bills/models/bills';
import * as billsMoi from '@domains/bills/models/moi';
import * as billsOptionDto from '@domains/bills/models/option-dto';
import * as billsSadadTransfer from '@domains/bills/models/sadad-transfer';
import * as billsWithoutOperation from '@domains/bills/models/without-operation';
import * as cardsCard from '@domains/cards/models/card';
import * as cardsCards from '@domains/cards/models/cards';
import * as cardsWithoutOperation from '@domains/cards/models/without-operation';
import * as commonAccountId from '@domains/common/models/account-id';
import * as commonAmount from '@domains/common/models/amount';
import * as commonBanners from '@domains/common/models/banners';
import * as commonCheckId from '@domains/common/models/check-id';
import * as commonCreateUser from '@domains/common/models/create-user';
import * as commonCrossCurrencyDeal from '@domains/common/models/cross-currency-deal';
import * as commonCurrency from '@domains/common/models/currency';
import * as commonFee from '@domains/common/models/fee';
import * as commonKeyIntegerDescriptionResponse from '@domains/common/models/key-integer-description-response';
import * as commonPurpose from '@domains/common/models/purpose';
import * as commonRegion from '@domains/common/models/region';
import * as commonRegisterUserResponse from '@domains/common/models/register-user-response';
import * as commonTerms from '@domains/common/models/terms';
import * as commonTermsConditionsVersionId from '@domains/common/models/terms-conditions-version-id';
import * as commonTransaction from '@domains/common/models/transaction';
import * as commonTransferOutput from '@domains/common/models/transfer-output';
import * as commonUnregisteredAccount from '@domains/common/models/unregistered-account';
import * as commonUpdateVisibilityRequest from '@domains/common/models/update-visibility-request';
import * as commonWithoutOperation from '@domains/common/models/without-operation';
import * as identityCreateAccount from '@domains/identity/models/create-account';
import * as identityFinger from '@domains/identity/models/finger';
import * as identityForgotId from '@domains/identity/models/forgot-id';
import * as identityMfaValidation from '@domains/identity/models/mfa-validation';
import * as identityNafath from '@domains/identity/models/nafath';
import * as identityNafathBiometrics from '@domains/identity/models/nafath-biometrics';
import * as identityOnlineAccountOpening from '@domains/identity/models/online-account-opening';
import * as identityRegister from '@domains/identity/models/register';
import * as identityRegisterUserRequest from '@domains/identity/models/register-user-request';
import * as identityResetPassword from '@domains/identity/models/reset-password';
import * as identityResources from '@domains/identity/models/resources';
import * as identityUser from '@domains/identity/models/user';
import * as identityUserDetails from '@domains/identity/models/user-details';
import * as identityUserDetailsValidationRequest from '@domains/identity/models/user-details-validation-request';
import * as identityUsers from '@domains/identity/models/users';
import * as identityWithoutOperation from '@domains/identity/models/without-operation';
import * as sendoraMoneygram from '@domains/sendora/models/moneygram';
import * as sendoraSendora from '@domains/sendora/models/sendora';
import * as sendoraSendoraMgDynamicField from '@domains/sendora/models/sendora-mg-dynamic-field';
import * as sendoraSendoraTransactionInquiry from '@domains/sendora/models/sendora-transaction-inquiry';
import * as sendoraWithoutOperation from '@domains/sendora/models/without-operation';
import * as settingsCnc from '@domains/settings/models/cnc';
import * as settingsCncRegistrationTransaction from '@domains/settings/models/cnc-registration-transaction';
import * as settingsComplaints from '@domains/settings/models/complaints';
import * as settingsComplaintsRegistration from '@domains/settings/models/complaints-registration';
import * as settingsCustomer from '@domains/settings/models/customer';
import * as settingsNotificationCenter from '@domains/settings/models/notification-center';
import * as settingsUsers from '@domains/settings/models/users';
import * as transfersBeneficiaries from '@domains/transfers/models/beneficiaries';
import * as transfersBeneficiary from '@domains/transfers/models/beneficiary';
import * as transfersDailyLimitTransfer from '@domains/transfers/models/daily-limit-transfer';
import * as transfersDonationBeneficiary from '@domains/transfers/models/donation-beneficiary';
import * as transfersFee from '@domains/transfers/models/fee';
import * as transfersIps from '@domains/transfers/models/ips';
import * as transfersIpsTransfer from '@domains/transfers/models/ips-transfer';
import * as transfersLimits from '@domains/transfers/models/limits';
import * as transfersOwnTransfer from '@domains/transfers/models/own-transfer';
import * as transfersPurposes from '@domains/transfers/models/purposes';
import * as transfersStandingOrders from '@domains/transfers/models/standing-orders';
import * as transfersTrackSwiftGpi from '@domains/transfers/models/track-swift-gpi';
import * as transfersTransfers from '@domains/transfers/models/transfers';
import * as transfersWithoutOperation from '@domains/transfers/models/without-operation';
import * as coreApplicationRecords from '@framework/core/application/application-records';
import * as coreKeyDescription from '@framework/core/codes/key-description';
import * as coreSignInChoices from '@framework/core/login/sign-in-choices';
import * as coreSignInRecords from '@framework/core/login/sign-in-records';

/** Every record and group of choices by its name. It loads all of them, so no screen may import it. */
export const ApiModels = {
  ...accountsAccount,
  ...accountsAccountType,
  ...accountsAccounts,
  ...accountsEStatementStamp,
  ...accountsEmergencyCash,
  ...accountsInvestmentAccount,
  ...accountsNewAccounts,
  ...accountsNewPortfolioCashAccRest,
  ...accountsOperations,
  ...accountsWithoutOperation,
  ...billsAbsher,
  ...billsBill,
  ...billsBills,
  ...billsMoi,
  ...billsOptionDto,
  ...billsSadadTransfer,
  ...billsWithoutOperation,
  ...cardsCard,
  ...cardsCards,
  ...cardsWithoutOperation,
  ...commonAccountId,
  ...commonAmount,
  ...commonBanners,
  ...commonCheckId,
  ...commonCreateUser,
  ...commonCrossCurrencyDeal,
  ...commonCurrency,
  ...commonFee,
  ...commonKeyIntegerDescriptionResponse,
  ...commonPurpose,
  ...commonRegion,
  ...commonRegisterUserResponse,
  ...commonTerms,
  ...commonTermsConditionsVersionId,
  ...commonTransaction,
  ...commonTransferOutput,
  ...commonUnregisteredAccount,
  ...commonUpdateVisibilityRequest,
  ...commonWithoutOperation,
  ...identityCreateAccount,
  ...identityFinger,
  ...identityForgotId,
  ...identityMfaValidation,
  ...identityNafath,
  ...identityNafathBiometrics,
  ...identityOnlineAccountOpening,
  ...identityRegister,
  ...identityRegisterUserRequest,
  ...identityResetPassword,
  ...identityResources,
  ...identityUser,
  ...identityUserDetails,
  ...identityUserDetailsValidationRequest,
  ...identityUsers,
  ...identityWithoutOperation,
  ...sendoraMoneygram,
  ...sendoraSendora,
  ...sendoraSendoraMgDynamicField,
  ...sendoraSendoraTransactionInquiry,
  ...sendoraWithoutOperation,
  ...settingsCnc,
  ...settingsCncRegistrationTransaction,
  ...settingsComplaints,
  ...settingsComplaintsRegistration,
  ...settingsCustomer,
  ...settingsNotificationCenter,
  ...settingsUsers,
  ...transfersBeneficiaries,
  ...transfersBeneficiary,
  ...transfersDailyLimitTransfer,
  ...transfersDonationBeneficiary,
  ...transfersFee,
  ...transfersIps,
  ...transfersIpsTransfer,
  ...transfersLimits,
  ...transfersOwnTransfer,
  ...transfersPurposes,
  ...transfersStandingOrders,
  ...transfersTrackSwiftGpi,
  ...transfersTransfers,
  ...transfersWithoutOperation,
  ...coreApplicationRecords,
  ...coreKeyDescription,
  ...coreSignInChoices,
  ...coreSignInRecords,
  ...encryptionTables(),
};
