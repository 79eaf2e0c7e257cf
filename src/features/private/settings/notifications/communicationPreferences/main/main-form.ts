/*
 * Holds the contact data and marketing choices of the main page until they are written for the
 * pages that follow. All fields start locked; fill brings in the model once and unlocks what the
 * roles allow. From then on each new address passes through #addressChanged, which closes the code
 * field and decides whether the marketing e-mail tick shows. The tick that the customer wants is
 * kept apart from the tick in the box, and write saves the wanted one.
 */
import { inject, signal } from '@angular/core';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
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
  readonly #notifications = inject(NotificationsFacade);
  #model?: CommunicationProductPreferenceModel;
  /** The customer's own tick. The box shows none while the field holds an address that isn't verified. */
  #wantsMarketingEmail = false;

  readonly canEditEmail = this.#users.userHasAllRoles(['FUNC_SND_CNC_PREF_UPD_EMAIL_VERIFY']);
  readonly awaitsCode = signal(false);

  readonly mobileNumber = new ZuiTextFieldModel({ id: 'mobileNumber', ...fieldTexts(preferenceKey('mobile_number')), disabled: true });
  readonly email = new ZuiTextFieldModel({
    id: 'email',
    ...fieldTexts(preferenceKey('email_address')),
    disabled: true,
    validators: [required, email],
  });
  /**
   * It has no validators until a code is awaited, so an unseen empty code doesn't make the form
   * invalid.
   */
  readonly verifyCode = new ZuiTextFieldModel({ id: 'verifyCode', ...fieldTexts(preferenceKey('verify_code')) });
  readonly marketingSms = checkbox('marketingSms', CHANNEL_LABELS.sms, false, true);
  readonly marketingPushNotifications = checkbox('marketingPushNotifications', CHANNEL_LABELS.push, false, true);
  readonly marketingEmail = checkbox('marketingEmail', CHANNEL_LABELS.email, false, true);

  /**
   * Ties each box to its channel in the model and to the role that unlocks it. The constant types
   * let fill use channel as a key of the model's marketing.
   */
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
    // A disabled field is ruled out first, so nothing can be verified before fill or without the
    // role.
    return !this.email.disabled && this.email.getValid() && !this.#model?.isVerified(this.email.value);
  }

  /** Only the first call counts. */
  fill(model: CommunicationProductPreferenceModel): void {
    if (this.#model) return;
    this.#model = model;
    this.mobileNumber.value = model.customerInfo.phoneNumber;
    this.email.disabled = !this.canEditEmail;
    // An unverified address from an earlier visit to this page goes before the stored one, so it
    // survives a trip to another step.
    this.email.value = this.#notifications.unverifiedEmail ?? model.customerInfo.email;
    for (const { channel, box, role } of this.marketing) {
      box.value = model.marketing[channel];
      box.disabled = !this.#users.userHasAllRoles([role]);
    }
    // Has to be set before #addressChanged, which works out the tick from it.
    this.#wantsMarketingEmail = model.marketing.email;
    this.#addressChanged(this.email.value);
    // Subscribed after the filling, so that values set by fill don't count as the customer's own
    // ticks.
    this.marketingEmail.valueChange$.subscribe((isTicked) => (this.#wantsMarketingEmail = isTicked));
    // An emptied field is passed over: the tick and the code field stay as they are until there is
    // an address again.
    this.email.valueChange$.subscribe((address) => address && this.#addressChanged(address));
  }

  awaitCode(awaits: boolean): void {
    this.awaitsCode.set(awaits);
    this.verifyCode.value = '';
    // The code is required only while it is awaited. The errors are hidden last, so the newly
    // emptied field doesn't open with one.
    this.verifyCode.validators = awaits ? [required, noEmojis] : [];
    this.verifyCode.hideErrorsInView();
  }

  /** For the address that was sent with the code. The field may hold another by now. */
  verified(address: string): void {
    // Comes first, because #addressChanged compares the field with the address in the model.
    this.#model?.emailConfirmed(address);
    // If the field holds another address by now, that one is judged and not the confirmed one. An
    // empty field falls back to the confirmed address.
    this.#addressChanged(this.email.value || address);
  }

  /** For the pages that follow. */
  write(): void {
    if (!this.#model) return;
    const { marketing, customerInfo } = this.#model;
    marketing.sms = this.marketingSms.value;
    marketing.push = this.marketingPushNotifications.value;
    // The wish is saved and not the box, which stays unticked while the address is unverified.
    marketing.email = this.#wantsMarketingEmail;
    const address = this.email.value || undefined;
    // With 'a' stored, 'b' in the field is kept as unverified, while 'a' or an empty field gives
    // undefined.
    this.#notifications.unverifiedEmail = address === customerInfo.email ? undefined : address;
  }

  #addressChanged(address: string | null): void {
    // Null and empty text both count as undefined, so an empty field matches a customer with no
    // stored address.
    const isStored = (address || undefined) === this.#model?.customerInfo.email;
    // A code belongs to the address it was sent to, so another address closes the code field and
    // drops what was typed there.
    this.awaitCode(false);
    this.#model?.emailTyped(address || undefined);
    // With 'a' stored and the tick wanted, typing 'b' unticks the box and typing 'a' again ticks
    // it. An emitted change would reach the subscription in fill and overwrite the customer's wish
    // with false.
    this.marketingEmail.setValueNoEmit(isStored && this.#wantsMarketingEmail);
  }
}
