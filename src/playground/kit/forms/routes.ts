import { type Routes } from '@angular/router';

export const formsSamples: Routes = [];
