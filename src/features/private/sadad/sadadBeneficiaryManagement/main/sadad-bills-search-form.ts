/*
 * Holds the three search fields for registered bills and turns them into a query. On creation it
 * asks the facade for the billers and their groups, and choosing a group asks for that group's
 * billers. Their answers arrive through billersResponse, where a chosen biller is carried over
 * into the new list before the select gets it.
 */
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { type BillerBasic, type BillerGroup } from '@domains/bills/models/bill-payments';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { byId } from '@shared/bills/bill-fields';
import { worded } from '@shared/fields/field-texts';
import { isNotNil } from 'es-toolkit/predicate';
import { filter, scan } from 'rxjs';

/** A group narrows the billers to choose from. Emptying it leaves them as they are. */
export class SadadBillsSearchForm extends ZuiFormModel {
  readonly #bills = inject(BillsFacade);

  readonly billerGroupSelect = new ZuiAutocompleteModel<BillerGroup, number | undefined>({
    ...byId,
    ...worded({
      label: 'private.sadad.beneficiary_management.biller_group_label',
      placeholder: 'private.sadad.beneficiary_management.biller_group_placeholder',
      emptyText: 'private.sadad.beneficiary_management.biller_group_empty',
    }),
    data: this.#bills.billersGroupResponse,
  });
  readonly billerSelect = new ZuiAutocompleteModel<BillerBasic, string | undefined>({
    ...byId,
    ...worded({
      label: 'private.sadad.beneficiary_management.biller_label',
      placeholder: 'common.search',
      emptyText: 'private.sadad.beneficiary_management.biller_empty',
    }),
    source: this.#bills.billersResponse,
    searchBy: 'description',
  });
  readonly subscriberNumberInput = new ZuiTextFieldModel({
    ...worded({
      label: 'private.sadad.beneficiary_management.subscriber_number_label',
      placeholder: 'private.sadad.beneficiary_management.subscriber_number_placeholder',
    }),
    validators: [ZuiValidators.maxLength(30), ZuiValidators.phoneNumber],
    // Keeps the digits of a number that is pasted in groups, as it stands on a bill. The bank knows it without blanks and hyphens.
    preventInput: /\D/g,
  });

  constructor() {
    super();
    // The field models exist once super() has returned, so init() can't run earlier.
    this.init();
    this.#bills.loadBillers();
    this.#bills.loadBillersGroup();
    this.#bills.billersResponse.valueNotNull$
      .pipe(
        scan((before, billers) => this.#withChosen(billers, before)),
        takeUntilDestroyed(),
      )
      .subscribe((billers) => this.billerSelect.setData(billers));
    // An emptied group gives no id to load by, so it is filtered out and no request is made.
    this.billerGroupSelect.valueChange$.pipe(filter(isNotNil), takeUntilDestroyed()).subscribe((groupId) => {
      this.#bills.loadBillersByGroupId({ params: { groupId } });
    });
  }

  get query() {
    // An empty subscriber number becomes undefined, not an empty string.
    return {
      groupId: this.billerGroupSelect.value,
      billerCompany: this.billerSelect.value,
      subscriberNumber: this.subscriberNumberInput.value || undefined,
    };
  }

  /** The chosen biller stays through a change of group, so it has to stay on show. */
  #withChosen(billers: BillerBasic[], before: BillerBasic[]): BillerBasic[] {
    // The chosen biller is looked up in the old list, since the new one may lack it. With A chosen
    // from [A, B], a group that brings [C, D] shows [A, C, D]. If A is in the new list too, that
    // list stays as it is and A isn't doubled.
    const chosen = this.billerSelect.findSelected(before);
    return chosen && !this.billerSelect.findSelected(billers) ? [chosen, ...billers] : billers;
  }
}
