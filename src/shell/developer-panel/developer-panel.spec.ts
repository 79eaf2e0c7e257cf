import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { API_CONFIG } from '@framework/connection/api-config';
import { ApiConfigurationService } from '@framework/core/config/api-configuration';
import { provideFlows } from '@framework/flows/provide-flows';
import { provideObrTranslate } from '@framework/i18n/provide-translate';
import { WebViewService } from '@native/device/web-view';
import { NEVER } from 'rxjs';
import { API_CONFIGURATIONS } from '../environment/api-configurations';
import { ApiTestConfigurationComponent } from './api-test-configuration';

it('lets a tester choose a back end', async () => {
  const config = { prefix: '' };
  const webView = { modifyHostname: vi.fn(() => NEVER) };
  TestBed.configureTestingModule({
    providers: [
      provideRouter([]),
      provideFlows(),
      provideHttpClient(),
      provideHttpClientTesting(),
      provideObrTranslate(),
      { provide: API_CONFIG, useValue: config },
      { provide: WebViewService, useValue: webView },
    ],
  });
  localStorage.removeItem('apiConfigurationId');
  const service = TestBed.inject(ApiConfigurationService);
  await service.configure({ configurations: API_CONFIGURATIONS, defaultApiConfiguration: API_CONFIGURATIONS[0] });
  const fixture = TestBed.createComponent(ApiTestConfigurationComponent);
  const closed = vi.fn();
  fixture.componentInstance.close.subscribe(closed);
  const { formModel: form } = fixture.componentInstance;
  const choose = async (id: string, api?: string) => {
    form.configuration.value = id;
    if (api) form.configurationApi.value = api;
    await fixture.whenStable();
    fixture.nativeElement.querySelector('zui-button button').click();
    await fixture.whenStable();
    return [config.prefix, closed.mock.calls.length, form.configurationApi.disabled];
  };

  expect([form.configuration.value, form.configurationApi.value]).toEqual([API_CONFIGURATIONS[0].id, '/sndapi']);
  expect(await choose('QA_INTERNAL_API_PROXY')).toEqual(['/proxy-qa/sndapi', 1, true]);
  expect(webView.modifyHostname).not.toHaveBeenCalled();
  // The custom one has no address yet.
  expect(await choose('CUSTOM_API')).toEqual(['/proxy-qa/sndapi', 1, false]);
  expect(await choose('CUSTOM_API', 'https://my.example:8443/api')).toEqual(['https://my.example:8443/api', 2, false]);
  expect(webView.modifyHostname).toHaveBeenCalledExactlyOnceWith('https://my.example', expect.objectContaining({ id: 'CUSTOM_API' }));
  localStorage.removeItem('apiConfigurationId');
});
