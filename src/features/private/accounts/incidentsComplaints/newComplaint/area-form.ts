/*
 * Holds three dependent choices, where the list of each is found by the code chosen above it.
 * Areas come from `ComplaintsFacade`; sub-areas and services are computed from them and fed into
 * the models as observables. A change above empties the choice below, and `request` turns the
 * three values into what is sent to the bank.
 */
import { computed, effect, inject } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ComplaintsFacade } from '@domains/settings/facades/complaints-facade';
import { ComplaintsFieldsRequest } from '@domains/settings/models/complaints';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { type ZuiFieldModel } from '@kit/forms/model/field-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiValidators } from '@kit/forms/model/validators';
import { distinctUntilChanged, skip, startWith } from 'rxjs';

interface Subject {
  readonly code?: string;
  readonly description?: string;
}

/**
 * Gives `undefined` for a missing list as well as for a code that isn't in it.
 */
const chosenOf = <T extends Subject>(subjects: readonly T[] | null | undefined, code: string | null | undefined) =>
  subjects?.find((subject) => subject.code === code);

/**
 * Changes the first letter alone: `lost CARD` becomes `Lost CARD`, and an empty text stays empty.
 */
const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Area, sub-area and service, each chosen among what the one before offers. Begins with what was chosen before. */
export class ComplaintAreaForm extends ZuiFormModel {
  readonly #texts = inject(TranslateService);
  readonly #complaints = inject(ComplaintsFacade);
  readonly #areas = toSignal(this.#complaints.complaintsAreasResponse.value$);

  readonly area = this.#select('area');
  readonly subarea = this.#select('subarea');
  readonly service = this.#select('service', capitalised);

  /** No list, not an empty one, while the choice above is unknown: a restored value waits for the tree. */
  readonly subAreas = computed(() => {
    // An area that has no sub-areas gives `[]`, which still counts as true, so the page shows the
    // select with nothing in it.
    const area = chosenOf(this.#areas(), this.area.value);
    return area && (area.subAreas ?? []);
  });
  readonly #services = computed(() => chosenOf(this.subAreas(), this.subarea.value)?.services);
  readonly hasServices = computed(() => !!this.#services()?.length);

  constructor() {
    super();
    this.init();
    this.area.setData(this.#complaints.complaintsAreasResponse);
    this.subarea.setData(toObservable(this.subAreas));
    this.service.setData(toObservable(this.#services));
    // The area has no direct link to the service, which is emptied by way of the sub-area.
    this.#emptyOnChange(this.area, this.subarea);
    this.#emptyOnChange(this.subarea, this.service);
    effect(() => this.service.setDisabledNoEmit(!this.hasServices()));
  }

  request(): ComplaintsFieldsRequest {
    const [areaCode, subAreaCode, serviceCode] = [this.area, this.subarea, this.service].map(({ value }) => value ?? undefined);
    // A service code left from another sub-area is not sent when the present one has no services.
    return new ComplaintsFieldsRequest({ areaCode, subAreaCode, serviceCode: this.hasServices() ? serviceCode : undefined });
  }

  #select(name: 'area' | 'subarea' | 'service', written = (text: string) => text) {
    return new ZuiAutocompleteModel<Subject, string | null | undefined>({
      label: this.#texts.stream(`private.accounts.incidents_complaints.${name}`),
      placeholder: this.#texts.stream(`private.accounts.incidents_complaints.${name}_placeholder`),
      emptyText: this.#texts.stream(`private.accounts.incidents_complaints.${name}_empty`),
      defaultValue: this.#complaints.newComplaintForm?.[name],
      // The model's value is the code and not the whole subject, which is what `chosenOf` compares
      // with.
      valueGetter: ({ code }) => code,
      textGetter: ({ description = '' }) => written(description),
      validators: [ZuiValidators.required],
    });
  }

  #emptyOnChange(above: ZuiFieldModel, below: ZuiFieldModel): void {
    // Lets through real changes alone. If `A` was restored and the model reports `A`, then `B`,
    // the stream is `A, A, B`, without repeats `A, B`, and after the skip just `B`. Otherwise the
    // restored choice below could be emptied at the start.
    above.valueChange$.pipe(startWith(above.value), distinctUntilChanged(), skip(1), takeUntilDestroyed()).subscribe(() => {
      below.value = null;
      // The customer hasn't touched the emptied field yet, so it shouldn't greet them with an
      // error.
      below.hideErrorsInView();
    });
  }
}
