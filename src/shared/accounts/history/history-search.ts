import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AccountsFacade } from '@domains/accounts/facades/accounts-facade';
import type { DateSearch, PeriodSearch } from '@domains/accounts/facades/accounts-state';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { HistoryBeneficiaryType, TransactionSearchType } from '@framework/core/codes/choices';
import { KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { TranslateService } from '@framework/i18n/translate-service';
import { combineLatest, map, startWith } from 'rxjs';
import { type HistoryFormOptions, TransactionHistoryFilterForm } from './transaction-history-filter';

/** The search form with what there is to choose from, and what it asks the bank for. */
export class HistorySearch extends TransactionHistoryFilterForm {
  constructor(options?: HistoryFormOptions) {
    const texts = inject(TranslateService);
    super(texts, options);
    const { periodDaysResponse, transactionTypesResponse } = inject(AccountsFacade);
    this.period.setData(periodDaysResponse);
    this.typeTrans.source = transactionTypesResponse;
    this.typeTrans.setData(
      combineLatest([texts.stream('common.all'), transactionTypesResponse.value$.pipe(startWith(null))]).pipe(
        map(([description, types]) => [new KeyDescriptionResponse({ key: '', description }), ...(types ?? [])]),
      ),
    );

    // Subscriptions, not effects: a saved form is put back field by field, and each has to follow the one before at once.
    this.transactionHistoryType.valueChange$.pipe(startWith(null), takeUntilDestroyed()).subscribe(() => {
      this.period.disabled = !this.isByPeriod;
      this.datePickerRange.disabled = this.isByPeriod;
    });
    const beneficiaries = inject(BeneficiariesFacade);
    this.beneficiaryId.source = beneficiaries.beneficiariesResponse;
    this.beneficiaryType.valueChange$.pipe(takeUntilDestroyed()).subscribe((type) => {
      this.beneficiaryId.value = null;
      if (!type) return;
      // Those of another type must not be on offer meanwhile, nor after a failure. `clear` emits nothing, hence the null.
      beneficiaries.beneficiariesResponse.clear();
      beneficiaries.loadBeneficiariesByType(type);
      this.beneficiaryId.setData(beneficiaries.beneficiariesResponse.value$.pipe(startWith(null)));
    });
  }

  get isByPeriod(): boolean {
    return this.transactionHistoryType.value === TransactionSearchType.PERIOD;
  }

  /** Whether more than mode and time narrows the search down. */
  get isNarrowed(): boolean {
    const { inputRangeField, typeTrans, beneficiaryType } = this;
    return !inputRangeField.getIsEmpty() || this.inOut.value !== this.inOut.defaultValue || !!typeTrans.value || !!beneficiaryType.value;
  }

  byPeriod(): PeriodSearch {
    return { period: this.period.value, ...this.#getTransactionSearch() };
  }

  byDate(): DateSearch {
    const { from, to } = this.datePickerRange.value ?? {};
    return { ...(from && { dateFrom: from.toJSON()! }), ...(to && { dateTo: to.toJSON()! }), ...this.#getTransactionSearch() };
  }

  #getTransactionSearch() {
    const { from, to } = this.inputRangeField.value ?? {};
    const type = this.beneficiaryType.value;
    return {
      ...{ amountFrom: from ?? undefined, amountTo: to ?? undefined, inOut: this.inOut.value, typeTrans: this.typeTrans.value },
      beneficiaryId: this.beneficiaryId.value,
      beneficiaryType: type === HistoryBeneficiaryType.INTERNATIONAL ? HistoryBeneficiaryType.INT : (type ?? undefined),
    };
  }
}
