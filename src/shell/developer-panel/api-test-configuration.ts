import { HttpClient } from '@angular/common/http';
import { Component, DestroyRef, inject, output, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ApiConfigurationService, type ApiEndpointConfiguration } from '@framework/core/config/api-configuration';
import { FlowManager } from '@framework/flows/flow-manager';
import { TopToBottom } from '@framework/flows/flow-transition';
import { exportLocalesAsFiles } from '@framework/i18n/locales';
import { TranslatePipe } from '@framework/i18n/translate.pipe';
import { ZuiDropdownFieldComponent } from '@kit/forms/dropdown/dropdown-field';
import { ZuiFormComponent } from '@kit/forms/frame/form';
import { ZuiTextFieldComponent } from '@kit/forms/text/text-field';
import { ZuiTextareaFieldComponent } from '@kit/forms/text/textarea-field';
import { ZuiButtonComponent } from '@kit/foundation/button/button';
import { ZuiFormLayoutComponent } from '@kit/foundation/form-layout/form-layout';
import { ZuiTextComponent } from '@kit/foundation/text/text';
import { WebViewService } from '@native/device/web-view';
import { take } from 'rxjs';
import { APP_PACKAGE } from '../environment/app-package';
import { environment } from '../environment/environment';
import { PlaygroundFlowNames } from '../navigation/public-flow-names';
import { ErrorMonitoringService } from '../services/error-monitoring-service';
import { ApiConfigurationFormModel } from './api-configuration-form-model';

/** What stands in `app-config.json` until a phone's build fills it in. */
const UNFILLED = 'NATIVE_VERSION';

/** For testers, on the login page of builds that allow it. */
@Component({
  selector: 'ravo-api-test-configuration',
  imports: [
    TranslatePipe,
    ZuiButtonComponent,
    ZuiDropdownFieldComponent,
    ZuiFormComponent,
    ZuiFormLayoutComponent,
    ZuiTextareaFieldComponent,
    ZuiTextComponent,
    ZuiTextFieldComponent,
  ],
  template: `
    @if (configured() && showApiConfig) {
      <zui-form (submit)="applyChanges()">
        <zui-form-layout layoutStyle="noPadding">
          <zui-dropdown-field [model]="formModel.configuration" />
          <zui-text-field [model]="formModel.configurationApi" />
          <zui-button type="full" typeStyle="primary" text="Apply" (execute)="applyChanges()" />
        </zui-form-layout>
      </zui-form>
    }
    @if (allowExportLabels) {
      <zui-button type="full" typeStyle="tertiary" text="Export labels" (execute)="exportLabels()" />
    }
    @if (playground) {
      <zui-button type="full" typeStyle="tertiary" text="Playground" (execute)="goToPlayground()" />
    }
    @if (errorMonitoring) {
      <zui-button type="full" typeStyle="tertiary" [text]="showErrorMonitoringLog() ? 'Hide log' : 'Show log'" (execute)="toggleLog()" />
    }
    @if (showErrorMonitoringLog()) {
      <zui-textarea-field [model]="formModel.errorMonitoringLog" />
    }
    @if (showVersion) {
      <zui-text align="center" color="secondary" fontSize="l">{{ 'common.app_version' | translate }}{{ appVersion }}</zui-text>
      @if (nativeVersion()) {
        <zui-text align="center" color="secondary" fontSize="l">{{ 'common.native_version' | translate }}{{ nativeVersion() }}</zui-text>
      }
    }
  `,
  // The panel is in English only.
  host: { dir: 'ltr' },
})
export class ApiTestConfigurationComponent {
  readonly close = output();

  readonly #api = inject(ApiConfigurationService);
  readonly #flows = inject(FlowManager);
  readonly #errors = inject(ErrorMonitoringService);
  readonly #webView = inject(WebViewService);

  protected readonly showApiConfig = environment.apiConfigurable;
  protected readonly playground = environment.playground;
  protected readonly allowExportLabels = environment.allowExportLabels;
  protected readonly errorMonitoring = environment.errorMonitoring;
  protected readonly showVersion = environment.allowShowVersion;
  protected readonly showErrorMonitoringLog = signal(false);
  protected readonly appVersion = APP_PACKAGE.version;
  protected readonly nativeVersion = signal('Loading...');
  protected readonly configured = toSignal(this.#api.configured.value$);
  readonly formModel = new ApiConfigurationFormModel(this.#api);

  constructor() {
    inject(HttpClient)
      .get<{ nativeVersion: string }>('app-config.json')
      .subscribe({
        next: (config) => this.nativeVersion.set(config.nativeVersion === UNFILLED ? '' : config.nativeVersion),
        error: (error: unknown) => console.error('The version of the native layer can not be read.', error),
      });
    inject(DestroyRef).onDestroy(() => this.formModel.dispose());
  }

  protected applyChanges(): void {
    this.formModel.showErrorsInView();
    const { chosen, configurationApi } = this.formModel;
    if (!chosen || !this.formModel.getValid()) return;
    const configuration = { ...chosen, api: configurationApi.value ?? '' };
    this.#api
      .useConfiguration(configuration)
      .then(() => this.#changeHost(configuration))
      .catch((error: unknown) => console.debug('Error applying environment, error in a promise', error));
    this.close.emit();
  }

  protected goToPlayground(): void {
    this.close.emit();
    const { moduleName, flowName } = PlaygroundFlowNames.playground;
    void this.#flows.startFlow(moduleName, flowName, {}, { extras: { transition: TopToBottom } });
  }

  protected async exportLabels(): Promise<void> {
    const { DictionaryLocalesList } = await import('@texts/built-in-dictionary');
    exportLocalesAsFiles(DictionaryLocalesList);
  }

  protected toggleLog(): void {
    this.showErrorMonitoringLog.update((shown) => !shown);
    this.#errors.errors$.pipe(take(1)).subscribe((errors) => {
      this.formModel.errorMonitoringLog.value = this.showErrorMonitoringLog() ? JSON.stringify(errors ?? null) : '';
    });
  }

  /** The phone serves the app under the bank's host, or the browser would keep the session's cookie back. */
  #changeHost(configuration: ApiEndpointConfiguration): void {
    const host = /^[^:/]+:\/\/[^:/]+/.exec(configuration.api)?.[0];
    if (!host) return;
    this.#webView
      .modifyHostname(host, configuration)
      .subscribe({ error: (error: unknown) => console.debug('Error applying environment, error in params?', error) });
  }
}
