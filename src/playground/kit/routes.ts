import { type Routes } from '@angular/router';
import { formsSamples } from './forms/routes';
import { foundationSamples } from './foundation/routes';
import { overlaysSamples } from './overlays/routes';
import { sharedSamples } from './shared/routes';

/** One page for each family of components. Whoever builds a family adds its page to the list of its folder. */
export const samples: Routes = [...foundationSamples, ...overlaysSamples, ...formsSamples, ...sharedSamples];

export const routes: Routes = [...samples, { path: '**', redirectTo: samples[0].path }];
