import { ZuiDescribedFieldModel } from './field-model';
import { flag, withOptions } from './options';

/** A code with a box for each digit. */
export class ZuiPinCodeModel extends withOptions(ZuiDescribedFieldModel<string | null>, {
  pinCodeLength: (given?: unknown) => Number(given) || 4,
  /** Entering the field begins the code anew. */
  onFocusShouldReset: flag(true),
}) {}

export class ZuiPinCodeToggleModel extends withOptions(ZuiPinCodeModel, {
  showPinCode: flag(false),
  /** Offers to show and hide the digits. */
  viewPinCodeToggle: flag(true),
}) {}
