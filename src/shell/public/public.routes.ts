import { type Routes } from '@angular/router';
import { feature } from '../areas/feature-route';
import { PublicAuthFlowNames } from '../navigation/public-flow-names';
import { PublicShellComponent } from './public-shell';

const data = { preload: true };

export const PublicModule: Routes = [
  { path: 'onboarding', loadChildren: () => import('./onboarding-area.routes').then((m) => m.OnboardingArea), data },
  {
    path: '',
    component: PublicShellComponent,
    children: [
      { ...feature(PublicAuthFlowNames.publicAuth, () => import('@features/public/auth/auth.routes').then((m) => m.AuthModule)), data },
    ],
  },
];
