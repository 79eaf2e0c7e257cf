import { ZuiNumberModel } from '@kit/forms/model/number-models';

const LONGEST_NUMBER = 40;

/** An ID or a reference in a number field. It may be longer than any amount, and its `value` would have other digits then. */
export class DigitsModel extends ZuiNumberModel {
  /** As typed, without leading zeros. */
  get digits(): string | undefined {
    return (this.control.value as string | null) || undefined;
  }

  override get maxLength(): number {
    return super.maxLength ?? LONGEST_NUMBER;
  }
}
