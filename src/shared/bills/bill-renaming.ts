import { DestroyRef, inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { type ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { type Renaming } from './rename';

/** Renames the bill that was picked in a list. The field begins with its name. */
export function renamingOfSelectedBill(name: ZuiTextFieldModel): Pick<Renaming, 'name' | 'save'> {
  const bills = inject(BillsFacade);
  const bill = bills.selectedBill;
  inject(DestroyRef).onDestroy(() => bills.selectedBill === bill && (bills.selectedBill = null));
  name.value = bill?.nickname;
  return { name, save: (nickname) => bills.updateNicknameBill(new BillDetail({ ...bill?.json(), nickname })) };
}
