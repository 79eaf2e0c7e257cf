import { Injectable } from '@angular/core';
import { call, nativeFeature } from '@native/engine/feature';

/** Unlike the other wrappers, this one answers the code "success" and not "200". */
const succeeded = (message?: string) => (answer: unknown, operation: string) => ({
  code: 'success',
  message: message ?? answer,
  operation,
});

@Injectable({ providedIn: 'root' })
export class CalendarService extends nativeFeature('window.plugins.calendar', '', {
  requestReadWritePermission: call('requestReadWritePermission', undefined, {
    answer: succeeded('Permission granted'),
    log: { done: 'Permission granted', failed: 'Error requesting permission' },
  }),
  /** Opens the phone's screen for a new event, filled in. */
  createEventInteractivelyWithOptions: call(
    'createEventInteractivelyWithOptions',
    (ok, fail, title: string, location: string, notes: string, start: Date, end: Date, options: unknown) => [
      title,
      location,
      notes,
      start,
      end,
      options,
      ok,
      fail,
    ],
    { answer: succeeded(), log: { done: 'Event created', failed: 'Error creating event' } },
  ),
}) {}
