/*
 * Builds the fields that the payment history forms have in common, and turns a date range into the
 * two ends that a request takes. The functions that make fields use Angular's injection context,
 * so they must be called while a component or form is being constructed, for instance in a field
 * initializer. Each call gives new models, so no two forms share a value.
 */
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type Biller, type KeyServicePair, type MOIApplicationConfig } from '@domains/bills/models/moi';
import { type CodeGetResponse } from '@framework/core/state/holder';
import { type TextKey } from '@framework/i18n/text-key';
import { ZuiDatepickerRangeModel } from '@kit/forms/dates/date-models';
import { ZuiDateService } from '@kit/forms/dates/date.service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { worded } from '@shared/fields/field-texts';
import { map } from 'rxjs';

/** The texts of a select that may stay empty. */
export const optional = (label: TextKey) => worded({ label, emptyText: 'common.none_selected', placeholder: 'common.none_selected' });

/**
 * The latest date is fixed when the field is made and doesn't move while the form stays open.
 */
export const dateRangeField = () =>
  new ZuiDatepickerRangeModel({
    ...worded({ label: 'common.from', labelTo: 'common.to', placeholder: 'common.date_format', placeholderTo: 'common.date_format' }),
    maxDate: inject(ZuiDateService).createGregorianDate(),
    allowControls: false,
  });

/** Half a range sends the end that it has. */
export const datesOf = ({ value }: ZuiDatepickerRangeModel) => ({
  dateFrom: value?.from?.toJSON() ?? undefined,
  dateTo: value?.to?.toJSON() ?? undefined,
});

/** A government biller, and one of its services while there is a biller. */
export function billerAndService(
  config: CodeGetResponse<MOIApplicationConfig>,
  serviceTexts: Readonly<Record<'label' | 'placeholder' | 'emptyText', TextKey>>,
) {
  const biller = new ZuiAutocompleteModel<Biller, Biller | null>({
    ...optional('private.sadad.payment_history.group_id_label'),
    source: config,
    data: config.valueNotNull$.pipe(map(({ billers }) => billers)),
    // The whole biller is the value, not its id, because the services are read from it below.
    valueGetter: (choice) => choice,
    textGetter: ({ fullName }) => fullName ?? '',
  });
  const service = new ZuiAutocompleteModel<KeyServicePair, string | undefined>({
    ...worded(serviceTexts),
    valueGetter: ({ key }) => key,
    textGetter: (pair) => pair.service?.name ?? '',
  });
  // Ends with the component or form in whose construction this was called.
  biller.valueChange$.pipe(takeUntilDestroyed()).subscribe((chosen) => {
    service.setData(chosen?.services ?? []);
    // The new list is set first. A service that the new biller has too stays chosen, and one that
    // it lacks is emptied, so that no service of another biller is sent.
    if (!service.findSelected(chosen?.services)) service.value = null;
  });
  return { biller, service };
}
