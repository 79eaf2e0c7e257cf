import { effect, inject } from '@angular/core';
import { CommonFacade } from '@domains/common/facades/common-facade';
import { type Amount } from '@domains/common/models/amount';
import { type CodeTreeNode } from '@domains/common/models/code-tree';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type ZuiValidator } from '@kit/forms/model/validator-record';
import { ZuiValidators } from '@kit/forms/model/validators';
import { TRANSFER_NOTES_MAX_LENGTH } from '@shell/navigation/flow-names';
import { map } from 'rxjs';

/** Label and placeholder of a field. */
type Texts = readonly [label: TextKey, placeholder: TextKey];
const inLanguage = ([label, placeholder]: Texts) => {
  const texts = inject(TranslateService);
  return { label: texts.stream(label), placeholder: texts.stream(placeholder) };
};

/** Strictly between zero and the lowest of these sums. An unknown or empty one sets no bound. */
export function amountValidators(...sums: readonly (Amount | undefined)[]): readonly ZuiValidator[] {
  const bounds = sums.flatMap((sum) => sum?.value || []);
  const below = bounds.length ? [ZuiValidators.lowerThan(Math.min(...bounds))] : [];
  return [ZuiValidators.required, ZuiValidators.amount, ZuiValidators.greaterThan(0), ...below];
}

export const amountField = (texts: Texts) => new ZuiNumberModel({ ...inLanguage(texts), decimals: 2, validators: amountValidators() });

/** In which currency the amount is meant. What was chosen before counts only while it is still offered. */
export function currencyField(codes: readonly (string | undefined)[], chosen: string | undefined) {
  const offered = [...new Set(codes.filter((code) => !!code))];
  return new ZuiSelectModel<{ readonly text?: string; readonly value?: string }, string | undefined>({
    data: offered.map((code) => ({ text: code, value: code })),
    defaultValue: offered.includes(chosen) ? chosen : offered[0],
  });
}

/** In the account's own currency its balance and the day's limit bind the amount. In another one only the bank knows. */
export function bindAmount(amount: ZuiNumberModel, currency: ZuiSelectModel, balance: Amount | undefined, limit: () => Amount | undefined) {
  effect(() => (amount.validators = currency.value === balance?.currency ? amountValidators(balance, limit()) : amountValidators()));
}

/** Begins with the purpose chosen before, or with the beneficiary's usual one. */
export function purposeField(texts: Texts) {
  const common = inject(CommonFacade);
  const before = inject(TransfersFacade).selectedPurpose ?? common.defaultPurposeResponse.value;
  const { label, placeholder } = inLanguage(texts);
  return new ZuiAutocompleteModel<CodeTreeNode, CodeTreeNode | null>({
    ...{ label, placeholder, emptyText: placeholder },
    data: common.purposesHierarchicaly.pipe(map(({ childrens }) => childrens)),
    valueGetter: (purpose) => purpose,
    textGetter: ({ description }) => description ?? '',
    defaultValue: common.mapPurpose(before),
    validators: [ZuiValidators.required],
  });
}

export const notesField = (texts: Texts, ...validators: readonly ZuiValidator[]) =>
  new ZuiTextFieldModel({
    ...inLanguage(texts),
    validators: [ZuiValidators.noEmojis, ZuiValidators.maxLength(TRANSFER_NOTES_MAX_LENGTH), ...validators],
  });
