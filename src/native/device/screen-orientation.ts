/*
 * Locks, unlocks and watches the orientation through `screen.orientation`. Locking answers once
 * the returned promise settles, unlocking as soon as the method returns, and both succeed with an
 * empty object as data. Watching is written by hand, as its stream stays open and needs a listener
 * on the window.
 */
import { Injectable } from '@angular/core';
import { fixed } from '@native/engine/answers';
import { direct, later, nativeFeature, only } from '@native/engine/feature';
import { fromEvent } from 'rxjs';

export const ScreenOrientationType = {
  ANY: 'any',
  LANDSCAPE: 'landscape',
  PORTRAIT: 'portrait',
  PORTRAIT_PRIMARY: 'portrait-primary',
  PORTRAIT_SECONDARY: 'portrait-secondary',
  LANDSCAPE_PRIMARY: 'landscape-primary',
  LANDSCAPE_SECONDARY: 'landscape-secondary',
} as const;
export type ScreenOrientationType = (typeof ScreenOrientationType)[keyof typeof ScreenOrientationType];

const prefix = '[SCREEN-ORIENTATION FEATURE]';

@Injectable({ providedIn: 'root' })
export class ScreenOrientationFeature extends nativeFeature('window.screen.orientation', prefix, {
  lock: later('lock', only<ScreenOrientationType>, {
    answer: fixed({}),
    log: { started: 'locking', done: 'ScreenOrientation lock success', failed: 'ERROR: ScreenOrientation locking:' },
  }),
  unlock: direct('unlock', undefined, { answer: fixed({}), log: { started: 'unlocking', done: 'Success: unlocked' } }),
}) {
  onChange() {
    // Built without `ask`, so that the log line is written before the check for the plug-in, even
    // when that check fails.
    return this.observableFactoryService.createObservable<ScreenOrientationType>((observer) => {
      console.debug(`${prefix} adding listener in window`);
      if (!this.hasPlugin()) return this.throwFeatureNotSupported(observer);
      // The subscription is returned as the stream's teardown, so unsubscribing removes the
      // listener from the window.
      return fromEvent(this.window, 'orientationchange').subscribe(() => {
        const { type } = this.plugin as ScreenOrientation;
        console.debug('NEXT: ', type);
        observer.next(type);
      });
    });
  }
}
