/*
 * Puts the pages of the account opening under one shell. The initializer runs when the router
 * creates this route's injector, so the texts are added before the shell and its pages are built.
 */
import { provideEnvironmentInitializer } from '@angular/core';
import { type Routes } from '@angular/router';
import { feature } from '../areas/feature-route';
import { PublicOnboardingFlowNames } from '../navigation/public-flow-names';
import { OnboardingShellComponent } from './onboarding-shell';
import { addOnboardingTexts } from './onboarding-texts';

/**
 * A function, so that the import starts when it is called and not with this module.
 */
const pages = () => import('@features/public/onboarding/onboarding.routes').then((m) => m.OnboardingModule);

/** Apart from the login, which most customers see alone. */
export const OnboardingArea: Routes = [
  {
    path: '',
    component: OnboardingShellComponent,
    providers: [provideEnvironmentInitializer(addOnboardingTexts)],
    children: [{ ...feature(PublicOnboardingFlowNames.publicOnboarding, pages), data: { preload: true } }],
  },
];
