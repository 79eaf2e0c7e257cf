/*
 * Searches the government fees that were paid and turns the answer into entries for the shared
 * history section. The fields are made here and projected into that section, which calls back
 * through `history`: `search` to send them, `entryOf` to draw a row, `searched` to narrow the
 * list. Results come by way of the facade's `paymentHistoryResponse`, so this component keeps no
 * rows itself. The payment configuration serves twice, as the source of the selects and to find
 * the name of a row's service.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { type SadadMOIPaymentHistoryAPI, SadadMOIPaymentHistoryCmd } from '@domains/bills/models/moi';
import { isSameBiller } from '@domains/bills/models/same-biller';
import { DEFAULT_PAGINATION } from '@framework/core/codes/constants';
import { ZuiNumberFieldComponent } from '@kit/forms/amount/number-field';
import { ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { DigitsModel } from '@shared/fields/digits-model';
import { worded } from '@shared/fields/field-texts';
import { SelectComponent } from '@shared/fields/select/select';
import { billerAndService, dateRangeField, datesOf } from './history-fields';
import { type History, HistorySectionComponent } from './history-section';

/** Paid government fees. The biller only narrows the services: it isn't sent. */
@Component({
  selector: 'ravo-government-section-view',
  imports: [HistorySectionComponent, SelectComponent, ZuiDatepickerRangeFieldComponent, ZuiNumberFieldComponent],
  template: `
    <ravo-history-section [history]="history">
      <ravo-select [model]="choice.biller" />
      @if (choice.biller.value) {
        <ravo-select [model]="choice.service" />
      }
      <zui-number-field [model]="sadadReferenceNumber" />
      <zui-datepicker-range-field inputType="iOS" [model]="dateRange" />
    </ravo-history-section>
  `,
})
export class GovernmentSectionViewComponent {
  readonly #sadad = inject(SadadFacade);
  /**
   * Undefined until the configuration has come. `#serviceOf` then gives undefined, and since it
   * reads this signal, the names can appear later without a new search.
   */
  readonly #config = toSignal(this.#sadad.paymentConfigResponse.value$);

  protected readonly choice = billerAndService(this.#sadad.paymentConfigResponse, {
    label: 'private.sadad.payment_history.input_service_placeholder',
    placeholder: 'private.sadad.payment_history.input_service',
    emptyText: 'private.sadad.payment_history.input_service',
  });
  protected readonly sadadReferenceNumber = new DigitsModel(
    worded({
      label: 'private.sadad.payment_history.input_ref_number',
      placeholder: 'private.sadad.payment_history.input_ref_number_placeholder',
    }),
  );
  protected readonly dateRange = dateRangeField();

  protected readonly history: History<SadadMOIPaymentHistoryAPI> = {
    holder: this.#sadad.paymentHistoryResponse,
    search: () => {
      // No field is required here: an empty form is sent too, and the search always answers true,
      // so the section goes on to show results.
      const filter = {
        sadadReferenceNumber: this.sadadReferenceNumber.digits,
        serviceCode: this.choice.service.value,
        ...datesOf(this.dateRange),
      };
      this.#sadad.loadPaymentHistory({ query: DEFAULT_PAGINATION, body: new SadadMOIPaymentHistoryCmd(filter) });
      return true;
    },
    isPaged: true,
    // The title is the biller's text from the row itself, so a row still has one when its service
    // can't be found in the configuration.
    entryOf: (row) => ({ title: row.billerDescription, lines: [this.#serviceOf(row)], amount: row.amount, date: row.tranDate }),
    searched: (row) => ({ words: [row.billerDescription, this.#serviceOf(row)], numbers: [row.sadadRefNumber, row.amount?.display] }),
  };

  /** A row has the code as a number, the configuration as a text with leading zeros. */
  #serviceOf({ billerId, serviceCode }: SadadMOIPaymentHistoryAPI): string | undefined {
    // The biller is found first, because the code is looked up among that biller's own services.
    const biller = this.#config()?.billers?.find((one) => isSameBiller(one.billerId, billerId));
    // A key of '012' becomes 12 and matches a `serviceCode` of 12, where a comparison as texts
    // would fail. A key that isn't numeric becomes NaN and matches nothing.
    return biller?.services?.find(({ key }) => Number(key) === serviceCode)?.service?.name;
  }
}
