import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, contentChild, effect, inject, input, output, TemplateRef, untracked } from '@angular/core';
import { type Amount } from '@domains/common/models/amount';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiCheckboxFieldComponent } from '@kit/forms/choice/checkbox-field';
import { ZuiNamedByDirective } from '@kit/forms/frame/named-by';
import { randomId } from '@kit/foundation/core/crypto-random';
import { BoxComponent } from '@shared/display/box/box';
import { map, merge } from 'rxjs';
import { SelectComponent } from '../select/select';
import { type SelectableItem, SelectableRow } from './selectable-row';

/** Cards to tick, each with an amount if asked for. What a card shows is the screen's. */
@Component({
  selector: 'ravo-selectable-wrapper',
  imports: [BoxComponent, NgTemplateOutlet, SelectComponent, ZuiCheckboxFieldComponent, ZuiNamedByDirective, ZuiNumberFieldComponent],
  templateUrl: './selectable-wrapper.html',
  styleUrl: './selectable-wrapper.css',
})
export class SelectableWrapperComponent<T extends SelectableItem> {
  readonly #texts = inject(TranslateService);
  readonly #id = randomId('selectable_');

  readonly data = input.required<readonly T[] | null | undefined>();
  /** Ticked at the start, found by their `id`. */
  readonly defaultData = input<readonly SelectableItem[] | null>([]);
  readonly showAmount = input(false, { transform: booleanAttribute });
  readonly showCheckbox = input(true);
  /** The only ones to choose from, in place of a typed amount. */
  readonly amounts = input<readonly Amount[] | null>();
  /** At most one is ticked. */
  readonly typeRadio = input(false, { transform: booleanAttribute });

  readonly selectedItems = output<T[]>();

  protected readonly itemTemplate = contentChild('itemTemplate', { read: TemplateRef });
  /** A button beside the item. It isn't a part of the item's name. */
  protected readonly itemActionTemplate = contentChild('itemActionTemplate', { read: TemplateRef });
  protected readonly afterItemTemplate = contentChild('afterItemTemplate', { read: TemplateRef });
  protected readonly afterTemplate = contentChild('afterTemplate', { read: TemplateRef });

  protected readonly rows = computed(() => {
    const data = this.data() ?? [];
    return untracked(() => data.map((item) => new SelectableRow(`${this.#id}_${item.id}`, item, this.#texts)));
  });
  /** The customer is typing an amount there. */
  protected edited?: SelectableRow<T>;
  protected hasEntered = false;

  constructor() {
    let isStart = true;
    effect(() => {
      const [rows, ticked] = [this.rows(), this.defaultData()?.map(({ id }) => id) ?? []];
      untracked(() => {
        for (const row of rows) row.fill(ticked.includes(row.item.id), row === this.edited);
        if (isStart && rows.length) this.#emit();
        isStart = false;
      });
    });
    effect((onCleanup) => {
      const rows = this.rows();
      const changes = merge(...rows.map((row) => row.amountChange$.pipe(map((amount) => ({ row, amount })))));
      const subscription = changes.subscribe(({ row, amount }) => this.#amountChanged(row, amount));
      onCleanup(() => {
        subscription.unsubscribe();
        rows.forEach((row) => row.dispose());
      });
    });
    effect(() => {
      const amounts = this.amounts();
      for (const { chosen, typed, item } of this.rows()) {
        chosen.setData(amounts);
        // The list stands in place of the field, and what was typed there would be paid unseen.
        if (amounts?.length && typeof item.value === 'string') typed.value = null;
      }
    });
  }

  protected ticked(row: SelectableRow<T>): void {
    if (this.typeRadio() && !row.tick.value) return row.tick.setValueNoEmit(true);
    this.#tick(row, row.tick.value);
    this.#emit();
  }

  /** Words that open something don't tick their box. */
  protected tapWords(event: Event): void {
    if ((event.target as Element).closest('.zui-press')) event.preventDefault();
  }

  protected enter(row: SelectableRow<T>): void {
    this.edited = row;
    this.hasEntered = true;
  }

  /** What is typed then replaces the amount that stands there. The next tap places the caret. */
  protected press(event: Event): void {
    if (this.hasEntered) (event.target as Partial<HTMLInputElement>).select?.();
    this.hasEntered = false;
  }

  #amountChanged(row: SelectableRow<T>, amount: unknown): void {
    this.#tick(row, !!amount);
    this.#emit();
  }

  #tick(row: SelectableRow<T>, isTicked: boolean): void {
    if (row.tick.value !== isTicked) row.tick.setValueNoEmit(isTicked);
    if (!this.typeRadio() || !isTicked) return;
    for (const other of this.rows()) if (other !== row && other.tick.value) other.tick.setValueNoEmit(false);
  }

  #emit(): void {
    this.selectedItems.emit(
      this.rows()
        .filter(({ tick }) => tick.value)
        .map(({ item }) => item),
    );
  }
}
