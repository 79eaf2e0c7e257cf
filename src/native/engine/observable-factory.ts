import { Injectable } from '@angular/core';
import { Observable, type Subscriber, type TeardownLogic } from 'rxjs';

export type Emitter<T> = Pick<Subscriber<T>, 'next' | 'error' | 'complete'>;

/** Where all streams of the bridge are made. Each subscription is a call of its own; what comes after it ended is dropped. */
@Injectable({ providedIn: 'root' })
export class ObservableFactoryService {
  createObservable<T>(producer: (emitter: Emitter<T>) => TeardownLogic): Observable<T> {
    return new Observable(producer);
  }
}
