import { Injectable } from '@angular/core';
import { fixed, given } from '@native/engine/answers';
import { direct, nativeFeature, only } from '@native/engine/feature';

/** The phone's status bar. It reports success without waiting for the phone. */
@Injectable({ providedIn: 'root' })
export class StatusBarFeature extends nativeFeature('StatusBar', '[STATUSBAR FEATURE]', {
  /** Whether the page extends under the bar. */
  overlayWebView: direct('overlaysWebView', only<boolean>, {
    answer: given<boolean>,
    log: { started: 'setting statusbar webview overlay value' },
  }),
  setStatusBarBackgroundColor: direct('backgroundColorByHexString', only<string>, {
    answer: given<string>,
    log: { started: 'setting statusbar color' },
  }),
  setStyleDefault: direct('styleDefault', undefined, { answer: fixed({}), log: { started: 'setting statusbar style to default' } }),
  setStyleLightContent: direct('styleLightContent', undefined, {
    answer: fixed({}),
    log: { started: 'setting statusbar style to lightcontent' },
  }),
}) {}
