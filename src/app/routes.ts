import { type Routes } from '@angular/router';
import { feature } from '@shell/areas/feature-route';
import { environment } from '@shell/environment/environment';
import { PlaygroundFlowNames } from '@shell/navigation/public-flow-names';

const data = { preload: true };

export const routes: Routes = [
  { path: 'public', loadChildren: () => import('@shell/public/public.routes').then((m) => m.PublicModule), data },
  { path: 'private', loadChildren: () => import('@shell/private/private.routes').then((m) => m.PrivateModule), data },
  { path: 'playground', canActivate: [() => environment.playground], children: [feature(PlaygroundFlowNames.playground)] },
];
