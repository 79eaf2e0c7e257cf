import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type StatementSearch } from '@domains/accounts/facades/accounts-state';
import { StatementViewType, TransactionSearchType } from '@framework/core/codes/choices';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { HistorySearch } from '@shared/accounts/history/history-search';
import { translatedChoices } from '@shared/fields/translated-choices';
import { startWith } from 'rxjs';

const MONTHS_BACK = 6;

/** The same day of the month, or the last one of a month that is shorter. */
function earliestDay(today = new Date()): Date {
  const last = new Date(today.getFullYear(), today.getMonth() - MONTHS_BACK + 1, 0);
  return new Date(last.getFullYear(), last.getMonth(), Math.min(today.getDate(), last.getDate()));
}

/** The plain statement takes only a period. The other view has all that the history's search has. */
export class NewAccountTransactionHistoryForm extends HistorySearch {
  readonly statement = new ZuiSelectModel<unknown, StatementViewType>({
    data: translatedChoices(inject(TranslateService), [
      [StatementViewType.STATEMENT, 'private.accounts.new_account_transaction_history.statement'],
      [StatementViewType.TRANSACTION_HISTORY, 'private.accounts.new_account_transaction_history.transaction_history'],
    ]),
    defaultValue: StatementViewType.STATEMENT,
  });

  constructor() {
    super({ of: 'statement', minDate: inject(ZuiDateService).createGregorianDate(earliestDay()), decimals: 0 });
    this.init();
    // What is hidden doesn't count in the form's check.
    this.statement.valueChange$.pipe(startWith(null), takeUntilDestroyed()).subscribe(() => {
      if (this.isPlain) this.transactionHistoryType.value = TransactionSearchType.PERIOD;
      this.inputRangeField.disabled = this.isPlain;
    });
  }

  get isPlain(): boolean {
    return this.statement.value === StatementViewType.STATEMENT;
  }

  query(): StatementSearch {
    if (this.isPlain) return { period: this.period.value };
    return this.isByPeriod ? this.byPeriod() : this.byDate();
  }
}
