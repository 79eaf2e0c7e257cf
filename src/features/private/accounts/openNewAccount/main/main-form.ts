/*
 * Offers the currency and the reason for a new account as two required searchable choices. Both
 * are built by one helper from the facades' responses, and both begin with the selection that the
 * opening facade still holds.
 */
import { inject } from '@angular/core';
import { NewAccountsFacade } from '@domains/accounts/facades/new-accounts-facade';
import { CurrenciesFacade } from '@domains/common/facades/currencies-facade';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { type ZuiChoiceData } from '@kit/forms/model/choice-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';

/** Begins with what was chosen before. */
export class OpenNewAccountForm extends ZuiFormModel {
  /**
   * These two must stay above the choices: fields are set in order, and #select() reads the texts
   * while the choices are being made.
   */
  readonly #texts = inject(TranslateService);
  readonly #opening = inject(NewAccountsFacade);

  readonly accountCurrency = this.#select(
    'account_currency',
    inject(CurrenciesFacade).currenciesAllowForOpeningResponse,
    this.#opening.selectedCurrency,
  );
  readonly accountOpeningReason = this.#select('account_opening_reason', this.#opening.reasonsResponse, this.#opening.selectedReason);

  constructor() {
    super();
    // Called after super(), when the fields of this class exist, so that both choices are in
    // place.
    this.init();
  }

  #select(
    name: 'account_currency' | 'account_opening_reason',
    data: ZuiChoiceData<KeyDescriptionResponse>,
    defaultValue?: KeyDescriptionResponse,
  ) {
    return new ZuiAutocompleteModel<KeyDescriptionResponse, KeyDescriptionResponse>({
      label: this.#texts.stream(`private.accounts.open_new_account.${name}`),
      placeholder: this.#texts.stream(`private.accounts.open_new_account.${name}_placeholder`),
      emptyText: this.#texts.stream(`private.accounts.open_new_account.${name}_empty`),
      data,
      defaultValue,
      // The value is the whole choice and not just its key, because the request needs the
      // description too.
      valueGetter: (choice) => choice,
      textGetter: (choice) => choice.description ?? '',
      validators: [ZuiValidators.required],
    });
  }
}
