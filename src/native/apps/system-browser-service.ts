import { Injectable } from '@angular/core';
import { done } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import { colons } from '@native/engine/log';

/** The phone's own browser. What screens use is `SystemBrowserFeature`, which also works without the plug-in. */
@Injectable({ providedIn: 'root' })
export class SystemBrowserService extends nativeFeature('plugin.systemBrowser', colons('[SYSTEM BROWSER FEATURE]'), {
  open: call('open', (ok, fail, url: string) => [ok, fail, url], { answer: done('Opened') }),
}) {}
