/*
 * Walks the sample recharge from its first step to the summary by clicking through the rendered
 * pages, with real routes and flows but a connection that does not answer. The list of mobiles is
 * therefore set by hand. At the end the recorded requests show whether anything other than a GET
 * was sent.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { BillsFacade } from '@domains/bills/facades/bills-facade';
import { BillDetail } from '@domains/bills/models/registered-bill';
import { API_CONFIG } from '@framework/connection/api-config';
import { Connection } from '@framework/connection/connection';
import { type ApiRequest } from '@framework/connection/request';
import { FlowManager } from '@framework/flows/flow-manager';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { provideFlows } from '@framework/flows/provide-flows';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { startFlowByName } from '@shell/navigation/start-flow-by-name';
import { NEVER } from 'rxjs';
import { TransfersMobileModule } from './mobile.routes';

/**
 * Gives the flow an outlet to draw its views in.
 */
@Component({ imports: [FlowOutlet], template: '<flow-outlet />' })
class Host {}

// Six waits of up to 10 seconds each can add up to the 60 seconds allowed here.
it('the sample recharge wants an amount, walks its four steps and sends no payment', { timeout: 60_000 }, async () => {
  // NEVER neither emits nor completes, so no answer can replace the list set below, while the mock
  // still records each request.
  const request = vi.fn((_: ApiRequest) => NEVER);
  TestBed.configureTestingModule({
    providers: [
      provideRouter([{ path: 'private/transfers/mobile', children: TransfersMobileModule }]),
      provideFlows(),
      provideObrTranslate(),
      { provide: API_CONFIG, useValue: { prefix: '' } },
      { provide: Connection, useValue: { request } },
    ],
  });
  const danger = vi.spyOn(TestBed.inject(ZuiNotificationService), 'danger');
  TestBed.inject(BillsFacade).mobilityListResponse.set([new BillDetail({ nickname: 'Mum' })]);
  const page = TestBed.createComponent(Host).nativeElement as HTMLElement;
  // The views appear asynchronously, so this polls until the selector matches and fails the test
  // when the time is up.
  const shown = <T extends HTMLElement>(selector: string) => vi.waitUntil(() => page.querySelector<T>(selector), 10_000);
  await startFlowByName(TestBed.inject(FlowManager), 'mobile', {});

  // No amount has been entered yet, so this click has to raise the notice and stay on the first
  // step.
  (await shown('#recharge button')).click();
  expect(danger).toHaveBeenCalledOnce();
  const amount = await shown<HTMLInputElement>('zui-number-field input');
  amount.value = '10';
  // Setting the value from code fires no event, so the field would not notice the amount without
  // this one.
  amount.dispatchEvent(new Event('input'));
  // The order is that of the steps. Each selector is waited for, so a click cannot come before its
  // view is there.
  for (const next of ['#recharge button', 'ravo-transfers-mobile-from-view ravo-generic-item', '#confirm button'])
    (await shown(next)).click();
  await shown('.summary-view');
  expect(request.mock.calls.filter(([{ method }]) => method !== 'GET')).toEqual([]);
});
