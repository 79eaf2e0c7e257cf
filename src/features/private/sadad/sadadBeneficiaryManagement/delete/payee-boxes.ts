import { inject } from '@angular/core';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { type TextKey } from '@framework/i18n/text-key';
import { type BoxRow, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

/** The bill or beneficiary that was picked in the list. A bill names its biller in words, a beneficiary by its code. */
export function payeeBoxes(title: TextKey, biller: 'billerDescription' | 'biller'): readonly RecordBox[] {
  const payee = inject(BillsFacade).selectedBill;
  const rows: BoxRow[] = [
    ['private.sadad.beneficiary_management.short_name_label', payee?.nickname],
    ['private.sadad.beneficiary_management.biller_label', payee?.[biller]],
    ['private.sadad.beneficiary_management.subscription_label', payee?.subscription],
  ];
  return [{ title, rows: rows.filter(([, value]) => value) }];
}
