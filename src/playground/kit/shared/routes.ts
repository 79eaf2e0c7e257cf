import { type Routes } from '@angular/router';

export const sharedSamples: Routes = [];
