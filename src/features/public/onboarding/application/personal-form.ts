/*
 * Builds the fields for birthplace, education, a contact person and the national address. Each
 * field is made in an initializer through a helper inherited from ApplicationForm, and init()
 * follows when all of them exist. Two arrays group the same field objects so that the view can
 * loop over them. derivedValues() supplies further values computed from the contact fields.
 */
import { type ApplicationValues } from '@domains/identity/facades/onboarding-facade';
import { ZuiValidators } from '@kit/forms/model/validators';
import { atMost, latinAndArabicWithSpaces, notDoubleSpace, notStartWithSpace } from '@shared/fields/validators/app-validators';
import { ApplicationForm, digits, mobileNumber } from './application-form';

const { arabicWithSpaces, latinAndArabicAlphaNumericWithSpaces: words, minLength, noEmojis, onlyNumbers } = ZuiValidators;
const place = [latinAndArabicWithSpaces, notStartWithSpace, notDoubleSpace, minLength(2), atMost(15)];
const mobile = mobileNumber('0', 'zui-component.form.error-pattern_phone_number');
const LABELS = 'personal_information.labels';

export class PersonalInformationForm extends ApplicationForm {
  /**
   * Has to stand above educationLevel, which reads it while the fields are being initialized from
   * top to bottom.
   */
  readonly #levels = this.list(this.common.educationLevelPublicResponse, () => this.common.loadEducationLevelsPublic());

  readonly placeOfBirth = this.text('placeOfBirth', `${LABELS}.place_of_birth`, place, !!this.draft.placeOfBirth);
  readonly educationLevel = this.select('educationLevel', `${LABELS}.educational_level`, this.#levels);

  readonly familiyNameArabic = this.text('familiyNameArabic', `${LABELS}.name_in_arabic`, [arabicWithSpaces]);
  readonly additionalTypeOfRelationship = this.text('additionalTypeOfRelationship', `${LABELS}.relationship`, [noEmojis]);
  readonly mobileNumber = this.text('mobileNumber', `${LABELS}.mobile_phone`, mobile);

  readonly streetName = this.#ofAddress('streetName', `${LABELS}.street_name`, [words]);
  readonly buildingNumber = this.#ofAddress('buildingNumber', `${LABELS}.building_no`, [onlyNumbers]);
  readonly unitNumber = this.#ofAddress('unitNumber', `${LABELS}.unit_no`);
  readonly district = this.#ofAddress('district', `${LABELS}.district`, [words]);
  readonly cityDescription = this.#ofAddress('cityDescription', `${LABELS}.city`, [words]);
  readonly postalCode = this.#ofAddress('postalCode', `${LABELS}.postal_code`, digits(5));
  readonly additionalNumber = this.#ofAddress('additionalNumber', `${LABELS}.additional_no`, mobile);

  /**
   * Holds the field objects themselves, not copies, in the order in which the view shows them. A
   * field has to be declared above the array that lists it.
   */
  readonly contact = [this.familiyNameArabic, this.additionalTypeOfRelationship, this.mobileNumber];
  readonly address = [
    this.streetName,
    this.buildingNumber,
    this.unitNumber,
    this.district,
    this.cityDescription,
    this.postalCode,
    this.additionalNumber,
  ];

  constructor() {
    super();
    // Can't move into the base constructor, which finishes before the fields of this class are
    // created.
    this.init();
  }

  /**
   * One typed number goes out under two more names, and the Arabic name under a second one, so the
   * applicant enters each just once.
   */
  protected override derivedValues(): ApplicationValues {
    const { value: mobileNumber } = this.mobileNumber;
    return {
      additionalHomePhoneNumber: mobileNumber,
      additionalMobileNumber: mobileNumber,
      completeArabicName: this.familiyNameArabic.value,
    };
  }

  /** What the national address register has supplied can't be changed. */
  #ofAddress(...[name, caption, rules]: Parameters<PersonalInformationForm['text']>) {
    // Decided field by field when the form is built. If the register gave a district but no unit
    // number, the district is locked and the unit number stays open; with nothing retrieved, all
    // address fields stay open.
    return this.text(name, caption, rules, !!this.retrieved?.[name]);
  }
}
