import { Injectable } from '@angular/core';

export interface Reloadable {
  getState(): unknown;
  setState(state: unknown): void;
}
type Saved = Readonly<Record<string, unknown>>;

/** Keeps what registered objects hold while the app is reloaded during development. */
@Injectable({ providedIn: 'root' })
export class HotReloadStateStore {
  readonly objects = new Map<string, Reloadable>();
  initialState?: Saved;

  addObject(key: string, object: Reloadable) {
    this.objects.set(key, object);
    this.setStateInObject(key, object);
  }

  setState(state: Saved) {
    this.initialState = state;
    for (const [key, object] of this.objects) this.setStateInObject(key, object);
  }

  getState(): Saved {
    return Object.fromEntries(Array.from(this.objects, ([key, object]) => [key, object.getState()]));
  }

  setStateInObject(key: string, object: Reloadable) {
    const part = this.initialState?.[key];
    if (part) object.setState(part);
  }
}
