/*
 * Checks where the stop and re-issue flow opens and where its way back leads, using the real
 * account routes and flow manager. Each case runs two starts in a row, so it also shows that the
 * second keeps nothing of the first.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { FlowManager } from '@framework/flows/flow-manager';
import { provideFlows } from '@framework/flows/provide-flows';
import { AccountsModule } from '@shell/areas/accounts.routes';
import { startFlowByName } from '@shell/navigation/start-flow-by-name';

// The third case sets both flags and expects the stop branch.
it.each([
  [{ isFromAccManagementStop: true }, 'stopDetails', ['back']],
  [{ isFromAccManagementReissue: true }, 'reissueDetails', ['reissueConfirm', 'main']],
  [{ isFromAccManagementStop: true, isFromAccManagementReissue: true }, 'stopDetails', ['stopConfirm', 'main']],
])(
  'started with %o it opens on %s and returns to its caller; the next start opens the lists',
  { timeout: 60_000 },
  async (data, step, events) => {
    TestBed.configureTestingModule({
      providers: [
        provideRouter([{ path: 'private/accounts', children: AccountsModule }]),
        provideFlows(),
        { provide: API_CONFIG, useValue: { prefix: '' } },
        { provide: Connection, useValue: {} },
      ],
    });
    const manager = TestBed.inject(FlowManager);
    // Sends the events one by one, then reports the flow and step reached; with no names it only
    // reports.
    const after = async (...names: string[]) => {
      for (const name of names) await manager.getCurrentFlow()?.processEvent({ name });
      return `${manager.getCurrentFlow()?.name} ${manager.getCurrentFlow()?.step}`;
    };
    // Started first, so that the flow under test has a caller to return to.
    await startFlowByName(manager, 'homeAccounts', {});

    await startFlowByName(manager, 'debitCardStopReissue', data);
    expect(await after()).toBe(`debitCardStopReissue ${step}`);
    expect(await after(...events)).toBe('homeAccounts main');

    await startFlowByName(manager, 'debitCardStopReissue', {});
    // The elements are evaluated in order: first the opening step is read, then the details step
    // is entered and left. The way back must now end on the lists, not on the caller.
    expect([await after(), await after(step, 'back')]).toEqual(['debitCardStopReissue main', 'debitCardStopReissue main']);
  },
);
