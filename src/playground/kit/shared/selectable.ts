/*
 * Exercises the selectable wrapper in three setups, bills with checkboxes, a recharge with preset
 * amounts and a radio list, and then the fields of a history search. The lists hand their data and
 * preselection to the wrapper, and the bills report their selection back through an output that
 * updates a counter. The search fields work on the models of a single form object, which is not
 * submitted anywhere on this page.
 */
import { Component, inject, signal } from '@angular/core';
import { Amount } from '@domains/common/models/amount';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiNumberRangeFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { TransactionHistoryFilterForm } from '@shared/accounts/history/transaction-history-filter';
import { SelectableWrapperComponent } from '@shared/fields/selectable-wrapper/selectable-wrapper';
import { SayPipe } from '../say';

/**
 * The display text is built from the raw number and is not padded to two decimals: 245.5 gives
 * "SAR 245.5" and 80 gives "SAR 80".
 */
const sar = (value: number) => new Amount({ value, currency: 'SAR', decimals: 2, display: `SAR ${value}` });

/**
 * The second line of a bill is fixed digits followed by its id, so bill 1 reads 1000000001. The
 * wrapper passes the entry to itemTemplate as the implicit value, which let-bill and let-delivery
 * pick up.
 */
@Component({
  imports: [
    SayPipe,
    SelectableWrapperComponent,
    ZuiDatepickerRangeFieldComponent,
    ZuiNumberRangeFieldComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextComponent,
  ],
  template: `
    <h2 class="p-title">Bills to pay</h2>
    <ravo-selectable-wrapper showAmount [data]="bills" [defaultData]="firstBill" (selectedItems)="count.set($event.length)">
      <ng-template #itemTemplate let-bill>
        <zui-text type="line" fontType="primary-medium">{{ bill.name | say }}</zui-text>
        <div>
          <zui-text type="line" fontSize="s" color="secondary">100000000{{ bill.id }}</zui-text>
        </div>
      </ng-template>
    </ravo-selectable-wrapper>
    <p>{{ count() }}</p>
    <h2 class="p-title">Recharge</h2>
    <ravo-selectable-wrapper showAmount [showCheckbox]="false" [amounts]="amounts" [data]="phones">
      <ng-template #itemTemplate>0501234567</ng-template>
    </ravo-selectable-wrapper>
    <h2 class="p-title">One of them</h2>
    <ravo-selectable-wrapper typeRadio [data]="deliveries" [defaultData]="post">
      <ng-template #itemTemplate let-delivery>{{ delivery.name | say }}</ng-template>
    </ravo-selectable-wrapper>
    <h2 class="p-title">Search of a history</h2>
    <zui-radio-toggle-field type="compact" [model]="form.transactionHistoryType" />
    <zui-datepicker-range-field inputType="iOS" [model]="form.datePickerRange" />
    <zui-number-range-field thousandSeparator [model]="form.inputRangeField" />
    <zui-radio-toggle-field type="compact" [model]="form.inOut" />
  `,
})
export class SelectableSamples {
  /**
   * Starts at 0 and takes the length of the list on a selectedItems event, so it shows a
   * preselected bill only once the wrapper emits.
   */
  protected readonly count = signal(0);
  protected readonly bills = [
    { id: 1, name: 'Saudi Electricity Company|الشركة السعودية للكهرباء', amount: sar(245.5) },
    { id: 2, name: 'Water|المياه', amount: sar(80) },
    { id: 3, name: 'Paid already|مدفوعة', amount: sar(12000), disabled: true },
  ];
  /**
   * slice makes a new one-entry array around the same bill object, so the preselection and the
   * list share that object. Field initializers run from top to bottom, hence bills must stay above
   * this line.
   */
  protected readonly firstBill = this.bills.slice(0, 1);
  protected readonly phones = [{ id: 1, amount: sar(20) }];
  /**
   * map also passes the index and the array, which sar ignores because it takes one parameter.
   */
  protected readonly amounts = [10, 20, 50, 100].map(sar);
  protected readonly deliveries = [
    { id: 1, name: 'By e-mail|بالبريد الإلكتروني' },
    { id: 2, name: 'By post|بالبريد' },
  ];
  /**
   * Drops the first delivery and keeps the rest, here just the entry with id 2; a third delivery
   * would join the preselection.
   */
  protected readonly post = this.deliveries.slice(1);
  /**
   * inject needs an injection context, which a field initializer has; the same call in a later
   * event handler would throw.
   */
  protected readonly form = new TransactionHistoryFilterForm(inject(TranslateService));
}
