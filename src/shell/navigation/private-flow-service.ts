import { inject, Injectable } from '@angular/core';
import { type FlowBase } from '@framework/flows/flow-base';
import { FlowManager } from '@framework/flows/flow-manager';
import { Row } from '@framework/flows/flow-table';
import { Back, type FlowTransition, None } from '@framework/flows/flow-transition';
import { DashboardFlowNames } from './flow-names';
import { type FlowName, startFlowByName } from './start-flow-by-name';

const DASHBOARD = DashboardFlowNames.dashboard.flowName;

/** Leads through the private area, where everything stands on the dashboard. */
@Injectable({ providedIn: 'root' })
export class PrivateFlowService {
  readonly #flowManager = inject(FlowManager);
  #leading = false;

  isCurrentFlowDashboard(): boolean {
    return this.#flowManager.getCurrentFlow()?.name === DASHBOARD;
  }

  finishToDashboard(_flow?: FlowBase): void {
    void this.goTo(DASHBOARD, Back);
  }

  /**
   * Ends one flow after the other until the wanted one is on top, or the dashboard, over which it then starts.
   * While that takes place further calls do nothing.
   */
  async goTo(wanted: FlowName, transition: FlowTransition = None): Promise<void> {
    if (this.#leading) return;
    this.#leading = true;
    try {
      while (await this.#step(wanted, transition));
    } finally {
      this.#leading = false;
    }
  }

  /** Answers whether there is more to do. */
  async #step(wanted: FlowName, transition: FlowTransition): Promise<boolean> {
    const manager = this.#flowManager;
    const flow = manager.getCurrentFlow();
    if (!flow || flow.name === wanted) return false;
    if (flow.name === DASHBOARD) {
      await startFlowByName(manager, wanted, {}, {});
      return false;
    }
    if (manager.flowStack.some(({ name }) => name === wanted || name === DASHBOARD)) return manager.finishFlow(flow, {}, { transition });
    // Without a dashboard the way down would end at the login.
    const started = await startFlowByName(manager, DASHBOARD, {}, { finish: true });
    if (started) await manager.resetFlowStack(DASHBOARD);
    return started;
  }
}

/** Ends flows until the dashboard is on top. */
export const toDashboard = new Row(() => inject(PrivateFlowService).goTo(DASHBOARD, Back));
