/*
 * Edits the notices of the selected product: language, channels, and the balance settings. Roles
 * decide which fields are built, and customerInfo decides which channels can be changed. The
 * fields take their start values from the product, and writeProduct puts them back into that same
 * object, so nothing reaches it before that call.
 */
import { inject } from '@angular/core';
import { APP_LANGUAGES } from '@domains/common/models/app-constants';
import { UserFacade } from '@domains/identity/facades/user-facade';
import { type RoleCode } from '@domains/identity/models/role-code';
import { NotificationsFacade } from '@domains/settings/facades/notifications-facade';
import { CommunicationProductModel } from '@domains/settings/models/communication-preferences';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { CHANNEL_LABELS, checkbox, preferenceKey } from '../preference-fields';

type Channel = keyof typeof CHANNEL_LABELS;

/** The notices of one product. What the customer has no role for isn't shown, and goes back as it came. */
export class CommunicationPreferencesDetailsForm extends ZuiFormModel {
  readonly #users = inject(UserFacade);
  readonly #texts = inject(TranslateService);
  readonly #notifications = inject(NotificationsFacade);
  /**
   * Edited in place, not copied. An empty product is used when none is selected. This field and
   * the three above have to stay before the form fields, whose initialisers read them directly or
   * through the private methods.
   */
  readonly #product = this.#notifications.selectedComunicationProduct ?? new CommunicationProductModel();

  readonly language = new ZuiAutocompleteModel<KeyDescriptionResponse, string | undefined>({
    id: 'language',
    label: this.#texts.stream(preferenceKey('language')),
    emptyText: this.#texts.stream(preferenceKey('language')),
    data: APP_LANGUAGES,
    valueGetter: ({ key }) => key,
    // A description that has no text of its own is shown as it is.
    textGetter: ({ description = '' }) => this.#texts.find(description) ?? description,
    defaultValue: APP_LANGUAGES.find(({ key }) => key === this.#product.language)?.key,
    validators: [ZuiValidators.required],
  });
  /**
   * A channel whose role is missing gets no box and no entry here, so writeProduct passes over it.
   */
  readonly financial = this.#channels('financial', {
    sms: 'FUNC_SND_CNC_PPREF_UPD_FINANC_SMS',
    push: 'FUNC_SND_CNC_PREF_UPD_FINANC_PUSH',
    email: 'FUNC_SND_CNC_PREF_UPD_FINANC_EMAIL',
  });
  readonly nonFinancial = this.#channels('nonFinancial', {
    sms: 'FUNC_SND_CNC_PREF_UPD_NONFINANC_SMS',
    push: 'FUNC_SND_CNC_PREF_UPD_NONFINANC_PUSH',
    email: 'FUNC_SND_CNC_PREF_UPD_NONFINANCEMAIL',
  });
  /**
   * The product holds this flag as a string. Only 'true' ticks the box, and writeProduct turns the
   * tick back into 'true' or 'false'.
   */
  readonly financialShowBalance = this.#holds('FUNC_SND_CNC_PREF_UPD_INCL_BALANCINF')
    ? checkbox('financialShowBalance', 'show_balance', this.#product.financial.showBalance === 'true')
    : undefined;
  /**
   * The number comes from text with separators: '1,500' gives 1500. A missing balance gives NaN,
   * which the fallback turns into 0.
   */
  readonly minimumAmountBalance = this.#holds('FUNC_SND_CNC_PREF_UPD_FINANC_MINAMNT')
    ? new ZuiNumberModel({
        id: 'minimumAmountBalance',
        ...fieldTexts(preferenceKey('minimum_amount'), preferenceKey('input_amount')),
        defaultValue: Number(this.#product.financial.minimumAmountBalance?.replaceAll(',', '')) || 0,
        validators: [ZuiValidators.amount],
      })
    : undefined;

  constructor() {
    super();
    // Field initialisers run right after super, so all models exist by the time init is called.
    this.init();
  }

  /**
   * Call it after check has passed. The cast of the language relies on the required validator, and
   * the form doesn't check again here.
   */
  writeProduct(): void {
    const { financial, nonFinancial } = this.#product;
    this.#product.language = this.language.value as string;
    for (const { channel, box } of this.financial) financial[channel] = box.value;
    for (const { channel, box } of this.nonFinancial) nonFinancial[channel] = box.value;
    if (this.financialShowBalance) financial.showBalance = String(this.financialShowBalance.value);
    // An emptied field is saved as '0', not as a missing value.
    if (this.minimumAmountBalance) financial.minimumAmountBalance = String(this.minimumAmountBalance.value ?? 0);
  }

  #holds(role: RoleCode): boolean {
    return this.#users.userHasAllRoles([role]);
  }

  /** SMS can't be changed. Push needs a registered device, e-mail a verified address. */
  #channels(category: 'financial' | 'nonFinancial', roles: Readonly<Record<Channel, RoleCode>>) {
    // Without a loaded model both flags are undefined, and then every channel is locked.
    const { pushEnabled, emailVerified } = this.#notifications.communicationProductPreferenceModel?.customerInfo ?? {};
    const isOpen = { sms: false, push: pushEnabled, email: emailVerified };
    // The boxes follow the order of the keys in roles: sms, push, email. A channel that is locked
    // but has its role is still listed, with its value from the product.
    return (Object.keys(roles) as Channel[])
      .filter((channel) => this.#holds(roles[channel]))
      .map((channel) => ({
        channel,
        box: checkbox(`${category}_${channel}`, CHANNEL_LABELS[channel], this.#product[category][channel], !isOpen[channel]),
      }));
  }
}
