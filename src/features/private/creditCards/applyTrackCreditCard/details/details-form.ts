import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type SavedApplication } from '@domains/cards/facades/credit-cards-state';
import { CardApplication, CardApplicationDetails } from '@domains/cards/models/card-applications';
import { type CardPaymentMethods } from '@domains/cards/models/credit-cards';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { type CodeGetResponse } from '@framework/core/state/holder';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { printedName, printedNameField } from '@shared/cards/printed-name';
import { translatedChoices } from '@shared/fields/translated-choices';
import { appCheckboxRequired } from '@shared/fields/validators/app-validators';

const TEXTS = 'private.credit_cards.apply_track_card';
/** Stands for a city that the bank doesn't know. */
const NO_CITY = '0';

const { required, onlyNumbers, maxLength, minLength, noEmojis } = ZuiValidators;

/** Begins with what stood in it at the last Proceed, but for the consents. Of the customer's details it asks only for those that the bank lacks. */
export class CcApplyTrackCardDetailsFormModel extends ZuiFormModel {
  readonly #accounts = inject(AccountsFacade);
  readonly #cards = inject(CreditCardsFacade);
  readonly #common = inject(CommonFacade);
  readonly #texts = inject(TranslateService);
  readonly #applicant = this.#cards.cardApplicationDetails ?? new CardApplicationDetails();
  readonly #saved = this.#cards.savedDataApplication;

  readonly embossed = printedNameField(this.#saved?.middleNameInput);
  readonly paymentMethod = new ZuiSelectModel<CardPaymentMethods, string | undefined>({
    label: this.#texts.stream(`${TEXTS}.payment_method`),
    textGetter: ({ description }) => description ?? '',
    validators: [required],
  });
  readonly riskAcceptance = new ZuiCheckboxModel({
    label: this.#texts.stream(`${TEXTS}.risk_acceptance_criteria`),
    validators: [appCheckboxRequired],
  });
  readonly termsAndConditions = new ZuiCheckboxModel({ validators: [appCheckboxRequired] });
  readonly poBox = new ZuiTextFieldModel({
    label: this.#texts.stream(`${TEXTS}.postal_box`),
    placeholder: this.#texts.stream(`${TEXTS}.enter_postal_box`),
    defaultValue: this.#saved?.poBox,
    disabled: !!this.#applicant.poBox,
    validators: [required, onlyNumbers, maxLength(7), minLength(2), noEmojis],
  });
  readonly occupations = this.#lookUp('occupations', !this.#applicant.occupation, this.#saved?.occupation, () => {
    this.#common.loadOccupations();
    return this.#common.occupationsResponse;
  });
  readonly educationLevel = this.#lookUp('education_level', !this.#applicant.educationLevel, this.#saved?.educationLevel, () => {
    this.#common.loadEducationLevels();
    return this.#common.educationLevelResponse;
  });
  readonly cities = this.#lookUp('city', this.#applicant.cityCode === NO_CITY, this.#saved?.city, () => {
    this.#cards.loadCitiesCC();
    return this.#cards.citiesCCResponse;
  });
  readonly deliveryMethod = new ZuiSelectModel<unknown, string>({
    data: translatedChoices(this.#texts, [
      ['MAIL', `${TEXTS}.mail`],
      ['KIOSK', `${TEXTS}.kiosk`],
    ]),
    defaultValue: this.#saved?.deliveryMethod ?? 'MAIL',
    validators: [required],
  });

  constructor() {
    super();
    this.init();
    this.#cards.getPaymentMethods();
    this.#cards.paymentMethodsResponse.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((methods) => {
      const chosen =
        this.paymentMethod.findSelected(methods, this.paymentMethod.value ?? this.#saved?.paymentMethod?.value) ?? methods.at(0);
      this.paymentMethod.setData(methods);
      this.paymentMethod.value = chosen?.value;
    });
  }

  /** Keeps the values for a return to the form, and makes the application of them. */
  submit(): CardApplication {
    const applicant = this.#applicant;
    const product = this.#cards.imageCard;
    const occupation = this.occupations.findSelected(this.#common.occupationsResponse.value);
    const education = this.educationLevel.findSelected(this.#common.educationLevelResponse.value);
    const saved: SavedApplication = {
      namePrintedOnCard: printedName(this.#cards.embossedNameResponse.value, this.embossed.value),
      middleNameInput: this.embossed.value,
      paymentMethod: this.paymentMethod.findSelected(this.#cards.paymentMethodsResponse.value),
      poBox: this.poBox.value ?? undefined,
      educationLevel: applicant.educationLevel || education?.key,
      city: this.cities.disabled ? applicant.cityCode : this.cities.value,
      occupation: applicant.occupation || occupation?.key,
      deliveryMethod: this.deliveryMethod.value,
    };
    this.#cards.savedDataApplication = saved;
    return new CardApplication({
      alreadyExecuted: false,
      account: this.#accounts.selectedAccount,
      billingCycle: product?.card.billingCycle,
      cardLogoId: product?.card.logoId,
      cardLogoName: product?.productName,
      cardLogoOrganization: product?.card.organization,
      cityCode: saved.city,
      creditCardLendingProgram: this.#cards.selectedCardLendingProgram,
      deliveryMethod: saved.deliveryMethod,
      educationLevel: saved.educationLevel,
      educationLevelDescription: applicant.educationLevel ? applicant.educationLevelDescription : education?.description,
      namePrintedOnCard: saved.namePrintedOnCard,
      occupation: saved.occupation,
      occupationDescription: applicant.occupation ? applicant.occupationDescription : occupation?.description,
      paymentMethod: this.paymentMethod.value,
      poBox: applicant.poBox || saved.poBox,
      postalCode: applicant.postalCode,
      processControl: product?.card.processControl,
    });
  }

  #lookUp(
    name: 'occupations' | 'education_level' | 'city',
    isMissing: boolean,
    saved: string | undefined,
    load: () => CodeGetResponse<KeyDescriptionResponse[]>,
  ) {
    return new ZuiAutocompleteModel<KeyDescriptionResponse, string | undefined>({
      label: this.#texts.stream(`${TEXTS}.${name}`),
      emptyText: this.#texts.stream(`${TEXTS}.select_${name}`),
      data: isMissing ? load() : undefined,
      valueGetter: ({ key }) => key,
      textGetter: ({ description }) => description ?? '',
      searchBy: 'description',
      defaultValue: saved,
      disabled: !isMissing,
      validators: [required],
    });
  }
}
