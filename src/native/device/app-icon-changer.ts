/*
 * Asks the plug-in whether the icon can be changed, and changes it by name. Both wait for a
 * callback and put the plug-in's reply in `data`, beside a fixed text.
 */
import { Injectable } from '@angular/core';
import { says } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import { colons } from '@native/engine/log';

@Injectable({ providedIn: 'root' })
export class AppIconChangerService extends nativeFeature('AppIconChanger', colons('[APP ICON CHANGER FEATURE]'), {
  available: call('isSupported', undefined, { answer: says('Is available') }),
  changeIcon: call('changeIcon', first<{ readonly iconName: string }>, { answer: says('App Icon Changed OK') }),
}) {}
