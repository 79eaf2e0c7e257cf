/*
 * Holds the one field for the new limit and turns it into the change that is posted. The row
 * passed in supplies the starting value, the maximum and the type of the limit, and its present
 * limit also decides the direction of the change.
 */
import { inject } from '@angular/core';
import { DailyLimitTransfer } from '@domains/transfers/models/daily-limit-transfer';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { type LimitRow } from '../limit-kinds';

/** Begins with the limit in force. */
export class DailyLimitsManagementForm extends ZuiFormModel {
  readonly limit: ZuiNumberModel;
  readonly #row?: LimitRow;

  constructor(row: LimitRow | undefined) {
    super();
    this.#row = row;
    // Undefined when the row has no maximum, and the maxNumber validator is then left out. A
    // maximum of 0 still counts as one.
    const most = row?.globalMaxLimit?.value;
    this.limit = new ZuiNumberModel({
      id: 'limit',
      label: inject(TranslateService).stream('private.settings.daily_limits_management.limit'),
      decimals: 2,
      defaultValue: row?.userSelectedLimit?.value,
      validators: [ZuiValidators.required, ZuiValidators.amount, ...(most === undefined ? [] : [ZuiValidators.maxNumber(most)])],
    });
    // Comes last, once the limit field exists.
    this.init();
  }

  /** An unchanged limit counts as a raise. */
  toChange(): DailyLimitTransfer {
    // With 5000 in force, 5000 gives 'UP' and 4999.99 gives 'DOWN'. With no limit in force the
    // comparison is with 0, so 100 gives 'UP'.
    const value = Number(this.limit.value);
    return new DailyLimitTransfer({
      operation: value >= (this.#row?.userSelectedLimit?.value ?? 0) ? 'UP' : 'DOWN',
      limitAmount: { value, currency: SAR_CURRENCY },
      limitType: this.#row?.transType,
    });
  }
}
