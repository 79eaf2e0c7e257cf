/*
 * Wraps the local notification plug-in. Most calls come from the builders `ask`, `askFor` and
 * `change`, which fix the argument order (data first, then the success callback and `scope`), the
 * answer and the log words; they don't hand a failure callback to the plug-in. Events are handled
 * apart, in `on` and `un`, which share the `#handlers` map: `on` stores the function it binds, and
 * `un` looks it up to unbind it.
 */
import { Injectable } from '@angular/core';
import type { NativeOperationResult } from '@framework/core/device/type-guards';
import { bare, done, failure, type Result, says } from '@native/engine/answers';
import { call, direct, nativeFeature, only } from '@native/engine/feature';
import type { Observable } from 'rxjs';

export const LocalNotificationType = { scheduled: 'scheduled', triggered: 'triggered', unknown: 'unknown' } as const;

type Ids = number | readonly number[];
type Handler = (notification: unknown, eopts?: unknown) => void;
interface LocalNotifications {
  on(event: string, handler: Handler, scope: object): void;
  un(event: string, handler: Handler, scope: object): void;
}

const prefix = '[LOCALNOTIFICATION FEATURE]:';
/** The plug-in takes a `this` for its callbacks. */
const scope = globalThis;
/**
 * `done` stays undefined where no success text is given, as in `ask` and `askFor`; `change` gives
 * one, such as `schedule success`.
 */
const log = (operation: string, done?: string) => ({ log: { started: operation, done } });

/**
 * For plug-in methods that take no data. With a `message` the answer is made from that text, as
 * for `cancelAll`; without one, as for `hasPermission`, the plug-in's own answer is passed on.
 */
const ask = <const M extends string>(method: M, message?: string) =>
  call(method, (ok) => [ok, scope], { answer: message ? says(message) : bare<unknown>(), ...log(method) });
/**
 * Called twice, as in `askFor<Ids>()('cancel', …)`. TypeScript can't infer some type arguments
 * while others are written out, so `T` is given in the first call and `M` is inferred as the
 * literal name in the second.
 */
const askFor =
  <T>() =>
  <const M extends string>(method: M, message?: string) =>
    call(method, (ok, _fail, about: T) => [about, ok, scope], { answer: message ? says(message) : bare<unknown>(), ...log(method) });
/**
 * The plug-in takes its options last, after `scope`, so `skipPermission` is wrapped in an object
 * there.
 */
const change = <const M extends string>(method: M, message: string) =>
  call(method, (ok, _fail, notifications: unknown, skipPermission: boolean) => [notifications, ok, scope, { skipPermission }], {
    answer: says(message),
    ...log(method, `${method} success`),
  });

/** Notifications that the app schedules on the phone itself. */
@Injectable({ providedIn: 'root' })
export class LocalNotificationService extends nativeFeature('nativeBridge.plugins.notification.local', prefix, {
  schedule: change('schedule', 'scheduled'),
  update: change('update', 'updated'),
  hasPermission: ask('hasPermission'),
  requestPermission: call('requestPermission', (ok) => [ok, scope], {
    answer: (isPermitted: boolean, operation) => ({ code: '200', message: 'permissions requested', operation, data: { isPermitted } }),
    ...log('requestPermission'),
  }),
  cancel: askFor<Ids>()('cancel', 'ids canceled'),
  cancelAll: ask('cancelAll', 'cancelAll executed'),
  clear: askFor<Ids>()('clear', 'ids cleared'),
  clearAll: ask('clearAll', 'clearAll executed'),
  getType: askFor<number>()('getType'),
  getDefaults: direct('getDefaults', undefined, { answer: bare<unknown>(), ...log('getDefaults') }),
  setDefaults: direct('setDefaults', only<unknown>, { answer: done('set defaults'), ...log('setDefaults') }),
  get: askFor<Ids>()('get'),
  getAll: ask('getAll'),
  getIds: ask('getIds'),
  getScheduled: ask('getScheduled'),
  getScheduledIds: ask('getScheduledIds'),
  getTriggered: ask('getTriggered'),
  getTriggeredIds: ask('getTriggeredIds'),
  isTriggered: askFor<number>()('isTriggered'),
  isScheduled: askFor<number>()('isScheduled'),
  isPresent: askFor<number>()('isPresent'),
  addActionGroup: call('addActionGroup', (ok, _fail, id: string, actions: unknown) => [id, actions, ok, scope], {
    answer: says('addActionGroup executed'),
    ...log('addActionGroup'),
  }),
}) {
  /** By the event's name: each is bound at most once. */
  readonly #handlers = new Map<string, Handler>();

  /** Each event of that name. The stream never completes: unsubscribe, and call `un`. */
  on(event: string): Observable<Result<{ readonly notification: unknown; readonly eopts?: unknown }>> {
    return this.ask((observer) => {
      console.debug(`${prefix} on. The stream never completes: leave it, and unbind the event with "un".`);
      const plugin = this.plugin as LocalNotifications;
      // Binding an event again replaces its handler. The earlier one is unbound first, so that one
      // event isn't handled twice; its stream gets nothing more, but it doesn't complete either.
      const earlier = this.#handlers.get(event);
      if (earlier) plugin.un(event, earlier, scope);
      const handler: Handler = (notification, eopts) =>
        observer.next({ code: '200', message: 'event received', operation: 'on', data: { notification, eopts } });
      // Kept because `un` must later hand the plug-in this very function; an equal one made anew
      // wouldn't match.
      this.#handlers.set(event, handler);
      plugin.on(event, handler, scope);
    });
  }

  un(event: string): Observable<NativeOperationResult> {
    return this.ask((observer) => {
      console.debug(`${prefix} un`);
      const handler = this.#handlers.get(event);
      // Without a handler from `on` there is nothing to unbind, so the stream fails and the
      // plug-in isn't called. A second `un` for the same event ends here too, as the first deletes
      // the entry.
      if (!handler) return observer.error(failure('This event has not been defined', 'un'));
      (this.plugin as LocalNotifications).un(event, handler, scope);
      this.#handlers.delete(event);
      observer.next({ code: '200', message: 'event unbinded', operation: 'un' });
      // Completes the stream of `un` itself; the one that `on` returned stays open.
      observer.complete();
    });
  }
}
