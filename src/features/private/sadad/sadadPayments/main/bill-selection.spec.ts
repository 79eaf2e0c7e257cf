/*
 * Checks `BillSelection` without a page: the list goes in as a signal, the earlier selection as an
 * array, and results are compared mostly by `id`. The cases cover search, ticks with hidden bills,
 * selecting all, and carrying an earlier selection over to a list that has changed meanwhile.
 */
import { signal } from '@angular/core';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { totalOf } from '@shared/bills/bill-amounts';
import { BillSelection } from './bill-selection';

const due = (value: number) => ({ value, currency: 'SAR', display: value.toFixed(2) });
/**
 * The gaps matter: the second bill has no nickname, and the third has no amount due, so it blocks
 * the payment once it is ticked.
 */
const BILLS = [
  new BillDetail({ id: 1, nickname: 'Home', billerDescription: 'Water', subscription: 'AB100', amountBill: due(0.1) }),
  new BillDetail({ id: 2, billerDescription: 'Gas', subscription: '200', amountBill: due(0.2) }),
  new BillDetail({ id: 3, nickname: 'Farm', billerDescription: 'Water', subscription: '300' }),
];
const ids = (bills: readonly BillDetail[] | undefined) => bills?.map(({ id }) => id);

describe('the selection of bills', () => {
  // Words match in either case, but a subscription has to match as written: 'AB1' finds the first
  // bill and 'ab1' none. The search for 'undefined' makes sure that a missing nickname isn't
  // searched as text.
  it.each([
    ['hOME', [1]],
    ['water', [1, 3]],
    ['AB1', [1]],
    ['ab1', []],
    ['undefined', []],
  ])('finds by "%s" the bills %j', (text, expected) => {
    const bills = new BillSelection(signal(BILLS), []);
    bills.searchText.set(text);
    expect(ids(bills.shown())).toEqual(expected);
  });

  // Bill 3 is ticked, then the search leaves only bill 2 on show. Ticking that one keeps bill 3,
  // and the result is in list order. Without the search, bill 3 still blocks but is no longer
  // hidden.
  it('changes only the bills on show with a tick, and knows when a hidden one blocks', () => {
    const bills = new BillSelection(signal(BILLS), []);
    bills.tick(bills.all()!.slice(2));
    bills.searchText.set('gas');
    bills.tick(bills.shown()!);
    expect([ids(bills.selected()), bills.hidesBlockingBill()]).toEqual([[2, 3], true]);
    bills.searchText.set('');
    expect([ids(bills.preset()), bills.hidesBlockingBill()]).toEqual([[2, 3], false]);
  });

  it('selects all that are due, with a total in whole halalas, and then none', () => {
    const bills = new BillSelection(signal(BILLS), []);
    bills.toggleAll();
    // A plain sum of 0.1 and 0.2 is 0.30000000000000004, so the exact 0.3 holds only if the total
    // is rounded.
    expect([ids(bills.preset()), totalOf(bills.selected())]).toEqual([[1, 2], 0.3]);
    bills.toggleAll();
    expect(bills.selected()).toEqual([]);
  });

  // Bill 2 is ticked and then hidden by the search. The first toggle adds bill 1, the second takes
  // it away again, and bill 2 outlasts both.
  it('selects all or none of those on show, and leaves the hidden ones as they are', () => {
    const bills = new BillSelection(signal(BILLS), []);
    bills.tick(bills.all()!.slice(1, 2));
    bills.searchText.set('home');
    bills.toggleAll();
    expect(ids(bills.selected())).toEqual([1, 2]);
    bills.toggleAll();
    expect(ids(bills.selected())).toEqual([2]);
  });

  it('begins with the earlier selection and its amounts, and never writes into what is due', () => {
    const earlier = (id: number, subscription: string) =>
      Object.assign(new BillDetail({ id, subscription, amountBill: due(0.2), amount: { ...due(0.2), value: 150.75 } }), {
        value: '150.75',
      });
    // By now the bills have other places, and the first one is paid.
    const bills = new BillSelection(signal(BILLS), [earlier(2, 'AB100'), earlier(1, '200'), earlier(3, 'gone')]);
    // The earlier bill with 'AB100' had 0.2 due and now 0.1 is due, so its 150.75 is dropped. For
    // '200' the same 0.2 is still due, so 150.75 stays, displayed as it was typed. 'gone' matches
    // no bill and disappears.
    expect(bills.selected().map(({ id, amount }) => [id, amount?.value, amount?.display])).toEqual([
      [1, 0.1, '0.10'],
      [2, 150.75, '150.75'],
    ]);
    const [first, , last] = bills.all()!;
    // A write into the amount to pay must reach neither the copy's `amountBill` nor the bill in
    // the source list. The last bill has nothing due, yet its amount has a currency.
    first.amount!.value = 5;
    expect([first.amountBill?.value, BILLS[0].amountBill?.value, last.amount?.currency]).toEqual([0.1, 0.1, 'SAR']);
  });

  it.each([
    [[1], [1, 2], [1]],
    [[2], [1, 2], [2]],
    [[1], [7], [7]],
  ])('of one subscriber’s bills, %j were ticked: among %j it ticks %j', (before, list, expected) => {
    // Biller and subscription are the same for all of them, so the `id` decides as long as the
    // list has several. If only one is left, as with 7, it is ticked whatever its `id`.
    const bills = (all: number[]) => all.map((id) => new BillDetail({ id, biller: '002', subscription: '100', amountBill: due(5) }));
    expect(ids(new BillSelection(signal(bills(list)), bills(before)).selected())).toEqual(expected);
  });
});
