/*
 * Collects the home address and hands it to the draft before the flow goes on to education and
 * work. The form model owns the values and the rules, and this page binds its fields and decides
 * when to write. Submitting the form and pressing the button share one path through proceed.
 */
import { Component, inject } from '@angular/core';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { TitleComponent } from '@shared/display/title';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { MyInformationHomeCountryFormModel } from './home-country-form';

/** Where a customer who isn't Saudi lives at home. */
@Component({
  selector: 'ravo-settings-my-information-edit-home-country-view',
  imports: [
    PageFootComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.my_information.update_customer_information">
      <ravo-title>{{ 'private.settings.my_information.home_country_address' | translate }}</ravo-title>
      <zui-form (submit)="proceed()">
        <zui-text-field [model]="form.street" />
        <zui-text-field [model]="form.district" />
        <zui-text-field [model]="form.city" />
        <zui-text-field class="zui-form-field--ltr" [model]="form.homeTelephone" />
        <ravo-page-foot>
          <zui-button
            id="confirmHomeCountryAddress"
            type="full"
            typeStyle="secondary"
            [text]="'common.proceed' | translate"
            (execute)="proceed()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SettingsMyInformationHomeCountryViewComponent {
  readonly #activeFlow = inject(FlowFacade);

  /**
   * Built with the component, so a new instance of the page begins with the draft and not with
   * edits that an earlier instance left unwritten.
   */
  protected readonly form = new MyInformationHomeCountryFormModel();

  protected proceed(): void {
    if (!this.form.check()) return;
    this.form.writeDraft();
    // The name has to match a key of homeCountryProcess in the flow table, which knows
    // 'educationWork' here and not the 'confirm' that the financial step sends.
    this.#activeFlow.sendEvent({ name: 'educationWork' });
  }
}
