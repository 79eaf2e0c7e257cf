/*
 * Defines the steps for adding and deleting a beneficiary abroad, and binds each step to its view.
 * Adding goes from the form through a confirmation to a summary, deleting from one view to a
 * success page. The views send named events, and the tables here turn them into a step or the end
 * of the flow.
 */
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
import { BeneficiariesInternationalAddBeneficiaryComponent } from './beneficiaryAdd/add-view';
import { internationalKind } from './international-kind';

/** Adds or deletes somebody at a bank abroad. */
class BeneficiariesInternationalFlow extends flow(BeneficiaryFlowNames.international) {
  first = addOrDelete;

  /**
   * Each table is named after its step with "Process" behind it. Here `back` and `finish` both end
   * the flow, as no step comes before the form.
   */
  beneficiaryAddProcess = on({ back: finish(), finish: finish(), beneficiaryAddConfirm: step('beneficiaryAddConfirm', Forward) });
  /**
   * The only step with a way back inside the flow: `back` reopens the form, which fills itself in
   * from the response that the facade still holds.
   */
  beneficiaryAddConfirmProcess = on({
    back: step('beneficiaryAdd', Back),
    finish: finish(),
    beneficiaryAddSummary: step('beneficiaryAddSummary', Forward),
  });
  /**
   * Going back ends the flow here, so the confirmation can't be reached again from the summary.
   */
  beneficiaryAddSummaryProcess = on({ back: finish(), finish: finish() });
  beneficiaryDeleteProcess = on({ back: finish(), finish: finish(), beneficiaryDeleteSuccess: step('beneficiaryDeleteSuccess', Forward) });
  beneficiaryDeleteSuccessProcess = on({ back: finish(), finish: finish() });
}

/**
 * The keys are the step names used in the tables above. A step that is renamed must be renamed in
 * both places.
 */
export const BeneficiariesInternationalModule = ofKind(
  internationalKind,
  flowRoutes([
    BeneficiariesInternationalFlow,
    {
      beneficiaryAdd: BeneficiariesInternationalAddBeneficiaryComponent,
      beneficiaryAddConfirm: AddBeneficiaryConfirmComponent,
      beneficiaryAddSummary: AddBeneficiarySummaryComponent,
      beneficiaryDelete: DeleteBeneficiaryComponent,
      beneficiaryDeleteSuccess: DeleteBeneficiarySuccessComponent,
    },
  ]),
);
