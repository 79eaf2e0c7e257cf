/*
 * Joins the two steps of the statements flow, their events and their views. The step names in the
 * tables have to match the keys of the view map below.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, step } from '@framework/flows/flow-table';
import { Back, Forward } from '@framework/flows/flow-transition';
import { CreditCardFlowNames } from '@shell/navigation/flow-names';
import { CcEStatementsMainViewComponent } from './main/main-view';
import { SelectCreditCardViewComponent } from './selectCreditCard/select-credit-card-view';

/** A credit card's monthly statements. The chosen card is kept for the next visit. */
class CcEStatementsFlow extends flow(CreditCardFlowNames.eStatement) {
  mainProcess = on({ back: finish(), selectCreditCard: step('selectCreditCard', Forward) });
  /**
   * The selection view sends this event after a choice too, so the chosen card travels through the
   * facade and not with the event.
   */
  selectCreditCardProcess = on({ back: step('main', Back) });
}

export const CcEStatementModule = flowRoutes([
  CcEStatementsFlow,
  { main: CcEStatementsMainViewComponent, selectCreditCard: SelectCreditCardViewComponent },
]);
