import { inject, signal } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { type CommunicationProductPreferenceModel } from '@domains/settings/models/communication-preferences';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { CHANNEL_LABELS, checkbox, preferenceKey } from '../preference-fields';

const { required, email, noEmojis } = ZuiValidators;

/** Contact data and marketing. Nothing can be changed until it is filled, so no answer wipes what was typed. */
export class CommunicationPreferencesMainForm extends ZuiFormModel {
  readonly #users = inject(UserFacade);
  #model?: CommunicationProductPreferenceModel;
  /** Marketing e-mail was ticked when an address that isn't verified was typed. */
  #isEmailSuspended = false;

  readonly canEditEmail = this.#users.userHasAllRoles(['FUNC_SND_CNC_PREF_UPD_EMAIL_VERIFY']);
  readonly awaitsCode = signal(false);

  readonly mobileNumber = new ZuiTextFieldModel({ id: 'mobileNumber', ...fieldTexts(preferenceKey('mobile_number')), disabled: true });
  readonly email = new ZuiTextFieldModel({
    id: 'email',
    ...fieldTexts(preferenceKey('email_address')),
    disabled: true,
    validators: [required, email],
  });
  readonly verifyCode = new ZuiTextFieldModel({ id: 'verifyCode', ...fieldTexts(preferenceKey('verify_code')) });
  readonly marketingSms = checkbox('marketingSms', CHANNEL_LABELS.sms, false, true);
  readonly marketingPushNotifications = checkbox('marketingPushNotifications', CHANNEL_LABELS.push, false, true);
  readonly marketingEmail = checkbox('marketingEmail', CHANNEL_LABELS.email, false, true);

  readonly marketing = [
    { channel: 'sms', box: this.marketingSms, role: 'FUNC_SND_CNC_PREF_UPD_MKT_SMS' },
    { channel: 'push', box: this.marketingPushNotifications, role: 'FUNC_SND_CNC_PREF_UPD_MKT_PUSH' },
    { channel: 'email', box: this.marketingEmail, role: 'FUNC_SND_CNC_PREF_UPD_MKT_EMAIL' },
  ] as const;

  constructor() {
    super();
    this.init();
  }

  /** The address is valid, and not the verified one. */
  get mayVerify(): boolean {
    return !this.email.disabled && this.email.getValid() && !this.#model?.isVerified(this.email.value);
  }

  /** Only the first call counts. */
  fill(model: CommunicationProductPreferenceModel): void {
    if (this.#model) return;
    this.#model = model;
    this.mobileNumber.value = model.customerInfo.phoneNumber;
    this.email.disabled = !this.canEditEmail;
    this.email.value = model.customerInfo.email;
    model.emailTyped(model.customerInfo.email);
    for (const { channel, box, role } of this.marketing) {
      box.value = model.marketing[channel];
      box.disabled = !this.#users.userHasAllRoles([role]);
    }
    this.email.valueChange$.subscribe((address) => address && this.#addressChanged(address));
  }

  awaitCode(awaits: boolean): void {
    this.awaitsCode.set(awaits);
    this.verifyCode.value = '';
    this.verifyCode.validators = awaits ? [required, noEmojis] : [];
    this.verifyCode.hideErrorsInView();
  }

  /** For the address that was sent with the code. The field may hold another by now. */
  verified(address: string): void {
    this.#model?.emailConfirmed(address);
    this.#addressChanged(this.email.value || address);
  }

  /** For a visit to a product, after which the field holds the stored address again. */
  keepMarketing(): void {
    this.writeMarketing();
    if (this.#model && this.#isEmailSuspended) this.#model.marketing.email = true;
  }

  writeMarketing(): void {
    if (this.#model) for (const { channel, box } of this.marketing) this.#model.marketing[channel] = box.value;
  }

  #addressChanged(address: string): void {
    this.awaitCode(false);
    this.#model?.emailTyped(address);
    if (address === this.#model?.customerInfo.email) {
      this.marketingEmail.value ||= this.#isEmailSuspended;
      this.#isEmailSuspended = false;
    } else {
      this.#isEmailSuspended ||= this.marketingEmail.value;
      this.marketingEmail.value = false;
    }
  }
}
