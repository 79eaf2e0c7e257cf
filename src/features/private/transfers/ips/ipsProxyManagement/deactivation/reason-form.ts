/*
 * Holds the fields for the deactivation reason: a choice from a list and a free text that counts
 * only for one of the choices. The selected key switches the text field on or off, and that switch
 * also decides whether the typed words are passed on.
 */
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';

/** The reason that the customer gives in their own words. */
const OTHER_REASON = '4';

export class IpsProxyDeactivationForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);

  readonly reasonOtpOut = new ZuiAutocompleteModel<KeyDescriptionResponse, string | undefined>({
    label: this.#texts.stream('private.transfers.ips.ips_proxy_management.select_reason'),
    emptyText: this.#texts.stream('private.transfers.ips.ips_proxy_management.reason_otp_out'),
    // The form value is the key alone, which is what the comparison with `OTHER_REASON` relies on.
    valueGetter: ({ key }) => key,
    textGetter: ({ description }) => description ?? '',
    validators: [ZuiValidators.required],
  });
  /**
   * Disabled from the start, because no reason has been chosen yet.
   */
  readonly description = new ZuiTextFieldModel({
    ...fieldTexts('private.transfers.ips.ips_proxy_management.reason', 'private.transfers.ips.ips_proxy_management.reason'),
    validators: [ZuiValidators.required, ZuiValidators.noEmojis],
    disabled: true,
  });

  constructor() {
    super();
    // Runs after `super()`, once the two field models above have been created.
    this.init();
    // Key `4` enables the text field. Another key, or a cleared choice, disables it again.
    this.reasonOtpOut.valueChange$.pipe(takeUntilDestroyed()).subscribe((key) => (this.description.disabled = key !== OTHER_REASON));
  }

  /** Words that were typed for "another reason" don't travel with a different one. */
  get ownWords(): string | undefined {
    // An enabled field without a value gives undefined too, so callers never have to deal with
    // null.
    return this.description.disabled ? undefined : (this.description.value ?? undefined);
  }
}
