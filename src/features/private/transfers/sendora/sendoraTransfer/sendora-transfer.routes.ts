import { inject } from '@angular/core';
import { SendoraFacade } from '@domains/sendora/facades/sendora-facade';
import { TransfersFacade } from '@domains/transfers/facades/transfers-facade';
import { flow } from '@framework/flows/flow';
import { type FlowData } from '@framework/flows/flow-records';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, replace, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { SendoraFlowNames } from '@shell/navigation/flow-names';
import { SendoraTransferAddBeneficiaryComponent } from './beneficiary/add-beneficiary';
import { SendoraTransferConfirmViewComponent } from './confirm/confirm-view';
import { SendoraTransferDetailsViewComponent } from './details/details-view';
import { SendoraTransferFromViewComponent } from './from/from-view';
import { SendoraTransferMainViewComponent } from './main/main-view';
import { SendoraTransferSummaryViewComponent } from './summary/summary-view';

/** Money for somebody abroad. */
class SendoraTransferFlow extends flow(SendoraFlowNames.sendora_transfer) {
  readonly #sendora = inject(SendoraFacade);
  readonly #transfers = inject(TransfersFacade);

  first = ({ isAddBeneficiary, isDeleteBeneficiary }: FlowData) =>
    isAddBeneficiary ? 'beneficiaryAdd' : isDeleteBeneficiary ? 'beneficiaryDelete' : 'main';

  /** A banner starts it too, without the transfers home that would have emptied the last one. */
  override start(data: FlowData = {}) {
    this.#sendora.reset();
    this.#transfers.selectedPurpose = null;
    return super.start(data);
  }

  readonly #addBeneficiary = () => {
    this.#sendora.beginBeneficiaryAdd();
    return replace(SendoraFlowNames.sendora_beneficiary_management.add_beneficiary, Forward);
  };

  mainProcess = on({ back: finish(), from: step('from', Forward), addSendoraBeneficiary: this.#addBeneficiary });
  fromProcess = on({ back: step('main', Back), details: step('details', Forward) });
  detailsProcess = on({ back: step('from', Back), confirm: step('confirm', Forward) });
  confirmProcess = on({
    cancel: finish(),
    back: step('details', Back),
    details: step('details', Back),
    main: step('main', Back),
    from: step('from', Back),
    summary: step('summary', Forward),
  });
  summaryProcess = on({ back: finish(), finish: finish() });

  beneficiaryAddProcess = on({ addSendoraBeneficiary: this.#addBeneficiary });
  beneficiaryDeleteProcess = on({ back: finish(), finish: finish(), beneficiaryDeleteSuccess: step('beneficiaryDeleteSuccess', Forward) });
  beneficiaryDeleteSuccessProcess = on({ back: finish(), finish: finish() });
}

const deletion = () => import('./beneficiary/delete-beneficiary');

export const SendoraTransferModule = flowRoutes([
  SendoraTransferFlow,
  {
    main: SendoraTransferMainViewComponent,
    from: SendoraTransferFromViewComponent,
    details: SendoraTransferDetailsViewComponent,
    confirm: SendoraTransferConfirmViewComponent,
    summary: SendoraTransferSummaryViewComponent,
    beneficiaryDelete: { loadComponent: () => deletion().then((m) => m.SendoraTransferDeleteBeneficiaryComponent) },
    beneficiaryAdd: SendoraTransferAddBeneficiaryComponent,
    beneficiaryDeleteSuccess: { loadComponent: () => deletion().then((m) => m.SendoraTransferDeleteBeneficiarySuccessComponent) },
  },
]);
