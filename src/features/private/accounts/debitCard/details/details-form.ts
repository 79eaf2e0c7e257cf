/*
 * Drives a one-field form that shows a debit card's point-of-sale limit and sends a change as soon
 * as another limit is chosen. The loaded limits become the options, and each emitted choice goes
 * through #change, which keeps the card that the bank's answer brings. However a change ends, the
 * field is set again from the held card, so a refused choice falls back to the card's own limit.
 */
import { ErrorHandler, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { CardsFacade, DebitCardStatus } from '@domains/cards/facades/cards-facade';
import { type DebitCard, DebitCardChangePosLimit } from '@domains/cards/models/debit-cards';
import { Amount } from '@domains/common/models/amount';
import { MAX_AMOUNT } from '@domains/common/models/app-constants';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { told } from '@framework/core/state/failures';
import { UnknownOutcome } from '@framework/core/transactions/outcome';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { catchError, concatMap, EMPTY, finalize, type Observable, tap } from 'rxjs';

/** The point-of-sale limit of a card. Choosing another one changes it at once. */
export class AccountsDebitCardDetailsFormModel extends ZuiFormModel {
  readonly #texts = inject(TranslateService);
  readonly #cards = inject(CardsFacade);
  readonly #errors = inject(ErrorHandler);
  #card: DebitCard;
  #limits: readonly Amount[] = [];
  /** False after a change whose outcome is unknown: the field is empty then, and any choice asks the bank. */
  #isLimitKnown = true;

  readonly selectField = new ZuiAutocompleteModel<Amount, Amount | null>({
    label: this.#texts.stream('private.accounts.debit_card.change_pos_limit'),
    emptyText: this.#texts.stream('private.accounts.debit_card.change_pos_limit'),
    source: this.#cards.debitLimitsResponse,
    valueGetter: (limit) => limit,
    textGetter: (limit) => limit.display ?? '',
    validators: [ZuiValidators.required],
  });

  constructor(card: DebitCard) {
    super();
    this.#card = card;
    this.selectField.disabled = card.status !== DebitCardStatus.ACTIVE;
    this.init();

    this.#cards.debitLimitsResponse.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((limits) => {
      const display = this.#texts.instant('private.accounts.debit_card.account_balance');
      // The extra option stands first and carries MAX_AMOUNT, so a card whose limit is that amount
      // finds an option to show.
      this.#limits = [new Amount({ value: MAX_AMOUNT, currency: SAR_CURRENCY, display }), ...limits];
      this.selectField.setData(this.#limits);
      this.#showOwnLimit();
    });
    // concatMap lets one change end before the next begins, so the next is compared with the card
    // the former brought.
    this.selectField.valueChange$
      .pipe(
        concatMap((limit) => this.#change(limit)),
        takeUntilDestroyed(),
      )
      .subscribe();
  }

  #change(newLimit: Amount | null): Observable<unknown> {
    const debitCard = this.#card;
    // With 500 on the card, choosing 500 again sends nothing while the limit is known; after an
    // unknown outcome the same 500 is sent.
    if (!newLimit || (this.#isLimitKnown && newLimit.value === debitCard.posTransactionLimit?.value)) return EMPTY;
    return this.#cards.changeDebitCardLimit(new DebitCardChangePosLimit({ debitCard, newLimit })).pipe(
      tap((changed) => {
        // The facade's selection is replaced too, or a page opened later would start from the old
        // limit.
        this.#card = this.#cards.selectedDebitCard = changed;
        this.#isLimitKnown = true;
      }),
      catchError((failure) => {
        if (failure instanceof UnknownOutcome) this.#isLimitKnown = false;
        return told(failure, this.#errors);
      }),
      finalize(() => this.#showOwnLimit()),
    );
  }

  #showOwnLimit(): void {
    const isOwn = ({ value }: Amount) => this.#isLimitKnown && value === this.#card.posTransactionLimit?.value;
    // Setting the value without an event keeps this from counting as a new choice. If no option
    // matches, find gives undefined.
    this.selectField.setValueNoEmit(this.#limits.find(isOwn));
  }
}
