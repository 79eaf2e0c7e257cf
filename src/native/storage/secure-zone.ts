import { InjectionToken } from '@angular/core';

/** Where in the phone's protected storage the app keeps its items. It stands alone, so that naming it doesn't load the storage. */
export const SECURE_ZONE = new InjectionToken<string>('secure zone');
