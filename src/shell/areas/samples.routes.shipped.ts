import { type Routes } from '@angular/router';

export const sampleTransfers: Routes = [];
