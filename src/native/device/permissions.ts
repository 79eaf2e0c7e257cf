/*
 * Passes one or several permission names to the plug-in, ahead of its callbacks. A reply through
 * the success callback gives a 200 record whatever it says, so callers must read the outcome from
 * it.
 */
import { Injectable } from '@angular/core';
import { says } from '@native/engine/answers';
import { call, first, nativeFeature } from '@native/engine/feature';
import { colons } from '@native/engine/log';

/**
 * The text sends callers to `data`, where `says` puts the plug-in's reply.
 */
const asked = (what: string) => ({ answer: says(`${what}: Check data property`) });

/** The phone's run-time permissions. */
@Injectable({ providedIn: 'root' })
export class PermissionsService extends nativeFeature('nativeBridge.plugins.permissions', colons('[PERMISSIONS FEATURE]'), {
  checkPermission: call('checkPermission', first<string>, asked('Checking permission')),
  requestPermission: call('requestPermission', first<string>, asked('Requesting permission')),
  requestPermissions: call('requestPermissions', first<readonly string[]>, asked('Requesting some permissions')),
}) {}
