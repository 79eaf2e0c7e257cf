import { DOCUMENT, inject, Injectable, provideEnvironmentInitializer } from '@angular/core';
import { CodeStorageService } from './storage';
import { readUserAgent } from './user-agent';

export type DeviceOS = 'android' | 'iOS' | 'windowsPhone' | 'harmony' | 'unknown';
export type ComponentsBehaviourType = 'auto' | 'desktop' | 'mobile';

const UUID_KEY = 'obr-uuid';
/** Style sheets go by these classes of the page's body. */
const OS_CLASSES: Partial<Record<DeviceOS, string>> = {
  android: 'zui-android-os',
  iOS: 'zui-ios-os',
  windowsPhone: 'zui-windows-phone',
  harmony: 'zui-harmony-os',
};

/** What the app runs on. */
@Injectable({ providedIn: 'root' })
export class CodePlatformService {
  readonly #document = inject(DOCUMENT);
  readonly #storage = inject(CodeStorageService);
  readonly #window = this.#document.defaultView!;
  readonly #agent = readUserAgent(this.#window.navigator.userAgent);
  #uuid?: Promise<string>;

  deviceOS: DeviceOS = 'unknown';
  componentsBehaviourType: ComponentsBehaviourType = 'auto';

  constructor() {
    this.setDefaultPlatformConfiguration();
  }

  getBrowserName = () => this.#agent.browser?.name;
  getBrowserVersion = () => this.#agent.browser?.version;
  getOSName = () => this.#agent.os?.name;
  getOSVersion = () => this.#agent.os?.version;
  getDeviceType = () => this.#agent.device;
  isMobileDevice = () => this.getDeviceType() === 'mobile';
  isTabletDevice = () => this.getDeviceType() === 'tablet';
  isDesktopDevice = () => !this.getDeviceType();
  getDeviceOS = () => this.deviceOS;
  isDesktopDeviceOS = () => this.deviceOS === 'unknown';
  isComponentsBehaviourDesktop = () => this.componentsBehaviourType === 'desktop';
  isComponentsBehaviourMobile = () => this.componentsBehaviourType === 'mobile';
  isComponentsBehaviourNotSet = () => !this.isComponentsBehaviourDesktop() && !this.isComponentsBehaviourMobile();
  isNative = () => 'nativeBridge' in this.#window;

  getScreenResolution() {
    return { screenWidth: this.#window.innerWidth, screenHeight: this.#window.innerHeight };
  }

  /** The device's identifier, made at the first call. Calls at the same time get the same one. */
  getUuid(): Promise<string> {
    this.#uuid ??= this.#readUuid().catch((error: unknown) => {
      this.#uuid = undefined;
      throw error;
    });
    return this.#uuid;
  }

  async clearUuid(): Promise<void> {
    this.#uuid = undefined;
    await this.#storage.removeItem(UUID_KEY);
  }

  deviceReady(): Promise<void> {
    return new Promise((ready) => this.#document.addEventListener('deviceready', () => ready(), { once: true }));
  }

  setComponentsBehaviourType(type: ComponentsBehaviourType = 'auto'): void {
    this.componentsBehaviourType = type === 'auto' ? (this.isDesktopDeviceOS() ? 'desktop' : 'mobile') : type;
  }

  configureDeviceOS(): void {
    this.deviceOS = osOf(this.getOSName());
    const { classList } = this.#document.body;
    classList.remove(...Object.values(OS_CLASSES));
    const own = OS_CLASSES[this.deviceOS];
    if (own) classList.add(own);
    else if (this.isMobileDevice()) {
      console.warn(`CodePlatformService -> configureDeviceOS: This mobile OS is not in the list.`, this.deviceOS);
    }
  }

  setDefaultPlatformConfiguration(): void {
    this.configureDeviceOS();
    this.setComponentsBehaviourType('auto');
  }

  async #readUuid(): Promise<string> {
    const stored = await this.#storage.getItem<string>(UUID_KEY);
    if (stored) return stored;
    const created = createUuid();
    await this.#storage.setItem(UUID_KEY, created);
    return created;
  }
}

/** Marks the page's body for the style sheets from the start. */
export const provideCodePlatform = () => provideEnvironmentInitializer(() => void inject(CodePlatformService));

function osOf(name = ''): DeviceOS {
  const os = name.toLowerCase();
  if (os.includes('android')) return 'android';
  if (os.includes('ios') && os !== 'kaios') return 'iOS';
  if (os.includes('windows phone')) return 'windowsPhone';
  return os.includes('harmonyos') ? 'harmony' : 'unknown';
}

/** Version 4. `crypto.randomUUID` is missing on plain HTTP, as when a phone opens a development server. */
function createUuid(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  bytes[6] = (bytes[6] & 0x0f) | 0x40;
  bytes[8] = (bytes[8] & 0x3f) | 0x80;
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
