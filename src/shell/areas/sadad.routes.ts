import { type Routes } from '@angular/router';
import { SadadFlowNames as Sadad } from '../navigation/flow-names';
import { feature } from './feature-route';

export const SadadModule: Routes = [
  feature(Sadad.home, () => import('@features/private/sadad/sadadHome/sadad-home.routes').then((m) => m.SadadHomeModule)),
  feature(Sadad.sadad_payments, () =>
    import('@features/private/sadad/sadadPayments/sadad-payments.routes').then((m) => m.SadadPaymentsModule),
  ),
  feature(Sadad.one_time_sadad_payment, () =>
    import('@features/private/sadad/oneTimeSadadPayment/one-time-sadad-payment.routes').then((m) => m.OneTimeSadadPaymentModule),
  ),
  feature(Sadad.government_payments, () =>
    import('@features/private/sadad/sadadGovernmentPayments/sadad-government-payments.routes').then((m) => m.SadadGovernmentPaymentsModule),
  ),
  feature(Sadad.mobile_recharge, () =>
    import('@features/private/sadad/sadadMobileRecharge/sadad-mobile-recharge.routes').then((m) => m.SadadMobileRechargeModule),
  ),
  feature(Sadad.sadad_beneficiary_management, () =>
    import('@features/private/sadad/sadadBeneficiaryManagement/sadad-beneficiary-management.routes').then(
      (m) => m.SadadBeneficiaryManagementModule,
    ),
  ),
  feature(Sadad.sadad_payment_history, () =>
    import('@features/private/sadad/sadadPaymentHistory/sadad-payment-history.routes').then((m) => m.SadadPaymentHistoryModule),
  ),
  feature(Sadad.absher_activation, () =>
    import('@features/private/sadad/sadadAbsherActivation/sadad-absher-activation.routes').then((m) => m.SadadAbsherActivationModule),
  ),
];
