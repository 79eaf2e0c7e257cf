/*
 * Ties the dashboard, the add-money page and the credit card application page into three flows.
 * Each flow class says what follows when its page sends an event, and the table at the end binds
 * the page to its component. The two sides meet by name: the field mainProcess belongs to the key
 * main in the table, so renaming one means renaming the other.
 */
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on, start } from '@framework/flows/flow-table';
import { Forward } from '@framework/flows/flow-transition';
import { DashboardFlowNames } from '@shell/navigation/dashboard-flow-names';
import { startNamed } from '@shell/navigation/start-flow-by-name';
import { AddMoneyViewComponent } from './addMoney/main/add-money-view';
import { AddNewCreditCardViewComponent } from './addNewCreditCard/home/new-credit-card-view';
import { DashboardViewComponent } from './dashboard/dashboard-view';

const { dashboard } = DashboardFlowNames;

class DashboardFlow extends flow(dashboard) {
  dashboardProcess = on({
    main: start(dashboard.addMoney, Forward),
    home: start(dashboard.addNewCreditCard, Forward),
    back: finish(),
  });
}

class DashboardAddMoneyFlow extends flow(dashboard.addMoney) {
  mainProcess = on({ back: finish() });
}

class DashboardAddNewCreditCardFlow extends flow(dashboard.addNewCreditCard) {
  homeProcess = on({ back: finish() }, startNamed(Forward));
}

export const DashboardModule = flowRoutes(
  [DashboardFlow, { dashboard: DashboardViewComponent }],
  [DashboardAddMoneyFlow, { main: AddMoneyViewComponent }],
  [DashboardAddNewCreditCardFlow, { home: AddNewCreditCardViewComponent }],
);
