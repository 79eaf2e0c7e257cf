import { Component, input } from '@angular/core';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiNumberRangeFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiNamedByDirective } from '@kit/forms/frame/named-by';
import { ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { SelectComponent } from '@shared/fields/select/select';
import { type HistorySearch } from './history-search';

/** When: a period or two dates, and the choice between them where there is one. */
@Component({
  selector: 'ravo-history-time',
  imports: [SelectComponent, TranslatePipe, ZuiDatepickerRangeFieldComponent, ZuiRadioToggleFieldComponent],
  template: `
    @if (offersDates()) {
      <zui-radio-toggle-field type="compact" [groupName]="'common.search' | translate" [model]="form().transactionHistoryType" />
    }
    @if (form().isByPeriod) {
      <ravo-select [model]="form().period" />
    } @else {
      <zui-datepicker-range-field inputType="iOS" [model]="form().datePickerRange" />
    }
  `,
  styleUrl: './search-fields.css',
})
export class HistoryTimeComponent {
  readonly form = input.required<HistorySearch>();
  readonly offersDates = input(true);
}

/** What else narrows a search down. */
@Component({
  selector: 'ravo-history-filters',
  imports: [SelectComponent, TranslatePipe, ZuiNamedByDirective, ZuiNumberRangeFieldComponent, ZuiRadioToggleFieldComponent],
  template: `
    <!-- The dates above are from and to, too. -->
    <span id="amounts" hidden>{{ 'common.amount' | translate }}</span>
    <zui-number-range-field zuiNamedBy="amounts" [model]="form().inputRangeField" />
    <zui-radio-toggle-field type="compact" [groupName]="form().typeTrans.label" [model]="form().inOut" />
    <ravo-select [model]="form().typeTrans" />
    <ravo-select [model]="form().beneficiaryType" />
    @if (form().beneficiaryType.value) {
      <ravo-select showSearch [model]="form().beneficiaryId" />
    }
  `,
  styleUrl: './search-fields.css',
})
export class HistoryFiltersComponent {
  readonly form = input.required<HistorySearch>();
}
