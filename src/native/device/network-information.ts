/*
 * Publishes the type of the connection through a subject that keeps the latest state. Nothing is
 * followed before the container's "deviceready"; from then on the document's "online" and
 * "offline" events update the subject. Activating the mock reports Wi-Fi without waiting for these
 * events.
 */
import { Injectable } from '@angular/core';
import { bare } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';
import type { MockAnswers } from '@native/engine/feature-base';
import { BehaviorSubject } from 'rxjs';

export const ConnectionType = {
  UNKNOWN: 'unknown',
  ETHERNET: 'ethernet',
  WIFI: 'wifi',
  CELL_2G: '2g',
  CELL_3G: '3g',
  CELL_4G: '4g',
  CELL: 'cellular',
  NONE: 'none',
} as const;

const prefix = '[NETWORK INFORMATION FEATURE]';

@Injectable({ providedIn: 'root' })
export class NetworkInformationService extends nativeFeature(
  'window.navigator.connection',
  prefix,
  {
    isVpnActive: call('isVpnActive', undefined, { answer: bare<boolean>(), log: { done: (answer) => `isVpnActive: ${answer}` } }),
  },
  { onlyOnPhones: true },
) {
  /** The kind of the connection, or false without one. It is false until "deviceready". */
  readonly isOnlineSubject$ = new BehaviorSubject<string | boolean>(false);

  constructor() {
    super();
    const { document } = this.window;
    const tell = () => {
      // The type is read anew at each event, as it may have changed. Without the plug-in the
      // subject keeps its value.
      if (this.hasPlugin()) this.isOnlineSubject$.next((this.plugin as { type: string }).type);
      else console.debug(`${prefix} feature not supported`);
    };
    const follow = () => {
      document.addEventListener('offline', () => this.isOnlineSubject$.next(false));
      document.addEventListener('online', tell);
      // A connection that already stands sends no "online" event, so its type is read here.
      tell();
    };
    // `once` keeps a repeated event from attaching both listeners again.
    document.addEventListener('deviceready', follow, { once: true });
  }

  override activateMock(answers?: MockAnswers): void {
    super.activateMock(answers);
    this.isOnlineSubject$.next(ConnectionType.WIFI);
  }
}
