import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { CodeLanguageService } from '@framework/i18n/language';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import {
  ZuiNotificationBehavior,
  ZuiNotificationLevel,
  type ZuiNotificationOptions,
} from '@kit/foundation/notification/notification-config';
import { ZuiNotificationService } from '@kit/foundation/notification/notification.service';
import { BackdropNotificationComponent } from './backdrop-notification';
import { BackdropNotificationService, provideBackdropNotification } from './backdrop-notification-service';

const { Long, Important, Trivial } = ZuiNotificationLevel;

function banners(config?: ZuiNotificationOptions) {
  TestBed.configureTestingModule({
    providers: [provideRouter([]), provideObrTranslate(), config ? provideBackdropNotification(config) : []],
  });
  return TestBed.inject(BackdropNotificationService);
}
const seen = () => [...document.querySelectorAll('.zui-notification__title')].map(({ textContent }) => textContent).join('');
async function pass(seconds: number) {
  TestBed.tick();
  await vi.advanceTimersByTimeAsync(1000 * seconds);
  TestBed.tick();
  return seen();
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  TestBed.inject(BackdropNotificationService).hideAllNotifications();
  vi.useRealTimers();
});

it('shows each banner for its own time, the oldest first, apart from the toasts', async () => {
  const service = banners();
  service.danger({ title: 'L', level: Long });
  service.info({ title: 'T', isAlwaysOpen: true });
  service.success({ title: 'I', level: Important });
  TestBed.inject(ZuiNotificationService).hideAllNotifications();
  expect([await pass(0), await pass(4), await pass(6), await pass(60)]).toEqual(['LTI', 'LI', 'I', 'I']);
});

it('shows only the newest if told so; one that was covered begins its time anew', async () => {
  const service = banners({ behavior: ZuiNotificationBehavior.OnTopEachOther });
  service.info({ title: 'A', level: Long });
  await pass(5);
  service.info({ title: 'B', level: Trivial });
  expect([await pass(3), await pass(1), await pass(9), await pass(1)]).toEqual(['B', 'A', 'A', '']);
});

it('leaves a banner that is part of a page where it is', async () => {
  banners();
  const page = TestBed.createComponent(BackdropNotificationComponent);
  page.componentRef.setInput('data', { id: 0, title: 'P', isClosable: true, fadeDuration: 1000, animations: {} });
  await pass(0);
  document.querySelector<HTMLElement>('zui-notification button')!.click();
  await pass(5);
  expect(document.querySelector<HTMLElement>('zui-notification')!.style.display).toBe('block');
});

it('leaves out as many of the oldest as the limit says', async () => {
  const service = banners({ limit: 2 });
  for (const title of ['A', 'B', 'C']) service.info({ title });
  expect(await pass(0)).toBe('C');
});

it('turns to the language when the first banner after a while comes', async () => {
  const service = banners();
  service.info({ title: 'A' });
  await pass(4);
  TestBed.inject(CodeLanguageService).currentLanguageCode = 'ar';
  service.info({ title: 'B' });
  expect([await pass(0), document.querySelector('[dir=rtl] .zui-notification-container') !== null]).toEqual(['B', true]);
});
