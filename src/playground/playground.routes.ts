import { type Routes } from '@angular/router';
import { flowRoutes } from '@framework/flows/flow-routes';
import { provideObrTranslateChild } from '@framework/i18n/provide-translate';
import { privateTexts } from '@texts/private-texts';
import { ComponentsAngularViewComponent } from './pages/components-angular-view';
import { ComponentsHtmlViewComponent } from './pages/components-html-view';
import { ComponentsPlaygroundViewComponent } from './pages/components-playground-view';
import { FeaturesViewComponent } from './pages/features-view';
import { LayoutsViewComponent } from './pages/layouts-view';
import { PlaygroundFlow } from './playground-flow';
import { PlaygroundShellComponent } from './playground-shell';

export const PlaygroundModule: Routes = [
  {
    path: '',
    component: PlaygroundShellComponent,
    providers: [provideObrTranslateChild([{ locales: privateTexts }])],
    children: [
      {
        path: 'playground',
        children: flowRoutes([
          PlaygroundFlow,
          {
            componentsHtml: ComponentsHtmlViewComponent,
            componentsApp: ComponentsAngularViewComponent,
            layouts: LayoutsViewComponent,
            componentsPlayground: ComponentsPlaygroundViewComponent,
            native: FeaturesViewComponent,
          },
        ]),
      },
    ],
  },
];
