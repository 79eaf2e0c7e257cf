/*
 * Ties the steps for adding and deleting a beneficiary of the local kind into one flow and gives
 * each step its component. Adding leads from the form over the confirmation to a success step,
 * deleting from its own view to another. The form can also pass the customer on to the kvb flow,
 * with the typed values waiting in savedKVBDataFromLocal. The shared views get their texts and
 * calls from localKind.
 */
import { inject } from '@angular/core';
import { BeneficiariesLocalFacade } from '@domains/transfers/facades/bank-beneficiaries';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { AddBeneficiaryConfirmComponent } from '@shared/beneficiaries/add-confirm-view';
import { AddBeneficiarySummaryComponent } from '@shared/beneficiaries/add-summary-view';
import { addOrDelete, ofKind } from '@shared/beneficiaries/beneficiary-kind';
import { DeleteBeneficiarySuccessComponent } from '@shared/beneficiaries/delete-success-view';
import { DeleteBeneficiaryComponent } from '@shared/beneficiaries/delete-view';
import { BeneficiaryFlowNames } from '@shell/navigation/flow-names';
import { BeneficiariesLocalAddBeneficiaryComponent } from './beneficiaryAdd/add-view';
import { localKind } from './local-kind';

/** Adds or deletes somebody at another bank of the country. */
class BeneficiariesLocalFlow extends flow(BeneficiaryFlowNames.local) {
  readonly #local = inject(BeneficiariesLocalFacade);

  first = addOrDelete;
  /** A hand-over is still there if the flow that it was meant for couldn't start. */
  resets = [{ reset: () => (this.#local.savedKVBDataFromLocal = null) }];

  /**
   * 'beneficiaryAdd' doesn't reopen this flow's own form. It starts the kvb flow, after the view
   * has saved the typed values for it.
   */
  beneficiaryAddProcess = on({
    cancel: finish(),
    finish: finish(),
    beneficiaryAddConfirm: step('beneficiaryAddConfirm', Forward),
    beneficiaryAdd: start(BeneficiaryFlowNames.kvb, Forward),
  });
  /**
   * The back arrow can end in either of two events. localKind sends 'back' if the transaction was
   * cancelled, which reopens the form, and 'cancel' if it wasn't, which ends the flow.
   */
  beneficiaryAddConfirmProcess = on({
    back: step('beneficiaryAdd', Back),
    cancel: finish(),
    finish: finish(),
    beneficiaryAddSuccess: step('beneficiaryAddSuccess', Forward),
  });
  beneficiaryAddSuccessProcess = on({ finish: finish() });
  beneficiaryDeleteProcess = on({ back: finish(), finish: finish(), beneficiaryDeleteSuccess: step('beneficiaryDeleteSuccess', Forward) });
  beneficiaryDeleteSuccessProcess = on({ finish: finish() });
}

export const BeneficiariesLocalModule = ofKind(
  localKind,
  flowRoutes([
    BeneficiariesLocalFlow,
    {
      beneficiaryAdd: BeneficiariesLocalAddBeneficiaryComponent,
      beneficiaryAddConfirm: AddBeneficiaryConfirmComponent,
      beneficiaryAddSuccess: AddBeneficiarySummaryComponent,
      beneficiaryDelete: DeleteBeneficiaryComponent,
      beneficiaryDeleteSuccess: DeleteBeneficiarySuccessComponent,
    },
  ]),
);
