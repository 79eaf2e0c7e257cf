import { type Routes } from '@angular/router';
import { CreditCardFlowNames as Cards } from '../navigation/flow-names';
import { feature } from './feature-route';

export const CreditCardsModule: Routes = [
  feature(Cards.home, () => import('@features/private/creditCards/Home/cc-home.routes').then((m) => m.CcHomeModule)),
  feature(Cards.assign_view_pin, () =>
    import('@features/private/creditCards/assignViewPin/assign-view-pin.routes').then((m) => m.CcAssignViewPinModule),
  ),
  feature(Cards.activate_card, () =>
    import('@features/private/creditCards/activateCard/activate-card.routes').then((m) => m.CcActivateCardModule),
  ),
  feature(Cards.own_ccpayments, () =>
    import('@features/private/creditCards/ownPayments/own-payments.routes').then((m) => m.CCOwnCCPaymentsModule),
  ),
  feature(Cards.cash_advance, () =>
    import('@features/private/creditCards/cashAdvance/cash-advance.routes').then((m) => m.CCCashAdvanceModule),
  ),
  feature(Cards.change_limit, () =>
    import('@features/private/creditCards/changeLimit/change-limit.routes').then((m) => m.CcChangeLimitModule),
  ),
  feature(Cards.details, () => import('@features/private/creditCards/details/details.routes').then((m) => m.CcDetailsModule)),
  feature(Cards.eStatement, () => import('@features/private/creditCards/eStatement/e-statement.routes').then((m) => m.CcEStatementModule)),
  feature(Cards.stop_reissue, () =>
    import('@features/private/creditCards/cardStopReissue/card-stop-reissue.routes').then((m) => m.CreditCardStopReissueModule),
  ),
  feature(Cards.installment_options, () =>
    import('@features/private/creditCards/installmentOptions/installment-options.routes').then((m) => m.CCInstallmentOptionsModule),
  ),
  feature(Cards.apply_prepaid_card, () =>
    import('@features/private/creditCards/applyPrepaidCard/apply-prepaid-card.routes').then((m) => m.CcApplyPrepaidCardModule),
  ),
  feature(Cards.apply_track_credit_card, () =>
    import('@features/private/creditCards/applyTrackCreditCard/apply-track-credit-card.routes').then((m) => m.CcApplyTrackCreditCardModule),
  ),
];
