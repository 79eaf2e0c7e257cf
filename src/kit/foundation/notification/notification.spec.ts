/*
 * Checks the toast service together with the components it opens, on fake timers: how long toasts
 * of each level stay, how hiding the page affects their time, and how they share a limited
 * container. The timers start inside the rendered toast, not in the service, so each test must let
 * Angular render before it moves the clock.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { firstValueFrom } from 'rxjs';
import {
  ZUI_NOTIFICATION_CONFIG,
  ZuiNotificationLevel,
  type ZuiNotificationMessage,
  type ZuiNotificationOptions,
} from './notification-config';
import { ZuiNotificationService } from './notification.service';

describe('toasts', () => {
  function service(config?: ZuiNotificationOptions) {
    TestBed.configureTestingModule({
      providers: [provideRouter([]), provideObrTranslate(), { provide: ZUI_NOTIFICATION_CONFIG, useValue: config }],
    });
    return TestBed.inject(ZuiNotificationService);
  }
  // The stream hands its current list to each new subscriber, so the first value is what stands
  // now.
  const titles = async ({ notifications$ }: ZuiNotificationService) => (await firstValueFrom(notifications$)).map(({ title }) => title);

  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => {
    // Overlays stand in the document itself, so they are closed here, while the timers are still
    // the fake ones.
    TestBed.inject(ZuiNotificationService).hideAllNotifications();
    vi.useRealTimers();
  });

  it.each<[string, ZuiNotificationMessage, number | undefined]>([
    ['without a level', {}, 4000],
    ['of an unknown level', { level: 'loud' as ZuiNotificationLevel }, 4000],
    ['normal', { level: ZuiNotificationLevel.Normal }, 7000],
    ['long', { level: ZuiNotificationLevel.Long }, 10000],
    ['important', { level: ZuiNotificationLevel.Important }, undefined],
    ['always open', { isAlwaysOpen: true }, undefined],
  ])('%s leave after their time', async (_, message, time) => {
    const toasts = service();
    toasts.danger({ title: 'Failed', ...message });
    // Renders the toast; its time starts only after that.
    TestBed.tick();
    // Stops one millisecond short, at 3999 for 4000. Toasts without a time are watched for a
    // minute instead.
    await vi.advanceTimersByTimeAsync((time ?? 60_000) - 1);
    expect(await titles(toasts)).toEqual(['Failed']);
    await vi.advanceTimersByTimeAsync(1);
    expect(await titles(toasts)).toEqual(time ? [] : ['Failed']);
  });

  it('count their time only while the page is in sight, anew after each return', async () => {
    const turn = (state: DocumentVisibilityState) => {
      // Both are needed: the toast reads the state, but only when the event tells it to.
      vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
      document.dispatchEvent(new Event('visibilitychange'));
    };
    const toasts = service();
    const passes = async (time: number) => {
      TestBed.tick();
      await vi.advanceTimersByTimeAsync(time);
      return titles(toasts);
    };
    // A uses up 3000 of its 4000 before the page is hidden, and B arrives while it is hidden, so
    // neither has a running timer. Each return starts both from zero, which is why they hold for
    // another 3999 after the second one and go together.
    toasts.danger({ title: 'A' });
    await passes(3000);
    turn('hidden');
    toasts.danger({ title: 'B' });
    expect(await passes(60_000)).toEqual(['A', 'B']);
    turn('visible');
    await passes(3000);
    turn('hidden');
    turn('visible');
    expect([await passes(3999), await passes(1)]).toEqual([['A', 'B'], []]);
    vi.restoreAllMocks();
  });

  it('stand in one container, of which no more than the limit remain', async () => {
    const toasts = service({ limit: 2 });
    const containers = ['A', 'B', 'C'].map((title) => toasts.info({ title }));
    expect([new Set(containers).size, await titles(toasts)]).toEqual([1, ['B', 'C']]);
    containers[0].close();
    // The list is read before D is shown, so it is empty; D then has to open a new container.
    expect([await titles(toasts), toasts.success({ title: 'D' }).isVisible()]).toEqual([[], true]);
  });
});
