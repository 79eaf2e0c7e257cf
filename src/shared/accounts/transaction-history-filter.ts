import { type Beneficiary } from '@domains/transfers/models/beneficiary';
import type { BeneficiaryListType } from '@domains/transfers/facades/beneficiaries-facade';
import { TransactionDirection, TransactionSearchPeriod, TransactionSearchType } from '@framework/core/codes/choices';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { type TranslateService } from '@framework/i18n/translate-service';
import { ZuiDatepickerRangeModel } from '@kit/forms/dates/date-models';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberRangeModel } from '@kit/forms/model/number-models';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { translatedChoices } from '@shared/fields/translated-choices';

/** What searches of a history send. */
export const TransactionHistoryFilter = {
  ...TransactionSearchType,
  ...TransactionDirection,
  LAST_30_DAYS: TransactionSearchPeriod.LAST_30_DAYS,
  PAGE: 0,
  SIZE: 10,
} as const;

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

  constructor(texts: TranslateService) {
    super();
    const fromTo = { label: texts.stream('common.from'), labelTo: texts.stream('common.to') };

    this.transactionHistoryType = new ZuiSelectModel<unknown, TransactionSearchType>({
      data: translatedChoices(texts, [
        [TransactionSearchType.PERIOD, 'private.accounts.account_transaction_history.by_period'],
        [TransactionSearchType.DATE, 'private.accounts.account_transaction_history.by_date'],
      ]),
      defaultValue: TransactionSearchType.PERIOD,
      validators: [ZuiValidators.required],
    });
    this.datePickerRange = new ZuiDatepickerRangeModel({
      ...fromTo,
      placeholder: texts.stream('common.date_format'),
      placeholderTo: texts.stream('common.date_format'),
      allowControls: false,
      validators: [ZuiValidators.required],
    });
    this.period = new ZuiAutocompleteModel({
      ...byKey,
      label: texts.stream('private.accounts.account_transaction_history.select'),
      emptyText: texts.stream('private.accounts.account_transaction_history.select_days'),
      validators: [ZuiValidators.required],
    });
    this.inputRangeField = new ZuiNumberRangeModel({
      ...fromTo,
      placeholder: texts.stream('private.accounts.account_transaction_history.input_amount'),
      placeholderTo: texts.stream('private.accounts.account_transaction_history.input_amount'),
      decimals: 2,
    });
    this.inOut = new ZuiSelectModel<unknown, TransactionDirection>({
      data: translatedChoices(texts, [
        [TransactionDirection.ALL, 'private.accounts.account_transaction_history.all'],
        [TransactionDirection.OUT, 'private.accounts.account_transaction_history.debit'],
        [TransactionDirection.IN, 'private.accounts.account_transaction_history.credit'],
      ]),
      defaultValue: TransactionDirection.ALL,
    });
    this.typeTrans = new ZuiAutocompleteModel({
      ...byKey,
      label: texts.stream('private.accounts.account_transaction_history.transaction_type'),
      placeholder: texts.stream('private.accounts.account_transaction_history.select_type'),
      emptyText: texts.stream('common.all'),
    });
    this.beneficiaryType = new ZuiAutocompleteModel<{ readonly value: string }, BeneficiaryListType | '' | null>({
      label: texts.stream('private.accounts.account_transaction_history.beneficiary_type'),
      placeholder: texts.stream('private.accounts.account_transaction_history.please_select'),
      emptyText: texts.stream('private.accounts.account_transaction_history.all'),
      data: translatedChoices(texts, [
        ['', 'private.accounts.account_transaction_history.all'],
        ['BANK', 'private.accounts.account_transaction_history.bank'],
        ['LOCAL', 'private.accounts.account_transaction_history.local'],
        ['INTERNATIONAL', 'private.accounts.account_transaction_history.international'],
        ['SENDORA', 'private.accounts.account_transaction_history.sendora'],
        ['P2P', 'private.accounts.account_transaction_history.p2p'],
        ['CHARITY', 'private.accounts.account_transaction_history.charity'],
      ]),
    });
    const selectBeneficiary = texts.stream('private.accounts.account_transaction_history.select_beneficiary');
    this.beneficiaryId = new ZuiAutocompleteModel({
      label: selectBeneficiary,
      placeholder: selectBeneficiary,
      emptyText: selectBeneficiary,
      valueGetter: (beneficiary: Beneficiary) => beneficiary.id,
      textGetter: (beneficiary: Beneficiary) => beneficiary.nickName ?? '',
    });
    this.init();
  }
}
