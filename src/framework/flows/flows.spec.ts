import { Component, ErrorHandler, inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { settled } from '@framework/core/util/settled-testing';
import { defer, Subject } from 'rxjs';
import { flow } from './flow';
import { type FlowBase } from './flow-base';
import { FlowFacade } from './flow-facade';
import { FlowManager } from './flow-manager';
import { FlowOutlet } from './flow-outlet';
import { FLOW_ALLOWED, FLOW_DENIED, type FlowAnswer } from './flow-records';
import { flowRoutes } from './flow-routes';
import { finish, on, replace, start, step, stepNamed } from './flow-table';
import { Back, Fade, Forward, None } from './flow-transition';
import { provideFlows } from './provide-flows';

const home = { flowName: 'home', moduleName: 'area/home', steps: ['main'] } as const;
const pay = { flowName: 'pay', moduleName: 'area/pay', steps: ['main', 'details', 'summary'] } as const;
const add = { flowName: 'add', moduleName: 'area/pay/add', steps: ['main'] } as const;

const log: string[] = [];
let answers: Partial<Record<string, FlowAnswer>> = {};
let pages: Page[] = [];
let admitted = true;

@Component({ template: '' })
class Page {
  readonly activeFlow = inject(FlowFacade);
  constructor() {
    pages.push(this);
  }
  send(name: string, data?: unknown) {
    this.activeFlow.sendEvent({ name, data });
  }
}

class HomeFlow extends flow(home) {
  mainProcess = on({ pay: start(pay, Forward) });
  override pause = () => answers['home.pause'] ?? FLOW_ALLOWED;
  override resume = () => answers['home.resume'] ?? FLOW_ALLOWED;
}
class PayFlow extends flow(pay) {
  first = ({ short }: { short?: boolean }) => (short ? 'summary' : 'main');
  resets = [{ reset: () => log.push('reset') }];
  mainProcess = on({
    back: finish(),
    details: step('details', Forward, ({ data }) => ({ data })),
    add: start(add, Forward, { from: 'pay' }),
    swap: replace(add, Fade),
    slow: async () => {
      await new Promise((done) => setTimeout(done, 20));
      return step('summary', Forward);
    },
  });
  detailsProcess = on({ back: step('main', Back) }, stepNamed(Forward, { fixed: 1 }));
}
class AddFlow extends flow(add) {
  override start = () => answers['add.start'] ?? FLOW_ALLOWED;
}

@Component({ template: '<flow-outlet />', imports: [FlowOutlet] })
class Root {}

describe('flows', () => {
  let manager: FlowManager;
  const stack = () => manager.flowStack.map(({ name }) => name).join();
  const url = () => TestBed.inject(Router).url;
  const last = () => pages.at(-1)!;

  beforeEach(async () => {
    log.length = 0;
    answers = {};
    pages = [];
    admitted = true;
    const load = (routes: () => ReturnType<typeof flowRoutes>) => async () => routes();
    TestBed.configureTestingModule({
      providers: [
        provideRouter([
          {
            path: 'area',
            canActivateChild: [() => admitted],
            children: [
              { path: 'home', loadChildren: load(() => flowRoutes([HomeFlow, { main: Page }])) },
              {
                path: 'pay',
                loadChildren: load(() => flowRoutes([PayFlow, { main: Page, details: Page, summary: Page }], [AddFlow, { main: Page }])),
              },
              {
                path: 'broken',
                loadChildren: () => Promise.reject(new Error('no network')),
              },
            ],
          },
        ]),
        provideFlows(),
      ],
    });
    manager = TestBed.inject(FlowManager);
    TestBed.createComponent(Root).detectChanges();
    await manager.startFlow('area/home', 'home');
  });

  it('starts on top, shows steps and finishes', async () => {
    expect(url()).toBe('/area/home/home-main');
    last().send('pay');
    await settled();
    expect(stack()).toBe('home,pay');
    expect(last().activeFlow.getData()).toEqual({ transition: Forward });
    last().send('details', 7);
    await settled();
    expect(url()).toBe('/area/pay/pay-details');
    expect(last().activeFlow.getData('data')).toBe(7);
    last().send('summary');
    await settled();
    expect(last().activeFlow.getData()).toEqual({ fixed: 1, transition: Forward });
    await manager.finishFlow(manager.getCurrentFlow()!, { done: true }, { transition: Back });
    expect([stack(), url(), log.join()]).toEqual(['home', '/area/home/home-main', 'reset']);
    expect(last().activeFlow.getData()).toEqual({ done: true, transition: Back });
  });

  it.each<[string, Partial<Record<string, FlowAnswer>>, object, string, string]>([
    ['a transition needs extras', {}, {}, 'home,add', None],
    ['the extras name one', {}, { extras: { transition: Fade } }, 'home,add', Fade],
    ['the flow asks for its own', { 'add.start': { name: 'main', transition: Back } }, { extras: { transition: Fade } }, 'home,add', Back],
    ['in place of the one on top', {}, { finish: true }, 'add', None],
    ['the new flow refuses', { 'add.start': FLOW_DENIED }, {}, 'home', None],
    ['the flow on top refuses', { 'home.pause': FLOW_DENIED }, {}, 'home', None],
  ])('starts a flow: %s', async (_, given, options, expected, transition) => {
    answers = given;
    expect(await manager.startFlow('area/pay/add', 'add', {}, options)).toBe(expected !== 'home');
    expect(stack()).toBe(expected);
    expect(last().activeFlow.getData()).toEqual({ transition });
    expect(url()).toBe(expected === 'home' ? '/area/home/home-main' : '/area/pay/add/add-main');
  });

  it('leaves everything as it was when a start fails', async () => {
    const home = last();
    await expect(manager.startFlow('area/broken', 'x')).rejects.toThrow('no network');
    await expect(manager.startFlow('area/pay', 'unknown')).rejects.toThrow('The flow unknown does not exist. Did you type it correctly?');
    await expect(manager.startFlow('area/home', 'home')).rejects.toThrow('The flow home is already active');
    admitted = false;
    expect(await manager.startFlow('area/pay', 'pay')).toBe(false);
    expect([stack(), url(), pages.length]).toEqual(['home', '/area/home/home-main', 1]);
    admitted = true;
    home.send('pay');
    await settled();
    expect(stack()).toBe('home,pay');
  });

  it('takes a flow back whose first page is refused', async () => {
    const visited = manager.startFlow('area/pay', 'pay');
    manager.flowMap.get('home')!.pause = () => {
      admitted = false;
      return FLOW_ALLOWED;
    };
    expect(await visited).toBe(false);
    expect([stack(), url(), log.join()]).toEqual(['home', '/area/home/home-main', 'reset']);
  });

  it('takes a flow back that asks for a step it does not have', async () => {
    answers = { 'add.start': { name: 'nowhere' } };
    await expect(manager.startFlow('area/pay/add', 'add')).rejects.toThrow('Step nowhere does not exists in flow add');
    expect(stack()).toBe('home');
    last().send('pay');
    await settled();
    expect(stack()).toBe('home,pay');
  });

  it('opens one flow for two taps, and the newer one of two flows', async () => {
    const [first, second] = [manager.startFlow('area/pay', 'pay'), manager.startFlow('area/pay', 'pay')];
    expect(await Promise.all([first, second])).toEqual([true, true]);
    expect(stack()).toBe('home,pay');
    await manager.finishFlow(manager.getCurrentFlow()!);
    expect(await Promise.all([manager.startFlow('area/pay', 'pay'), manager.startFlow('area/pay/add', 'add')])).toEqual([false, true]);
    expect(stack()).toBe('home,add');
  });

  describe('with a page that speaks late', () => {
    beforeEach(() => manager.startFlow('area/pay', 'pay'));

    it('ignores the page from the moment it is being left', async () => {
      const main = last();
      main.send('details');
      main.send('back');
      await settled();
      expect([stack(), url()]).toEqual(['home,pay', '/area/pay/pay-details']);
      main.send('back');
      await settled();
      expect(url()).toBe('/area/pay/pay-details');
    });

    it('drops a decision that outlasts its page', async () => {
      last().send('slow');
      last().send('details');
      await new Promise((done) => setTimeout(done, 40));
      expect(url()).toBe('/area/pay/pay-details');
    });

    it('goes on when a request is answered, asks once for two taps, again after a refusal, and not for a page that was left', async () => {
      const asked: Subject<unknown>[] = [];
      const request = defer(() => asked[asked.push(new Subject()) - 1]);
      const failures = vi.spyOn(TestBed.inject(ErrorHandler), 'handleError').mockReturnValue();
      const main = last();
      const press = () => main.activeFlow.sendEventAfter(request, { name: 'details' });
      press();
      press();
      asked[0].error('refused');
      await settled();
      expect([asked.length, failures.mock.calls, url()]).toEqual([1, [['refused']], '/area/pay/pay-main']);
      press();
      asked[1].next({});
      press();
      await settled();
      expect([asked.length, url()]).toEqual([2, '/area/pay/pay-details']);
      last().activeFlow.sendEventAfter(request, { name: 'summary' });
      last().send('back');
      await settled();
      expect(asked[2].observed).toBe(false);
    });

    it('starts no request while an event of the page is still at work', async () => {
      const request = vi.fn(() => new Subject());
      last().send('slow');
      last().activeFlow.sendEventAfter(defer(request), { name: 'details' });
      expect(request).not.toHaveBeenCalled();
      await expect.poll(url).not.toBe('/area/pay/pay-main');
    });

    it('ends one flow for two taps', async () => {
      const pay = manager.getCurrentFlow()!;
      await Promise.all([manager.finishFlow(pay), manager.finishFlow(pay)]);
      expect([stack(), log.join()]).toEqual(['home', 'reset']);
    });

    it('hears a new page from its first moment, and others through the page on show', async () => {
      const add = pages.push.bind(pages);
      pages.push = (page) => {
        if (url().endsWith('pay-details')) page.send('summary');
        return add(page);
      };
      TestBed.inject(FlowFacade).sendEvent({ name: 'details' });
      await settled();
      expect(url()).toBe('/area/pay/pay-summary');
    });

    it('puts step and data back when a change is refused', async () => {
      const flow = manager.getCurrentFlow()!;
      const data = last().activeFlow.getData();
      admitted = false;
      expect(await flow.startStep('details', { data: { other: 1 } })).toBe(false);
      expect([flow.step, last().activeFlow.getData()]).toEqual(['main', data]);
      // The page on show already is no refusal.
      expect(await flow.startStep('main', { data: { again: 1 } })).toBe(true);
    });

    it('shows the step that the flow below asks for', async () => {
      answers = { 'home.resume': { name: 'main', data: { asked: true } } };
      last().send('back');
      await settled();
      expect(last().activeFlow.getData()).toEqual({ asked: true, transition: Back });
      answers = { 'home.resume': FLOW_DENIED };
      await manager.startFlow('area/pay', 'pay');
      expect(await manager.finishFlow(manager.getCurrentFlow()!)).toBe(false);
      expect(stack()).toBe('home,pay');
    });

    it.each<[string, () => Promise<unknown>, string, string]>([
      ['all', () => manager.resetFlowStack(), '', '/area/pay/pay-details'],
      ['all but one', () => manager.resetFlowStack('home'), 'home', '/area/pay/pay-details'],
      ['down to one', () => manager.resetFlowStackUntil({ flowToKeep: 'pay' }), 'home,pay', '/area/pay/pay-main'],
      ['for another flow', () => manager.resetStartFlow('area/pay/add', 'add', {}, {}, 'home'), 'home,add', '/area/pay/add/add-main'],
      ['the page only', () => manager.restartCurrentFlow({ short: true }), 'home,pay', '/area/pay/pay-summary'],
    ])('resets %s', async (_, reset, expected, address) => {
      last().send('details');
      await settled();
      await reset();
      await settled();
      expect([stack(), url()]).toEqual([expected, address]);
    });
  });

  it('runs hooks around the handler until one answers', async () => {
    const called: string[] = [];
    const hook = (name: string, answer?: boolean) => () => {
      called.push(name);
      return answer;
    };
    manager.addHook('back', 'post', hook('post'));
    const id = manager.addHook('back', 'pre', hook('first'));
    manager.addHook('back', 'pre', hook('second'));
    await manager.processHooks({ name: 'back' }, hook('handler'));
    expect(called.splice(0).join()).toBe('first,second,handler,post');
    manager.removeHook(id);
    expect(() => manager.removeHook(id)).toThrow(`There is no hook attached with ID ${id}`);
    manager.addHook('back', 'pre', hook('third', true));
    expect(await manager.processHooks({ name: 'back' }, hook('handler'))).toBe(true);
    expect(called.join()).toBe('second,third');
  });

  it('registers all flows of a module or none', () => {
    const named = (name: string) => ({ name, steps: [] }) as unknown as FlowBase;
    expect(() => manager.registerFlows([named('new'), named('home')], 'area/x')).toThrow(/already registered: home$/);
    expect(() => manager.registerFlows([named('a'), named('b')], '')).toThrow(/without a module: a,b$/);
    expect(manager.flowMap.has('new')).toBe(false);
  });

  it('empties the stack with the last flow', async () => {
    const empty = vi.fn();
    vi.spyOn(console, 'warn').mockReturnValue();
    manager.emptyFlow.subscribe(empty);
    expect(await manager.finishFlow(manager.getCurrentFlow()!)).toBe(true);
    expect([stack(), empty.mock.calls.length]).toEqual(['', 1]);
  });
});
