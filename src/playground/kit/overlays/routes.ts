/*
 * Gives each overlay sample its own path and loads its module only when the route is entered. The
 * modules export by name, so each import has to pick the class out.
 */
import { type Routes } from '@angular/router';

export const overlaysSamples: Routes = [
  { path: 'overlays', title: 'Overlays', loadComponent: () => import('./overlays').then((m) => m.OverlaySamples) },
  { path: 'lists', title: 'Lists', loadComponent: () => import('./lists').then((m) => m.ListSamples) },
  { path: 'steps', title: 'Tabs, steps', loadComponent: () => import('./steps').then((m) => m.StepSamples) },
  { path: 'side-menu', title: 'Side menu', loadComponent: () => import('./side-menu').then((m) => m.SideMenuSamples) },
  { path: 'carousel', title: 'Carousel', loadComponent: () => import('./carousel').then((m) => m.CarouselSamples) },
];
