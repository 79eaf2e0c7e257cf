import { type Routes } from '@angular/router';
// eslint-disable-next-line boundaries/dependencies -- the first page is the one feature that is not loaded on demand
import { AuthModule } from '@features/public/auth/auth.routes';
import { feature } from '../areas/feature-route';
import { PublicAuthFlowNames } from '../navigation/public-flow-names';
import { PublicShellComponent } from './public-shell';

const data = { preload: true };

export const PublicModule: Routes = [
  { path: 'onboarding', loadChildren: () => import('./onboarding-area.routes').then((m) => m.OnboardingArea), data },
  {
    path: '',
    component: PublicShellComponent,
    children: [{ ...feature(PublicAuthFlowNames.publicAuth, () => AuthModule), data }],
  },
];
