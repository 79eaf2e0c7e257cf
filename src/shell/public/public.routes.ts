import { type Routes } from '@angular/router';
import { feature } from '../areas/feature-route';
import { PublicAuthFlowNames, PublicOnboardingFlowNames } from '../navigation/public-flow-names';
import { OnboardingShellComponent } from './onboarding-shell';
import { PublicShellComponent } from './public-shell';

const data = { preload: true };

export const PublicModule: Routes = [
  {
    path: 'onboarding',
    component: OnboardingShellComponent,
    children: [{ ...feature(PublicOnboardingFlowNames.publicOnboarding), data }],
  },
  {
    path: '',
    component: PublicShellComponent,
    children: [
      { ...feature(PublicAuthFlowNames.publicAuth, () => import('@features/public/auth/auth.routes').then((m) => m.AuthModule)), data },
    ],
  },
];
