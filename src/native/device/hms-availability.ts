/*
 * Wraps a plug-in with a single yes-or-no question. Subscribers get the bare answer, not a record,
 * and without the plug-in the stream fails with a 403 record.
 */
import { Injectable } from '@angular/core';
import { bare } from '@native/engine/answers';
import { call, nativeFeature } from '@native/engine/feature';

@Injectable({ providedIn: 'root' })
export class HmsAvailabilityService extends nativeFeature('HMSAvailability', 'HMS AVAILABILITY FEATURE', {
  /** Whether this phone has Huawei's services. */
  isHMSAvailable: call('isHMSAvailable', (ok) => [ok], { answer: bare<boolean>(), log: { started: 'checking HMS availability' } }),
}) {}
