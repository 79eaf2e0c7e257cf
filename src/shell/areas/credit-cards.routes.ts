import { type Routes } from '@angular/router';
import { CreditCardFlowNames as Cards } from '../navigation/flow-names';
import { feature } from './feature-route';

export const CreditCardsModule: Routes = [
  feature(Cards.home, () => import('@features/private/creditCards/Home/cc-home.routes').then((m) => m.CcHomeModule)),
  feature(Cards.assign_view_pin),
  feature(Cards.activate_card),
  feature(Cards.own_ccpayments),
  feature(Cards.cash_advance),
  feature(Cards.change_limit),
  feature(Cards.details),
  feature(Cards.eStatement),
  feature(Cards.stop_reissue),
  feature(Cards.installment_options),
  feature(Cards.apply_prepaid_card),
  feature(Cards.apply_track_credit_card),
];
