/*
 * Describes the local kind of beneficiary to the shared views: texts, boxes, facade calls and ways
 * out. Two helpers build the record box for adding and deleting alike, so both show the same rows
 * apart from the status. It injects the facade and the translations, so it has to be called in an
 * injection context.
 */
import { inject } from '@angular/core';
import { BeneficiariesLocalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { Beneficiary } from '@domains/transfers/models/beneficiary';
import { TranslateService } from '@framework/i18n/translate-service';
import { type BeneficiaryKind, leavesAnyway } from '@shared/beneficiaries/beneficiary-kind';
import { type BoxRow, type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

export function localKind(): BeneficiaryKind {
  const facade = inject(BeneficiariesLocalFacade);
  const texts = inject(TranslateService);

  // The label is put together from two translated words and a translated pattern, so each language
  // can order them in its own way. It is translated when the row is built, and the result is a
  // finished text, not a key.
  const row = (field: 'short_name' | 'full_name' | 'account_number' | 'status' | 'bank', value?: string): BoxRow => [
    {
      text: texts.instant('private.transfers.local.beneficiary_row', {
        beneficiary: texts.instant('private.transfers.local.beneficiary'),
        field: texts.instant(`private.transfers.local.${field}`),
      }),
    },
    value,
  ];
  // Without withStatus the fourth row is false and not left out, so the code that shows the rows
  // has to skip such entries.
  const box = ({ nickName, name, account, status, bankName }: Beneficiary, { withStatus = false } = {}): RecordBox<never> => ({
    title: 'private.transfers.local.beneficiary_details',
    rows: [
      row('short_name', nickName),
      row('full_name', name),
      row('account_number', account?.number),
      withStatus && row('status', status),
      row('bank', bankName),
    ],
  });

  return {
    facade,
    add: {
      title: 'private.transfers.local.beneficiary_add_title',
      success: 'private.transfers.local.add_successfully',
      // The empty beneficiary stands in if there is none yet, as box() takes its argument apart
      // and would throw on undefined. The step is added here only, so the box for deleting has
      // none.
      boxes: ({ newBeneficiary = new Beneficiary() }) => [{ ...box(newBeneficiary), step: 'back' }],
      confirm: facade.patchAddBeneficiaryLocal,
      cancel: facade.patchCancelAddBeneficiaryLocal,
      done: 'beneficiaryAddSuccess',
      backResets: true,
      exits: {
        back: { cancels: 'first', event: (cancelled) => (cancelled ? 'back' : 'cancel') },
        cancel: { cancels: 'first', event: 'cancel' },
      },
    },
    activate: {
      text: 'private.transfers.local.add_beneficiary_activation_phone',
      loadList: () => facade.loadLocalBeneficiaries(),
      // Needs neither the transaction nor the list, unlike the kvb kind, which has to find an id
      // first.
      call: () => facade.postLocalActivationCallback(),
    },
    delete: {
      title: 'private.transfers.local.beneficiary_delete_title',
      warning: 'private.transfers.local.sure_delete_beneficiari',
      success: 'private.transfers.local.delete_success',
      // Wrapped so that the status row is asked for; the box for adding goes without it.
      box: (beneficiary) => box(beneficiary, { withStatus: true }),
      loadList: () => facade.loadLocalBeneficiaries(true),
      create: facade.postDeleteBeneficiaryLocal,
      confirm: facade.patchDeleteBeneficiaryLocal,
      cancel: facade.patchCancelDeleteBeneficiaryLocal,
      exits: { back: leavesAnyway(facade, 'back'), cancel: leavesAnyway(facade, 'finish') },
    },
  };
}
