import { computed, linkedSignal, type Signal, signal, untracked } from '@angular/core';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { SAR_CURRENCY } from '@framework/core/codes/constants';
import { copyOf } from '@framework/models/copy-of';
import { isPayable } from '@shared/bills/bill-amounts';
import { type SelectableItem } from '@shared/fields/selectable-wrapper/selectable-row';
import { found, type Searched } from '@shared/text/found';

/** `value` is the amount as the customer typed it. It is never sent. */
type ListedBill = BillDetail & SelectableItem;

const searched: Searched<BillDetail> = (bill) => ({ words: [bill.nickname, bill.billerDescription], numbers: [bill.subscription] });

/**
 * A copy with an amount of its own, into which the list writes: what is due, or what was entered for it before. If something else is due
 * by now, what was entered may be paid already.
 */
function listed(bill: BillDetail, before: ListedBill | undefined): ListedBill {
  const typed = typeof before?.value === 'string' ? before.value : '';
  const isStillDue = (before?.amountBill ?? bill.amountBill)?.value === bill.amountBill?.value;
  const amount =
    before?.amount && isStillDue
      ? { ...before.amount.json(), display: typed || before.amount.display }
      : (bill.amountBill?.json() ?? { currency: SAR_CURRENCY });
  return copyOf(bill, { amount });
}

/** The customer's bills, those that a search shows, and those that are to be paid, whether on show or not. */
export class BillSelection {
  readonly searchText = signal('');
  readonly all: Signal<ListedBill[] | undefined>;
  readonly shown = computed(() => {
    const all = this.all();
    return all && found(all, this.searchText(), searched);
  });

  /** In the order of the list. Every change of an amount makes a new one. */
  readonly selected = linkedSignal(() => this.all()?.filter((bill, _, all) => this.#earlier(bill, all)) ?? []);
  readonly blocking = computed(() => new Set(this.selected().filter((bill) => !isPayable(bill))));
  /** What the list has to tick by itself. It doesn't follow the customer's ticks: the list would fill all its rows again each time. */
  readonly preset = linkedSignal({ source: this.shown, computation: () => untracked(this.selected) });

  constructor(
    bills: Signal<readonly BillDetail[] | null | undefined>,
    private readonly before: readonly ListedBill[],
  ) {
    this.all = computed(() => bills()?.map((bill, _, all) => listed(bill, this.#earlier(bill, all))));
  }

  /** Those ticked among the bills on show. The hidden ones stay as they are. */
  tick(ticked: readonly BillDetail[]): void {
    const shown = new Set(this.shown());
    this.#select([...this.selected().filter((bill) => !shown.has(bill)), ...ticked]);
  }

  add(bill: BillDetail): void {
    this.#select([...this.selected(), bill]);
    this.preset.set(this.selected());
  }

  /** Of the bills on show, all that have an amount, or none if some of them are selected. */
  toggleAll(): void {
    const shown = this.shown() ?? [];
    const selected = new Set(this.selected());
    this.tick(shown.some((bill) => selected.has(bill)) ? [] : shown.filter(isPayable));
    this.preset.set(this.selected());
  }

  hidesBlockingBill(): boolean {
    return [...this.blocking()].some((bill) => !this.shown()?.includes(bill));
  }

  /**
   * Its `id` may be its place in the list, and another bill has it after an addition. So the `id` only tells several bills of one
   * subscriber apart.
   */
  #earlier({ id, biller, subscription }: BillDetail, all: readonly BillDetail[]): ListedBill | undefined {
    const isOfSubscriber = (bill: BillDetail) => bill.biller === biller && bill.subscription === subscription;
    const before = this.before.filter(isOfSubscriber);
    return before.find((bill) => bill.id === id) ?? before.find(() => all.filter(isOfSubscriber).length === 1);
  }

  #select(bills: readonly BillDetail[]): void {
    const chosen = new Set(bills);
    this.selected.set(this.all()?.filter((bill) => chosen.has(bill)) ?? []);
  }
}
