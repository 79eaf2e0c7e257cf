/*
 * Asks about tax residence before the application goes on, and offers the terms to read. The
 * checkbox isn't a gate: Proceed works with either answer, and the answer just chooses which event
 * goes to the flow. The terms are loaded as soon as the view is constructed, ahead of any click on
 * their link.
 */
import { Component, inject } from '@angular/core';
import { TermsFacade } from '@domains/identity/facades/terms-facade';
import { TermsType } from '@framework/core/codes/choices';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TermsAndConditionsComponent } from '@shared/confirmation/terms-and-conditions';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { PageFootComponent } from '@shared/page/page-foot';
import { OnboardingPageComponent } from '../onboarding-page';

/** Going on accepts the terms. Who pays taxes abroad has to come to a centre. */
@Component({
  selector: 'ravo-onboarding-terms-conditions-view',
  imports: [
    GenericWrapperComponent,
    OnboardingPageComponent,
    PageFootComponent,
    TermsAndConditionsComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiCheckboxFieldComponent,
  ],
  template: `
    <ravo-onboarding-page>
      <ravo-generic-wrapper [title]="'public.onboarding.terms_conditions.title' | translate">
        <zui-checkbox-field [model]="taxResident" />
      </ravo-generic-wrapper>
      <ravo-page-foot>
        <ravo-terms-and-conditions (linkClicked)="terms.openTerms(purpose)" />
        <zui-button
          id="nextButton"
          type="full"
          typeStyle="secondary"
          [text]="'common.proceed' | translate"
          (execute)="go(taxResident.value ? 'anotherCountry' : 'nafathBiometricsAuth')"
        />
        <zui-button
          deliberate
          id="cancelButtom"
          type="full"
          typeStyle="tertiary"
          [text]="'common.cancel' | translate"
          (execute)="go('finish')"
        />
      </ravo-page-foot>
    </ravo-onboarding-page>
  `,
})
export class OnboardingTermsConditionsViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  protected readonly terms = inject(TermsFacade);
  /**
   * Used both to load the terms and to open them, so that the link shows the same terms that were
   * requested.
   */
  protected readonly purpose = TermsType.SENDORA_ONBOARDING;
  /**
   * Ticked, it makes Proceed send 'anotherCountry', whose notice points to the centres; any falsy
   * value, so also a box left alone, leads to 'nafathBiometricsAuth'.
   */
  protected readonly taxResident = new ZuiCheckboxModel({
    label: inject(TranslateService).stream('public.onboarding.terms_conditions.tax_resident'),
  });

  constructor() {
    this.terms.loadTerms(this.purpose);
  }

  /**
   * The event carries a name and nothing else. The answer on tax residence is thus passed on
   * solely through the choice of name, and it isn't stored here.
   */
  protected go(name: string): void {
    this.#activeFlow.sendEvent({ name });
  }
}
