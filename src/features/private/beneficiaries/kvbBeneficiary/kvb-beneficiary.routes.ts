/*
 * Ties the steps for adding and deleting a beneficiary of the kvb kind into one flow. The tables
 * map the events that a step sends to the next step or to the end of the flow, and the routes
 * below give each step its component. Apart from the add form the views are shared, and kvbKind
 * supplies what is peculiar to this kind.
 */
import { inject } from '@angular/core';
import { BeneficiariesLocalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AddBeneficiaryConfirmComponent } from '@shared/beneficiaries/add-confirm-view';
import { AddBeneficiarySummaryComponent } from '@shared/beneficiaries/add-summary-view';
import { addOrDelete, ofKind } from '@shared/beneficiaries/beneficiary-kind';
import { DeleteBeneficiarySuccessComponent } from '@shared/beneficiaries/delete-success-view';
import { DeleteBeneficiaryComponent } from '@shared/beneficiaries/delete-view';
import { BeneficiaryFlowNames } from '@shell/navigation/flow-names';
import { BeneficiariesKvbAddBeneficiaryComponent } from './beneficiaryAdd/add-view';
import { kvbKind } from './kvb-kind';

/** Adds or deletes somebody with an account at this bank. */
class BeneficiariesKvbFlow extends flow(BeneficiaryFlowNames.kvb) {
  readonly #local = inject(BeneficiariesLocalFacade);

  first = addOrDelete;
  /** What the local form has handed over ends with this flow, however it is left. */
  resets = [{ reset: () => (this.#local.savedKVBDataFromLocal = null) }];

  /**
   * The form is the first step of adding, so back ends the flow just as finish does. The add form
   * itself sends 'finish' from its back arrow and 'beneficiaryAddConfirm' after its post.
   */
  beneficiaryAddProcess = on({ back: finish(), finish: finish(), beneficiaryAddConfirm: step('beneficiaryAddConfirm', Forward) });
  beneficiaryAddConfirmProcess = on({
    back: step('beneficiaryAdd', Back),
    finish: finish(),
    beneficiaryAddSummary: step('beneficiaryAddSummary', Forward),
  });
  /**
   * By now the addition is confirmed, so back doesn't return to the confirmation but ends the
   * flow.
   */
  beneficiaryAddSummaryProcess = on({ back: finish(), finish: finish() });
  beneficiaryDeleteProcess = on({ back: finish(), finish: finish(), beneficiaryDeleteSuccess: step('beneficiaryDeleteSuccess', Forward) });
  beneficiaryDeleteSuccessProcess = on({ back: finish(), finish: finish() });
}

/**
 * The keys must match the step names in the tables above, and 'beneficiaryAddSummary' must also
 * match done in kvbKind.
 */
export const BeneficiariesKvbModule = ofKind(
  kvbKind,
  flowRoutes([
    BeneficiariesKvbFlow,
    {
      beneficiaryAdd: BeneficiariesKvbAddBeneficiaryComponent,
      beneficiaryAddConfirm: AddBeneficiaryConfirmComponent,
      beneficiaryAddSummary: AddBeneficiarySummaryComponent,
      beneficiaryDelete: DeleteBeneficiaryComponent,
      beneficiaryDeleteSuccess: DeleteBeneficiarySuccessComponent,
    },
  ]),
);
