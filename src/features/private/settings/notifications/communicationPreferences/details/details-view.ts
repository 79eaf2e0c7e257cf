/*
 * Lets the customer edit one product's notices and hands the result back to the main page. The
 * form does the reading and writing; this page only decides when, in the order check, write,
 * leave.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { BoxComponent } from '@shared/display/box/box';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { SectionComponent } from '@shared/settings/section';
import { CommunicationPreferencesDetailsForm } from './details-form';

/** The notices of one account or card. Nothing is sent from here. */
@Component({
  selector: 'ravo-settings-notifications-communication-preferences-details-view',
  imports: [
    BoxComponent,
    PageFootComponent,
    SectionComponent,
    SelectComponent,
    StepPageComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiCheckboxFieldComponent,
    ZuiFormComponent,
    ZuiNumberFieldComponent,
  ],
  templateUrl: './details-view.html',
})
export class SettingsNotificationsCommunicationPreferencesDetailsViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  /**
   * The form injects its facades while it is built, so it has to be created in an injection
   * context such as this field initialiser.
   */
  protected readonly form = new CommunicationPreferencesDetailsForm();

  protected save(): void {
    // With an invalid field nothing is written and the page stays.
    if (!this.form.check()) return;
    // Written before the event, so that the product has its new values when the main page opens.
    // Leaving without save skips this and keeps the old ones.
    this.form.writeProduct();
    this.#activeFlow.sendEvent({ name: 'main' });
  }
}
