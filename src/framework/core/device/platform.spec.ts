import { TestBed } from '@angular/core/testing';
import { CodePlatformService } from './platform';

const agents = {
  android: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/126.0.0.0 Mobile Safari/537.36',
  iphone: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148',
  huawei: 'Mozilla/5.0 (Linux; Android 10; HarmonyOS; NOH-AN00; HMSCore 6.4.0.311) AppleWebKit/537.36 Chrome/92 Mobile Safari/537.36',
  kaios: 'Mozilla/5.0 (Mobile; Nokia_8110_4G; rv:48.0) Gecko/48.0 Firefox/48.0 KAIOS/2.5',
  desktop: 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/126.0.0.0 Safari/537.36',
};

describe('CodePlatformService', () => {
  beforeEach(() => localStorage.clear());
  afterEach(() => vi.restoreAllMocks());

  it.each([
    ['android', 'android', 'zui-android-os', true, 0],
    ['iphone', 'iOS', 'zui-ios-os', true, 0],
    ['huawei', 'harmony', 'zui-harmony-os', true, 0],
    ['kaios', 'unknown', '', false, 1],
    ['desktop', 'unknown', '', false, 0],
  ] as const)('knows %s', (agent, os, bodyClass, mobile, warnings) => {
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(agents[agent]);
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const platform = TestBed.inject(CodePlatformService);
    expect([platform.deviceOS, document.body.className, platform.isComponentsBehaviourMobile()]).toEqual([os, bodyClass, mobile]);
    expect(warn).toHaveBeenCalledTimes(warnings);
  });

  it.each([
    ['android', 'Chrome 126.0.0.0', 'Android 14', 'mobile'],
    ['iphone', 'WebKit 605.1.15', 'iOS 17.0', 'mobile'],
    ['kaios', 'Firefox 48.0', 'KaiOS 2.5', 'mobile'],
    ['desktop', 'Chrome 126.0.0.0', 'Linux undefined', undefined],
  ] as const)('reads the user agent of %s', (agent, browser, os, device) => {
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(agents[agent]);
    vi.spyOn(console, 'warn').mockReturnValue();
    const platform = TestBed.inject(CodePlatformService);
    const read = [`${platform.getBrowserName()} ${platform.getBrowserVersion()}`, `${platform.getOSName()} ${platform.getOSVersion()}`];
    expect([...read, platform.getDeviceType()]).toEqual([browser, os, device]);
  });

  it('has one identifier, also for two first calls at once, until it is cleared', async () => {
    const platform = TestBed.inject(CodePlatformService);
    const [first, second] = await Promise.all([platform.getUuid(), platform.getUuid()]);
    expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
    expect(second).toBe(first);
    await platform.clearUuid();
    expect(await platform.getUuid()).not.toBe(first);
  });
});
