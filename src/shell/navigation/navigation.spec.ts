/*
 * Checks which flows remain on the FlowManager's stack after PrivateFlowService leads to a flow or
 * a flow processes an event. Modules of one flow with blank pages take the place of the features,
 * while flow manager and router come from the test injector. A test first builds a stack by
 * starting flows in order, then acts, then compares the flow names, bottom first, as one string.
 */
import { Component, Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router, type Routes } from '@angular/router';
import { flow, type FlowNames } from '@framework/flows/flow';
import { FlowManager } from '@framework/flows/flow-manager';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { flowRoutes } from '@framework/flows/flow-routes';
import { on } from '@framework/flows/flow-table';
import { Forward } from '@framework/flows/flow-transition';
import { provideFlows } from '@framework/flows/provide-flows';
import { DashboardFlowNames, PublicAuthFlowNames, SadadFlowNames, TransfersFlowNames } from './flow-names';
import { PrivateFlowService, toDashboard } from './private-flow-service';
import { FLOW_MODULE_BY_NAME, type FlowName, startFlowByName, startNamed } from './start-flow-by-name';

@Component({ template: '' })
class Page {}

@Component({ template: '<flow-outlet />', imports: [FlowOutlet] })
class Root {}

/** A module with one flow, whose first step leads to the dashboard, and to every flow by its name. */
const module = (names: FlowNames): Routes => {
  @Injectable()
  class AnyFlow extends flow(names) {
    /**
     * 'finish' has its own row; another event name goes to startNamed, which looks for a flow of
     * that name.
     */
    mainProcess = on({ finish: toDashboard }, startNamed(Forward));
  }
  return [{ path: names.moduleName, children: flowRoutes([AnyFlow, Object.fromEntries(names.steps.map((step) => [step, Page]))]) }];
};

describe('navigation', () => {
  let manager: FlowManager;
  const stack = () => manager.flowStack.map(({ name }) => name).join(' ');
  const build = async (flows: string) => {
    for (const name of flows.split(' ')) await startFlowByName(manager, name as FlowName, {});
  };

  // No expected stack holds beneficiary_management. It has a route all the same, so a missing page
  // can't be the reason why the second goTo below leaves no trace.
  beforeEach(() => {
    const { home, kvb, beneficiary_management } = TransfersFlowNames;
    const flows = [PublicAuthFlowNames.publicAuth, DashboardFlowNames.dashboard, home, kvb, beneficiary_management, SadadFlowNames.home];
    TestBed.configureTestingModule({ providers: [provideRouter(flows.flatMap(module)), provideFlows()] });
    manager = TestBed.inject(FlowManager);
    TestBed.createComponent(Root);
  });

  // In the last row no dashboard is on the stack, so goTo starts one, resets the stack to it and
  // only then starts sadadHome: auth, transfersHome and kvb are gone.
  it.each<[string, string, FlowName, string]>([
    ['starts over the dashboard', 'auth dashboard', 'transfersHome', 'auth dashboard transfersHome'],
    ['stays on the flow on top', 'auth dashboard transfersHome', 'transfersHome', 'auth dashboard transfersHome'],
    ['stops at the wanted flow', 'auth dashboard transfersHome kvb', 'transfersHome', 'auth dashboard transfersHome'],
    ['ends all others', 'auth dashboard transfersHome kvb', 'sadadHome', 'auth dashboard sadadHome'],
    ['leads to the dashboard', 'auth dashboard transfersHome kvb', 'dashboard', 'auth dashboard'],
    ['never ends the dashboard', 'auth dashboard', 'dashboard', 'auth dashboard'],
    ['puts the dashboard in the place of the login', 'auth transfersHome kvb', 'sadadHome', 'dashboard sadadHome'],
  ])('%s', async (_, before, wanted, after) => {
    await build(before);
    const service = TestBed.inject(PrivateFlowService);
    // The first call sets its flag before it first awaits, so the second returns at once and
    // beneficiary-management never gets onto the stack.
    await Promise.all([service.goTo(wanted), service.goTo('beneficiary-management')]);
    expect(stack()).toBe(after);
    expect(TestBed.inject(Router).url).toContain(FLOW_MODULE_BY_NAME[manager.getCurrentFlow()!.name as FlowName]);
  });

  it('ends when a flow below refuses', async () => {
    await build('auth dashboard transfersHome kvb');
    // A false answer must end goTo's loop; kvb would otherwise stay on top and be asked again
    // without end.
    vi.spyOn(manager, 'finishFlow').mockResolvedValue(false);
    await TestBed.inject(PrivateFlowService).goTo('dashboard');
    expect(manager.finishFlow).toHaveBeenCalledOnce();
  });

  it('has rows for the flow that an event names, and for the way to the dashboard', async () => {
    await build('auth dashboard transfersHome');
    await manager.getCurrentFlow()!.processEvent({ name: 'kvb' });
    expect(stack()).toBe('auth dashboard transfersHome kvb');
    await manager.getCurrentFlow()!.processEvent({ name: 'p2p' });
    expect(stack()).toBe('auth dashboard transfersHome kvb');
    // Ends kvb and then transfersHome, since the dashboard lies below both.
    await manager.getCurrentFlow()!.processEvent({ name: 'finish' });
    expect(stack()).toBe('auth dashboard');
  });
});
