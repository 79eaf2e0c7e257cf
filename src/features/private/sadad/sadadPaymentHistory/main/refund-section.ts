/*
 * Finds refunds of government fees, either by the refund's id or by the biller with its service,
 * status and bank. The form model holds the fields, decides which of them are required, and builds
 * the request in `filter`. The component shows the fields of the chosen way and connects the form
 * to the shared history section. Control runs from the section's search to `form.check()`, and on
 * to the facade if the form is valid. The rows return through `refundHistoryResponse`.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { SadadFacade } from '@domains/bills/facades/sadad-facade';
import { MOIRefundStatusCmdAPI, type RefundRecordAPI, type SadadBank } from '@domains/bills/models/moi';
import { DEFAULT_PAGINATION } from '@framework/core/codes/constants';
import { type KeyDescriptionResponse } from '@framework/core/codes/key-description';
import { TranslateService } from '@framework/i18n/translate-service';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiRadioToggleFieldComponent } from '@kit/forms/choice/radio-toggle-field';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiSelectModel } from '@kit/forms/model/select-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { ZuiDatepickerRangeFieldComponent } from '@kit/forms/pickers/date-field';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { byId } from '@shared/bills/bill-fields';
import { worded } from '@shared/fields/field-texts';
import { SelectComponent } from '@shared/fields/select/select';
import { translatedChoices } from '@shared/fields/translated-choices';
import { map, startWith } from 'rxjs';
import { billerAndService, dateRangeField, datesOf, optional } from './history-fields';
import { type History, HistorySectionComponent } from './history-section';

const { required, noEmojis } = ZuiValidators;

/** Searches by a refund's id or by its biller. Only the fields of that way are required, and a change of way empties all. */
class RefundHistorySearchForm extends ZuiFormModel {
  /**
   * Declared before the fields, since their initializers read it for their lists.
   */
  readonly #config = inject(SadadFacade).refundConfigResponse;
  readonly #choice = billerAndService(this.#config, {
    label: 'private.sadad.payment_history.input_service',
    placeholder: 'private.sadad.payment_history.input_service_placeholder',
    emptyText: 'private.sadad.payment_history.input_service',
  });

  /**
   * Its value decides which fields the template shows, which validators `#prepare` sets, and what
   * `radioSel` tells the server.
   */
  readonly refundHistorySections = new ZuiSelectModel<unknown, 'BYID' | 'BYBILLER'>({
    data: translatedChoices(inject(TranslateService), [
      ['BYID', 'private.sadad.payment_history.input_refund_id'],
      ['BYBILLER', 'private.sadad.payment_history.input_biller'],
    ]),
    defaultValue: 'BYID',
  });
  readonly refundId = new ZuiTextFieldModel(
    worded({
      label: 'private.sadad.payment_history.input_refund_id',
      placeholder: 'private.sadad.payment_history.input_refund_id_placeholer',
    }),
  );
  /**
   * The two models come from one `billerAndService` call, which keeps the service in step with the
   * biller. Made apart, they would lose that link.
   */
  readonly biller = this.#choice.biller;
  readonly service = this.#choice.service;
  readonly statusId = new ZuiAutocompleteModel<KeyDescriptionResponse, string | undefined>({
    ...worded({
      label: 'private.sadad.payment_history.label_refund_status',
      placeholder: 'private.sadad.payment_history.label_refund_status_placeholder',
      emptyText: 'private.sadad.payment_history.label_refund_status_placeholder',
    }),
    source: this.#config,
    data: this.#config.valueNotNull$.pipe(map(({ id }) => id)),
    // The key is sent as `statusId`, while the customer sees the text that `byId` gives.
    valueGetter: ({ key }) => key,
    textGetter: byId.textGetter,
  });
  /**
   * Its value is the bank's BIC and its text the short name. A bank without a short name is listed
   * with an empty text.
   */
  readonly ownerBankId = new ZuiAutocompleteModel<SadadBank, string | undefined>({
    ...optional('private.sadad.payment_history.label_owner_bank'),
    source: this.#config,
    data: this.#config.valueNotNull$.pipe(map(({ banks }) => banks)),
    valueGetter: ({ bankBICCode }) => bankBICCode,
    textGetter: ({ shortName }) => shortName ?? '',
  });
  readonly dateRange = dateRangeField();

  constructor() {
    super();
    // Runs once the field initializers are done, so the models exist by then.
    this.init();
    // The toggle begins at 'BYID' by default, which is no change. Starting the stream with that
    // value makes `#prepare` run at once. Without it no validators would be set until the customer
    // switched, and an empty id could be sent.
    this.refundHistorySections.valueChange$.pipe(startWith('BYID'), takeUntilDestroyed()).subscribe((way) => this.#prepare(way === 'BYID'));
  }

  /**
   * Built anew at each reading, from what the fields hold then. Fields of the other way were
   * emptied by `#prepare`, so they bring no leftovers into the request.
   */
  get filter(): MOIRefundStatusCmdAPI {
    return new MOIRefundStatusCmdAPI({
      radioSel: this.refundHistorySections.value,
      refundId: this.refundId.value ?? undefined,
      biller: this.biller.value?.id,
      service: this.service.value,
      statusId: this.statusId.value,
      ownerBankId: this.ownerBankId.value,
      ...datesOf(this.dateRange),
    });
  }

  /**
   * Runs at the start and at each change of way. It empties the fields first and then sets the
   * validators for the new way.
   */
  #prepare(isById: boolean): void {
    const ofBiller = [this.biller, this.service, this.statusId, this.ownerBankId];
    for (const field of [this.refundId, this.dateRange, ...ofBiller]) {
      // As this emits nothing, the subscription in `billerAndService` doesn't react to the emptied
      // biller. That is why the service is in the list as well.
      field.setValueNoEmit(null);
      field.hideErrorsInView();
    }
    // The range may stay empty in both ways.
    this.dateRange.validators = [];
    // By id, `refundId` is required and the four fields of the biller have no validators. By
    // biller it is the reverse: an empty `refundId` passes, as `noEmojis` is all that is left on
    // it. A hidden field that stayed required would block the search with an error that nobody
    // sees.
    this.refundId.validators = isById ? [required, noEmojis] : [noEmojis];
    for (const field of ofBiller) field.validators = isById ? [] : [required];
  }
}

/** Government fees that were asked back. */
@Component({
  selector: 'ravo-refund-section-view',
  imports: [
    HistorySectionComponent,
    SelectComponent,
    TranslatePipe,
    ZuiDatepickerRangeFieldComponent,
    ZuiRadioToggleFieldComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    <ravo-history-section [history]="history">
      <zui-radio-toggle-field type="compact" [groupName]="'common.search' | translate" [model]="form.refundHistorySections" />
      @if (form.refundHistorySections.value === 'BYID') {
        <zui-text-field class="zui-form-field--ltr" replaceArabicNumbers [model]="form.refundId" />
      } @else {
        <ravo-select [model]="form.biller" />
        @if (form.biller.value) {
          <ravo-select [model]="form.service" />
        }
        <ravo-select [model]="form.statusId" />
        <ravo-select [model]="form.ownerBankId" />
        @if (form.biller.value) {
          <zui-datepicker-range-field inputType="iOS" [model]="form.dateRange" />
        }
      }
    </ravo-history-section>
  `,
})
export class RefundSectionViewComponent {
  readonly #sadad = inject(SadadFacade);

  /**
   * Made in an initializer because the form itself injects and ties its subscriptions to this
   * component's life.
   */
  protected readonly form = new RefundHistorySearchForm();
  protected readonly history: History<RefundRecordAPI> = {
    holder: this.#sadad.refundHistoryResponse,
    // Answers false for an invalid form, so the section keeps the results it has. `filter` is read
    // after the check has passed.
    search: () => {
      const isValid = this.form.check();
      if (isValid) this.#sadad.loadRefundHistory({ query: DEFAULT_PAGINATION, body: this.form.filter });
      return isValid;
    },
    isPaged: true,
    // A refund has no amount here, so the entry leaves it out, and the list can be narrowed by
    // words alone.
    entryOf: (row) => ({ title: row.ownerBankId, lines: [row.refundId, row.displayStatus?.value], date: row.refundProcessDate }),
    searched: (row) => ({ words: [row.ownerBankId, row.refundId, row.displayStatus?.value] }),
  };
}
