/*
 * Holds the fields for looking up a bill: the biller's group, the biller and the subscriber
 * number. The group narrows the list of billers, so a change of group or a newly loaded list
 * offers the billers again and settles which one is chosen. The form must be created in an
 * injection context, because it injects the texts and ties its subscriptions to the creator's
 * life.
 */
import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type BillerBasic, BillerGroup } from '@domains/bills/models/bill-payments';
import { type BillDetail } from '@domains/bills/models/registered-bill';
import { isSameBiller } from '@domains/bills/models/same-biller';
import { type CodeGetResponse } from '@framework/core/state/holder';
import { TranslateService } from '@framework/i18n/translate-service';
import { ZuiAutocompleteModel } from '@kit/forms/model/autocomplete-model';
import { ZuiFormModel } from '@kit/forms/model/form-model';
import { ZuiTextFieldModel } from '@kit/forms/model/text-models';
import { ZuiValidators } from '@kit/forms/model/validators';
import { byId } from '@shared/bills/bill-fields';
import { worded } from '@shared/fields/field-texts';

const ALL_GROUPS = 0;

/** Begins with the bill that was looked up before, if any. Whenever there are other billers to choose from, the first of them is chosen. */
export class OneTimeSadadPaymentMainForm extends ZuiFormModel {
  readonly #all = new BillerGroup({ id: ALL_GROUPS, description: inject(TranslateService).instant('common.all') });
  /**
   * The complete list as loaded. Filtering starts from it each time, so that a wider group brings
   * billers back.
   */
  #billers: readonly BillerBasic[] = [];

  readonly selectGroupBiller = new ZuiAutocompleteModel<BillerGroup, number | undefined>({
    ...byId,
    ...worded({ label: 'private.sadad.one_time_sadad_payment.biller' }),
    data: [this.#all],
    defaultValue: ALL_GROUPS,
  });
  readonly selectBiller = new ZuiAutocompleteModel<BillerBasic, string | undefined>({
    ...byId,
    ...worded({ label: 'private.sadad.one_time_sadad_payment.biller', emptyText: 'common.please_select' }),
    searchBy: 'description',
    validators: [ZuiValidators.required],
  });
  readonly subscriberNumber = new ZuiTextFieldModel({
    ...worded({ label: 'private.sadad.one_time_sadad_payment.subscriber_number' }),
    validators: [ZuiValidators.required, ZuiValidators.onlyNumbers],
  });

  constructor(groups: CodeGetResponse<BillerGroup[]>, billers: CodeGetResponse<BillerBasic[]>, lookedUp?: BillDetail | null) {
    super();
    // Called here because the fields of this class exist only after super() has returned.
    this.init();
    this.selectGroupBiller.source = groups;
    this.selectBiller.source = billers;
    // The entry for all groups stays first, ahead of the loaded ones.
    groups.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((list) => this.selectGroupBiller.setData([this.#all, ...list]));
    billers.valueNotNull$.pipe(takeUntilDestroyed()).subscribe((list) => {
      this.#billers = list;
      // A choice already made survives a new list; before that, the biller of the earlier bill is
      // tried.
      this.#offerBillers(this.selectBiller.value ?? lookedUp?.biller);
    });
    // A logo may name a group that isn't offered, which empties the group but must not choose another biller.
    this.selectGroupBiller.valueChange$
      .pipe(takeUntilDestroyed())
      .subscribe((group) => this.#offerBillers(group === null ? this.selectBiller.value : undefined));
    this.subscriberNumber.value = lookedUp?.subscription ?? null;
  }

  /** With its first group. */
  choose({ id, billerGroups }: BillerBasic): void {
    // Group first: its change selects the first biller of that group, which the next line then
    // replaces. The other way round, the tapped biller would be lost.
    this.selectGroupBiller.value = billerGroups?.[0] ?? ALL_GROUPS;
    this.selectBiller.value = id;
  }

  #offerBillers(chosen: string | null | undefined): void {
    const group = this.selectGroupBiller.value;
    // Both 0 and an emptied group let all billers through.
    const billers = this.#billers.filter(({ billerGroups }) => !group || billerGroups?.includes(group));
    this.selectBiller.setData(billers);
    // Takes the id from the offered list, not the one passed in. Say A is in group 1, B in groups
    // 1 and 2, and C in group 2. Under group 2, a chosen C stays, while a chosen A isn't offered
    // and B takes its place. An empty list leaves no biller.
    this.selectBiller.value = (billers.find(({ id }) => isSameBiller(id, chosen)) ?? billers.at(0))?.id;
  }
}
