import { InjectionToken, type Signal, signal } from '@angular/core';

/** Whether the page waits for what a press on it has started. Its buttons ask, and the one that was pressed shows it. */
export const UNDER_WAY = new InjectionToken<Signal<boolean>>('UNDER_WAY', { factory: () => signal(false) });
