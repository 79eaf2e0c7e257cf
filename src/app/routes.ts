import { type CanActivateFn, type Route, type Routes } from '@angular/router';
import { environment } from '@shell/environment/environment';
import { PublicModule } from '@shell/public/public.routes';
import { loadPlayground } from './playground-loader';

const PlaygroundGuard: CanActivateFn = () => environment.playground;

/** The router loads children before it runs `canActivate`, so a closed playground gets no loader. */
const playground: Route = environment.playground ? { loadChildren: loadPlayground } : { children: [{ path: '**', children: [] }] };

export const routes: Routes = [
  // Imported, so that the first page's code loads beside the main script and not after it.
  { path: 'public', loadChildren: () => PublicModule, data: { preload: true } },
  { path: 'private', loadChildren: () => import('@shell/private/private.routes').then((m) => m.PrivateModule), data: { preload: true } },
  { path: 'playground', canActivate: [PlaygroundGuard], ...playground },
];
