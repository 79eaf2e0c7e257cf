/*
 * Builds the field for the short name of a bill or beneficiary, which is required, takes no
 * emojis, has 1 to 12 characters and can start with the present name.
 */
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { worded } from '@shared/fields/field-texts';

const { required, noEmojis, minLength, maxLength } = ZuiValidators;

/** In this area a name may have blanks. */
export const shortNameField = (defaultValue?: string) =>
  new ZuiTextFieldModel({
    ...worded({
      label: 'private.sadad.beneficiary_management.short_name_label',
      placeholder: 'private.sadad.beneficiary_management.short_name_placeholder',
    }),
    defaultValue,
    validators: [required, noEmojis, minLength(1), maxLength(12)],
  });
