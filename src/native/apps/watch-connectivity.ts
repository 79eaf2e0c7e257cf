/*
 * Wraps the plug-in that talks to a watch. Incoming messages go to a receiver registered once,
 * with a second callback that does nothing; outgoing ones report success or a failure record, and
 * the status check passes on a success callback alone.
 */
import { Injectable } from '@angular/core';
import { bare, done } from '@native/engine/answers';
import { call, direct, first, nativeFeature } from '@native/engine/feature';

/** Messages from and to a watch. */
@Injectable({ providedIn: 'root' })
export class WatchConnectivityService extends nativeFeature('WatchConnectivity', '[WATCHCONNECTIVITY FEATURE]', {
  setMessageReceiverCallback: direct(
    'setMessageReceiverCallback',
    (_ok, _fail, receiver: (message: unknown) => void) => [receiver, () => undefined],
    { answer: done('Success setting the message receiver callback'), log: { started: 'setMessageReceiverCallback' } },
  ),
  sendMessage: call('sendMessage', first<unknown>, {
    answer: done('Success sending message to zIvevo'),
    // A refusal of null is read as an empty object, so destructuring can't throw. A numeric status
    // becomes text: 7 gives code '7'.
    failure: (error, operation) => {
      const { status, message } = (error ?? {}) as { readonly status?: number; readonly message?: string };
      return { code: String(status), message, operation };
    },
    log: { done: 'callback fired sendMessage' },
  }),
  checkWatchStatus: call('checkWatchStatus', (ok) => [ok], { answer: bare<unknown>(), log: { started: 'checkWatchStatus' } }),
}) {}
