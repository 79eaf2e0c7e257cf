/*
 * Offers the phones listed in the register facade's validation response and carries the picked one
 * into the code step. The form is built from that list while the component is being created, so
 * the response has to be filled before the page opens. On proceed the picked phone's masked number
 * is written back into the same response, and the flow then gets the event that the injected
 * Journey names as its otp step. That Journey is what lets registration and recovery share the
 * page.
 */
import { Component, inject } from '@angular/core';
import { RegisterFacade } from '@domains/identity/facades/register-facade';
import { type ElegibleOtpPhone } from '@domains/identity/models/mfa-validation';
import { FlowFacade } from '@framework/flows/flow-facade';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { SelectComponent } from '@shared/fields/select/select';
import { Journey } from './journey';
import { JourneyPageComponent } from './journey-page';

class ListPhonesFormModel extends ZuiFormModel {
  readonly phones: ZuiAutocompleteModel<ElegibleOtpPhone, ElegibleOtpPhone>;

  /**
   * Calls inject, so it has to run in an injection context; the component's field initializer is
   * one.
   */
  constructor(data: readonly ElegibleOtpPhone[]) {
    super();
    this.phones = new ZuiAutocompleteModel({
      id: 'phones',
      label: inject(TranslateService).stream('public.auth.phone_number'),
      data,
      defaultValue: data[0],
      // The value is the whole phone object, which is why proceed can read maskedPhone from it.
      valueGetter: (phone) => phone,
      textGetter: ({ maskedPhone = '' }) => maskedPhone,
      validators: [ZuiValidators.required],
    });
    this.init();
  }
}

/** Which of the customer's phones the code page names. The bank takes no such choice. */
@Component({
  selector: 'ravo-phone-choice',
  imports: [JourneyPageComponent, SelectComponent, TranslatePipe, ZuiTextComponent],
  template: `
    <ravo-journey-page (proceed)="proceed()" (cancel)="activeFlow.sendEvent({ name: 'cancel' })">
      <zui-text role="heading" aria-level="2" weight="bold">{{ 'public.auth.select_phone_number' | translate }}</zui-text>
      <ravo-select [model]="form.phones" [headerTitle]="form.phones.label" />
    </ravo-journey-page>
  `,
  styles: 'zui-text { margin-block-end: var(--zui-space-3); }',
})
export class PhoneChoiceComponent {
  readonly #journey = inject(Journey);
  readonly #validation = inject(RegisterFacade).validationResponse;

  protected readonly activeFlow = inject(FlowFacade);
  /**
   * Without a response the list is empty and data[0] is undefined, so nothing is preselected.
   */
  protected readonly form = new ListPhonesFormModel(this.#validation?.listPhones ?? []);

  protected proceed(): void {
    if (!this.form.check()) return;
    // Written before the event goes out, so that the next page finds the chosen number in place.
    this.#validation?.overwrite({ smsOtpPhoneMasked: this.form.phones.value.maskedPhone });
    this.activeFlow.sendEvent({ name: this.#journey.steps.otp });
  }
}
