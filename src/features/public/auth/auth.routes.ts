import { type Type } from '@angular/core';
import { flow } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { on, start } from '@framework/flows/flow-table';
import { Fade } from '@framework/flows/flow-transition';
import { DashboardFlowNames } from '@shell/navigation/dashboard-flow-names';
import { PublicAuthFlowNames } from '@shell/navigation/public-flow-names';
import { LoginPage } from './login-page';

const names = PublicAuthFlowNames.publicAuth;
type Step = (typeof names.steps)[number];

class AuthFlow extends flow(names) {
  loginPageProcess = on({ confirm: start(DashboardFlowNames.dashboard, Fade) });
}

export const AuthModule = flowRoutes([
  AuthFlow,
  Object.fromEntries(names.steps.map((step) => [step, LoginPage])) as Record<Step, Type<unknown>>,
]);
