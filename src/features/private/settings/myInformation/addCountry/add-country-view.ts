/*
 * Page on which the customer picks a further tax country and types its tax number. Opening it
 * starts the load of the country list that the form offers. A successful check puts the entry into
 * the customers facade and sends the flow back; nothing is posted to the bank from here.
 */
import { Component, inject } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiNoteComponent } from '@kit/foundation/note/note';
import { TitleComponent } from '@shared/display/title';
import { SelectComponent } from '@shared/fields/select/select';
import { PageFootComponent } from '@shared/page/page-foot';
import { StepPageComponent } from '@shared/page/step-page';
import { MyInformationAddCountryFormModel } from './add-country-form';

/** One more country in which the customer pays tax. */
@Component({
  selector: 'ravo-settings-my-information-add-country-view',
  imports: [
    PageFootComponent,
    SelectComponent,
    StepPageComponent,
    TitleComponent,
    TranslatePipe,
    ZuiButtonComponent,
    ZuiFormComponent,
    ZuiNoteComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-step-page title="private.settings.my_information.countries.add_country">
      <ravo-title>{{ 'private.settings.my_information.countries.add_country' | translate }}</ravo-title>
      <zui-note type="hasInfo" icon="infoCircle" [description]="'private.settings.my_information.countries.description' | translate" />
      <zui-form (submit)="add()">
        <ravo-select showSearch [model]="form.country" />
        <zui-text-field class="zui-form-field--ltr" inputMode="decimal" [model]="form.taxId" />
        <ravo-page-foot>
          <zui-button
            id="add"
            type="full"
            typeStyle="secondary"
            [text]="'private.settings.my_information.countries.add' | translate"
            (execute)="add()"
          />
        </ravo-page-foot>
      </zui-form>
    </ravo-step-page>
  `,
})
export class SettingsMyInformationAddCountryViewComponent {
  /**
   * Its silent flag guards against a repeated add, and it takes the event that leaves the page.
   */
  readonly #activeFlow = inject(FlowFacade);
  readonly #customers = inject(CustomersFacade);

  /**
   * Built in a field initialiser because the form model calls inject() itself, which works only
   * while the component is being created.
   */
  protected readonly form = new MyInformationAddCountryFormModel();

  constructor() {
    // The form above already holds this facade's country response, so the list reaches the
    // autocomplete without being passed on here.
    inject(CommonFacade).loadFatcaCountries();
  }

  /**
   * Runs both for the form's submit and for the button, so every condition for adding has to be
   * tested in here and not in the template. A form that fails its check stays open and nothing is
   * stored.
   */
  protected add(): void {
    // A second tap, while the page is leaving, would add the country again.
    if (this.#activeFlow.silent || !this.form.check()) return;
    // Stored before the event is sent, so that the entry is in the facade by the time the flow
    // moves. The country goes over as the whole chosen entry. The fallback to an empty string
    // covers the field's nullable type; the required rule has been checked by then.
    this.#customers.addCountry({ country: this.form.country.value, taxId: this.form.taxId.value ?? '' });
    this.#activeFlow.sendEvent({ name: 'back' });
  }
}
