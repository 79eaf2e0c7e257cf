/*
 * Describes to the shared beneficiary views how the international kind is added, activated and
 * deleted. Those views bring the screens; this object brings the texts, the facade calls, the
 * boxes for the confirmation and what happens on leaving. The boxes are built from the same
 * command that the add form creates.
 */
import { inject } from '@angular/core';
import { BeneficiariesInternationalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { type BeneficiaryAddCmd } from '@domains/transfers/models/beneficiary-requests';
import { TranslateService } from '@framework/i18n/translate-service';
import { type BeneficiaryKind, detailsBox, leavesAnyway, leavesIfCancelled } from '@shared/beneficiaries/beneficiary-kind';
import { type RecordBox } from '@shared/confirmation/record-boxes/record-boxes';

const ADD = 'private.transfers.international.beneficiary_add';

/**
 * Every box names `back` as its step, the event that leads from the confirmation to the form.
 * Missing parts of the record give undefined values instead of failing. The route code is
 * optional, so `none` replaces it, and because of `||` an empty text counts as missing too.
 */
const boxes = ({ newBeneficiary: added, newBeneficiaryDetails: details }: BeneficiaryAddCmd, none: string): RecordBox<'back'>[] => [
  {
    title: `${ADD}_international_ben_details_title`,
    step: 'back',
    rows: [
      [`${ADD}_ben_short_name_label`, added?.nickName],
      [`${ADD}_ben_full_name_label`, added?.name],
      [`${ADD}_ben_account_num_label`, added?.account?.number],
    ],
  },
  {
    title: `${ADD}_international_bank_details_title`,
    step: 'back',
    rows: [
      [`${ADD}_bank_name_label`, details?.bankName],
      [`${ADD}_swift_code_label`, details?.swiftbic],
      [`${ADD}_bank_city_label`, details?.bankCity],
      [`${ADD}_country_label`, details?.bankCountry],
      [`${ADD}_bank_route_label`, details?.bankRouteCode || none],
    ],
  },
  {
    title: `${ADD}_international_remit_details_title`,
    step: 'back',
    rows: [
      [`${ADD}_remit_name_label`, details?.remitterName],
      [`${ADD}_remit_address_label`, details?.remitterAddress],
      [`${ADD}_remit_city_label`, details?.remitterCity],
      [`${ADD}_remit_country_label`, details?.remitterCountryDesc],
      [`${ADD}_remit_phone_label`, details?.remitterPhone],
      [`${ADD}_remit_nationality_label`, details?.remitterNationality],
    ],
  },
];

/**
 * Injects its services, so it must be called in an injection context.
 */
export function internationalKind(): BeneficiaryKind {
  const facade = inject(BeneficiariesInternationalFacade);
  const texts = inject(TranslateService);
  return {
    facade,
    add: {
      title: `${ADD}_international_title`,
      success: `${ADD}_international_success_message`,
      // The word for "none" is translated each time the boxes are built, not once when the kind is
      // created, so it follows the language of that moment.
      boxes: (record) => boxes(record, texts.instant('common.none')),
      confirm: facade.patchAddBeneficiaryInternational,
      cancel: facade.patchCancelAddBeneficiaryInternational,
      done: 'beneficiaryAddSummary',
      exits: { back: 'back', cancel: leavesIfCancelled(facade) },
    },
    activate: {
      text: 'private.transfers.kvb.add_beneficiary_activation_phone',
      // The call takes an id, not the record, so the id is picked out here. Without a
      // `newBeneficiary` it is undefined.
      call: ({ newBeneficiary }) => facade.postInternationalActivationCallback(newBeneficiary?.id),
    },
    delete: {
      title: 'private.transfers.international.beneficiary_delete_international_title',
      warning: 'private.transfers.international.sure_delete_beneficiari',
      success: 'private.transfers.international.delete_success',
      box: detailsBox('international'),
      // Wrapped in a function, so that the method runs on the facade and gets no arguments from
      // its caller.
      loadList: () => facade.loadInternationalBeneficiaries(),
      create: facade.postDeleteBeneficiaryInternational,
      asksCode: true,
      confirm: facade.patchDeleteBeneficiaryInternational,
      cancel: facade.patchCancelDeleteBeneficiaryInternational,
      exits: { back: leavesAnyway(facade, 'back'), cancel: leavesIfCancelled(facade) },
    },
  };
}
