/*
 * Declares the models for the input gallery, with a separate model for each state so that typing
 * in one field leaves the others alone. States such as filled, disabled or required come from the
 * model settings. Two helpers supply the repeated captions and the option lists. The models are
 * plain fields, which `InputExampleComponent` reads by name.
 */
import { ZuiDatepickerModel } from '@kit/forms/dates/date-models';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { ZuiDropdownModel } from '@kit/forms/model/dropdown-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberModel, ZuiNumberRangeModel } from '@kit/forms/model/number-models';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiPasswordFieldModel, ZuiTextareaFieldModel, ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';

/**
 * Shared by several models. Where a state differs, the spread makes a new object, so an override
 * such as `disabled` does not leak into the rest.
 */
const named = { label: 'Label', placeholder: 'Placeholder' };
/**
 * Numbers the values from one, as strings: `options('Enabled', 'Disabled')` gives 'Enabled' the
 * value '1' and 'Disabled' the value '2'. Reordering the texts therefore changes which option a
 * default points to.
 */
const options = (...texts: string[]) => texts.map((text, i) => ({ text, value: `${i + 1}` }));

export class InputExampleForm extends ZuiFormModel {
  readonly inputSearchField = new ZuiTextFieldModel(named);
  readonly inputSearchFieldFilled = new ZuiTextFieldModel({ ...named, defaultValue: 'Default Value' });
  /**
   * Has the same settings as `inputSearchField`; nothing in the model asks for focus.
   */
  readonly inputSearchFieldFocused = new ZuiTextFieldModel(named);
  readonly inputSearchFieldDisabled = new ZuiTextFieldModel({ ...named, disabled: true });
  readonly inputSearchFieldRequired = new ZuiTextFieldModel({ ...named, validators: [ZuiValidators.required] });
  readonly inputDatePickerField = new ZuiDatepickerModel({ label: 'Date Picker', placeholder: 'DD/MM/YY', allowControls: false });
  readonly inputTextField = new ZuiTextFieldModel({ label: 'Label', placeholder: 'Input SMS Code' });
  /**
   * Equal upper and lower limits leave just one length: '1234' passes, '123' is too short and
   * '12345' too long. `onlyNumbers` rules out letters.
   */
  readonly inputTextFieldPin = new ZuiTextFieldModel({
    ...named,
    validators: [ZuiValidators.required, ZuiValidators.maxLength(4), ZuiValidators.minLength(4), ZuiValidators.onlyNumbers],
  });
  readonly inputTextareaField = new ZuiTextareaFieldModel(named);
  /**
   * The entries run from 'Text 1' with 'id1' to 'Text 3' with 'id3'. The getters show the name and
   * keep the id as the value.
   */
  readonly inputDropdownField = new ZuiDropdownModel({
    label: 'Label',
    data: [1, 2, 3].map((number) => ({ name: `Text ${number}`, id: `id${number}` })),
    emptyText: 'Empty Text',
    searchable: true,
    searchEmptyText: 'Search Empty Text',
    // The parameter type names just the property that is read.
    textGetter: ({ name }: { name: string }) => name,
    valueGetter: ({ id }: { id: string }) => id,
  });
  readonly inputNumberField = new ZuiNumberModel({ label: 'Label', placeholder: '0.00' });
  readonly inputNumberField2 = new ZuiNumberModel({ label: 'Label', placeholder: 'Input Amount', decimals: 2 });
  readonly inputNumberRangeField = new ZuiNumberRangeModel({
    label: 'From',
    labelTo: 'To',
    placeholder: 'Placeholder',
    placeholderTo: 'Placeholder to',
    decimals: 2,
  });
  readonly checkboxField = new ZuiCheckboxModel({ label: 'Checkbox default' });
  readonly checkboxFieldChecked = new ZuiCheckboxModel({ label: 'Checkbox checked', defaultValue: true });
  readonly checkboxFieldDisabled = new ZuiCheckboxModel({ label: 'Checkbox default disabled', disabled: true });
  readonly checkboxFieldCheckedDisabled = new ZuiCheckboxModel({ label: 'Checkbox checked disabled', defaultValue: true, disabled: true });
  /**
   * Has no default, so it starts without a choice, unlike the two toggles below.
   */
  readonly radioField = new ZuiSelectModel({ data: options('Option 1', 'Option 2') });
  /**
   * The default must be the string '1', not a number, to equal the value of the first option.
   */
  readonly radioToggleField = new ZuiSelectModel({ label: 'Label', data: options('Option 1', 'Option 2'), defaultValue: '1' });
  readonly radioToggleField2 = new ZuiSelectModel({ data: options('Enabled', 'Disabled'), defaultValue: '1' });
  readonly inputTextFieldSecondary = new ZuiTextFieldModel({ placeholder: 'User', defaultValue: '' });
  readonly inputPasswordFieldSecondary = new ZuiPasswordFieldModel({ id: 'password', placeholder: 'Placeholder', defaultValue: '' });
}
