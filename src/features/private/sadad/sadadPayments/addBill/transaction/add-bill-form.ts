/*
 * Holds the fields for a new bill and keeps the list of billers in step with the chosen group.
 * Choosing a group makes the facade load billers, and the answer reaches the dropdown through
 * `billersResponse`. Both dropdowns filter their lists by the text typed into them. At the end
 * `bill` turns the values into the record that the transaction is created from.
 */
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { type BillerBasic, BillerGroup } from '@domains/bills/models/bill-payments';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { isSameBiller } from '@domains/bills/models/same-biller';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiDropdownModel } from '@kit/forms/model/dropdown-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { byId } from '@shared/bills/bill-fields';
import { worded } from '@shared/fields/field-texts';
import { atMost } from '@shared/fields/validators/app-validators';
import { found } from '@shared/text/found';
import { combineLatest, filter, map, type Observable, startWith, takeUntil } from 'rxjs';
import { BILL_NAME_VALIDATORS } from '../../bill-name';

/**
 * Marks the entry added on this side. It is compared in `#groupChosen` and never used to load a
 * group.
 */
const ALL_GROUPS = -1;

type Described = BillerGroup | BillerBasic;
/**
 * Both dropdowns have the whole record as their value, because `bill` needs the biller's id and
 * its description.
 */
const asRecords = {
  valueGetter: <T>(choice: T) => choice,
  textGetter: byId.textGetter,
  searchable: true,
  validators: [ZuiValidators.required],
};

/** Gives a dropdown its list, as far as its search finds it. */
function offer<T extends Described>(field: ZuiDropdownModel<T, T | null>, list: Observable<T[]>): void {
  // The search starts as an empty text, since `combineLatest` gives nothing until both sides have
  // a value. Without it the list would stay away until the customer typed.
  const searched = combineLatest([list, field.searchBy$.pipe(startWith(''))]);
  field.setData(searched.pipe(map(([choices, text]) => found(choices, text, ({ description }) => ({ words: [description] })))));
}

/** Begins with the bill of the last transaction, for a customer who comes back from confirming it. */
export class AddBillFormModel extends ZuiFormModel {
  readonly #bills = inject(BillsFacade);
  /**
   * Must stand above the text fields, whose defaults read it. Undefined when there was no
   * transaction, and the fields then begin empty.
   */
  readonly #before = this.#bills.addBillTransactionResponse.value?.bill;
  readonly #all = new BillerGroup({ id: ALL_GROUPS, description: inject(TranslateService).instant('common.all') });

  /**
   * Begins at all groups, so being required doesn't force the customer to narrow the billers.
   */
  readonly selectBillerGroup = new ZuiDropdownModel<BillerGroup, BillerGroup | null>({
    ...asRecords,
    ...worded({
      label: 'private.sadad.payments.biller_group',
      emptyText: 'private.sadad.payments.biller_group',
      searchEmptyText: 'private.sadad.payments.search_group',
    }),
    defaultValue: this.#all,
  });
  readonly selectBiller = new ZuiDropdownModel<BillerBasic, BillerBasic | null>({
    ...asRecords,
    ...worded({
      label: 'private.sadad.payments.biller',
      emptyText: 'common.please_select',
      searchEmptyText: 'private.sadad.payments.search_biller',
    }),
  });
  readonly subscriberNumber = new ZuiTextFieldModel({
    ...worded({ label: 'private.sadad.payments.subscriber_number', placeholder: 'private.sadad.payments.placeholder_subscriber_number' }),
    defaultValue: this.#before?.subscription,
    validators: [ZuiValidators.required, ZuiValidators.onlyNumbers, atMost(15)],
  });
  readonly billName = new ZuiTextFieldModel({
    ...worded({ label: 'private.sadad.payments.short_name', placeholder: 'private.sadad.payments.placeholder_short_name' }),
    defaultValue: this.#before?.nickname,
    validators: BILL_NAME_VALIDATORS,
  });

  /**
   * The lists and subscriptions are set up after `init()`. The biller can't be given as a default
   * like the two texts: it is a record from a list that may not have come yet, so it is sought
   * once the list is there.
   */
  constructor() {
    super();
    this.init();
    this.#bills.getInitialAddBillData();
    const billers = this.#bills.billersResponse.valueNotNull$;
    // Starts with no groups, so that the entry for all of them can be chosen before the others
    // have loaded.
    const groups = this.#bills.billersGroupResponse.valueNotNull$.pipe(startWith([]));
    offer(this.selectBillerGroup, groups.pipe(map((list) => [this.#all, ...list])));
    offer(this.selectBiller, billers);

    this.selectBillerGroup.valueChange$.pipe(takeUntilDestroyed()).subscribe((group) => this.#groupChosen(group));
    billers
      .pipe(
        map((list) => list.find(({ id }) => isSameBiller(id, this.#before?.biller))),
        filter(Boolean),
        // Once, and never over what the customer has done since.
        takeUntil(this.selectBiller.valueChange$),
        takeUntilDestroyed(),
      )
      .subscribe((biller) => (this.selectBiller.value = biller));
  }

  /**
   * One name fills both `description` and `nickname`. Read it after `check()`, as an unfinished
   * form gives undefined for what is missing.
   */
  get bill(): BillDetail {
    const [biller, name] = [this.selectBiller.value, this.billName.value ?? undefined];
    return new BillDetail({
      biller: biller?.id,
      billerDescription: biller?.description,
      description: name,
      nickname: name,
      subscription: this.subscriberNumber.value ?? undefined,
    });
  }

  /**
   * An emptied group is set back to the entry for all, so the field doesn't stay blank. For all
   * groups the full list is loaded and the chosen biller is kept.
   */
  #groupChosen(group: BillerGroup | null): void {
    if (group?.id === undefined) this.selectBillerGroup.value = this.#all;
    else if (group.id === ALL_GROUPS) this.#bills.loadBillers();
    else {
      // The biller may not belong to the new group, so it is emptied before that group's billers
      // are asked for.
      this.selectBiller.value = null;
      this.#bills.loadBillersByGroupId({ params: { groupId: group.id } });
    }
  }
}
