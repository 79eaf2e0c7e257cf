/*
 * Asks for the ID number and lets the bank's answer choose the next step of the flow. The form
 * takes its first value from the onboarding facade, and proceed() writes the entered number back
 * there before validation. The initType in the answer is then looked up in a table of event names.
 * The form's submit and the button in the page foot both lead to the same proceed().
 */
import { Component, inject } from '@angular/core';
import { OnboardingFacade } from '@domains/identity/facades/onboarding-facade';
import { OnboardingInitType } from '@framework/core/codes/choices';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { GenericWrapperComponent } from '@shared/display/generic-wrapper/generic-wrapper';
import { LOGIN_FIELD_VALIDATORS } from '@shared/fields/validators/login-field-validators';
import { PageFootComponent } from '@shared/page/page-foot';
import { defer } from 'rxjs';
import { OnboardingPageComponent } from '../onboarding-page';
import { BenefitsComponent } from './benefits';

/** Any other answer leaves the page as it is. */
const NEXT: Readonly<Partial<Record<number, string>>> = {
  [OnboardingInitType.E_WALLET_DISABLED]: 'currentAccountOpening',
  [OnboardingInitType.NO_CIF_NO_CREDENTIALS]: 'termsConditions',
  [OnboardingInitType.HAS_CREDENTIALS]: 'hasCredentials',
  [OnboardingInitType.CIF_NO_CREDENTIALS]: 'createLogin',
};

/**
 * The field calls inject(), so an instance has to be created in an injection context, as the view
 * does in a field initializer. Creating one later, in a click handler for example, would throw.
 */
class NationalIdIqamaForm extends ZuiFormModel {
  readonly iqama = new ZuiTextFieldModel({
    id: 'iqama',
    label: inject(TranslateService).stream('public.onboarding.national_id_iqama_id'),
    placeholder: inject(TranslateService).stream('public.onboarding.placeholder'),
    defaultValue: inject(OnboardingFacade).iqama,
    ...LOGIN_FIELD_VALIDATORS.iqama,
  });

  constructor() {
    super();
    // Comes after super() and the field initializers, so iqama exists when the model is
    // initialized.
    this.init();
  }
}

/** By the ID number the bank says which way this person has to go. */
@Component({
  selector: 'ravo-onboarding-iqama-view',
  imports: [
    BenefitsComponent,
    GenericWrapperComponent,
    OnboardingPageComponent,
    PageFootComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-onboarding-page>
      <ravo-onboarding-benefits
        [texts]="[
          'public.onboarding.benefits_instructions_title',
          'public.onboarding.benefits_instructions_subtitle',
          'public.onboarding.benefits',
        ]"
      />
      <ravo-generic-wrapper titleSize="l" [title]="'public.onboarding.national_id_iqama' | translate">
        <zui-form (submit)="proceed()"><zui-text-field [model]="form.iqama" /></zui-form>
      </ravo-generic-wrapper>
      <ravo-page-foot>
        <zui-button id="nextButtonIqama" type="full" typeStyle="secondary" [text]="'common.proceed' | translate" (execute)="proceed()" />
      </ravo-page-foot>
    </ravo-onboarding-page>
  `,
})
export class OnboardingIqamaViewComponent {
  readonly #activeFlow = inject(FlowFacade);
  readonly #onboarding = inject(OnboardingFacade);
  protected readonly form = new NationalIdIqamaForm();

  protected proceed(): void {
    if (!this.form.check()) return;
    // defer puts off both steps until the result is subscribed to, and repeats them for each
    // subscription.
    const checked = defer(() => {
      // Has to come first: validateIqama() takes no argument, so the number is handed over through
      // the facade.
      this.#onboarding.iqama = this.form.iqama.value;
      return this.#onboarding.validateIqama();
    });
    // HAS_CREDENTIALS, for example, gives the event 'hasCredentials'. A missing initType is looked
    // up as 0, and a code without an entry in NEXT yields undefined in place of an event.
    this.#activeFlow.sendEventAfter(checked, ({ initType = 0 }) => (NEXT[initType] ? { name: NEXT[initType] } : undefined));
  }
}
