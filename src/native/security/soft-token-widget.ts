/*
 * Controls the home screen widget and reports taps on it. The table's calls go to the plug-in, but
 * taps come the other way: the phone calls a function that `setWidgetOtpTapListener` puts on the
 * window, and the stream passes that on.
 */
import { Injectable } from '@angular/core';
import { failure, fixed } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import { defineAt } from '@native/engine/window';

const prefix = 'SOFT TOKEN WIDGET DATABASE FEATURE';
/**
 * `words('startPlugin', 'started', …)` logs "starting operation: startPlugin" and then "Soft token
 * widget started successfully".
 */
const words = (operation: string, done: string, failed: string) => ({
  answer: fixed({}),
  log: { called: `starting operation: ${operation}`, done: `Soft token widget ${done} successfully`, failed },
});

/** Shows the token's passwords on the phone's home screen. */
@Injectable({ providedIn: 'root' })
export class SoftTokenWidgetFeature extends nativeFeature('window.plugins.widgetTolvane', prefix, {
  startPlugin: call('startPlugin', first<unknown>, words('startPlugin', 'started', 'failure loading token:')),
  enableTokenOTP: call('enableTokenOTP', undefined, words('enableTokenOTP', 'enabled', 'failure enabling widget as token OTP activated:')),
  disableTokenOTP: call('disableTokenOTP', undefined, words('disableTokenOTP', 'disabled', 'failure disabling soft token widget:')),
}) {
  /** Tells of each tap on the password. The newest listener gets them all. */
  setWidgetOtpTapListener() {
    const operation = 'setWidgetOtpTapListener';
    console.debug(`${prefix} starting operation: ${operation}`);
    return this.observableFactoryService.createObservable<{ readonly code: string; readonly operation: string }>((observer) => {
      if (!this.isSupported()) return observer.error(failure('Soft token widget plugin not supported', operation));
      // A later subscriber puts its own object under the same global name, which is why an earlier
      // one hears no more taps.
      defineAt(this.window, 'widgetMethods', { redirectToOTP: () => observer.next({ code: '200', operation: 'widgetOtpTapDetected' }) });
      console.debug(`${prefix} Soft token tap listener set successfully`);
      // The first value confirms the registration and isn't a tap. Subscribers tell them apart by
      // `operation`, which is "widgetOtpTapDetected" for a tap. The stream stays open for further
      // taps.
      observer.next({ code: '200', operation });
    });
  }
}
