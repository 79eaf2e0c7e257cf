/*
 * Holds the one amount field of the limit change and adapts its upper bound to the maximum it is
 * given.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { ZuiValidators } from '@kit/forms/model/validators';

/**
 * The checks that apply with or without a known maximum. They are spread into a new array when a
 * bound is added, so repeated fills don't pile up bounds.
 */
const CHECKS = [ZuiValidators.required, ZuiValidators.amount, ZuiValidators.greaterThan(0)];

export class IpsProxyChangeLimitForm extends ZuiFormModel {
  readonly ipsUserSelectedLimit = new ZuiNumberModel({
    label: inject(TranslateService).stream('private.transfers.ips.ips_proxy_management.change_limit'),
    decimals: 2,
    validators: CHECKS,
  });

  constructor() {
    super();
    this.init();
  }

  /** The limit has to stay below the whole riyals of the bank's maximum. */
  fill(limit: string | undefined, maximum: string | undefined): void {
    // Commas are removed first, so `1,500.00` becomes `1500.00`. A missing limit becomes `0`,
    // which the greater-than-zero check rejects until the customer enters an amount.
    this.ipsUserSelectedLimit.value = limit?.replaceAll(',', '') || '0';
    const most = maximum?.replaceAll(',', '');
    // A maximum of `20,000.50` is cut to 20000, and the amount must be lower than that. Without a
    // maximum only the basic checks remain.
    this.ipsUserSelectedLimit.validators = most ? [...CHECKS, ZuiValidators.lowerThan(Number.parseInt(most, 10))] : CHECKS;
  }
}
