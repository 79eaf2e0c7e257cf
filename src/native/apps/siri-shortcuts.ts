/*
 * Offers the shortcut plug-in's operations with uniform success and failure records, and a stream
 * of shortcuts that activate the app. That stream waits for an "active" event on the document,
 * asks for the activated shortcut each time, and fires one such event itself shortly after it
 * starts, to catch the shortcut that launched the app.
 */
import { Injectable } from '@angular/core';
import { nothing } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import type { LogForm } from '@native/engine/log';
import { memberAt } from '@native/engine/window';
import { EMPTY, fromEvent, merge, mergeMap, type Observable, timer } from 'rxjs';

export interface ActivatedShortcut {
  readonly title?: string;
  readonly userInfo?: Readonly<Record<string, unknown>>;
  readonly persistentIdentifier?: string;
}
export interface ShortcutActivation {
  readonly shortcutInfo: ActivatedShortcut;
  readonly message: string;
  readonly code: string;
  readonly operation: string;
}

const prefix = 'SIRI SHORTCUTS FEATURE';
const form: LogForm = (operation) => ({ prefix, called: `${prefix}[${operation} operation started]` });
/**
 * For 'donate': message 'SIRI SHORTCUTS FEATURE Success donate', code '200', operation 'donate'.
 */
const record = (operation: string) => ({ message: `${prefix} Success ${operation}`, code: '200', operation });
const told = {
  answer: (_: unknown, operation: string) => record(operation),
  failure: (data: unknown, operation: string) => ({ message: `${prefix} Error ${operation}`, code: '500', data, operation }),
};
const ACTIVE = 'active';

/** What the customer can ask the phone's assistant for. */
@Injectable({ providedIn: 'root' })
export class SiriShortcutsService extends nativeFeature('window.nativeBridge.plugins.SiriShortcuts', form, {
  donate: call('donate', first<unknown>, told),
  present: call('present', first<unknown>, told),
  remove: call('remove', first<unknown>, told),
  removeAll: call('removeAll', undefined, told),
  getShortcuts: call('getShortcuts', undefined, {
    ...told,
    // Stands after the spread, so it replaces the shared answer and keeps the shared failure.
    answer: (shortcutsInfo: unknown, operation) => ({ shortcutsInfo, ...record(operation) }),
  }),
  getActivatedShortcut: call('getActivatedShortcut', first<unknown>, {
    ...told,
    // An app opened without a shortcut is no error: the answer is then the `nothing` marker.
    answer: (shortcutInfo: ActivatedShortcut | undefined, operation): ShortcutActivation | typeof nothing =>
      shortcutInfo ? { shortcutInfo, ...record(operation) } : nothing,
  }),
}) {
  /** Each shortcut that brings the app to the front, and the one that launched it. */
  setGetActivatedShortcutListener(options: unknown): Observable<ShortcutActivation> {
    return this.ask((observer) => {
      const { document } = this.window;
      // With mocks on, one more lookup follows after five seconds; otherwise `EMPTY` adds nothing
      // and the merge lives on through the event.
      const mocked = this.areMocksActivated() ? timer(5000) : EMPTY;
      const activations = merge(fromEvent(document, ACTIVE), mocked).pipe(mergeMap(() => this.getActivatedShortcut(options)));
      // Must come before the event is fired below, or the launching shortcut would go unheard.
      const listening = activations.subscribe(observer);
      console.debug(`${prefix} waits for an "${ACTIVE}" event`);
      // Added to the same subscription, so unsubscribing within the 200 ms also cancels the event.
      listening.add(timer(200).subscribe(() => this.#activate(document)));
      return listening;
    });
  }

  #activate(document: Document) {
    const bridge = memberAt(this.window, 'nativeBridge') as { fireDocumentEvent?(name: string): void } | undefined;
    // Without the bridge's own method a plain DOM event does the same job. Either way, other
    // listeners for this name on the document may hear it too.
    if (bridge?.fireDocumentEvent) bridge.fireDocumentEvent(ACTIVE);
    else document.dispatchEvent(new Event(ACTIVE, { bubbles: true }));
  }
}
