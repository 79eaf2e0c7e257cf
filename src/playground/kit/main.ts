import { provideHttpClient } from '@angular/common/http';
import { provideZonelessChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideRouter, withHashLocation } from '@angular/router';
import { CUSTOM_ICONS } from '@domains/common/models/custom-icons';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { provideZuiIcons } from '@kit/foundation/icon/icon.module';
import { KitPage } from './kit-page';
import { routes } from './routes';

bootstrapApplication(KitPage, {
  providers: [
    provideZonelessChangeDetection(),
    provideHttpClient(),
    provideRouter(routes, withHashLocation()),
    provideZuiIcons(CUSTOM_ICONS),
    provideObrTranslate(),
  ],
}).catch((error: unknown) => console.error(error));
