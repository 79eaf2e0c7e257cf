// All steps of registration and recovery, which are fetched together. Those that the two share differ in their journey.
import { Component } from '@angular/core';
import { CodePageComponent } from './code-page';
import { CredentialsPageComponent } from './credentials-page';
import { IdentityCheckComponent } from './identity-check';
import { Journey, Recovery, Registration } from './journey';
import { PhoneChoiceComponent } from './phone-choice';

export * from './notes';
export { ForgotUserPasswordViewComponent } from './recovery-start';
export { RegistrationViewComponent } from './registration-start';

/**
 * Each page below lists this provider or the next one for itself, so the shared component in its
 * template injects the Journey of that page. Angular makes a new instance for each page, so
 * nothing kept in a Journey would reach the following step; such data belongs in a facade.
 */
const registration = { provide: Journey, useClass: Registration };
/**
 * Same token, other class: a page moves from one journey to the other by this provider alone.
 */
const recovery = { provide: Journey, useClass: Recovery };

/**
 * Sets titlesRefusal, which the recovery page for the same check leaves at its default.
 */
@Component({
  selector: 'ravo-auth-registration-atm-ivr-view',
  imports: [IdentityCheckComponent],
  providers: [registration],
  template: '<ravo-identity-check titlesRefusal />',
})
export class RegistrationAtmIvrViewComponent {}

/**
 * The same identity check, switched by byAutoLease.
 */
@Component({
  selector: 'ravo-auth-registration-cardautolease-view',
  imports: [IdentityCheckComponent],
  providers: [registration],
  template: '<ravo-identity-check byAutoLease />',
})
export class RegistrationCardautoleaseViewComponent {}

@Component({
  selector: 'ravo-auth-registration-user-details-view',
  imports: [CredentialsPageComponent],
  providers: [registration],
  template: '<ravo-credentials-page />',
})
export class RegistrationUserDetailsViewComponent {}

/**
 * The phone choice takes its next event from the Journey's otp step, so the provider here decides
 * which code page follows.
 */
@Component({
  selector: 'ravo-auth-registration-list-phones-view',
  imports: [PhoneChoiceComponent],
  providers: [registration],
  template: '<ravo-phone-choice />',
})
export class RegistrationListPhonesViewComponent {}

@Component({
  selector: 'ravo-auth-registration-otp-view',
  imports: [CodePageComponent],
  providers: [registration],
  template: '<ravo-code-page />',
})
export class RegistrationOtpViewComponent {}

/**
 * Shares its component with the registration page, but neither flag is set.
 */
@Component({
  selector: 'ravo-auth-forgot-atm-ivr-view',
  imports: [IdentityCheckComponent],
  providers: [recovery],
  template: '<ravo-identity-check />',
})
export class ForgotAtmIvrViewComponent {}

@Component({
  selector: 'ravo-auth-forgot-cardautolease-view',
  imports: [IdentityCheckComponent],
  providers: [recovery],
  template: '<ravo-identity-check byAutoLease />',
})
export class ForgotCardautoleaseViewComponent {}

@Component({
  selector: 'ravo-auth-forgot-user-details-view',
  imports: [CredentialsPageComponent],
  providers: [recovery],
  template: '<ravo-credentials-page />',
})
export class ForgotUserDetailsViewComponent {}

/**
 * With the recovery provider, the same choice of phone leads on to recovery's otp step.
 */
@Component({
  selector: 'ravo-auth-forgot-list-phones-view',
  imports: [PhoneChoiceComponent],
  providers: [recovery],
  template: '<ravo-phone-choice />',
})
export class ForgotListPhonesViewComponent {}

/**
 * The masked number picked one step earlier reaches this page's journey through the register
 * facade's response, not through the Journey, which is new here.
 */
@Component({ selector: 'ravo-auth-forgot-otp-view', imports: [CodePageComponent], providers: [recovery], template: '<ravo-code-page />' })
export class ForgotOtpViewComponent {}
