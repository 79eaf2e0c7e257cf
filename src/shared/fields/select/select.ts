import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, input, linkedSignal, viewChild } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { type Account } from '@domains/accounts/models/account';
import { MAX_AMOUNT } from '@domains/common/models/app-constants';
import { type TextKey } from '@framework/i18n/text-key';
import { type ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { choicesOf, holdOnlyShown } from '@kit/forms/model/choices';
import { ZuiPressDirective } from '@kit/foundation/core/press';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { AmountItemComponent } from '@shared/display/amount-item/amount-item';
import { GenericItemComponent } from '@shared/display/generic-item';
import { ValueComponent } from '@shared/display/value';
import { CreditCardComponent } from '@shared/tiles/credit-card';
import { Subject } from 'rxjs';
import { ChoiceRowComponent } from '../choice-sheet/choice-row';
import { ChoiceSheetComponent } from '../choice-sheet/choice-sheet';

type Choice = Readonly<Record<string, unknown>> & { json?(): object };

/** A group's choices: its first non-empty list. A record's fields are accessors on the prototype, hence `json()` for the keys. */
const membersOf = (choice: Choice | undefined): readonly Choice[] | undefined =>
  choice &&
  Object.keys(choice.json?.() ?? choice)
    .map((name) => choice[name])
    .find((member): member is Choice[] => Array.isArray(member) && member.length > 0);

/** One of a list, which opens in a sheet. Choices may come in groups; the sheet opens on that of the present one. */
@Component({
  selector: 'ravo-select',
  imports: [
    AmountItemComponent,
    ChoiceRowComponent,
    ChoiceSheetComponent,
    CreditCardComponent,
    GenericItemComponent,
    NgTemplateOutlet,
    ValueComponent,
    ZuiPressDirective,
    ZuiTextComponent,
  ],
  templateUrl: './select.html',
  styleUrl: './select.css',
})
export class SelectComponent {
  readonly model = input.required<ZuiAutocompleteModel>();
  /** How the choices are drawn. */
  readonly type = input<'default' | 'card' | 'account' | 'amount'>('default');
  readonly headerTitle = input<string | null>();
  /** The name of the chosen account looks like a link. */
  readonly isLink = input(false, { transform: booleanAttribute });
  readonly showSearch = input(false, { transform: booleanAttribute });
  readonly placeholderSearch = input<TextKey>('common.search_placeholder');
  readonly useVirtualScroll = input(false, { transform: booleanAttribute });
  readonly itemSizeInPx = input(57);
  /** The name of the chosen account was pressed. Where nobody listens it opens the sheet, as the rest of the field does. */
  protected readonly link$ = new Subject<Account>();
  readonly linkClicked = outputFromObservable(this.link$);

  private readonly sheet = viewChild.required(ChoiceSheetComponent);
  readonly #choices = choicesOf<Choice>(this.model);
  readonly #found = computed(() => this.#find(this.model().value));
  protected readonly current = computed(() => this.#found()?.chosen);
  /** Whose members are listed: the group of the value, until the customer goes back to the top. */
  protected readonly group = linkedSignal(() => this.#found()?.group);
  protected readonly level = computed(() => membersOf(this.group()) ?? this.#choices());
  protected readonly title = computed(() => (this.group() ? this.model().resolveText(this.group()) : this.headerTitle()));

  constructor() {
    holdOnlyShown(this.model, this.#choices.arrived, (value) => this.#find(value)?.chosen !== undefined);
  }

  /** Where a value is: at the top, or in a group. */
  #find(value: unknown): { readonly group?: Choice; readonly chosen?: unknown } | undefined {
    const [model, choices] = [this.model(), this.#choices()];
    const chosen = model.findSelected(choices, value);
    if (chosen !== undefined || (value ?? '') === '') return { chosen };
    return choices
      .map((group) => ({ group, chosen: model.findSelected(membersOf(group), value) }))
      .findLast((found) => found.chosen !== undefined);
  }

  protected isAmount(item: { readonly value?: unknown }): boolean {
    return this.type() === 'amount' && item.value !== MAX_AMOUNT;
  }

  protected onSelectItem(choice: unknown): void {
    const model = this.model();
    model.value = choice === null ? null : model.resolveValue(choice);
    this.sheet().close();
  }

  protected onHeader(): void {
    if (this.group()) return this.group.set(undefined);
    this.model().value = null;
    this.sheet().close();
  }

  /** The sheet stays closed. */
  protected onLink(event: Event, account: Account): void {
    if (!this.link$.observed) return;
    event.stopPropagation();
    this.link$.next(account);
  }
}
