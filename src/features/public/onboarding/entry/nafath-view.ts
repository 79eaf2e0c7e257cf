/*
 * Takes the applicant through the Nafath confirmation and on to the next step. Creating the view
 * starts a request; from then on the view reacts to two responses of the Nafath facade, one for
 * the request and one for its status. A status of SUCCESS starts the retrieval of the applicant,
 * whose result, like each refusal stream of the onboarding facade, becomes the name of a flow
 * event. Failures set hasFailed, and depending on their kind they lead to a banner or to the
 * lost-status notice with its retry.
 */
import { Component, computed, DestroyRef, ErrorHandler, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NafathBiometricAuthFacade } from '@domains/identity/facades/nafath-biometric-auth-facade';
import { mayApply, OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { EnvironmentKind } from '@framework/core/config/environment-record';
import { told } from '@framework/core/state/failures';
import { type Asked } from '@framework/core/state/holder';
import { saidNothing } from '@framework/core/transactions/outcome';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { ZuiNotificationLevel } from '@kit/foundation/notification/notification-config';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { BoxComponent } from '@shared/display/box/box';
import { BackdropNotificationService } from '@shared/page/backdrop-notification/backdrop-notification-service';
import { NotLoadedComponent } from '@shared/page/not-loaded';
import { PageFootComponent } from '@shared/page/page-foot';
import { environment } from '@shell/environment/environment';
import { catchError, exhaustMap, filter, map, merge } from 'rxjs';
import { OnboardingPageComponent } from '../onboarding-page';
import { WebPages } from '../web-pages';
import { NafathBirthDateComponent } from './nafath-birth-date';

/**
 * The addresses are text keys, to be translated before use, and not links themselves.
 */
const STORES = [
  { name: 'App Store', badge: 'appstore.png', address: 'public.onboarding.nafath_biometrics.apple_store_url' },
  { name: 'Google Play', badge: 'googleplay.png', address: 'public.onboarding.nafath_biometrics.google_store_url' },
  { name: 'AppGallery', badge: 'huaweiappgallery.svg', address: 'public.onboarding.nafath_biometrics.huawei_store_url' },
] as const;

/** The event for each way in which a retrieval can end without an applicant. */
const REFUSALS = [
  ['onboardingDetailsError$', 'nafathError'],
  ['nationalAddressError$', 'noNationalAddress'],
  ['restrictedError$', 'restrictedError'],
  ['occupationRestrictedError$', 'occupationRestrictedError'],
  ['occupationRestrictedSndOaoError$', 'occupationRestrictedSndOaoError'],
  ['idTypeRestrictedSndOaoError$', 'finish'],
] as const;

const REAL_BACK_ENDS: readonly EnvironmentKind[] = [EnvironmentKind.prod, EnvironmentKind.uat];

/** Shows the number to pick in the Nafath app. Once that is done, the bank retrieves the applicant. */
@Component({
  selector: 'ravo-onboarding-nafath-biometrics-auth-view',
  imports: [
    BoxComponent,
    NafathBirthDateComponent,
    NotLoadedComponent,
    OnboardingPageComponent,
    PageFootComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiNoteComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  templateUrl: './nafath-view.html',
  styleUrl: './nafath-view.css',
})
export class OnboardingNafathBiometricsAuthViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #onboarding = inject(OnboardingFacade);
  readonly #nafath = inject(NafathBiometricAuthFacade);
  readonly #banners = inject(BackdropNotificationService);
  readonly #texts = inject(TranslateService);
  readonly #errors = inject(ErrorHandler);
  /**
   * Has to stand above request, whose initializer already reads its streams.
   */
  readonly #requests = this.#nafath.nafathBiometricsNewRequestResponse;
  readonly #status = this.#nafath.nafathBiometricsStatusResponse;

  protected readonly pages = inject(WebPages);
  protected readonly stores = STORES;
  /** After a failed request the number before it is of no use. */
  protected readonly request = toSignal(merge(this.#requests.value$, this.#requests.errorNotNull$.pipe(map(() => null))));
  /**
   * Needs both a transition in the current request and an environment other than prod and uat.
   * After a failed request request() is null, so this turns false too.
   */
  protected readonly isTest = computed(() => !!this.request()?.transition && !REAL_BACK_ENDS.includes(environment.name));
  /** The bank's answer was lost. The next question follows by itself, and a tap asks it at once. */
  protected readonly lostStatus: Asked = {
    failure: computed(() => (saidNothing(this.#status.failure()) ? this.#status.failure() : undefined)),
    settled: this.#status.settled,
    // Clears the old banner first, so that it doesn't stand beside the result of the new question.
    ask: () => {
      this.#banners.hidePassing();
      this.#nafath.starLoadBiometricsStatusByInterval(true);
    },
  };
  protected readonly hasFailed = signal(false);
  protected dateOfBirth = '';

  constructor() {
    this.#nafath.getNafathBiometrics();
    const { valueNotNull$, errorNotNull$ } = this.#status;
    // Matches the status text exactly. A status other than the ones asked for below passes without
    // effect here.
    const status$ = (wanted: string) => valueNotNull$.pipe(filter(({ status }) => status === wanted));

    // Covers failures of either call, including those in which the bank said nothing.
    merge(this.#requests.errorNotNull$, errorNotNull$)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.hasFailed.set(true));
    // Failures that said nothing are left out because lostStatus presents them. Such a loss of the
    // status sets hasFailed but raises no banner, while a status of ERROR raises one although no
    // call failed.
    merge(status$('ERROR'), errorNotNull$.pipe(filter((failure) => !saidNothing(failure))))
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.#tellNotVerified());
    // While one retrieval is running, exhaustMap ignores further SUCCESS values, so repeated
    // status answers don't start a second one. When it has ended, the next SUCCESS can start
    // another. The refusals are merged in beside it and reach the flow even during a retrieval.
    merge(
      status$('SUCCESS').pipe(exhaustMap(() => this.#retrieve())),
      ...REFUSALS.map(([stream, event]) => this.#onboarding[stream].pipe(map(() => event))),
    )
      .pipe(takeUntilDestroyed())
      .subscribe((event) => this.go(event));
    // The banner belongs to a service outside this view and could otherwise remain on the next
    // page.
    inject(DestroyRef).onDestroy(() => this.#banners.hidePassing());
  }

  protected startAgain(): void {
    this.#banners.hidePassing();
    this.#nafath.getNafathBiometrics();
  }

  protected refresh(): void {
    // Passes on the date as it stands at that moment, which is an empty string until one has been
    // set.
    this.#nafath.loadNafathBiometricStatusByForce(this.dateOfBirth);
  }

  protected go(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }

  #retrieve() {
    // An applicant whom mayApply() accepts goes on to 'personalDetails', any other to 'minor'.
    return this.#onboarding.getOnlineAccountOpeningDetailsRequest().pipe(
      map((applicant) => (mayApply(applicant) ? 'personalDetails' : 'minor')),
      catchError((failure: unknown) => {
        // Caught here, inside the inner stream. An error that got out would end the merged stream
        // in the constructor, and later SUCCESS values and refusals would go unheard.
        this.hasFailed.set(true);
        // Nafath's yes still stands, and the next SUCCESS fetches the applicant.
        if (saidNothing(failure)) this.#nafath.starLoadBiometricsStatusByInterval();
        return told(failure, this.#errors);
      }),
    );
  }

  #tellNotVerified(): void {
    // Needed for a status of ERROR, which arrives as a value and so passes by the subscription
    // that listens for failed calls.
    this.hasFailed.set(true);
    this.#banners.danger({
      title: this.#texts.instant('public.onboarding.nafath_biometrics.msm_status_error_title'),
      description: this.#texts.instant('public.onboarding.nafath_biometrics.msm_status_error_description'),
      level: ZuiNotificationLevel.Long,
    });
  }
}
