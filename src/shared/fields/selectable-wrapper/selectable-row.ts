import { Amount } from '@domains/common/models/amount';
import { type TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiCheckboxModel } from '@kit/forms/model/checkbox-model';
import { ZuiNumberModel } from '@kit/forms/model/number-models';
import { distinctUntilChanged, map, merge, type Observable } from 'rxjs';

/** What a list to tick holds. The amount that the customer enters is written back into it. */
export interface SelectableItem {
  readonly id?: string | number;
  readonly disabled?: boolean;
  amount?: Amount;
  value?: unknown;
}

/** One card of the list: its tick, and its amount, typed or chosen. */
export class SelectableRow<T extends SelectableItem> {
  readonly tick: ZuiCheckboxModel;
  readonly typed: ZuiNumberModel;
  readonly chosen: ZuiAutocompleteModel<Amount, Amount | null>;
  /** The customer has entered another amount, which the item holds already. */
  readonly amountChange$: Observable<unknown>;

  constructor(
    readonly id: string,
    readonly item: T,
    texts: TranslateService,
  ) {
    const disabled = !!item.disabled;
    this.tick = new ZuiCheckboxModel({ id, disabled });
    this.typed = new ZuiNumberModel({
      id: `${id}_amount`,
      placeholder: texts.stream('components.selectable_wrapper.amount_placeholder'),
      decimals: 2,
      disabled,
    });
    this.chosen = new ZuiAutocompleteModel<Amount, Amount | null>({
      id: `${id}_amount`,
      emptyText: texts.stream('components.selectable_wrapper.select_amount_placeholder'),
      valueGetter: (amount) => amount,
      textGetter: (amount) => amount.display ?? '',
      disabled,
    });

    const typed$ = this.typed.valueChange$.pipe(
      distinctUntilChanged(),
      map((text) => {
        item.value = text;
        // A record keeps what it has when it is given nothing: the former amount would still be paid.
        if (item.amount) item.amount.value = this.typed.value ?? 0;
        return text;
      }),
    );
    const chosen$ = this.chosen.valueChange$.pipe(
      distinctUntilChanged(),
      map((amount) => {
        item.value = amount;
        item.amount = amount ?? new Amount();
        return amount;
      }),
    );
    this.amountChange$ = merge(typed$, chosen$);
  }

  /** Shows what the item holds, without emitting changes. */
  fill(isTicked: boolean, keepsTypedText: boolean): void {
    this.tick.setValueNoEmit(isTicked);
    if (!keepsTypedText) this.typed.setValueNoEmit(this.item.amount?.value);
    this.chosen.setValueNoEmit(this.item.amount?.value === undefined ? null : this.item.amount);
  }

  dispose(): void {
    for (const field of [this.tick, this.typed, this.chosen]) field.dispose();
  }
}
