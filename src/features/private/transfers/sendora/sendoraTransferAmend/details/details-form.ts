/*
 * Holds the name fields of the correction, filled from the request and written back to it. The
 * constructor copies the names in, the view asks the form to check itself, and writeRequest then
 * puts the entries into the same request object, from which the confirm step builds its rows.
 */
import { inject } from '@angular/core';
import { type SendoraAmendRequest } from '@domains/sendora/models/sendora';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { TEXTS } from '../amend-boxes';

/**
 * Calls inject, so the form model can only be built in an injection context, such as a field
 * initializer of a component.
 */
function nameField(id: string, key: TextKey): ZuiTextFieldModel {
  const text = inject(TranslateService).stream(key);
  return new ZuiTextFieldModel({ id, label: text, placeholder: text, validators: [ZuiValidators.noEmojis, ZuiValidators.required] });
}

export class SendoraTransferAmendFormModel extends ZuiFormModel {
  readonly beneficiaryFirstName = nameField('beneficiaryFirstName', `${TEXTS}.beneficiary_first_name`);
  readonly beneficiarySecondName = nameField('beneficiarySecondName', `${TEXTS}.beneficiary_second_name`);
  readonly beneficiaryLastName = nameField('beneficiaryLastName', `${TEXTS}.beneficiary_last_name`);
  readonly beneficiaryFourthName = nameField('beneficiaryFourthName', `${TEXTS}.beneficiary_fourth_name`);
  /** Only a beneficiary who has a fourth name is asked for it. */
  readonly fourthNameVisible: boolean;

  constructor(private readonly request: SendoraAmendRequest | null) {
    super();
    this.fourthNameVisible = !!request?.benFourthName;
    // Without a fourth name the page draws no field for it, so nobody could satisfy its required
    // rule; the field is disabled in that case.
    this.beneficiaryFourthName.disabled = !this.fourthNameVisible;
    this.beneficiaryFirstName.value = request?.benFirstName;
    this.beneficiarySecondName.value = request?.benMiddleName;
    this.beneficiaryLastName.value = request?.benLastName;
    this.beneficiaryFourthName.value = request?.benFourthName;
    this.init();
  }

  /**
   * Does nothing when there is no request. An empty or undefined fourth name is written as null,
   * and amendBoxes then leaves its row out.
   */
  writeRequest(): void {
    this.request?.overwrite({
      benFirstName: this.beneficiaryFirstName.value,
      benMiddleName: this.beneficiarySecondName.value,
      benLastName: this.beneficiaryLastName.value,
      benFourthName: this.beneficiaryFourthName.value || null,
    });
  }
}
