/*
 * Shows a card's accounts as a list to tick and offers the ids of the ticked ones through
 * tickedIds. The accounts input becomes rows, the linked rows become the default selection, and
 * ticked starts from those until the list reports another selection. When the accounts input
 * changes, the chain is computed again and ticks made in the meantime give way to the new links.
 */
import { Component, computed, input, linkedSignal } from '@angular/core';
import { type LinkedAccount } from '@domains/cards/models/debit-cards';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TitleComponent } from '@shared/display/title';
import { ValueComponent } from '@shared/display/value';
import { SelectableWrapperComponent } from '@shared/fields/selectable-wrapper/selectable-wrapper';

/** The primary account stays linked. */
const toCheckbox = ({ id, shortName, accountNumber, linked, primary }: LinkedAccount) => ({
  id,
  shortName,
  accountNumber,
  linked,
  disabled: primary,
});

/** The accounts that a card can draw on, to tick. */
@Component({
  selector: 'ravo-linked-accounts',
  imports: [SelectableWrapperComponent, TitleComponent, TranslatePipe, ValueComponent, ZuiTextComponent],
  template: `
    <ravo-title>{{ 'private.accounts.debit_card.linked_accounts' | translate }}</ravo-title>
    <ravo-selectable-wrapper [data]="items()" [defaultData]="linked()" (selectedItems)="ticked.set($event)">
      <ng-template #itemTemplate let-item>
        <div class="row">
          <zui-text type="line" weight="bold">{{ item.shortName }}</zui-text>
          @if (isKnown()) {
            <zui-text type="line" fontSize="s" color="secondary">{{
              (item.linked ? 'private.accounts.debit_card.linked' : 'private.accounts.debit_card.unlinked') | translate
            }}</zui-text>
          }
        </div>
        <zui-text type="line" fontSize="s" color="secondary"><ravo-value [text]="item.accountNumber" /></zui-text>
      </ng-template>
    </ravo-selectable-wrapper>
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
    }
    .row {
      display: flex;
      flex-wrap: wrap;
      align-items: baseline;
      justify-content: space-between;
      gap: 0 var(--zui-space-3);
    }
  `,
})
export class LinkedAccountsComponent {
  readonly accounts = input.required<readonly LinkedAccount[]>();
  /** Otherwise the rows don't say which of them are linked. */
  readonly isKnown = input(true);

  /**
   * A primary account gives a row with disabled set to true, while its linked flag is passed on as
   * it came.
   */
  protected readonly items = computed(() => this.accounts().map(toCheckbox));
  /**
   * The filter keeps the same row objects that items holds, so both bindings of the list refer to
   * identical rows.
   */
  protected readonly linked = computed(() => this.items().filter(({ linked }) => linked));
  /** The list reports only what the customer does, not the ticks that a new answer brings. */
  protected readonly ticked = linkedSignal(this.linked);

  /**
   * Rows without an id are dropped: ticked ids 'a', undefined and 'c' give ['a', 'c']. With
   * nothing ticked the result is an empty array.
   */
  readonly tickedIds = computed(() => this.ticked().flatMap(({ id }) => id ?? []));
}
