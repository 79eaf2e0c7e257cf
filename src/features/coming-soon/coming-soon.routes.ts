/*
 * Builds routes for features that have only a placeholder page. Flow classes are made at run time
 * from the lists of flow names, and every step of each shows ComingSoonPage.
 */
import { type Routes } from '@angular/router';
import { flow, type FlowClass, type FlowNames } from '@framework/flows/flow';
import { flowRoutes } from '@framework/flows/flow-routes';
import { finish, on } from '@framework/flows/flow-table';
import { ALL_FLOWS } from '@shell/navigation/start-flow-by-name';
import { ComingSoonPage } from './coming-soon-page';

/**
 * Makes a new class per flow, so the handlers of one don't end up on another.
 */
function flowOf(names: FlowNames): FlowClass {
  // The handler's name comes from the first step: a first step "main" gives mainProcess, which
  // finishes the flow on back.
  const handlers = { [`${names.steps[0]}Process`]: on({ back: finish() }) };
  const ComingSoonFlow = class extends flow(names) {};
  Object.assign(ComingSoonFlow.prototype, handlers);
  return ComingSoonFlow;
}

/** For a feature that isn't built: its flows and those below its address, each with the same page. */
export function comingSoonRoutes({ moduleName }: FlowNames): Routes {
  // The slash keeps neighbours out: for "cards", "cards/stop" matches but "cardsOld" doesn't.
  const flows = ALL_FLOWS.filter((other) => other.moduleName === moduleName || other.moduleName.startsWith(`${moduleName}/`));
  return flowRoutes(
    ...flows.map((names) => [flowOf(names), Object.fromEntries(names.steps.map((step) => [step, ComingSoonPage]))] as const),
  );
}
