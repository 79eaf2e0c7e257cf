import { Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { NativeFeatureBase, notSupported } from '@native/engine/feature-base';
import type { Emitter } from '@native/engine/observable-factory';

interface SystemBrowser {
  open(ok: () => void, fail: (error: unknown) => void, url: string): void;
}

/** Opens addresses outside of the app: in the phone's browser, or in a new tab. */
@Injectable({ providedIn: 'root' })
export class SystemBrowserFeature extends NativeFeatureBase {
  constructor() {
    super('plugin.systemBrowser');
  }

  isSupported(): boolean {
    return this.hasPlugin();
  }

  isWebFeatureSupported(): boolean {
    return !!this.window.open;
  }

  open(url: string) {
    return this.ask<NativeOperationResult>((observer) => {
      const opened = () => {
        observer.next({ code: '200', operation: 'open' });
        observer.complete();
      };
      const plugin = this.plugin as SystemBrowser | undefined;
      if (plugin) {
        plugin.open(opened, (error) => observer.error(error), encoded(url));
      } else {
        // Without `noopener` the other page could navigate this one.
        this.window.open(encoded(url), '_blank', 'noopener');
        opened();
      }
    });
  }

  openInPhoneDial(number: string) {
    return this.open(`tel:${number.replaceAll('-', '')}`);
  }

  protected override hasPlugin(): boolean {
    return super.hasPlugin() || this.isWebFeatureSupported();
  }

  protected override throwFeatureNotSupported(observer: Emitter<never>): void {
    observer.error(notSupported('Feature is not supported'));
  }
}

/** Valid escapes such as %20 aren't encoded a second time. */
const encoded = (url: string) => encodeURI(url).replace(/%25([\da-f]{2})/gi, '%$1');
