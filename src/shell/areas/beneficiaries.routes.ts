import { type Routes } from '@angular/router';
import { BeneficiaryFlowNames as Beneficiaries } from '../navigation/flow-names';
import { feature } from './feature-route';

export const BeneficiariesModule: Routes = [
  feature(Beneficiaries.local, () =>
    import('@features/private/beneficiaries/localBeneficiary/local-beneficiary.routes').then((m) => m.BeneficiariesLocalModule),
  ),
  feature(Beneficiaries.international, () =>
    import('@features/private/beneficiaries/internationalBeneficiary/international-beneficiary.routes').then(
      (m) => m.BeneficiariesInternationalModule,
    ),
  ),
  feature(Beneficiaries.kvb, () =>
    import('@features/private/beneficiaries/kvbBeneficiary/kvb-beneficiary.routes').then((m) => m.BeneficiariesKvbModule),
  ),
];
