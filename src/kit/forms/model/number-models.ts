/*
 * Keeps amounts as text in the control and hands them out as numbers. A write turns a number into
 * text and a read parses the text again, so text that is no number comes out as undefined, or as
 * null at an end of a range. The limits are options whose values are built into the checks, so
 * both models install their checks again when a limit changes.
 */
import { FormControl, FormGroup } from '@angular/forms';
import { plainNumber } from '../amount/amount-text';
import { ZuiDescribedFieldModel, ZuiRangeFieldModel } from './field-model';
import { count, flag, limit, text, withOptions } from './options';
import { installValidators, normalizeValidators, type ZuiValidatorRecord } from './validator-record';
import { ZuiValidators } from './validators';

const amountOptions = {
  decimals: count(0),
  placeholder: text,
  currency: text,
  minNumber: limit,
  maxNumber: limit,
};

type Amount = number | undefined;
/** What a screen may write: a number or its text. */
type Written = number | string | null | undefined;

/**
 * A comma counts as a decimal separator: "1,5" gives 1.5. Grouped digits don't parse: "1.234,5"
 * becomes "1.234.5", which is no number, and gives undefined.
 */
const readAmount = (value: unknown): Amount => limit(String(value ?? '').replaceAll(',', '.'));
/**
 * Text passes through as it is, comma included. Null and undefined become the empty text.
 */
const amountText = (value: Written) => (typeof value === 'number' ? plainNumber(value) : value || '');

/**
 * Compares with undefined, so a limit of 0 still adds its check.
 */
const amountChecks = (format: typeof ZuiValidators.amount, { minNumber, maxNumber }: { minNumber: Amount; maxNumber: Amount }) =>
  normalizeValidators([
    format,
    ...(minNumber === undefined ? [] : [ZuiValidators.minNumber(minNumber)]),
    ...(maxNumber === undefined ? [] : [ZuiValidators.maxNumber(maxNumber)]),
  ]);

/** An amount. Its control holds text with "." as separator, whatever the language shows; `value` reads as a number. */
export class ZuiNumberModel extends withOptions(ZuiDescribedFieldModel<Amount, FormControl, string>, amountOptions) {
  override get value(): Amount {
    return readAmount(super.value);
  }
  override set value(value: Written) {
    super.value = amountText(value) as never;
  }

  override setValueNoEmit(value: Written): void {
    super.setValueNoEmit(amountText(value) as never);
  }

  protected override ownValidators(): readonly ZuiValidatorRecord[] {
    return amountChecks(ZuiValidators.amountFn([',', '.']), this);
  }

  /** Silent: screens write `validators` from within `valueChange$`, which would loop. */
  protected override announceValidators(): void {}

  /**
   * Runs after the option's setter has stored the new value. A check keeps the limit that it was
   * made with, so a new limit needs new checks.
   */
  protected override optionChanged(name: string): void {
    if (name === 'minNumber' || name === 'maxNumber') this.installValidators();
    super.optionChanged(name);
  }
}

export interface ZuiNumberRange {
  readonly from: number | null;
  readonly to: number | null;
}
type AmountGroup = FormGroup<{ from: FormControl<string | null>; to: FormControl<string | null> }>;

/** Two amounts, the second not below the first. */
export class ZuiNumberRangeModel extends withOptions(ZuiRangeFieldModel<ZuiNumberRange | null, AmountGroup, AmountGroup['value']>, {
  ...amountOptions,
  placeholderTo: text,
  allowEquals: flag(true),
}) {
  protected override createControl(): AmountGroup {
    return new FormGroup({ from: new FormControl(''), to: new FormControl('') });
  }

  get controlFrom(): FormControl<string | null> {
    return this.control.controls.from;
  }
  get controlTo(): FormControl<string | null> {
    return this.control.controls.to;
  }

  /**
   * Null only when neither end holds a number. With just the first filled in, it is `{ from: 5,
   * to: null }`.
   */
  override get value(): ZuiNumberRange | null {
    const [from, to] = [this.controlFrom, this.controlTo].map((control) => readAmount(control.value) ?? null);
    return from === null && to === null ? null : { from, to };
  }
  override set value(value: { from?: Written; to?: Written } | null | undefined) {
    super.value = rangeTexts(value) as never;
  }

  override setValueNoEmit(value: { from?: Written; to?: Written } | null | undefined): void {
    super.setValueNoEmit(rangeTexts(value) as never);
  }

  override clear(): void {
    this.value = null;
  }

  /**
   * The field's own checks and the limits go on each end, the comparison of the two on the group.
   * The ends come first: installing on them doesn't update their parent, so the group, updated
   * last, takes in their new status.
   */
  protected override installValidators(): void {
    const own = [...this.validators, ...amountChecks(ZuiValidators.amount, this)];
    for (const end of [this.controlFrom, this.controlTo]) installValidators(end, own);
    const order = [ZuiValidators.toGreaterThanFrom(), ...(this.allowEquals ? [] : [ZuiValidators.toDifferentThanFrom()])];
    installValidators(this.control, normalizeValidators(order));
  }

  protected override optionChanged(name: string): void {
    if (['minNumber', 'maxNumber', 'allowEquals'].includes(name)) this.installValidators();
    super.optionChanged(name);
  }
}

/**
 * Always gives both ends. One that is left out is emptied, not kept: `{ from: 5 }` gives '' for
 * `to`.
 */
const rangeTexts = (value: { from?: Written; to?: Written } | null | undefined) => ({
  from: amountText(value?.from),
  to: amountText(value?.to),
});
