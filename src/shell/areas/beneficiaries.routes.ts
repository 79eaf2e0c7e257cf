import { type Routes } from '@angular/router';
import { BeneficiaryFlowNames as Beneficiaries } from '../navigation/flow-names';
import { feature } from './feature-route';

export const BeneficiariesModule: Routes = [feature(Beneficiaries.local), feature(Beneficiaries.international), feature(Beneficiaries.kvb)];
