/*
 * Maps URL segments to the sample pages of the shared components, pairing a title with a dynamic
 * import so that the code of a page is fetched when its route is first opened.
 */
import { type Routes } from '@angular/router';

/**
 * The callback after import picks a named export from the loaded module, so renaming a sample
 * class means changing its entry here as well.
 */
export const sharedSamples: Routes = [
  { path: 'sections', title: 'Sections and amounts', loadComponent: () => import('./sections').then((m) => m.SectionSamples) },
  { path: 'tiles', title: 'Tiles', loadComponent: () => import('./tiles').then((m) => m.TileSamples) },
  {
    path: 'selectable',
    title: 'Lists to tick, history search',
    loadComponent: () => import('./selectable').then((m) => m.SelectableSamples),
  },
  { path: 'confirming', title: 'Confirming', loadComponent: () => import('./confirming').then((m) => m.ConfirmingSamples) },
  { path: 'summary', title: 'Summary', loadComponent: () => import('./summary').then((m) => m.SummarySamples) },
  { path: 'pickers', title: 'Pickers', loadComponent: () => import('./pickers').then((m) => m.PickerSamples) },
  { path: 'rows', title: 'Accounts, bills, banners', loadComponent: () => import('./rows').then((m) => m.RowSamples) },
  { path: 'selects', title: 'Selects', loadComponent: () => import('./selects').then((m) => m.SelectSamples) },
  { path: 'account-names', title: 'Names, pictures', loadComponent: () => import('./account-names').then((m) => m.AccountNameSamples) },
];
