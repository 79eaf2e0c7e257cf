import { Injectable } from '@angular/core';
import { failure, record } from '@native/engine/answers';
import { direct, nativeFeature } from '@native/engine/feature';
import { memberAt } from '@native/engine/window';

const ANIMATED = 'lottie.splashscreen';
const STANDARD = 'navigator.splashscreen';
const PATHS = ['navigator.splashScreen', ANIMATED, STANDARD];
const named = { answer: (_: unknown, operation: string) => ({ operation }) };

/** The picture that covers the app while it starts. Phones have one of three plug-ins for it. */
@Injectable({ providedIn: 'root' })
export class SplashScreenFeature extends nativeFeature(STANDARD, '', {
  show: direct('show', undefined, named),
  hide: direct('hide', undefined, named),
}) {
  constructor() {
    super();
    this.objectWindowMockPath = PATHS.find((path) => memberAt(this.window, path)) ?? STANDARD;
  }

  /** Waits for an event of the animated picture. */
  once(event: string) {
    return this.ask<ReturnType<typeof record>>((observer) => {
      const fail = (error: unknown) => observer.error(failure(error, 'once'));
      const animated = memberAt(this.window, ANIMATED) as { once(event: string): Promise<unknown> } | undefined;
      if (!animated) return fail('Lottie Splash plugin not available');
      animated.once(event).then((answer) => {
        observer.next(record(answer, 'once'));
        observer.complete();
      }, fail);
    });
  }

  /** Not only the path chosen at construction: a plug-in may be published later. */
  protected override get plugin() {
    return PATHS.map((path) => memberAt(this.window, path)).find(Boolean);
  }
}
