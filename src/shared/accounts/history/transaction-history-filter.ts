import type { BeneficiaryListType } from '@domains/transfers/facades/beneficiaries-facade';
import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import { TransactionDirection, TransactionSearchPeriod, TransactionSearchType } from '@framework/core/codes/choices';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { type TranslateService } from '@framework/i18n/translate-service';
import type { ZuiDate } from '@kit/forms/dates/date';
import { ZuiDatepickerRangeModel } from '@kit/forms/dates/date-models';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberRangeModel } from '@kit/forms/model/number-models';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { translatedChoices } from '@shared/fields/translated-choices';
import { dashed } from '@shared/text/joined';

/** What searches of a history send. */
export const TransactionHistoryFilter = {
  ...TransactionSearchType,
  ...TransactionDirection,
  LAST_30_DAYS: TransactionSearchPeriod.LAST_30_DAYS,
  PAGE: 0,
  SIZE: 10,
} as const;

/** The statement has a group of texts of its own, and names the beneficiary fields differently. */
const WORDINGS = {
  history: {
    group: 'private.accounts.account_transaction_history',
    allBeneficiaries: 'private.accounts.account_transaction_history.all',
    beneficiary: 'private.accounts.account_transaction_history.select_beneficiary',
    noBeneficiary: 'private.accounts.account_transaction_history.select_beneficiary',
  },
  statement: {
    group: 'private.accounts.new_account_transaction_history',
    allBeneficiaries: 'common.all',
    beneficiary: 'private.accounts.new_account_transaction_history.beneficiary',
    noBeneficiary: 'common.please_select',
  },
} as const;

export interface HistoryFormOptions {
  readonly of?: keyof typeof WORDINGS;
  /** The earliest day that can be searched. */
  readonly minDate?: ZuiDate;
  /** Of the amounts. */
  readonly decimals?: number;
}

const byKey = {
  valueGetter: (choice: KeyDescriptionResponse) => choice.key,
  textGetter: (choice: KeyDescriptionResponse) => choice.description ?? '',
};

/**
 * Searches an account's history: by period or by dates, and whatever narrows it down.
 * The screen fills periods, types and beneficiaries, and disables either the period or the dates.
 */
export class TransactionHistoryFilterForm extends ZuiFormModel {
  readonly transactionHistoryType;
  readonly datePickerRange;
  readonly period;
  readonly inputRangeField;
  readonly inOut;
  readonly typeTrans;
  readonly beneficiaryType;
  readonly beneficiaryId;

  constructor(texts: TranslateService, { of = 'history', minDate, decimals = 2 }: HistoryFormOptions = {}) {
    super();
    const { group, ...wording } = WORDINGS[of];
    const fromTo = { label: texts.stream('common.from'), labelTo: texts.stream('common.to') };

    this.transactionHistoryType = new ZuiSelectModel<unknown, TransactionSearchType>({
      data: translatedChoices(texts, [
        [TransactionSearchType.PERIOD, `${group}.by_period`],
        [TransactionSearchType.DATE, `${group}.by_date`],
      ]),
      defaultValue: TransactionSearchType.PERIOD,
      validators: [ZuiValidators.required],
    });
    this.datePickerRange = new ZuiDatepickerRangeModel({
      ...fromTo,
      placeholder: texts.stream('common.date_format'),
      placeholderTo: texts.stream('common.date_format'),
      allowControls: false,
      minDate,
      validators: [ZuiValidators.required],
    });
    this.period = new ZuiAutocompleteModel({
      ...byKey,
      label: texts.stream(`${group}.select`),
      emptyText: texts.stream(`${group}.select_days`),
      validators: [ZuiValidators.required],
    });
    this.inputRangeField = new ZuiNumberRangeModel({
      ...fromTo,
      placeholder: texts.stream(`${group}.input_amount`),
      placeholderTo: texts.stream(`${group}.input_amount`),
      decimals,
    });
    this.inOut = new ZuiSelectModel<unknown, TransactionDirection>({
      data: translatedChoices(texts, [
        [TransactionDirection.ALL, `${group}.all`],
        [TransactionDirection.OUT, `${group}.debit`],
        [TransactionDirection.IN, `${group}.credit`],
      ]),
      defaultValue: TransactionDirection.ALL,
    });
    this.typeTrans = new ZuiAutocompleteModel({
      ...byKey,
      label: texts.stream(`${group}.transaction_type`),
      placeholder: texts.stream(`${group}.select_type`),
      emptyText: texts.stream('common.all'),
    });
    this.beneficiaryType = new ZuiAutocompleteModel<{ readonly value: string }, BeneficiaryListType | '' | null>({
      label: texts.stream('private.accounts.account_transaction_history.beneficiary_type'),
      placeholder: texts.stream(`${group}.please_select`),
      emptyText: texts.stream(wording.allBeneficiaries),
      data: translatedChoices(texts, [
        ['', `${group}.all`],
        ['BANK', `${group}.bank`],
        ['LOCAL', `${group}.local`],
        ['INTERNATIONAL', `${group}.international`],
        ['SENDORA', `${group}.sendora`],
        ['P2P', `${group}.p2p`],
        ['CHARITY', `${group}.charity`],
      ]),
    });
    this.beneficiaryId = new ZuiAutocompleteModel({
      label: texts.stream(wording.beneficiary),
      placeholder: texts.stream(wording.noBeneficiary),
      emptyText: texts.stream(wording.noBeneficiary),
      valueGetter: (beneficiary: Beneficiary) => beneficiary.id,
      searchBy: 'nickName',
      textGetter: ({ nickName, account }: Beneficiary) => dashed(nickName, account?.number),
    });
    this.init();
  }
}
