/*
 * Wraps the plug-in behind the icon's quick actions. The actions are handed over as one list,
 * while the listener is registered by itself as the sole argument, apart from the success and
 * failure callbacks the other calls pass along.
 */
import { Injectable } from '@angular/core';
import { done, says } from '@native/engine/answers';
import { call, direct, first, nativeFeature, only } from '@native/engine/feature';

/**
 * `type` is what tells actions apart in the listener; the other texts are for display.
 */
export interface QuickAction {
  readonly type: string;
  readonly title: string;
  readonly subtitle?: string;
}

/** What the app's icon offers when it is pressed for long. */
@Injectable({ providedIn: 'root' })
export class ThreeDeeTouchService extends nativeFeature('ThreeDeeTouch', '[THREE DEE TOUCH FEATURE]:', {
  isAvailable: call('isAvailable', undefined, {
    answer: says<boolean>('Is it available?'),
    log: {
      started: 'isAvailable',
      // An answer of `false` is still a success and is logged here, not as a failure.
      done: (available) => `isAvailable success, is it available?: ${available}`,
      failed: 'getting isAvailable error',
    },
  }),
  /** The listener gets the action that opened the app. */
  setThreeDeeTouchCallbackListener: direct('setThreeDeeTouchCallbackListener', only<(action: QuickAction) => void>, {
    answer: done('Success setting the 3D touch callback'),
  }),
  configureQuickActions: call('configureQuickActions', first<readonly QuickAction[]>, {
    answer: done('Configured Actions'),
    log: { started: 'configureQuickActions', done: 'configureQuickActions success', failed: 'getting configureQuickActions error' },
  }),
}) {}
