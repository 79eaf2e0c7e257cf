import { type Route, type Routes } from '@angular/router';
import { environment } from '@shell/environment/environment';

const data = { preload: true };

/** Closed, it is refused before any of its code is fetched. */
const playground: Route = environment.playground
  ? { loadChildren: () => import('@playground/playground.routes').then((m) => m.PlaygroundModule) }
  : { canActivate: [() => false], children: [{ path: '**', children: [] }] };

export const routes: Routes = [
  { path: 'public', loadChildren: () => import('@shell/public/public.routes').then((m) => m.PublicModule), data },
  { path: 'private', loadChildren: () => import('@shell/private/private.routes').then((m) => m.PrivateModule), data },
  { path: 'playground', ...playground },
];
