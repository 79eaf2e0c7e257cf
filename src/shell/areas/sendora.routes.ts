import { type Routes } from '@angular/router';
import { SendoraFlowNames as Sendora } from '../navigation/flow-names';
import { feature } from './feature-route';

export const SendoraModule: Routes = [
  feature(Sendora.sendora_transfer),
  feature(Sendora.sendora_transfer_amend),
  feature(Sendora.sendora_beneficiary_management),
  feature(Sendora.sendora_transaction_history),
];
