/*
 * Offers the foundation samples as routes, each fetching its component on the first visit.
 */
import { type Routes } from '@angular/router';

/**
 * Paths here are set apart from panel titles: `DetailSamples` is at `details`, though its panel's
 * address is `small-things`.
 */
export const foundationSamples: Routes = [
  { path: 'text', title: 'Text', loadComponent: () => import('./text').then((m) => m.TextSamples) },
  { path: 'icons', title: 'Icons', loadComponent: () => import('./icons').then((m) => m.IconSamples) },
  { path: 'buttons', title: 'Buttons', loadComponent: () => import('./buttons').then((m) => m.ButtonSamples) },
  { path: 'frame', title: 'Frame', loadComponent: () => import('./frame').then((m) => m.FrameSamples) },
  { path: 'cards', title: 'Cards, notes', loadComponent: () => import('./cards').then((m) => m.CardSamples) },
  { path: 'details', title: 'Small things', loadComponent: () => import('./details').then((m) => m.DetailSamples) },
];
