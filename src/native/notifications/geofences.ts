/*
 * Wraps the geofencing plug-in as a service. Each entry of the table names a plug-in method and
 * says how its arguments are laid out and how its answer becomes a result record. `words` makes
 * those records, except for `requestPermission`, which uses the engine's `record`. Names can
 * differ on the two sides: `startGeofences` calls `configure`, and `removeOneGeofence` calls
 * `deleteGeofence`.
 */
import { Injectable } from '@angular/core';
import { record } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';

/**
 * The plug-in gets these by position, in the order `startGeofences` lists them. The first five are
 * numbers, so a swap among them would still compile.
 */
export interface GeofenceSettings {
  readonly notificationTime: number;
  readonly cooldownTime: number;
  readonly refreshTime: number;
  readonly numNotificationHistory: number;
  readonly maxGeofencesAlive: number;
  readonly urlForActivation: string;
  readonly deviceId: string;
}

const prefix = 'GEOFENCE FEATURE';
/** Result records whose messages name the action, and the tag for the log. */
const words = (tag: string, doing: string, succeeded: (answer: unknown, id: number) => object = () => ({ data: {} })) => ({
  // `succeeded` is spread last, so its fields win. Removing geofence 7 replaces the message by
  // `GEOFENCE FEATURE Success removing geofence with id 7` and keeps the code and the operation.
  // By default the record gets an empty `data`; the history puts the plug-in's answer there, and
  // deactivating adds none. The cast of `id` matters to `removeOneGeofence` alone, the one entry
  // that reads it.
  answer: (answer: unknown, operation: string, id?: unknown) => ({
    message: `${prefix} Success ${doing}`,
    code: '200',
    operation,
    ...succeeded(answer, id as number),
  }),
  // The plug-in's own error travels on unchanged as `data`.
  failure: (data: unknown, operation: string) => ({ data, message: `${prefix} Error ${doing}`, code: '500', operation }),
  log: { called: `[${tag}]` },
});

/** Notifications when the phone comes to a place. */
@Injectable({ providedIn: 'root' })
export class GeofencesFeature extends nativeFeature('window.plugins.geofencing', prefix, {
  startGeofences: call(
    'configure',
    (ok, fail, settings: GeofenceSettings) => [
      settings.notificationTime,
      settings.cooldownTime,
      settings.refreshTime,
      settings.numNotificationHistory,
      settings.maxGeofencesAlive,
      settings.urlForActivation,
      settings.deviceId,
      ok,
      fail,
    ],
    words('START/CONFIGURE', 'configuring geofences'),
  ),
  addGeofences: call(
    'addGeofences',
    (ok, fail, { geofences }: { readonly geofences: unknown }) => [geofences, ok, fail],
    words('ADD', 'adding geofences'),
  ),
  removeAllGeofences: call('deleteAllGeofences', undefined, words('REMOVE ALL', 'removing all geofences')),
  getNotificationHistory: call(
    'getNotificationHistory',
    undefined,
    words('GET NOTIFICATION HISTORY', 'getting geofence history', (data) => ({ data })),
  ),
  removeOneGeofence: call(
    'deleteGeofence',
    first<number>,
    words('DELETE GEOFENCE', 'removing geofence', (_, id) => ({ message: `${prefix} Success removing geofence with id ${id}` })),
  ),
  deactivateGeofenceService: call(
    'deactivateService',
    undefined,
    words('DEACTIVATE', 'deactivating geofence service', () => ({})),
  ),
  requestPermission: call('requestPermission', undefined, {
    answer: record,
    log: { called: 'Operation requestPermission: calling requestPermissions' },
  }),
}) {}
