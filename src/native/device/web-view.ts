import { Injectable } from '@angular/core';
import { call, nativeFeature } from '@native/engine/feature';

/** Under which address the phone serves the app. */
@Injectable({ providedIn: 'root' })
export class WebViewService extends nativeFeature(
  'window.WebView',
  '[WEBVIEW FEATURE]',
  {
    /** Only a failure is answered: otherwise the app starts anew. The data can be read back then. */
    modifyHostname: call('modifyHostname', (_ok, fail, hostname: string, backupData: unknown) => [hostname, backupData, fail]),
    getModifyHostnameData: call('getModifyHostnameData', (ok) => [ok]),
  },
  { catches: true },
) {}
