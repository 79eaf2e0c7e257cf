import { inject, signal } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { type Amount } from '@domains/common/models/amount';
import { type CodeTreeNode } from '@domains/common/models/code-tree';
import { type Currency } from '@domains/common/models/currency';
import { type DatedFee } from '@domains/transfers/models/fee';
import { DAY_MONTH_FORMAT, formatDate } from '@framework/core/util/dates';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { fieldTexts } from '@shared/fields/field-texts';
import { atMost } from '@shared/fields/validators/app-validators';
import { leftToRight } from '@shared/text/left-to-right';
import { map } from 'rxjs';
import { type TransferDraft } from './transfer-draft';

/** Label and placeholder of a field. */
export type Texts = readonly [label: TextKey, placeholder: TextKey];

/**
 * Above zero. In the account's own currency also below its balance and below the day's limit, of which an empty one sets no bound,
 * nor does a limit in another currency. In another currency than the account's only the bank knows.
 */
export function amountValidators(currency?: string, balance?: Amount, limit?: Amount): readonly ZuiValidator[] {
  const isOfAnother = !!currency && !!limit?.currency && limit.currency !== currency;
  const sums = balance && balance.currency === currency ? [balance, isOfAnother ? undefined : limit] : [];
  const bounds = sums.flatMap((sum) => sum?.value || []);
  const below = bounds.length ? [ZuiValidators.lowerThan(Math.min(...bounds))] : [];
  return [ZuiValidators.required, ZuiValidators.amount, ZuiValidators.greaterThan(0), ...below];
}

export const amountField = (texts: Texts, chosen: Amount | undefined) =>
  new ZuiNumberModel({ ...fieldTexts(...texts), decimals: 2, defaultValue: chosen?.value, validators: amountValidators() });

/** In which of these currencies the amount is meant. What was chosen before counts only while it is still offered. */
export function currencyField(sides: readonly ({ readonly currency?: Currency } | undefined)[], chosen: Amount | undefined) {
  const offered = [...new Set(sides.flatMap((side) => side?.currency?.currency || []))];
  return new ZuiSelectModel<{ readonly text: string; readonly value: string }, string | undefined>({
    data: offered.map((code) => ({ text: code, value: code })),
    defaultValue: offered.find((code) => code === chosen?.currency) ?? offered[0],
  });
}

/** An earlier amount comes back only with its currency, which another payee or account may not offer. */
export const amountIn = (currency: ReturnType<typeof currencyField>, chosen: Amount | undefined) =>
  chosen?.currency === currency.value ? chosen : undefined;

const isClosed = ({ status }: DatedFee) => status === 'D';

/** A choice needs a value. The only day of an instant transfer may have no type, and none is sent for it. */
const choiceOf = ({ type }: DatedFee) => type || 'ONLY';

class ValueDateModel extends ZuiSelectModel<DatedFee, string | undefined> {
  #offered: readonly DatedFee[] = [];
  readonly #isTooLate = signal(false);
  /** None of those on offer can be chosen. */
  readonly isTooLate = this.#isTooLate.asReadonly();

  /** `before` is the type that an earlier visit has chosen. */
  constructor(
    options: ConstructorParameters<typeof ZuiSelectModel<DatedFee, string | undefined>>[0],
    private readonly before: string | undefined,
  ) {
    super(options);
  }

  /** The first two are shown. The choice stays while it can be chosen; otherwise the first that can be takes its place. */
  offer(fees: readonly DatedFee[]): void {
    const choice = this.chosen?.type || this.before;
    this.#offered = fees.slice(0, 2);
    this.setData(this.#offered);
    const open = this.#offered.filter((fee) => !isClosed(fee)).map(choiceOf);
    this.#isTooLate.set(!open.length);
    this.value = open.find((value) => value === choice) ?? open[0];
  }

  get chosen(): DatedFee | undefined {
    return this.#offered.find((fee) => choiceOf(fee) === this.value);
  }

  /** What the customer reads: each day with its fee, and whether it can be chosen. */
  get shown(): readonly string[] {
    return this.#offered.map((fee) => `${this.textGetter(fee)} ${isClosed(fee)}`);
  }
}

/** On which day the money goes, and for what fee. It has no choices until it is offered some. */
export const valueDateField = (label: TextKey, before: string | undefined) =>
  new ValueDateModel(
    {
      label: inject(TranslateService).stream(label),
      valueGetter: choiceOf,
      textGetter: ({ date, fee }) => leftToRight(`${formatDate(date, DAY_MONTH_FORMAT)} - ${fee?.display ?? ''} ${fee?.currency ?? ''}`),
      isDisabledGetter: isClosed,
      validators: [ZuiValidators.required],
    },
    before,
  );

/** Begins with the purpose chosen before, or with the beneficiary's usual one. Without a draft it begins empty. */
export function purposeField(texts: Texts, draft?: Pick<TransferDraft, 'selectedPurpose'>) {
  const common = inject(CommonFacade);
  const before = draft && (draft.selectedPurpose ?? common.defaultPurposeResponse.value);
  const { label, placeholder } = fieldTexts(...texts);
  return new ZuiAutocompleteModel<CodeTreeNode, CodeTreeNode | null>({
    label,
    placeholder,
    emptyText: placeholder,
    source: common.purposesResponse,
    data: common.purposesHierarchicaly.pipe(map(({ childrens }) => childrens)),
    valueGetter: (purpose) => purpose,
    textGetter: ({ description }) => description ?? '',
    defaultValue: common.mapPurpose(before),
    validators: [ZuiValidators.required],
  });
}

export function writePurpose(draft: TransferDraft, purpose: CodeTreeNode | null): void {
  draft.selectedPurpose = purpose;
  draft.transfer.overwrite({ purposeDescription: purpose?.description, purposeReason: purpose?.code });
}

const TRANSFER_NOTES_MAX_LENGTH = 30;

export const notesField = (texts: Texts, written: string | undefined, ...validators: readonly ZuiValidator[]) =>
  new ZuiTextFieldModel({
    ...fieldTexts(...texts),
    defaultValue: written,
    validators: [ZuiValidators.noEmojis, atMost(TRANSFER_NOTES_MAX_LENGTH), ...validators],
  });
