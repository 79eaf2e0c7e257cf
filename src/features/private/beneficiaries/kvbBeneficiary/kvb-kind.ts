/*
 * Describes the kvb kind of beneficiary to the shared views: their texts, the boxes they show, the
 * facade calls they make and what happens on each way out. The facade is injected once, and the
 * returned functions close over it, so kvbKind has to be called in an injection context.
 */
import { inject } from '@angular/core';
import { BeneficiariesKvbFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { type BeneficiaryKind, detailsBox, leavesAnyway, leavesIfCancelled } from '@shared/beneficiaries/beneficiary-kind';

export function kvbKind(): BeneficiaryKind {
  const facade = inject(BeneficiariesKvbFacade);
  return {
    facade,
    add: {
      title: 'private.transfers.kvb.add_beneficiary_title',
      success: 'private.transfers.kvb.add_beneficiary_success_message',
      // The beneficiary may be absent. The box then still has its three rows, with undefined as
      // their values.
      boxes: ({ newBeneficiary: added }) => [
        {
          title: 'common.to',
          step: 'back',
          rows: [
            ['private.transfers.kvb.beneficiary_short_name_label', added?.nickName],
            ['private.transfers.kvb.beneficiary_fullname_label', added?.name],
            ['private.transfers.kvb.beneficiary_account_label', added?.account?.number],
          ],
        },
      ],
      // Wrapped because the facade wants the id inside a params object, while read is given the
      // bare id.
      read: (id) => facade.getAddBeneficiaryById({ params: { id } }),
      confirm: facade.patchAddBeneficiaryKvb,
      cancel: facade.patchCancelAddBeneficiaryKvb,
      done: 'beneficiaryAddSummary',
      exits: { back: 'back', cancel: { cancels: 'first', event: 'finish', clear: (cancelled) => cancelled && facade.reset() } },
    },
    activate: {
      text: 'private.transfers.kvb.add_beneficiary_activation_phone',
      loadList: () => facade.loadKvbBeneficiaries(),
      // The call-back needs the id of the beneficiary, which is looked up in the list by account
      // number. If no listed entry has that number, or the entry has no id, the reference result
      // serves instead, read as a decimal: '4711' gives 4711.
      call({ newBeneficiary, referenceResult = '' }, list) {
        const listed = list.find(({ account }) => account?.number === newBeneficiary?.account?.number);
        return facade.postKvbActivationCallback(listed?.id ?? parseInt(referenceResult, 10));
      },
    },
    delete: {
      title: 'private.transfers.kvb.delete_beneficiary_title',
      warning: 'private.transfers.kvb.sure_delete_beneficiari',
      success: 'private.transfers.kvb.delete_success',
      box: detailsBox('kvb'),
      deletedTitle: 'private.transfers.international.beneficiary_details',
      loadList: () => facade.loadKvbBeneficiaries(),
      create: facade.postDeleteBeneficiaryKvb,
      confirm: facade.patchDeleteBeneficiaryKvb,
      cancel: facade.patchCancelDeleteBeneficiaryKvb,
      exits: { back: leavesAnyway(facade, 'back'), cancel: leavesIfCancelled(facade) },
    },
  };
}
