import { inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { CreditCardsFacade } from '@domains/cards/facades/credit-cards-facade';
import { type Card } from '@domains/cards/models/card';
import { type TextKey } from '@framework/i18n/text-key';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { filter, type Observable } from 'rxjs';

/** A card or an account. */
interface Choice {
  readonly id?: number;
  readonly nickName?: string;
  readonly primary?: boolean;
}
export type ChoiceField<T> = ZuiAutocompleteModel<T, T | null>;

/** Always one of those offered: what another screen has left behind may be closed, passive or out of date. */
export function defaultChoice<T extends Choice>(offered: readonly T[], remembered?: Choice | null): T | undefined {
  return (remembered && offered.find(({ id }) => id === remembered.id)) ?? offered.find(({ primary }) => primary) ?? offered.at(0);
}

/** A select of cards or accounts, whose value is the whole record. */
export function choiceField<T extends Choice>(label: TextKey): ChoiceField<T> {
  return new ZuiAutocompleteModel<T, T | null>({
    label: inject(TranslateService).stream(label),
    valueGetter: (choice) => choice,
    textGetter: ({ nickName }) => nickName ?? '',
    validators: [ZuiValidators.required],
  });
}

/** Gives a select its list. What the customer has chosen from an earlier list stays chosen. */
export function offer<T extends Choice>(field: ChoiceField<T>, offered: readonly T[], remembered?: Choice | null): void {
  field.setData(offered);
  field.value = defaultChoice(offered, field.value ?? remembered);
}

/** The next card screen begins with what is chosen here. */
export function rememberChoices(card: ChoiceField<Card>, account?: ChoiceField<Account>): void {
  const cards = inject(CreditCardsFacade);
  card.valueChange$.pipe(filter(Boolean)).subscribe((chosen) => (cards.selectedCard = chosen));
  account?.valueChange$.pipe(filter(Boolean)).subscribe((chosen) => (cards.selectedAccount = chosen));
}

/** Loads the credit cards, and follows one of the facade's lists of them. The list held before is cleared first. */
export function creditCardsOf<T>(list: Observable<T>): Signal<T | undefined> {
  inject(CreditCardsFacade).loadCreditCards();
  return toSignal(list);
}
