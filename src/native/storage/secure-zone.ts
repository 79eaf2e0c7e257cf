import { InjectionToken } from '@angular/core';

/** The app's namespace in the phone's protected storage. In a file of its own, so that providing it doesn't load the wrapper. */
export const SECURE_ZONE = new InjectionToken<string>('secure zone');
