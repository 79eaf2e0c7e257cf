import { Injectable } from '@angular/core';
import { call, nativeFeature } from '@native/engine/feature';

/** The host name under which the container serves the app. */
@Injectable({ providedIn: 'root' })
export class WebViewService extends nativeFeature(
  'window.WebView',
  '[WEBVIEW FEATURE]',
  {
    /** Emits nothing on success, since the container restarts the app. `getModifyHostnameData` then answers `backupData`. */
    modifyHostname: call('modifyHostname', (_ok, fail, hostname: string, backupData: unknown) => [hostname, backupData, fail]),
    getModifyHostnameData: call('getModifyHostnameData', (ok) => [ok]),
  },
  { catches: true },
) {}
