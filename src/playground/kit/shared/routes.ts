import { type Routes } from '@angular/router';

export const sharedSamples: Routes = [
  { path: 'confirming', title: 'Confirming', loadComponent: () => import('./confirming').then((m) => m.ConfirmingSamples) },
];
