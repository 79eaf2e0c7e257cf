import { type Routes } from '@angular/router';
import { SadadFlowNames as Sadad } from '../navigation/flow-names';
import { feature } from './feature-route';

export const SadadModule: Routes = [
  feature(Sadad.home, () => import('@features/private/sadad/sadadHome/sadad-home.routes').then((m) => m.SadadHomeModule)),
  feature(Sadad.sadad_payments),
  feature(Sadad.one_time_sadad_payment),
  feature(Sadad.government_payments),
  feature(Sadad.mobile_recharge),
  feature(Sadad.sadad_beneficiary_management),
  feature(Sadad.sadad_payment_history),
  feature(Sadad.absher_activation),
];
