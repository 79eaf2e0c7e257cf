/*
 * Holds the two inputs asked for before a cancellation: a reason picked from the facade's list and
 * a phone number. Labels and placeholders come as text streams and the validators sit on the
 * fields, so the view binds the models and calls check.
 */
import { inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { TEXTS } from '../entry-boxes';

/** Both are required, though a cancellation has no field for either. */
export class SendoraCancellationFormModel extends ZuiFormModel {
  readonly #texts = inject(TranslateService);
  readonly #askForReason = this.#texts.stream(`${TEXTS}.label_cancellation_reason_placeholder`);

  readonly cancellationReason = new ZuiAutocompleteModel<KeyDescriptionResponse, string | undefined>({
    label: this.#texts.stream(`${TEXTS}.label_cancellation_reason`),
    placeholder: this.#askForReason,
    emptyText: this.#askForReason,
    data: inject(SendoraFacade).cancellationReasonsResponse,
    // The field's value is the key, while the customer reads the description; a reason without one
    // shows as an empty text.
    valueGetter: ({ key }) => key,
    textGetter: ({ description }) => description ?? '',
    validators: [ZuiValidators.required],
  });
  /** A text, because a number field would take its leading zero away. */
  readonly phoneNumber = new ZuiTextFieldModel({
    label: this.#texts.stream(`${TEXTS}.label_phone_number`),
    placeholder: this.#texts.stream(`${TEXTS}.label_phone_number_placeholder`),
    validators: [ZuiValidators.required, ZuiValidators.onlyNumbers],
  });

  constructor() {
    super();
    // Field initialisers run once super returns, so both fields exist here, which they would not
    // in the base constructor.
    this.init();
  }
}
