/*
 * Holds the personal, work and tax answers of one step, which belong to three parts of the draft.
 * List fields take their key from the draft and their options from the facades, and writeDraft
 * puts the answers back into the part they came from. Two of the answers steer something else: tax
 * residency decides whether the countries are kept, and the visa decides on the rules of the state
 * field. Both are applied at construction and again on a change.
 */
import { inject } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { CustomersFacade } from '@domains/settings/facades/customers-facade';
import { CustomerFatcaDetailsDom, KYCEducationAndWorkDto, KYCPersonalInfoEducationDto } from '@domains/settings/models/customer';
import { KycLanguageCode, KycPreferredLanguage } from '@framework/core/codes/choices';
import { CodeLanguageService } from '@framework/i18n/language';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { ListField } from '../list-field';
import { keyOf } from '../texts';

const { required, email, maxLength } = ZuiValidators;

/** Begins with what the draft holds. */
export class MyInformationPersonalInfoFormModel extends ZuiFormModel {
  readonly #customers = inject(CustomersFacade);
  readonly #common = inject(CommonFacade);
  readonly #draft = this.#customers.kycCustomerDataDraft;
  /**
   * ??= stores a newly made part in the draft as well, so what writeDraft later puts into #person,
   * #work or #tax lands in the draft itself.
   */
  readonly #person = (this.#draft.personalInformation ??= new KYCPersonalInfoEducationDto());
  readonly #work = (this.#draft.educationAndWork ??= new KYCEducationAndWorkDto());
  readonly #tax = (this.#draft.factDetails ??= new CustomerFatcaDetailsDom());
  /**
   * Stands in when the draft holds no preferred language. An app language other than English
   * counts as Arabic.
   */
  readonly #appLanguage =
    KycPreferredLanguage[inject(CodeLanguageService).currentLanguageCode === KycLanguageCode.ENGLISH ? 'ENGLISH' : 'ARABIC'];

  readonly residency = new ListField('residency', this.#common.residencesResponse, this.#person.residency, 'residency');
  readonly maritalStatus = new ListField(
    'marital_status',
    this.#common.maritalStatusResponse,
    this.#person.maritalStatus,
    'marital_status',
  );
  readonly email = new ZuiTextFieldModel({
    id: 'email',
    ...fieldTexts(keyOf('email'), keyOf('input_email')),
    defaultValue: this.#person.email,
    validators: [required, email],
  });
  readonly academicQualification = new ListField(
    'academic_qualification',
    this.#common.academicQualificationsResponse,
    this.#work.academicQualification,
    'select_academic_qualification',
  );
  /**
   * Without a fourth argument the field shows the general dropdown placeholder as its empty text.
   */
  readonly occupationCode = new ListField('occupation', this.#common.occupationsResponse, this.#work.occupationCode);
  readonly language = new ListField(
    'preferred_language',
    this.#customers.preferredLanguageData,
    this.#person.language || this.#appLanguage,
  );
  /**
   * Falls back to 'NO', so a customer with no earlier answer starts as not tax resident, and the
   * constructor then removes the countries.
   */
  readonly taxResident = new ListField('tax_resident_field', this.#customers.taxResidentOpts, this.#tax.taxResident || 'NO');
  readonly inmigrantVisa = new ListField('immigrant_visa_field', this.#customers.immigrantVisaOpts, this.#tax.inmigrantVisa || 'NO');
  /**
   * Begins without rules, because they depend on the visa answer and are set by #followVisa.
   */
  readonly statePermanentResidency = new ZuiTextFieldModel({
    id: 'statePermanentResidency',
    ...fieldTexts(keyOf('permanent_residency_state'), keyOf('permanent_residency_state_placeholder')),
    defaultValue: this.#tax.statePermanentResidency,
  });

  constructor() {
    super();
    this.init();
    // Applied once by hand, so the answers from the draft take effect without waiting for the
    // customer to change a field.
    this.#followTaxResidency();
    this.#followVisa();
    this.taxResident.valueChange$.subscribe(() => this.#followTaxResidency());
    this.inmigrantVisa.valueChange$.subscribe(() => this.#followVisa());
  }

  get isTaxResident(): boolean {
    return this.taxResident.value === 'YES';
  }
  get isVisaImmigrant(): boolean {
    return this.inmigrantVisa.value === 'YES';
  }

  /**
   * The order matters: a key missing from its loaded list becomes null first, so that the required
   * rule then refuses it. If the draft holds '12' and the list offers '10' and '11', the customer
   * has to choose anew.
   */
  override check(): boolean {
    ListField.dropUnlistedIn(this);
    return super.check();
  }

  /** As it stands, valid or not. */
  writeDraft(): void {
    // Where a description key is given, code and text are written together, so the record can't
    // keep the text of an earlier choice beside a new code.
    this.residency.writeTo(this.#person, 'residency', 'residencyDesc');
    this.maritalStatus.writeTo(this.#person, 'maritalStatus', 'maritalStatusDesc');
    this.language.writeTo(this.#person, 'language');
    this.#person.overwrite({ email: this.email.value });
    this.academicQualification.writeTo(this.#work, 'academicQualification', 'academicQualificationDesc');
    this.occupationCode.writeTo(this.#work, 'occupationCode', 'occupationDesc');
    this.taxResident.writeTo(this.#tax, 'taxResident');
    this.inmigrantVisa.writeTo(this.#tax, 'inmigrantVisa');
    this.#tax.overwrite({ statePermanentResidency: this.statePermanentResidency.value });
    // The countries are no field of this form but are kept by the facade, so they need a call of
    // their own.
    this.#customers.saveCountries();
  }

  #followTaxResidency(): void {
    // Takes effect at once and not on proceeding. Whoever switches from YES to NO and back to YES
    // has to add the countries again.
    if (!this.isTaxResident) this.#customers.removeAllCountries();
  }

  #followVisa(): void {
    // With YES the state is required and may have up to 30 characters. With NO the rules are gone,
    // so an empty state doesn't hold up check().
    this.statePermanentResidency.validators = this.isVisaImmigrant ? [required, maxLength(30)] : [];
  }
}
