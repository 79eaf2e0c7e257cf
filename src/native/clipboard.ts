/*
 * Wraps the container's clipboard plug-in in observables: copying and clearing answer as soon as
 * the plug-in's method returns, pasting waits for its callback, and what the plug-in throws
 * becomes a failure record.
 */
import { Injectable } from '@angular/core';
import { bare, done } from './engine/answers';
import { call, direct, nativeFeature, only } from './engine/feature';
import { steps } from './engine/log';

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
