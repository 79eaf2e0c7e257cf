import { Injectable } from '@angular/core';
import { fixed } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import { endings } from '@native/engine/log';

/** Whether screenshots of the app are allowed, and whether it is covered while it is in the background. */
@Injectable({ providedIn: 'root' })
export class ScreenSecurityService extends nativeFeature('window.ScreenSecurity', endings('SCREENSECURITY FEATURE'), {
  enableScreenshot: call('enableScreenshot', undefined, { answer: fixed('Enabled Screenshot ability') }),
  disableScreenshot: call('disableScreenshot', undefined, { answer: fixed('Disabled Screenshot ability') }),
  enableBackgroundObfuscation: call('enableBackgroundObfuscation', undefined, { answer: fixed('Enabled Background Obfuscation') }),
  disableBackgroundObfuscation: call('disableBackgroundObfuscation', undefined, { answer: fixed('Disabled Background Obfuscation') }),
}) {}
