// A plain page that walks the roads of the framework until real screens cover them. Not shipped.
import {
  Component,
  ErrorHandler,
  inject,
  Injectable,
  provideBrowserGlobalErrorListeners,
  provideZonelessChangeDetection,
  signal,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideRouter } from '@angular/router';
import { provideServerLabels } from '@domains/common/api/server-labels';
import { provideConnection } from '@framework/core/interceptors';
import { AppService } from '@framework/core/app-service';
import { isShown } from '@framework/core/failures';
import { CodeLanguageService } from '@framework/core/language';
import { LoginFacade } from '@framework/core/login';
import { FlowManager } from '@framework/flows/flow-manager';
import { FlowOutlet } from '@framework/flows/flow-outlet';
import { Back } from '@framework/flows/flow-transition';
import { provideFlows } from '@framework/flows/provide-flows';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { addedTexts } from '@texts/added-texts';
import { startTexts } from '@texts/start-texts';
import { signIn } from './names';

/** The words of a failure that no page has shown, for the notice below the page. */
@Injectable()
class Notices implements ErrorHandler {
  readonly last = signal('');
  handleError(failure: unknown) {
    if (isShown(failure)) return;
    console.warn(failure);
    const { json } = Object(failure) as { json?: { message?: string; messageToTranslate?: string } };
    this.last.set(json?.message ?? json?.messageToTranslate ?? String(failure));
  }
}

@Component({
  selector: 'app-root',
  imports: [FlowOutlet],
  template: `
    <button type="button" (click)="switchLanguage()">{{ languages.current().isRtl ? 'English' : 'العربية' }}</button>
    <main><flow-outlet /></main>
    @if (loading()) {
      <p role="status">…</p>
    }
    @if (notices.last()) {
      <p role="alert">{{ notices.last() }}</p>
    }
  `,
  styles: `
    main {
      max-width: 430px;
      margin: auto;
      padding: var(--zui-space-4);
    }
    :host ::ng-deep :is(label, form, ul, li) {
      display: block;
      margin-block: var(--zui-space-3);
    }
    :host ::ng-deep :is(input, button) {
      padding: var(--zui-space-2) var(--zui-space-3);
      border: 1px solid var(--zui-neutral-color-tertiary);
      border-radius: var(--zui-radius-secondary);
    }
    :host ::ng-deep li {
      display: flex;
      justify-content: space-between;
    }
  `,
  host: { class: 'zui-page' },
})
class Trial {
  protected readonly languages = inject(CodeLanguageService);
  protected readonly notices = inject(ErrorHandler) as Notices;
  protected readonly loading = toSignal(inject(AppService).loaderSubject$);
  readonly #flows = inject(FlowManager);

  constructor() {
    void this.#flows.startFlow(signIn.moduleName, signIn.flowName);
    inject(LoginFacade).onLogout.subscribe(async () => {
      await this.#flows.resetFlowStack();
      await this.#flows.startFlow(signIn.moduleName, signIn.flowName, {}, { extras: { transition: Back } });
    });
  }

  switchLanguage() {
    this.languages.currentLanguageCode = this.languages.currentLanguage.isRtl ? 'en' : 'ar';
  }
}

const trial = () =>
  bootstrapApplication(Trial, {
    providers: [
      provideZonelessChangeDetection(),
      provideBrowserGlobalErrorListeners(),
      provideRouter([
        { path: 'trial/sign-in', loadChildren: () => import('./sign-in').then(({ routes }) => routes) },
        { path: 'trial/transfer', loadChildren: () => import('./transfer').then(({ routes }) => routes) },
      ]),
      provideFlows(),
      provideConnection({ baseUrl: '/sndapi' }),
      provideServerLabels(),
      provideObrTranslate({ defaultLocales: [{ locales: startTexts }, { locales: addedTexts }] }),
      { provide: ErrorHandler, useClass: Notices },
    ],
  });

const others: Readonly<Record<string, () => Promise<{ bootstrap(): Promise<unknown> }>>> = {
  '#phone': () => import('./phone'),
  '#confirming': () => import('./confirming'),
};
const start = others[location.hash]?.().then(({ bootstrap }) => bootstrap()) ?? trial();
start.catch((error: unknown) => console.error(error));
