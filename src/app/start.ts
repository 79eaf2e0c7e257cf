import { LIVE_ANNOUNCER_DEFAULT_OPTIONS } from '@angular/cdk/a11y';
import {
  type ApplicationConfig,
  type ApplicationRef,
  ErrorHandler,
  inject,
  provideAppInitializer,
  provideBrowserGlobalErrorListeners,
  provideZonelessChangeDetection,
} from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideRouter, withDisabledInitialNavigation, withPreloading } from '@angular/router';
import { provideServerLabels } from '@domains/common/api/server-labels';
import { CUSTOM_ICONS } from '@domains/common/models/custom-icons';
import { AppService } from '@framework/core/application/app-service';
import { ApplicationService } from '@framework/core/application/application';
import { ApiConfigurationService } from '@framework/core/config/api-configuration';
import { provideCodePlatform } from '@framework/core/device/platform';
import { provideConnection } from '@framework/core/interceptors/interceptors';
import { lateCode } from '@framework/core/util/late-code';
import { LOG_UNKNOWN_EVENTS } from '@framework/flows/flow-base';
import { FlowManager } from '@framework/flows/flow-manager';
import { provideFlows } from '@framework/flows/provide-flows';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { TranslationLayer } from '@framework/i18n/translation-layer';
import { ZUI_FORM_CONFIG, type ZuiFormConfig } from '@kit/forms/frame/form-config';
import { provideZuiIcons } from '@kit/foundation/icon/icon.module';
import { environment } from '@shell/environment/environment';
import { PublicFlowService } from '@shell/navigation/public-flow-service';
import { addedTexts } from '@texts/added-texts';
import { kitTexts } from '@texts/kit-texts';
import { startTexts } from '@texts/start-texts';
import { App } from './app';
import { AppErrorHandler } from './error-handler';
import { preparePhone } from './phone';
import { PreloadMarked } from './preload-marked';
import { routes } from './routes';

/** The first request is that for the bank's labels. It needs the address that a developer may have chosen. */
async function prepareTexts(): Promise<void> {
  const [api, texts] = [inject(ApiConfigurationService), inject(TranslationLayer)];
  const { apiConfigurations: configurations } = environment;
  await api.configure({ configurations, defaultApiConfiguration: configurations[0] });
  await texts.start({ defaultLocales: [{ locales: startTexts }, { locales: addedTexts }, { locales: kitTexts }] });
}

const config: ApplicationConfig = {
  providers: [
    provideZonelessChangeDetection(),
    provideBrowserGlobalErrorListeners(),
    { provide: ErrorHandler, useClass: AppErrorHandler },
    // History holds no pages: a typed address, a bookmark and a reload begin at the login.
    provideRouter(routes, withDisabledInitialNavigation(), withPreloading(PreloadMarked)),
    provideFlows(),
    { provide: LOG_UNKNOWN_EVENTS, useValue: !environment.production },
    provideCodePlatform(),
    provideConnection({ baseUrl: environment.api }),
    provideServerLabels(),
    provideObrTranslate(),
    provideAppInitializer(prepareTexts),
    // Those of a notice: the one that the connection is gone can't fetch them.
    provideZuiIcons(CUSTOM_ICONS, { preloadIcons: ['bell', 'times'] }),
    // What was announced stands in the page, where a screen reader would find it again much later.
    { provide: LIVE_ANNOUNCER_DEFAULT_OPTIONS, useValue: { duration: 10_000 } },
    { provide: ZUI_FORM_CONFIG, useValue: { replaceArabicNumbers: true } satisfies ZuiFormConfig },
  ],
};

export async function start(): Promise<ApplicationRef> {
  // Before the connection, which asks the phone whether it is online.
  const phone = await preparePhone();
  const app = await bootstrapApplication(App, { providers: [phone, config.providers] });
  const { injector } = app;
  const login = injector.get(PublicFlowService);
  injector.get(FlowManager).emptyFlow.subscribe(() => void login.backToLogin());
  injector.get(AppService).init();
  injector.get(ApplicationService).ensureApplicationLoaded();
  await login.backToLogin();
  const { startCompanions } = await lateCode(() => import('./companions'));
  startCompanions(injector);
  return app;
}
