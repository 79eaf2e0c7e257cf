/*
 * Offers the form samples as routes of their own, each loading its component only when the route
 * is first visited.
 */
import { type Routes } from '@angular/router';

/**
 * The paths equal what `addressOf` makes of the titles in `formPanels`. The titles here need not
 * match: "Files, dropdowns" would give `files-dropdowns`, while its path is `files-and-dropdowns`.
 */
export const formsSamples: Routes = [
  { path: 'text-fields', title: 'Text fields', loadComponent: () => import('./text-fields').then((m) => m.TextFieldSamples) },
  { path: 'amounts', title: 'Amounts', loadComponent: () => import('./amounts').then((m) => m.AmountSamples) },
  { path: 'codes', title: 'Codes', loadComponent: () => import('./codes').then((m) => m.CodeSamples) },
  { path: 'choices', title: 'Choices', loadComponent: () => import('./choices').then((m) => m.ChoiceSamples) },
  {
    path: 'files-and-dropdowns',
    title: 'Files, dropdowns',
    loadComponent: () => import('./files-and-dropdowns').then((m) => m.FileAndDropdownSamples),
  },
  { path: 'list-fields', title: 'List fields', loadComponent: () => import('./lists').then((m) => m.ListFieldSamples) },
  { path: 'dates', title: 'Dates', loadComponent: () => import('./dates').then((m) => m.DateSamples) },
  { path: 'calendars', title: 'Calendars', loadComponent: () => import('./calendars').then((m) => m.CalendarSamples) },
];
