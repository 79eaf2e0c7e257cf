/*
 * Copies, pastes and clears through the clipboard plug-in. Only `paste` waits for a callback, as
 * it has a text to bring back; it passes the success callback alone.
 */
import { Injectable } from '@angular/core';
import { bare, done } from '@native/engine/answers';
import { call, direct, nativeFeature, only } from '@native/engine/feature';
import { steps } from '@native/engine/log';

@Injectable({ providedIn: 'root' })
export class ClipboardService extends nativeFeature(
  'window.nativeBridge.plugins.clipboard',
  steps('CLIPBOARD FEATURE'),
  {
    copy: direct('copy', only<string>, { answer: done() }),
    paste: call('paste', (ok) => [ok], { answer: bare<string>() }),
    clear: direct('clear', undefined, { answer: done() }),
  },
  { catches: true },
) {}
