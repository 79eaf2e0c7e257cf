import { inject } from '@angular/core';
import { BeneficiariesFacade } from '@domains/transfers/facades/beneficiaries-facade';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { BeneficiaryFlowNames, SendoraFlowNames, TransfersFlowNames } from '@shell/navigation/flow-names';
import { TransfersBeneficiaryManagementInfoViewComponent } from './infoBeneficiary/info-view';
import { TransfersBeneficiaryManagementMainViewComponent } from './main/main-view';
import { type SectionId } from './sections';
import { TransfersUpdateBeneficiaryNicknameComponent } from './updateBeneficiaryNickname/nickname-view';

const sendora = SendoraFlowNames.sendora_beneficiary_management;
const BANK_FLOWS = { BANK: BeneficiaryFlowNames.kvb, LOCAL: BeneficiaryFlowNames.local, INTERNATIONAL: BeneficiaryFlowNames.international };
const ADD_FLOWS = { ...BANK_FLOWS, SENDORA: sendora.add_beneficiary };
const DELETE_FLOWS = { ...BANK_FLOWS, SENDORA: sendora.delete_beneficiary };

/** All beneficiaries in one place. Adding and deleting are flows of each kind; their events carry the section. */
class TransfersBeneficiaryManagementFlow extends flow(TransfersFlowNames.beneficiary_management) {
  resets = [inject(BeneficiariesFacade)];

  mainProcess = on({
    back: finish(),
    finish: finish(),
    infoBeneficiary: step('infoBeneficiary', Forward),
    updateBeneficiaryNickname: step('updateBeneficiaryNickname', Forward),
    sendoraBeneficiaryManagement: start(sendora, Forward),
    beneficiaryAdd: ({ data }) => start(ADD_FLOWS[data as SectionId], Forward, { isAddBeneficiary: true }),
    beneficiaryDelete: ({ data }) => start(DELETE_FLOWS[data as SectionId], Forward, { isDeleteBeneficiary: true }),
  });
  infoBeneficiaryProcess = on({ back: step('main', Back) });
  updateBeneficiaryNicknameProcess = on({ back: step('main', Back) });
}

export const TransfersBeneficiaryManagementModule = flowRoutes([
  TransfersBeneficiaryManagementFlow,
  {
    main: TransfersBeneficiaryManagementMainViewComponent,
    infoBeneficiary: TransfersBeneficiaryManagementInfoViewComponent,
    updateBeneficiaryNickname: TransfersUpdateBeneficiaryNicknameComponent,
  },
]);
