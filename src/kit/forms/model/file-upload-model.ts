import { ZuiDescribedFieldModel } from './field-model';
import { given, text, withOptions } from './options';
import { normalizeValidators, type ZuiValidatorRecord } from './validator-record';
import { ZuiValidators } from './validators';

/** Its value is the chosen file. */
export class ZuiFileUploadModel extends withOptions(ZuiDescribedFieldModel<File | null>, {
  placeholder: text,
  /** Media types, "image/*" for a whole family, several with commas between. */
  accept: given<string | readonly string[] | undefined>(),
}) {
  protected override ownValidators(): readonly ZuiValidatorRecord[] {
    return this.accept ? normalizeValidators([ZuiValidators.acceptFileType(this.accept)]) : [];
  }

  protected override optionChanged(name: string): void {
    if (name === 'accept') this.installValidators();
    super.optionChanged(name);
  }
}
