import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { EmergencyCashPrivateApi } from '@domains/accounts/api/emergency-cash-private';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { FlowManager } from '@framework/flows/flow-manager';
import { provideFlows } from '@framework/flows/provide-flows';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { NEVER, of } from 'rxjs';
import { ALL_FLOWS, FLOW_MODULE_BY_NAME, type FlowName, startFlowByName } from '../navigation/start-flow-by-name';
import { PrivateModule } from '../private/private.routes';

/** No outlet, so only the routes and the flows of each feature are made, not its pages. */
describe('private areas', () => {
  it('have a page for every name, over the dashboard and away again', { timeout: 60_000 }, async () => {
    const areas = PrivateModule[0].children!;
    TestBed.configureTestingModule({
      providers: [
        provideRouter([{ path: 'private', children: areas }]),
        provideFlows(),
        provideObrTranslate(),
        { provide: API_CONFIG, useValue: { prefix: '' } },
        { provide: Connection, useValue: { request: () => NEVER } },
        // The one flow that waits for the bank before it starts.
        { provide: EmergencyCashPrivateApi, useValue: { getRegistered: () => of(false), getPending: () => NEVER } },
      ],
    });
    const manager = TestBed.inject(FlowManager);
    const stack = () => manager.flowStack.map(({ name }) => name);
    await startFlowByName(manager, 'dashboard', {});

    const names = Object.entries(FLOW_MODULE_BY_NAME).filter(([name, module]) => module.startsWith('private/') && name !== 'dashboard');
    for (const [name, module] of names as [FlowName, string][]) {
      await startFlowByName(manager, name, {});
      expect([stack(), TestBed.inject(Router).url.startsWith(`/${module}/${name}-`)]).toEqual([['dashboard', name], true]);
      await manager.finishFlow(manager.getCurrentFlow()!);
      expect(stack()).toEqual(['dashboard']);
    }
    expect(names.length).toBeGreaterThan(50);
    // Those that only another flow starts were loaded with it.
    const unrouted = ALL_FLOWS.filter(({ moduleName, flowName }) => moduleName.startsWith('private/') && !manager.flowMap.has(flowName));
    expect(unrouted).toEqual([]);
  });
});
