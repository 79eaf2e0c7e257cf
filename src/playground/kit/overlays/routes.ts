import { type Routes } from '@angular/router';

export const overlaysSamples: Routes = [];
