import { Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { isMorning } from '@domains/common/models/app-constants';
import { interval, map } from 'rxjs';

const now = () => ({ hour: new Date().getHours(), isMorning: isMorning() });

/** One reading of the clock for the dashboard's picture and for what stands on it, so that they change together. */
@Injectable({ providedIn: 'root' })
export class TimeOfDay {
  readonly now = toSignal(interval(60_000).pipe(map(now)), { initialValue: now(), equal: (a, b) => a.hour === b.hour });
}
