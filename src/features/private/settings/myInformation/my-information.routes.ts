/*
 * Lays down the flow for updating customer information as a table of events per step, and gives
 * each step its component. The usual path runs from main through personalInfo, financialDetails,
 * homeCountry for those who aren't Saudi, educationWork and otp to success. Pages don't name the
 * next page but send an event, which the process of the current step translates. Event names used
 * in the views therefore have to match the keys here.
 */
import { inject } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SettingsFlowNames } from '@shell/navigation/flow-names';
import { SettingsMyInformationAddCountryViewComponent } from './addCountry/add-country-view';
import { SettingsMyInformationEducationWorkViewComponent } from './educationWork/education-work-view';
import { SettingsMyInformationCustomerCareErrorViewComponent } from './errors/customer-care-error-view';
import { SettingsMyInformationGeneralErrorViewComponent } from './errors/general-error-view';
import { SettingsMyInformationHighRiskErrorViewComponent } from './errors/high-risk-error-view';
import { SettingsMyInformationNafathErrorViewComponent } from './errors/nafath-error-view';
import { SettingsMyInformationFinancialDetailsViewComponent } from './financialDetails/financial-details-view';
import { SettingsMyInformationHomeCountryViewComponent } from './homeCountry/home-country-view';
import { SettingsMyInformationViewComponent } from './main/main-view';
import { SettingsMyInformationOtpViewComponent } from './otp/otp-view';
import { SettingsMyInformationPersonalInfoViewComponent } from './personalInfo/personal-info-view';
import { SettingsMyInformationSuccessViewComponent } from './success/success-view';

/** The error pages are told what led there. */
const toError = <const S extends string>(name: S) => step(name, Forward, ({ data }) => ({ data }));

class MyInformationFlow extends flow(SettingsFlowNames.my_information) {
  readonly #users = inject(UserFacade);
  /**
   * CustomersFacade holds the draft and the responses that the steps of this flow share.
   */
  resets = [inject(CustomersFacade)];

  /**
   * Both error events keep their data on the way, because the main page puts the source or the
   * refusal's message and code into it.
   */
  mainProcess = on({
    back: finish(),
    confirm: step('personalInfo', Forward),
    customerCareError: toError('customerCareError'),
    generalError: toError('generalError'),
  });
  /**
   * highRiskError goes without data, as the personal information page sends nothing but the name.
   */
  personalInfoProcess = on({
    back: step('main', Back),
    confirm: step('financialDetails', Forward),
    addCountry: step('addCountry', Forward),
    highRiskError: step('highRiskError', Forward),
  });
  /**
   * A side step with a single way out. The personal information page writes its draft before it
   * sends addCountry, so its form can begin with those answers on return.
   */
  addCountryProcess = on({ back: step('personalInfo', Back) });
  /** Saudis have no address in another home country. */
  financialDetailsProcess = on({
    back: step('personalInfo', Back),
    // isSaudi true gives educationWork, false gives homeCountry. Going back from educationWork
    // tests the same value, so both directions pass the same steps, and a change to one has to be
    // made to the other.
    confirm: () => step(this.#users.isSaudi ? 'educationWork' : 'homeCountry', Forward),
  });
  homeCountryProcess = on({ back: step('financialDetails', Back), educationWork: step('educationWork', Forward) });
  educationWorkProcess = on({
    back: () => step(this.#users.isSaudi ? 'financialDetails' : 'homeCountry', Back),
    otp: step('otp', Forward),
  });
  /**
   * These keys are the names that the confirmation in the OTP page uses for its end and its exits.
   * A refusal at Nafath counts as a step back, while cancel ends the flow.
   */
  otpProcess = on({
    success: step('success', Forward),
    nafathError: step('nafathError', Back),
    back: step('educationWork', Back),
    cancel: finish(),
  });
  /**
   * Unlike the other error pages this one doesn't end the flow. Both its exits lie before otp, so
   * another attempt has to come through educationWork again.
   */
  nafathErrorProcess = on({ back: step('educationWork', Back), personalInfo: step('personalInfo', Back) });
  successProcess = on({ back: finish(), finish: finish() });
  /**
   * This page and the two error pages below offer back alone, and it ends the flow instead of
   * returning to a step.
   */
  customerCareErrorProcess = on({ back: finish() });
  highRiskErrorProcess = on({ back: finish() });
  generalErrorProcess = on({ back: finish() });
}

/**
 * The keys are the step names of the table above, so a step that is renamed or added has to change
 * in both places.
 */
export const SettingsMyInformationModule = flowRoutes([
  MyInformationFlow,
  {
    main: SettingsMyInformationViewComponent,
    personalInfo: SettingsMyInformationPersonalInfoViewComponent,
    addCountry: SettingsMyInformationAddCountryViewComponent,
    financialDetails: SettingsMyInformationFinancialDetailsViewComponent,
    homeCountry: SettingsMyInformationHomeCountryViewComponent,
    educationWork: SettingsMyInformationEducationWorkViewComponent,
    otp: SettingsMyInformationOtpViewComponent,
    success: SettingsMyInformationSuccessViewComponent,
    nafathError: SettingsMyInformationNafathErrorViewComponent,
    customerCareError: SettingsMyInformationCustomerCareErrorViewComponent,
    highRiskError: SettingsMyInformationHighRiskErrorViewComponent,
    generalError: SettingsMyInformationGeneralErrorViewComponent,
  },
]);
